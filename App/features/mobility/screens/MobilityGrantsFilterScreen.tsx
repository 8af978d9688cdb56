/*
 * Lets the student narrow the list of mobility places by type, language, country, university and
 * duration, and by a search text. Options come from five paged lookups, four in this feature's
 * slice and one in the shared academic slice. Applying writes the chosen records to the store,
 * where the list workflow reads them on its next request; this screen does not ask for the list
 * itself.
 */
import { t } from '../../../core/i18n/Translator';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import { FullScreenTextSelector } from '../../../ui/fields/FullScreenTextSelector';
import ConfigAcademicActions, { lookups as academicLookups } from '../../shared/academic/academicSlice';
import { FilterScreen } from '../../shared/filters/FilterScreen';
import { useLookup } from '../../shared/lookups/useLookup';
import type { MobilityGrantFilters } from '../MobilityGrantsApi';
import MobilityGrantsActions, { lookups } from '../mobilityGrantsSlice';

/**
 * Taken out once at module level, so the hooks below get the same functions on every render.
 */
const {
  mobilityGrantsTypesRequest: requestTypes,
  mobilityGrantsCountriesRequest: requestCountries,
  mobilityGrantsUniversitiesRequest: requestUniversities,
  mobilityGrantsDurationsRequest: requestDurations,
} = MobilityGrantsActions;

export function MobilityGrantsFilterScreen() {
  const dispatch = useAppDispatch();
  // Renamed because onApply has a parameter called filters: this is what the store holds, that is
  // what the student has just applied.
  const { filters: stored, search } = useSlice('mobilityGrants', 'filters', 'search');
  // Slice name, fields and request creator have to belong to the same lookup, or the selector
  // would ask for one list and show another.
  const types = useLookup('mobilityGrants', lookups.fields.types, requestTypes);
  // Languages are not particular to mobility, so their options live in the academic slice and
  // mobilityGrants has no field for them.
  const languages = useLookup('academic', academicLookups.fields.languages, ConfigAcademicActions.languagesRequest);
  const countries = useLookup('mobilityGrants', lookups.fields.countries, requestCountries);
  const universities = useLookup('mobilityGrants', lookups.fields.universities, requestUniversities);
  const durations = useLookup('mobilityGrants', lookups.fields.durations, requestDurations);
  // Filters and search are stored by separate actions, so either can change without the other. The
  // key passed to choice has to be a field of MobilityGrantFilters, as it decides where the picked
  // record is kept. The lookup's props are spread after those of choice and win if both set the
  // same one. Language, country and university are marked searchingApi; type and duration are not.
  return (
    <FilterScreen<MobilityGrantFilters>
      filters={stored}
      onApply={(filters) => dispatch(MobilityGrantsActions.setFilters(filters))}
      search={search}
      onSearch={(text) => dispatch(MobilityGrantsActions.setMobilityGrantsSearch(text))}
      searchPlaceholder={t('mobility_grants_search_placeholder')}
    >
      {({ choice }) => (
        <>
          <FullScreenTextSelector {...choice('type', t('filter_screen_mobility_type_placeholder'))} {...types} />
          <FullScreenTextSelector
            {...choice('language', t('filter_screen_language_placeholder'))}
            {...languages}
            searchingApi
          />
          <FullScreenTextSelector
            {...choice('country', t('filter_screen_country_placeholder'))}
            {...countries}
            searchingApi
          />
          <FullScreenTextSelector
            {...choice('university', t('filter_screen_university_placeholder'))}
            {...universities}
            searchingApi
          />
          <FullScreenTextSelector {...choice('duration', t('filter_screen_duration_placeholder'))} {...durations} />
        </>
      )}
    </FilterScreen>
  );
}
