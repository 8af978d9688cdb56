/*
 * Draws the form that narrows the catalogue. Most selectors take their options from
 * filtersCatalog, which comes as a whole, while subtypes and study plans come in pages from the
 * slice and depend on what was chosen above them. Edits go through the change function that
 * FilterScreen hands to the function inside it, and onApply puts the filters into the slice. Only
 * after that may openResults run, since it reads them from the store to open the list of subjects.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { showWord } from '../../../core/i18n/knownWords';
import { t } from '../../../core/i18n/Translator';
import { ScreenCodes } from '../../../core/screenCodes';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import type { StoreState } from '../../../core/store/StoreState';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { SquareTags } from '../../../ui/chips/SquareTags';
import { TagGroup } from '../../../ui/chips/TagGroup';
import { FloatingLabelInputCard } from '../../../ui/fields/FloatingLabelInputCard';
import { FullScreenTextSelector } from '../../../ui/fields/FullScreenTextSelector';
import { useParameters } from '../../../ui/hooks/useParameters';
import { FilterScreen } from '../../shared/filters/FilterScreen';
import { weekDayInitialsMapping } from '../../shared/weekDays';
import { CatalogStudyLevels } from '../CatalogStudyLevels';
import SubjectsCatalogActions, { type CatalogFilters, type CourseOption, optionsKey } from '../catalogSlice';
import { type CatalogOption, isDegree } from '../SubjectsCatalogApi';
import { useFiltersCatalog } from '../useFiltersCatalog';
import { useListSearch } from '../useNarrowing';

/**
 * An equal flex on both fields splits the row between course and credits in halves.
 */
const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({ row: { flexDirection: 'row', gap: dimensions.margin_m }, half: { flex: 1 } });

/**
 * The tid is what goes into the teachingMode filter, so it stays the same in every language, and
 * only the name is translated. Being a function, it asks for the translation at each render and
 * not once when the module loads.
 */
const teachingModeTagsMapping = () => [
  { tid: 'Presencial', name: t('subject_catalog_teaching_mode_face_to_face') },
  { tid: 'Virtual', name: t('subject_catalog_teaching_mode_remote') },
];

/**
 * As with the teaching modes, the tid goes into the turn filter as it is written here, accent
 * included.
 */
const shiftTagsMapping = () => [
  { tid: 'Mañana', name: t('morning') },
  { tid: 'Tarde', name: t('afternoon') },
];

/**
 * Serves as itemKey for most selectors, so two options of one list need different names to be told
 * apart.
 */
const nameOf = ({ name }: CatalogOption) => name;
/**
 * Courses are told apart by number and have their text made here: course 2 reads as the translated
 * word for a course followed by "2".
 */
const describeCourse = ({ number }: CourseOption) => `${t('filter_screen_subject_course_placeholder')} ${number}`;

/** Finds subjects by everything that the catalogue knows of them. */
export function SubjectsCatalogFilterScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { theme } = useTheme();
  const styles = useStyles(getStyles);
  // The fallback lets the screen open without parameters, in which case all three values are
  // undefined.
  const { list, isResults, webview } = useParameters<'CATALOG_FILTERS'>() ?? {};
  const setSearch = useListSearch(list);
  // The store itself is needed besides useSlice, because openResults has to read the state at the
  // moment it is called and not as it was at the last render.
  const store = useStore<StoreState>();
  const { filtersCatalog, loadingFilters, request } = useFiltersCatalog();
  // The stored filters are renamed, as the form below has filters of its own that may differ from
  // them until they are applied. What remains goes into lists: the pages of options, with their
  // loading flags and whether more pages follow.
  const {
    filters: stored,
    search,
    ...lists
  } = useSlice(
    'catalog',
    'filters',
    'search',
    'subtypes',
    'loadingSubtypes',
    'subtypesHasMorePages',
    'studyPlans',
    'loadingStudyPlans',
    'studyPlansHasMorePages',
  );
  // A selector that was opened without its options asks for them, and tells when they can't be had.
  const lookup = { loading: loadingFilters, getNewPage: filtersCatalog ? undefined : request };
  // A level is looked up by its name among the keys of CatalogStudyLevels, and one that isn't
  // found there is shown through showWord, so a new level still gets a title.
  const levelTitle = ({ name }: CatalogOption) =>
    CatalogStudyLevels(theme).find(({ key }) => key === name)?.name ?? showWord(name);

  // The values of stored and search in this closure date from the render before the dispatch in
  // onApply. Using them here would open the results with the previous filters.
  const openResults = () => {
    // What was just applied.
    const applied = store.getState().catalog;
    // Filters and search travel as parameters too, since the list of subjects takes its question
    // and its title from there.
    navigation.navigate(
      ScreenCodes.academic.catalog.subjects,
      { filters: applied.filters, search: applied.search, webview },
      // The results that were filtered stay the same screen.
      { merge: isResults },
    );
  };
  // Study level, subtype and study plan form a chain: a new level clears both of the others, a new
  // subtype clears the plan, and a selector appears only once those before it have a value. The
  // optionsKey used as React key mounts a new selector when the choice above changes, so no state
  // of the former list lives on. The onChange handlers of level and subtype stand after the choice
  // spread because the later prop wins. Before filtersCatalog has come, no tags for modes, shifts
  // or week days are offered.
  return (
    <FilterScreen<CatalogFilters>
      filters={stored}
      onApply={(filters) => dispatch(SubjectsCatalogActions.setSubjectsCatalogFilters(filters))}
      openResults={openResults}
      canReapply={!isResults}
      search={search}
      onSearch={setSearch}
      searchPlaceholder={t('searchbar_catalog_placeholder')}
      loading={loadingFilters}
    >
      {({ filters: { studyLevel, subtype, ...filters }, change, choice }) => (
        <>
          <FullScreenTextSelector
            {...choice('studyLevel', t('filter_screen_studyType_placeholder'))}
            {...lookup}
            options={filtersCatalog?.study_levels}
            itemName={levelTitle}
            itemKey={nameOf}
            onChange={(level) => change({ studyLevel: level, subtype: null, studyPlan: null })}
          />
          {studyLevel && (
            <FullScreenTextSelector
              key={optionsKey(studyLevel)}
              {...choice(
                'subtype',
                t(
                  isDegree(studyLevel)
                    ? 'filter_screen_study_branch_placeholder'
                    : 'filter_screen_study_subtype_placeholder',
                ),
              )}
              options={lists.subtypes[optionsKey(studyLevel)]}
              itemKey={nameOf}
              loading={lists.loadingSubtypes}
              hasMorePages={lists.subtypesHasMorePages}
              getNewPage={(_search, page) => dispatch(SubjectsCatalogActions.subtypesRequest(studyLevel, page))}
              onChange={(chosen) => change({ subtype: chosen, studyPlan: null })}
            />
          )}
          {studyLevel && subtype && (
            <FullScreenTextSelector
              key={optionsKey(studyLevel, subtype)}
              {...choice('studyPlan', t('filter_screen_study_plan_placeholder'))}
              options={lists.studyPlans[optionsKey(studyLevel, subtype)]}
              itemKey={nameOf}
              loading={lists.loadingStudyPlans}
              hasMorePages={lists.studyPlansHasMorePages}
              getNewPage={(_search, page) =>
                dispatch(SubjectsCatalogActions.studyPlansRequest(studyLevel, subtype, page))
              }
            />
          )}
          <View style={styles.row}>
            <FullScreenTextSelector
              {...choice('subjectCourse', t('filter_screen_subject_course_placeholder'))}
              {...lookup}
              options={filtersCatalog?.subject_courses}
              itemName={describeCourse}
              itemKey={({ number }) => number}
              style={styles.half}
            />
            <FloatingLabelInputCard
              label={t('filter_screen_credits_placeholder')}
              isNumeric
              defaultValue={filters.credits}
              onChangeInput={(credits) => change({ credits })}
              style={styles.half}
            />
          </View>
          <FullScreenTextSelector
            {...choice('subjectType', t('filter_screen_type_placeholder'))}
            {...lookup}
            options={filtersCatalog?.subject_types}
            itemKey={nameOf}
          />
          <FullScreenTextSelector
            {...choice('studyCenter', t('filter_screen_center_placeholder'))}
            {...lookup}
            options={filtersCatalog?.study_centers}
            itemKey={nameOf}
          />
          <FullScreenTextSelector
            {...choice('department', t('filter_screen_department_placeholder'))}
            {...lookup}
            options={filtersCatalog?.department_names}
            itemKey={nameOf}
          />
          <FloatingLabelInputCard
            label={t('filter_screen_professor_placeholder')}
            defaultValue={filters.professor}
            onChangeInput={(professor) => change({ professor })}
          />
          {filtersCatalog?.hasModalities && (
            <TagGroup
              title={t('filter_screen_teaching_modes')}
              tags={teachingModeTagsMapping()}
              defaultTagId={filters.teachingMode}
              allowDeselectAll
              onPressTag={(teachingMode) => change({ teachingMode })}
            />
          )}
          {filtersCatalog?.hasShifts && (
            <TagGroup
              title={t('filter_screen_turns')}
              tags={shiftTagsMapping()}
              defaultTagId={filters.turn}
              allowDeselectAll
              onPressTag={(turn) => change({ turn })}
            />
          )}
          <SquareTags
            title={t('filter_screen_schedule')}
            tags={weekDayInitialsMapping().filter(({ tid }) => filtersCatalog?.week_days.includes(tid))}
            defaultTags={filters.schedule}
            onChangeTags={(schedule) => change({ schedule })}
          />
        </>
      )}
    </FilterScreen>
  );
}
