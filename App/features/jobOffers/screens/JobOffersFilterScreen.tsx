import { t } from '../../../core/i18n/Translator';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { FullScreenTextSelector } from '../../../ui/fields/FullScreenTextSelector';
import { FilterScreen } from '../../shared/filters/FilterScreen';
import { useLookup } from '../../shared/lookups/useLookup';
import type { JobOfferFilters } from '../JobOffersApi';
import JobOffersActions from '../jobOffersSlice';

const {
  jobOffersTypesRequest: requestTypes,
  jobOffersCountriesRequest: requestPlaces,
  jobOffersCompaniesRequest: requestCompanies,
} = JobOffersActions;

export function JobOffersFilterScreen() {
  const dispatch = useAppDispatch();
  const lookup = useLookup();
  const offers = useAppSelector(({ jobOffers }) => jobOffers);
  return (
    <FilterScreen<JobOfferFilters>
      filters={offers.filters}
      onApply={(filters) => dispatch(JobOffersActions.setJobOffersFilters(filters))}
      search={offers.search}
      onSearch={(text) => dispatch(JobOffersActions.setJobOffersSearch(text))}
      searchPlaceholder={t('filter_screen_search_placeholder')}
      keepsSearch
    >
      {({ choice }) => (
        <>
          <FullScreenTextSelector
            {...choice('managementType', t('filter_screen_type_placeholder'))}
            {...lookup(offers.managementTypes, requestTypes)}
          />
          <FullScreenTextSelector
            {...choice('practicePlace', t('filter_screen_location_placeholder'))}
            {...lookup(offers.practicePlaces, requestPlaces)}
            searchingApi
          />
          <FullScreenTextSelector
            {...choice('companyCode', t('filter_screen_company_placeholder'))}
            {...lookup(offers.companies, requestCompanies)}
            searchingApi
          />
        </>
      )}
    </FilterScreen>
  );
}
