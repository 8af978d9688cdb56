/*
 * Lets the user narrow the list of trips by status, departure, arrival and amount. FilterScreen
 * starts from the filters in the slice and hands the current ones to the function below, whose
 * fields report back through `change` and `choice`; onApply stores the whole set. The search text
 * takes a separate way, with an action of its own.
 */
import { currencyFormat } from '../../../../core/i18n/currencyFormat';
import { t } from '../../../../core/i18n/Translator';
import { useAppDispatch, useSlice } from '../../../../core/store/hooks';
import { FullScreenTextSelector } from '../../../../ui/fields/FullScreenTextSelector';
import { Slider } from '../../../../ui/fields/Slider';
import { DateRange } from '../../../shared/filters/DateRange';
import { FilterScreen } from '../../../shared/filters/FilterScreen';
import { useLookup } from '../../../shared/lookups/useLookup';
import type { CommissionFilters } from '../ServiceCommissionsApi';
import ServiceCommissionsActions, { lookups } from '../serviceCommissionsSlice';

/** In euros; the marker at this end sets no limit. */
const MAX_AMOUNT = 5000;

export function ServiceCommissionsFilterScreen() {
  const dispatch = useAppDispatch();
  // Named `stored` to keep it apart from the `filters` that the fields work with. The search is
  // the same value that the list of trips shows and sets.
  const { filters: stored, search } = useSlice('serviceCommissions', 'filters', 'search');
  const statuses = useLookup(
    'serviceCommissions',
    lookups.fields.statuses,
    ServiceCommissionsActions.serviceCommissionsStatusesRequest,
  );
  // A range reports both of its ends in one change, so they are replaced together. For the amount,
  // a marker at 4999 gives a maxAmount of 4999, while at 5000 it gives null, so trips that cost
  // more aren't shut out. The minimum is stored as it is, 0 included.
  return (
    <FilterScreen<CommissionFilters>
      filters={stored}
      onApply={(filters) => dispatch(ServiceCommissionsActions.setServiceCommissionsFilters(filters))}
      search={search}
      onSearch={(text) => dispatch(ServiceCommissionsActions.setServiceCommissionsSearch(text))}
      searchPlaceholder={t('filter_screen_search_placeholder')}
    >
      {({ filters, change, choice }) => (
        <>
          <FullScreenTextSelector
            {...choice('status', t('service_commissions_filter_status'))}
            {...statuses}
            itemKey={({ codigo }) => codigo}
          />
          <DateRange
            title={t('service_commissions_filter_departure_date_travel')}
            from={filters.fromDepartureDate}
            to={filters.toDepartureDate}
            onChange={(fromDepartureDate, toDepartureDate) => change({ fromDepartureDate, toDepartureDate })}
          />
          <DateRange
            title={t('service_commissions_filter_arrival_date_travel')}
            from={filters.fromArrivalDate}
            to={filters.toArrivalDate}
            onChange={(fromArrivalDate, toArrivalDate) => change({ fromArrivalDate, toArrivalDate })}
          />
          <Slider
            title={t('service_commissions_filter_label_amount')}
            max={MAX_AMOUNT}
            start={filters.minAmount}
            stop={filters.maxAmount}
            getSubtitle={(start, stop) => `${currencyFormat(start)} - ${currencyFormat(stop)}`}
            onChange={(minAmount, stop) => change({ minAmount, maxAmount: stop < MAX_AMOUNT ? stop : null })}
          />
        </>
      )}
    </FilterScreen>
  );
}
