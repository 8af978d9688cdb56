/*
 * Lets the user narrow the projects by type, financial entity, status and two date ranges, and by
 * a search text. Current values come from the researchProjects slice, the options from the
 * investigation slice. The fields change the form's own copy of the filters, and onApply
 * dispatches the chosen set; the search text has an action of its own.
 */
import { t } from '../../../../core/i18n/Translator';
import { useAppDispatch, useSlice } from '../../../../core/store/hooks';
import { TagGroup } from '../../../../ui/chips/TagGroup';
import { FullScreenTextSelector } from '../../../../ui/fields/FullScreenTextSelector';
import { DateRange } from '../../../shared/filters/DateRange';
import { FilterScreen } from '../../../shared/filters/FilterScreen';
import { useLookup } from '../../../shared/lookups/useLookup';
import { useMissingOptions } from '../../../shared/lookups/useMissingOptions';
import { useFresh } from '../../../shared/useFresh';
import ConfigInvestigationActions, { lookups } from '../../lookups/investigationSlice';
import type { ResearchProjectFilters } from '../ResearchProjectsApi';
import ResearchProjectsActions from '../researchProjectsSlice';

/**
 * Taken out once for the module, so the hooks below get the same functions on each render.
 */
const {
  getProjectTypesRequest: requestTypes,
  getFinancialEntitiesRequest: requestEntities,
  getProjectStatusesRequest: requestStatuses,
} = ConfigInvestigationActions;

export function ResearchProjectsFilterScreen() {
  const dispatch = useAppDispatch();
  const { filters, search } = useSlice('researchProjects', 'filters', 'search');
  // The result of each useLookup is spread into its selector below, so its field names have to fit
  // that component's props.
  const types = useLookup('investigation', lookups.fields.projectTypes, requestTypes);
  const entities = useLookup('investigation', lookups.fields.entities, requestEntities);
  // The statuses are shown as tags all at once, unlike the types and entities, which are searched
  // through the API. That is why they are read and requested here without useLookup.
  const { projectStatuses, loading } = useSlice('investigation', 'projectStatuses', 'loading');
  // An empty array counts as present here, because only null or undefined makes the first argument
  // false.
  useFresh(!!projectStatuses, () => dispatch(requestStatuses()));
  const isWaiting = useMissingOptions(projectStatuses, loading);
  // Gives the tags their tid and leaves out statuses that lack a code or a name. From {
  // codigo_estado: 'A', name: 'Open' } and { codigo_estado: 'B', name: '' } one tag remains, {
  // tid: 'A', name: 'Open' }. Until the statuses arrive the list is empty.
  const statuses = (projectStatuses ?? []).flatMap(({ codigo_estado: tid, name }) =>
    tid && name ? [{ tid, name }] : [],
  );
  // The fields are drawn by a function because they show the filters that FilterScreen passes in
  // as chosen, not those of the slice. Each DateRange reports both of its days together, and they
  // go into a single change, so one day can't be updated without the other.
  return (
    <FilterScreen<ResearchProjectFilters>
      filters={filters}
      onApply={(chosen) => dispatch(ResearchProjectsActions.setResearchProjectsFilters(chosen))}
      search={search}
      onSearch={(text) => dispatch(ResearchProjectsActions.setResearchProjectsSearch(text))}
      searchPlaceholder={t('projects_search_placeholder')}
      loading={isWaiting}
      headerTestID="ResearchProjectsHeader"
    >
      {({ filters: chosen, change, choice }) => (
        <>
          <FullScreenTextSelector
            {...choice('type', t('filter_screen_project_type_placeholder'))}
            {...types}
            itemKey={({ codigo_tipo_proyecto }) => codigo_tipo_proyecto}
            searchingApi
          />
          <FullScreenTextSelector
            {...choice('entity', t('filter_screen_financial_entity_placeholder'))}
            {...entities}
            itemKey={({ codigo_entidadfinanciadora }) => codigo_entidadfinanciadora}
            searchingApi
          />
          <TagGroup
            title={t('projects_filter_status')}
            tags={statuses}
            defaultTagId={chosen.status}
            allowDeselectAll
            onPressTag={(status) => change({ status })}
          />
          <DateRange
            title={t('projects_filter_start_date_execution')}
            from={chosen.fromStartDate}
            to={chosen.toStartDate}
            onChange={(fromStartDate, toStartDate) => change({ fromStartDate, toStartDate })}
          />
          <DateRange
            title={t('projects_filter_end_date_execution')}
            from={chosen.fromEndDate}
            to={chosen.toEndDate}
            onChange={(fromEndDate, toEndDate) => change({ fromEndDate, toEndDate })}
          />
        </>
      )}
    </FilterScreen>
  );
}
