/*
 * Answers the slice's request actions by calling the API and turning its data into success
 * actions. Each exported workflow gives answerWith a failure creator and a generator that either
 * returns the success action or throws when the data lacks its expected shape. Lists are tidied on
 * the way, so that the screens can count on arrays. The subject search takes its query from the
 * store, not from its action, and may call the API several times for one request.
 */
import isEqual from 'fast-deep-equal';
import { call, type SagaGenerator, select } from 'typed-redux-saga';
import type { Action } from '../../core/store/action';
import type { StoreState } from '../../core/store/StoreState';
import { findPlaces } from '../shared/additions/places';
import { answerWith, readList } from '../shared/answerWith';
import { WEEK_DAYS } from '../shared/weekDays';
import SubjectsCatalogActions from './catalogSlice';
import {
  type CatalogActivity,
  type CatalogOption,
  type CatalogQuery,
  type CatalogSubject,
  type CatalogSubjectDetail,
  type CatalogTimeSlot,
  type PagingKey,
  type SubjectsCatalogApi,
  subtypeQuery,
} from './SubjectsCatalogApi';

type Api = typeof SubjectsCatalogApi;
/**
 * Taken from the creators, so that a change to a creator's result shows up here as a type error.
 */
type ActionFor<Name extends keyof typeof SubjectsCatalogActions> = ReturnType<(typeof SubjectsCatalogActions)[Name]>;

/** What is missing or no list counts as empty, so that it can't fail the rest. */
const listOf = <Item>(list: readonly Item[] | null | undefined): NonNullable<Item>[] =>
  Array.isArray(list) ? list.filter((item) => item !== '') : [];

const toOptions = (names: readonly string[] | null | undefined): CatalogOption[] =>
  listOf(names).map((name) => ({ name }));

/**
 * Shared by subtypes and study plans, which come from the same endpoint in the same shape. An
 * empty Items list is a valid answer and succeeds with no options; Items that is no array throws
 * `wrongData`. A missing hasMore counts as false.
 */
const fetchOptions = (
  request: () => ReturnType<Api['getStudyLevels']>,
  success: (options: CatalogOption[], hasMorePages: boolean) => Action,
  failure: (error: string) => Action,
  wrongData: string,
) =>
  answerWith(failure, function* () {
    const { data } = yield* call(request);
    if (!Array.isArray(data?.Items)) throw new Error(wrongData);
    return success(toOptions(data.Items), Boolean(data.hasMore));
  });

export const getSubtypes = (api: Api, { studyLevel, page }: ActionFor<'subtypesRequest'>) =>
  fetchOptions(
    () => api.getStudyLevels(studyLevel, page),
    (subtypes, hasMorePages) => SubjectsCatalogActions.subtypesSuccess(subtypes, hasMorePages, studyLevel),
    SubjectsCatalogActions.subtypesFailure,
    'Wrong data received after subtypes api call',
  );

/**
 * The same call as for subtypes; passing the subtype as well is what makes it ask for plans.
 */
export const getStudyPlansCatalog = (api: Api, { studyLevel, subtype, page }: ActionFor<'studyPlansRequest'>) =>
  fetchOptions(
    () => api.getStudyLevels(studyLevel, page, subtype),
    (plans, hasMorePages) => SubjectsCatalogActions.studyPlansSuccess(plans, hasMorePages, studyLevel, subtype),
    SubjectsCatalogActions.studyPlansFailure,
    'Wrong data received after study plans api call',
  );

/**
 * Only a missing `filters` record is an error. If a single list is absent, that filter is empty
 * and the others still work.
 */
export const getFiltersCatalog = (api: Api) =>
  answerWith(SubjectsCatalogActions.filtersCatalogFailure, function* () {
    const { data } = yield* call(api.getFiltersApi);
    const filters = data?.Item?.filters;
    if (!filters) throw new Error('Wrong data received after filters catalog api call');
    // Used only to look days up: the result below runs through WEEK_DAYS, which sets the order and
    // lets no day appear twice because the answer repeats it.
    const days = listOf(filters.week_days);
    return SubjectsCatalogActions.filtersCatalogSuccess({
      study_levels: toOptions(filters.study_levels),
      subject_types: toOptions(filters.subject_types),
      department_names: toOptions(filters.department_names),
      study_centers: toOptions(filters.study_centers),
      subject_courses: listOf(filters.subject_courses).map((number) => ({ number })),
      hasModalities: listOf(filters.course_modalities).length > 0,
      hasShifts: listOf(filters.course_shifts).length > 0,
      week_days: WEEK_DAYS.map(({ tid }) => tid).filter((day) => days.includes(day)),
    });
  });

/** A phone's keyboard adds a blank to the word that it completes, and nothing would be found. */
const soughtIn = (typed?: string) => typed?.trim() || undefined;

/**
 * Reads the store at the moment of the search, so a following page is sought with the filters that
 * are set by then. Empty values become undefined rather than blank conditions: credits of ' ' give
 * undefined, and a professor typed as 'Ana ' is sought as 'Ana'. The level and subtype are taken
 * out first because subtypeQuery needs the two together.
 */
function* chosenQuery(): SagaGenerator<CatalogQuery> {
  const { search, filters } = yield* select(({ catalog }: StoreState) => catalog);
  const { studyLevel, subtype, ...chosen } = filters ?? {};
  return {
    subject_name: search || undefined,
    study_level: studyLevel?.name,
    ...subtypeQuery(studyLevel, subtype),
    study_plan: chosen.studyPlan?.name,
    subject_course: chosen.subjectCourse?.number || undefined,
    credits: soughtIn(chosen.credits),
    subject_type: chosen.subjectType?.name,
    study_center: chosen.studyCenter?.name,
    department_name: chosen.department?.name,
    teacher_name: soughtIn(chosen.professor),
    course_modality: chosen.teachingMode,
    course_shift: chosen.turn,
    week_day: chosen.schedule,
  };
}

/**
 * Reads on until a page has subjects or there is nowhere left to go. If the first call brings no
 * subjects and key K1, it calls again with K1; if that brings two subjects and K2, the answer is
 * those two with K2 for the next page. A key equal to the one just sent also ends it, or the same
 * empty page would be read forever. The comparison is by content, as each response brings a new
 * key object.
 */
function* findSubjects(api: Api, query: CatalogQuery, key?: PagingKey): SagaGenerator<Action> {
  const { data } = yield* call(api.getSearchSubjectsApi, query, key);
  const subjects = readList<CatalogSubject>(data?.Items, 'Wrong data received after subjects catalog search api call');
  const nextKey = data?.LastEvaluatedKey;
  // The back end filters what it has read, so that a page may be empty although more subjects follow.
  if (subjects.length > 0 || !nextKey || isEqual(nextKey, key)) {
    return SubjectsCatalogActions.subjectsSearchSuccess(subjects, nextKey);
  }
  return yield* findSubjects(api, query, nextKey);
}

export const getSearchSubjectsCatalog = (api: Api, { lastEvaluatedKey }: ActionFor<'subjectsSearchRequest'>) =>
  answerWith(SubjectsCatalogActions.subjectsSearchFailure, function* () {
    // The query is built once, so all calls of one search use the same conditions even if the
    // filters change meanwhile.
    return yield* findSubjects(api, yield* chosenQuery(), lastEvaluatedKey);
  });

/** The activities without what is missing in them. */
const readActivities = (activities: CatalogSubjectDetail['activities']): CatalogActivity[] =>
  listOf(activities).map((activity) => ({
    ...activity,
    groups: listOf(activity.groups).map((group) => ({
      ...group,
      periods: listOf(group.periods).map((period) => ({
        ...period,
        timezones: listOf(period.timezones).map((slot) => ({ ...slot, teachers: listOf(slot.teachers) })),
      })),
    })),
  }));

/**
 * Flattens activities, groups and periods into one list of slots, in their order. Slots without a
 * building stay in it.
 */
const slotsOf = (activities: readonly CatalogActivity[]): CatalogTimeSlot[] =>
  activities
    .flatMap(({ groups }) => groups ?? [])
    .flatMap(({ periods }) => periods ?? [])
    .flatMap(({ timezones }) => timezones ?? []);

export const getCatalogDetail = (api: Api, { subjectCode }: ActionFor<'catalogDetailRequest'>) =>
  answerWith(SubjectsCatalogActions.catalogDetailFailure, function* () {
    const { data } = yield* call(api.getCatalogDetailApi, subjectCode);
    const subject = data?.Item;
    if (!subject) throw new Error('Wrong data received after detail catalog api call');
    const activities = readActivities(subject.activities);
    // Runs before the success action is returned, so the buildings have been looked up by the time
    // the detail reaches the store. GroupCatalogCard asks for a place by the same identifier.
    yield* findPlaces(slotsOf(activities).map(({ identificador_edificio }) => identificador_edificio));
    return SubjectsCatalogActions.catalogDetailSuccess({
      ...subject,
      // Whatever the record says of itself, it answers for this code.
      subjectId: subjectCode,
      activities,
      requirements: listOf(subject.requirements),
    });
  });
