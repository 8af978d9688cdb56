/*
 * Lets the user narrow the research announcements by text, type, status, publication dates and
 * closeness to completion. The stored filters and search text come from the researchAnnouncements
 * slice, and two lookups feed the selectors. Edits inside the form go through the choice and
 * change helpers that FilterScreen hands to its child function. The slice is written only from
 * onApply and onSearch.
 */
import { t } from '../../../../core/i18n/Translator';
import { useAppDispatch, useSlice } from '../../../../core/store/hooks';
import { CheckBox } from '../../../../ui/fields/CheckBox';
import { FullScreenTextSelector } from '../../../../ui/fields/FullScreenTextSelector';
import { DateRange } from '../../../shared/filters/DateRange';
import { FilterScreen } from '../../../shared/filters/FilterScreen';
import { useLookup } from '../../../shared/lookups/useLookup';
import ConfigInvestigationActions, { lookups } from '../../lookups/investigationSlice';
import type { ResearchCallFilters } from '../ResearchAnnouncementsApi';
import ResearchAnnouncementsActions from '../researchAnnouncementsSlice';

/**
 * Taken out once at module level, so useLookup gets the same functions in every render.
 */
const { getAnnouncementTypesRequest: requestTypes, getAnnouncementStatusesRequest: requestStatuses } =
  ConfigInvestigationActions;

export function ResearchAnnouncementsFilterScreen() {
  const dispatch = useAppDispatch();
  // The render function below gets another `filters` from FilterScreen and renames it chosen; the
  // date range and the check box read that one, not these stored values.
  const { filters, search } = useSlice('researchAnnouncements', 'filters', 'search');
  // Spread into the selector after choice(...), so where both set the same prop, the lookup's
  // value wins.
  const types = useLookup('investigation', lookups.fields.announcementTypes, requestTypes);
  // The selector for these has no searchingApi, in line with the API: the lookup of types is given
  // a 'query_string' parameter and the one of statuses is not.
  const statuses = useLookup('investigation', lookups.fields.announcementStatuses, requestStatuses);
  return (
    <FilterScreen<ResearchCallFilters>
      filters={filters}
      onApply={(chosen) => dispatch(ResearchAnnouncementsActions.setResearchAnnouncementsFilters(chosen))}
      search={search}
      onSearch={(text) => dispatch(ResearchAnnouncementsActions.setResearchAnnouncementsSearch(text))}
      searchPlaceholder={t('announcements_search_placeholder')}
    >
      {({ filters: chosen, change, choice }) => (
        <>
          <FullScreenTextSelector
            {...choice('type', t('filter_screen_research_type_placeholder'))}
            {...types}
            itemKey={({ codigo_tipoconv }) => codigo_tipoconv}
            searchingApi
          />
          <FullScreenTextSelector
            {...choice('status', t('filter_screen_research_status_placeholder'))}
            {...statuses}
            itemKey={({ codigo_estadoconv }) => codigo_estadoconv}
          />
          <DateRange
            title={t('announcements_filters_public_date')}
            from={chosen.startDate}
            to={chosen.endDate}
            onChange={(startDate, endDate) => change({ startDate, endDate })}
          />
          <CheckBox
            label={t('announcements_filters_next_announcement')}
            defaultValue={chosen.closeToCompletion}
            onPress={(closeToCompletion) => change({ closeToCompletion })}
          />
        </>
      )}
    </FilterScreen>
  );
}
