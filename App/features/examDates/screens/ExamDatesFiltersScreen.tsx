/*
 * Lets a person narrow the exams by programme, period, call, status and, where the roles allow it,
 * profile. FilterScreen hands the filters being edited to the child function together with change
 * and choice. The store gets them when onApply runs, and the search text when onSearch does. The
 * options come from the store and are requested from here when they are missing.
 */
import { t } from '../../../core/i18n/Translator';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { TagGroup } from '../../../ui/chips/TagGroup';
import { FullScreenTextSelector } from '../../../ui/fields/FullScreenTextSelector';
import { FilterScreen } from '../../shared/filters/FilterScreen';
import type { ExamFilters } from '../ExamDatesApi';
import ExamDatesActions from '../examDatesSlice';
import { filtersInitialValue, fixedProfileOf, profileTagsMapping, statusTagsMapping } from '../examFilters';

/**
 * A call belongs to a period, so choosing another period also sets examCallCode to null; otherwise
 * the list could be asked for a call that the period does not have. For the same reason the
 * selector of calls is disabled until a period is chosen.
 */
export function ExamDatesFiltersScreen() {
  const dispatch = useAppDispatch();
  // Programmes and periods pass a getNewPage only while they are null, so a loaded list, even an
  // empty one, is not fetched again. Calls always pass one, because the list in the store may
  // belong to a period chosen earlier, and the request carries the period being edited.
  const { periods, programs, calls, loadingPeriods, loadingPrograms, loadingCalls, filterData, subjectSearch } =
    useAppSelector(({ examDates }) => examDates);
  // fixedProfileOf gives undefined only for a person who is both student and teacher, so the
  // profile tags appear for nobody else. The workflow ignores a saved profile for the others.
  const hasProfiles = useAppSelector(({ user }) => !fixedProfileOf(user.roles));
  return (
    <FilterScreen<ExamFilters>
      filters={filterData}
      initialFilters={filtersInitialValue}
      onApply={(filters) => dispatch(ExamDatesActions.saveFilters(filters))}
      search={subjectSearch}
      onSearch={(text) => dispatch(ExamDatesActions.saveSearch(text || null))}
      searchPlaceholder={t('exam_dates_search')}
      dropsSearch
    >
      {({ filters, change, choice }) => (
        <>
          <FullScreenTextSelector
            {...choice('programCode', t('filter_screen_study_plan_placeholder'))}
            options={programs}
            loading={loadingPrograms}
            getNewPage={programs ? undefined : () => dispatch(ExamDatesActions.examProgramsRequest())}
            itemName={({ descripcion_programa }) => descripcion_programa}
          />
          <FullScreenTextSelector
            {...choice('academicPeriod', t('period'))}
            options={periods}
            loading={loadingPeriods}
            getNewPage={periods ? undefined : () => dispatch(ExamDatesActions.examPeriodsRequest())}
            itemName={({ orden_periodo_academico }) => orden_periodo_academico}
            itemKey={({ periodo_academico }) => periodo_academico}
            onChange={(academicPeriod) => change({ academicPeriod, examCallCode: null })}
          />
          <FullScreenTextSelector
            {...choice('examCallCode', t('filter_screen_research_type_short_placeholder'))}
            options={calls}
            loading={loadingCalls}
            getNewPage={() => dispatch(ExamDatesActions.examCallsRequest(filters.academicPeriod))}
            itemName={({ descripción_convocatoria }) => descripción_convocatoria}
            itemKey={({ codigo_convocatoria }) => codigo_convocatoria}
            disabled={!filters.academicPeriod}
          />
          <TagGroup
            title={t('service_commissions_filter_status')}
            tags={statusTagsMapping()}
            defaultTagId={filters.status}
            onPressTag={(status) => change({ status })}
          />
          {hasProfiles && (
            <TagGroup
              title={t('profile_settings_title')}
              tags={profileTagsMapping()}
              defaultTagId={filters.profile}
              onPressTag={(profile) => change({ profile })}
            />
          )}
        </>
      )}
    </FilterScreen>
  );
}
