import { call, put, type SagaGenerator, select, take } from 'typed-redux-saga';
import type { ApiResponse } from '../../../core/api/API';
import { infoLog, serviceErrorLog } from '../../../core/logs';
import { TopicPrefixes } from '../../../core/notifications/NotificationsApi';
import { renewTopics } from '../../../core/notifications/renewTopics';
import type { StoreState } from '../../../core/store/StoreState';
import { answerWith, fetchAllPages, fetchPage, type PagedResponse, readItems } from '../answerWith';
import { fetchLookup } from '../lookups/lookups';
import { toTags } from '../toTags';
import type { AcademicApi, PeriodRecord, StudyPlan } from './AcademicApi';
import ConfigAcademicActions, { type AcademicPeriod, ConfigAcademicTypes } from './academicSlice';

type Api = typeof AcademicApi;
type ActionFor<Name extends keyof typeof ConfigAcademicActions> = ReturnType<(typeof ConfigAcademicActions)[Name]>;

const { center, plan } = TopicPrefixes;

/** The periods as chips, the latest first. */
export function toPeriods(records: readonly PeriodRecord[]): AcademicPeriod[] {
  const latestFirst = [...records].sort((one, other) => Number(other.orden ?? 0) - Number(one.orden ?? 0));
  return toTags(latestFirst.map(({ periodo_academico }) => periodo_academico));
}

export const getStudyPlans = (api: Api) =>
  answerWith(ConfigAcademicActions.configAcademicFailure, function* () {
    const { data } = yield* call(api.getStudyPlansApi);
    const received = readItems<StudyPlan>(data, 'Wrong data received after study plans api call');
    // Without its code nothing can be asked about a plan.
    const plans = received.filter(({ codigo_programa }) => codigo_programa);
    infoLog('Planes de estudio OK');
    yield* renewTopics(
      [center, plan],
      plans.flatMap(({ codigo_centro, codigo_programa }) => [
        [center, codigo_centro] as const,
        [plan, codigo_programa] as const,
      ]),
    );
    return ConfigAcademicActions.configAcademicSuccess(plans);
  });

export const getPeriodsStudent = (api: Api, { studyPlan }: ActionFor<'periodsStudentRequest'>) =>
  fetchPage<PeriodRecord>(() => api.getAcademicPeriodApi(studyPlan), {
    success: (records) => ConfigAcademicActions.periodsStudentSuccess(toPeriods(records)),
    failure: ConfigAcademicActions.periodsStudentFailure,
    wrongData: 'Wrong data received after periods student category api call',
  });

export function* getPeriodsTeacher(api: Api) {
  const leftOut = yield* select(({ config }: StoreState) => config.appConfig?.dk?.teacherPeriods?.trim());
  yield* fetchPage<PeriodRecord>(api.getPeriodsTeacherApi, {
    success: (records) =>
      ConfigAcademicActions.periodsTeacherSuccess(toPeriods(records).filter(({ tid }) => tid !== leftOut)),
    failure: ConfigAcademicActions.periodsTeacherFailure,
    wrongData: 'Wrong data received after periods teacher category api call',
  });
}

export const getLanguages = fetchLookup((api: Api) => api.getLanguages, {
  nameOf: ({ nombre_idioma }) => nombre_idioma,
  success: ConfigAcademicActions.languagesSuccess,
  failure: ConfigAcademicActions.languagesFailure,
  wrongData: 'Wrong data received after languages api call',
});

export const getIntegratedCourses = (api: Api) =>
  fetchPage<object>(api.getIntegratedCourses, {
    success: ConfigAcademicActions.integratedCoursesSuccess,
    failure: ConfigAcademicActions.integratedCoursesFailure,
    wrongData: 'Wrong data received after integrated courses api call',
  });

/** The study plans for a home widget. Several widgets want them at once, and one request serves all. */
function* getWidgetStudyPlans(): SagaGenerator<StudyPlan[]> {
  const { studyPlans, loadingPlans } = yield* select(({ academic }: StoreState) => academic);
  if (studyPlans?.length) return studyPlans;
  if (!loadingPlans) yield* put(ConfigAcademicActions.configAcademicRequest());
  yield* take([ConfigAcademicTypes.CONFIG_ACADEMIC_SUCCESS, ConfigAcademicTypes.CONFIG_ACADEMIC_FAILURE]);
  const plans = yield* select(({ academic }: StoreState) => academic.studyPlans);
  if (!plans) throw new Error('Wrong data received after study plans api call');
  return plans;
}

type GetPeriods = (plan: StudyPlan['codigo_programa']) => Promise<ApiResponse<PagedResponse<PeriodRecord>>>;

/** The period that a home widget shows of a plan: the last one that the back end lists. */
function* getWidgetPeriod(getPeriods: GetPeriods, { codigo_programa }: StudyPlan): SagaGenerator<string | undefined> {
  const { data } = yield* call(getPeriods, codigo_programa);
  const period = readItems<PeriodRecord>(data, 'Wrong data received after periods api call').at(-1);
  return period?.periodo_academico ? String(period.periodo_academico) : undefined;
}

/** What there is in the last period of all study plans, in their order. A plan whose calls fail is left out. */
function* fetchLastPeriods<Item>(
  getPeriods: GetPeriods,
  fetchItems: (plan: StudyPlan, period: string) => SagaGenerator<Item[]>,
) {
  const items: Item[] = [];
  const failures: unknown[] = [];
  for (const plan of yield* getWidgetStudyPlans()) {
    try {
      const period = yield* getWidgetPeriod(getPeriods, plan);
      if (period) items.push(...(yield* fetchItems(plan, period)));
    } catch (error) {
      serviceErrorLog(error);
      failures.push(error);
    }
  }
  return { items, failures };
}

/**
 * What a home widget shows of all study plans; `fetchItems` gives what it shows of one. When a plan has failed and nothing
 * else is left to show, the whole has.
 */
export function* fetchWidgetPlans<Item>(
  getPeriods: GetPeriods,
  fetchItems: (plan: StudyPlan, period: string) => Promise<Item[]>,
): SagaGenerator<Item[]> {
  const { items, failures } = yield* fetchLastPeriods(getPeriods, (...question) => call(fetchItems, ...question));
  if (failures.length > 0 && items.length === 0) throw failures[0];
  return items;
}

/** Finds the plan of each subject that the student has now. */
export const getSubjectPlans = (api: Api) =>
  answerWith(ConfigAcademicActions.subjectPlansFailure, function* () {
    const { items, failures } = yield* fetchLastPeriods(api.getAcademicPeriodApi, function* (plan, period) {
      const subjects = yield* fetchAllPages(
        (page) => api.getSubjectsApi(plan.codigo_programa, period, page),
        'Wrong data received after subjects api call',
      );
      return subjects.map(({ codigo_asignatura }) => [codigo_asignatura, plan.codigo_programa] as const);
    });
    // A subject of several plans counts for the first.
    return ConfigAcademicActions.subjectPlansSuccess(Object.fromEntries(items.reverse()), failures.length === 0);
  });
