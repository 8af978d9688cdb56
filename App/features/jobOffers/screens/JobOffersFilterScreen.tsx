/*
 * Lets the person narrow the job offers by type, place and company, and by a search text.
 * FilterScreen gets the stored filters and text and hands new ones back, and each kind is
 * dispatched to the jobOffers slice by its own action. The options of the three selectors come
 * from lookups in that same slice.
 */
import { t } from '../../../core/i18n/Translator';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import { FullScreenTextSelector } from '../../../ui/fields/FullScreenTextSelector';
import { FilterScreen } from '../../shared/filters/FilterScreen';
import { useLookup } from '../../shared/lookups/useLookup';
import type { JobOfferFilters } from '../JobOffersApi';
import JobOffersActions, { lookups } from '../jobOffersSlice';

/**
 * Taken out once for the module, so `useLookup` gets the same functions at each render.
 */
const {
  jobOffersTypesRequest: requestTypes,
  jobOffersCountriesRequest: requestPlaces,
  jobOffersCompaniesRequest: requestCompanies,
} = JobOffersActions;

export function JobOffersFilterScreen() {
  const dispatch = useAppDispatch();
  const { filters: stored, search } = useSlice('jobOffers', 'filters', 'search');
  // Each lookup is spread after `choice(...)` below, so its value wins wherever both carry a
  // property of the same name.
  const types = useLookup('jobOffers', lookups.fields.managementTypes, requestTypes);
  const places = useLookup('jobOffers', lookups.fields.practicePlaces, requestPlaces);
  const companies = useLookup('jobOffers', lookups.fields.companies, requestCompanies);
  return (
    <FilterScreen<JobOfferFilters>
      filters={stored}
      onApply={(filters) => dispatch(JobOffersActions.setJobOffersFilters(filters))}
      search={search}
      onSearch={(text) => dispatch(JobOffersActions.setJobOffersSearch(text))}
      searchPlaceholder={t('filter_screen_search_placeholder')}
      keepsSearch
    >
      {({ choice }) => (
        <>
          <FullScreenTextSelector {...choice('managementType', t('filter_screen_type_placeholder'))} {...types} />
          <FullScreenTextSelector
            {...choice('practicePlace', t('filter_screen_location_placeholder'))}
            {...places}
            searchingApi
          />
          <FullScreenTextSelector
            {...choice('companyCode', t('filter_screen_company_placeholder'))}
            {...companies}
            searchingApi
          />
        </>
      )}
    </FilterScreen>
  );
}
