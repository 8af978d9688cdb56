import { t } from '../../../core/i18n/Translator';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { FullScreenTextSelector } from '../../../ui/fields/FullScreenTextSelector';
import ConfigAcademicActions from '../../shared/academic/academicSlice';
import { FilterScreen } from '../../shared/filters/FilterScreen';
import { useLookup } from '../../shared/lookups/useLookup';
import type { MobilityGrantFilters } from '../MobilityGrantsApi';
import MobilityGrantsActions from '../mobilityGrantsSlice';

const {
  mobilityGrantsTypesRequest: requestTypes,
  mobilityGrantsCountriesRequest: requestCountries,
  mobilityGrantsUniversitiesRequest: requestUniversities,
  mobilityGrantsDurationsRequest: requestDurations,
} = MobilityGrantsActions;

export function MobilityGrantsFilterScreen() {
  const dispatch = useAppDispatch();
  const lookup = useLookup();
  const grants = useAppSelector(({ mobilityGrants }) => mobilityGrants);
  const languages = useAppSelector(({ academic }) => academic.languages);
  return (
    <FilterScreen<MobilityGrantFilters>
      filters={grants.filters}
      onApply={(filters) => dispatch(MobilityGrantsActions.setFilters(filters))}
      search={grants.search}
      onSearch={(text) => dispatch(MobilityGrantsActions.setMobilityGrantsSearch(text))}
      searchPlaceholder={t('mobility_grants_search_placeholder')}
    >
      {({ choice }) => (
        <>
          <FullScreenTextSelector
            {...choice('type', t('filter_screen_mobility_type_placeholder'))}
            {...lookup(grants.types, requestTypes)}
          />
          <FullScreenTextSelector
            {...choice('language', t('filter_screen_language_placeholder'))}
            {...lookup(languages, ConfigAcademicActions.languagesRequest)}
            searchingApi
          />
          <FullScreenTextSelector
            {...choice('country', t('filter_screen_country_placeholder'))}
            {...lookup(grants.countries, requestCountries)}
            searchingApi
          />
          <FullScreenTextSelector
            {...choice('university', t('filter_screen_university_placeholder'))}
            {...lookup(grants.universities, requestUniversities)}
            searchingApi
          />
          <FullScreenTextSelector
            {...choice('duration', t('filter_screen_duration_placeholder'))}
            {...lookup(grants.durations, requestDurations)}
          />
        </>
      )}
    </FilterScreen>
  );
}
