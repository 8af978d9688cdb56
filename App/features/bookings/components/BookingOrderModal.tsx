import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { Touchable } from '../../../ui/buttons/Touchable';
import { ThemeIcon } from '../../../ui/pictures/ThemeIcon';
import { BottomModal, type BottomModalHandle } from '../../../ui/sheets/BottomModal';
import BookingActions from '../bookingSlice';

const ORDERS = [
  { key: 0, tid: 'asc', field: 'orderName', text: 'booking_order_name_a_z' },
  { key: 1, tid: 'desc', field: 'orderName', text: 'booking_order_name_z_a' },
  { key: 2, tid: 'asc', field: 'orderCapacity', text: 'booking_order_capacity_minimun' },
  { key: 3, tid: 'desc', field: 'orderCapacity', text: 'booking_order_capacity_maximun' },
] as const;

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    title: { ...fonts.title2, color: colors.general_1, marginBottom: dimensions.margin_s },
    option: { flexDirection: 'row', alignItems: 'center', minHeight: dimensions.margin_xxxl },
    separated: { borderTopWidth: dimensions.border_ml, borderTopColor: colors.general_3 },
    name: { ...fonts.mediumRegular, color: colors.general_1, flex: 1 },
  });

/** The orders that the rooms can have. */
export function BookingOrderModal({ ref }: { ref: Ref<Pick<BottomModalHandle, 'open'>> }) {
  const dispatch = useAppDispatch();
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const modal = useRef<BottomModalHandle>(null);
  useImperativeHandle(ref, () => ({ open: () => modal.current?.open() }), []);
  const { orderName, orderCapacity } = useSlice('booking', 'bookingFilters').bookingFilters;
  const chosen = (orderName ?? orderCapacity)?.key;

  const handleOrder = ({ key, tid, field }: (typeof ORDERS)[number]) => {
    dispatch(BookingActions.saveBookingFilters({ orderName: null, orderCapacity: null, [field]: { key, tid } }));
    modal.current?.close();
  };
  return (
    <BottomModal ref={modal} testID="BookingOrderModal">
      <Text style={styles.title} accessibilityRole="header">
        {t('enrollment_evolution_sort_by')}
      </Text>
      {ORDERS.map((order) => {
        const selected = order.key === chosen;
        return (
          <View key={order.key} style={order.key > 0 && styles.separated}>
            <Touchable style={styles.option} onPress={() => handleOrder(order)} accessibilityState={{ selected }}>
              <Text style={styles.name}>{t(order.text)}</Text>
              {selected && <ThemeIcon icon={images.check} small />}
            </Touchable>
          </View>
        );
      })}
    </BottomModal>
  );
}
