/*
 * Offers the orders for the found rooms in a bottom sheet that closes once one is pressed. The
 * caller opens it through the ref and keeps the chosen order; here it is only marked in the list,
 * and a new one is reported through onChange.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { t } from '../../../core/i18n/Translator';
import { BottomModal, type BottomModalHandle } from '../../../ui/sheets/BottomModal';
import { SortOptions } from '../../shared/filters/SortOptions';
import type { BookingFilters } from '../bookingFilters';

/**
 * The keys are unique across both fields, because the selected option is found by its key alone.
 */
const ORDERS = [
  { key: 0, tid: 'asc', field: 'orderName', text: 'booking_order_name_a_z' },
  { key: 1, tid: 'desc', field: 'orderName', text: 'booking_order_name_z_a' },
  { key: 2, tid: 'asc', field: 'orderCapacity', text: 'booking_order_capacity_minimun' },
  { key: 3, tid: 'desc', field: 'orderCapacity', text: 'booking_order_capacity_maximun' },
] as const;

type Order = Pick<BookingFilters, 'orderName' | 'orderCapacity'>;

interface BookingOrderModalProps {
  ref: Ref<Pick<BottomModalHandle, 'open'>>;
  value: Order;
  onChange: (order: Order) => void;
}

/** The orders that the rooms can have. */
export function BookingOrderModal({ ref, value, onChange }: BookingOrderModalProps) {
  const modal = useRef<BottomModalHandle>(null);
  // The empty dependency list is enough: modal.current is read when open is called, not when the
  // handle is made.
  useImperativeHandle(ref, () => ({ open: () => modal.current?.open() }), []);
  // Relies on at most one of the two being set; were both set, the name would win. With neither,
  // no option is marked.
  const chosen = (value.orderName ?? value.orderCapacity)?.key;

  // Clears both fields before setting one, which keeps the two orders exclusive. Pressing key 3
  // reports orderName null and orderCapacity { key: 3, tid: 'desc' }.
  const handleOrder = ({ key, tid, field }: (typeof ORDERS)[number]) => {
    onChange({ orderName: null, orderCapacity: null, [field]: { key, tid } });
    modal.current?.close();
  };
  return (
    <BottomModal ref={modal} testID="BookingOrderModal">
      <SortOptions
        options={ORDERS}
        getName={({ text }) => t(text)}
        isSelected={({ key }) => key === chosen}
        onPress={handleOrder}
      />
    </BottomModal>
  );
}
