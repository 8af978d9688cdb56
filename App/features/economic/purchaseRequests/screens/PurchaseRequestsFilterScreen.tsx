/*
 * Lets a person narrow the list of purchase requests by text, status, type and two date ranges.
 * FilterScreen gets the stored filters and hands the fields a working set with change and choice;
 * the store's filters are replaced when onApply is called. Search has its own action and travels
 * apart from the filters. Statuses and types are lookups loaded in two different ways, the first
 * through useLookup and the second by a request made here.
 */
import { showWord } from '../../../../core/i18n/knownWords';
import { t } from '../../../../core/i18n/Translator';
import { useAppDispatch, useSlice } from '../../../../core/store/hooks';
import { TagGroup } from '../../../../ui/chips/TagGroup';
import { FullScreenTextSelector } from '../../../../ui/fields/FullScreenTextSelector';
import { DateRange } from '../../../shared/filters/DateRange';
import { FilterScreen } from '../../../shared/filters/FilterScreen';
import { useLookup } from '../../../shared/lookups/useLookup';
import { useMissingOptions } from '../../../shared/lookups/useMissingOptions';
import { useOnlineFocus } from '../../../shared/useOnlineFocus';
import type { PurchaseRequestFilters } from '../PurchaseRequestsApi';
import PurchaseRequestsActions, { lookups } from '../purchaseRequestsSlice';

export function PurchaseRequestsFilterScreen() {
  const dispatch = useAppDispatch();
  // The stored filters are renamed because the fields below work on another object called filters,
  // the one being edited.
  const {
    filters: stored,
    search,
    types,
    loadingFilters,
  } = useSlice('purchaseRequests', 'filters', 'search', 'types', 'loadingFilters');
  // The result is spread into the status selector, so the hook's keys have to match that
  // component's props.
  const statuses = useLookup(
    'purchaseRequests',
    lookups.fields.statuses,
    PurchaseRequestsActions.purchaseRequestsStatusRequest,
  );
  useOnlineFocus(() => {
    // Types are null until an answer arrives, so a loaded list isn't asked for again on the next
    // focus. An empty list is truthy and counts as loaded.
    if (!types) dispatch(PurchaseRequestsActions.purchaseRequestsTypesRequest());
  });
  // Covers the types alone; it becomes the loading state of the whole screen, while the status
  // selector gets its own from useLookup.
  const isWaiting = useMissingOptions(types, loadingFilters);
  return (
    <FilterScreen<PurchaseRequestFilters>
      filters={stored}
      onApply={(filters) => dispatch(PurchaseRequestsActions.setPurchaseRequestsFilters(filters))}
      search={search}
      onSearch={(text) => dispatch(PurchaseRequestsActions.setPurchaseRequestsSearch(text))}
      searchPlaceholder={t('purchase_requests_search_placeholder')}
      loading={isWaiting}
    >
      {({ filters, change, choice }) => (
        <>
          <FullScreenTextSelector
            {...choice('status', t('purchase_requests_filter_status'))}
            {...statuses}
            itemName={({ name }) => showWord(name)}
            itemKey={({ descripcion_estado }) => descripcion_estado}
          />
          <TagGroup
            title={t('purchase_requests_filter_type')}
            tags={types}
            defaultTagId={filters.type}
            allowDeselectAll
            onPressTag={(type) => change({ type })}
          />
          <DateRange
            title={t('purchase_requests_request_date')}
            from={filters.fromRequestDate}
            to={filters.toRequestDate}
            onChange={(fromRequestDate, toRequestDate) => change({ fromRequestDate, toRequestDate })}
          />
          <DateRange
            title={t('purchase_requests_delivery_date')}
            from={filters.fromDeliveryDate}
            to={filters.toDeliveryDate}
            onChange={(fromDeliveryDate, toDeliveryDate) => change({ fromDeliveryDate, toDeliveryDate })}
          />
        </>
      )}
    </FilterScreen>
  );
}
