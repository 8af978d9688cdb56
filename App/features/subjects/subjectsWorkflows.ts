import { call, put, type SagaGenerator, select } from 'typed-redux-saga';
import { isRecord } from '../../core/api/failure';
import { ScreenCodes } from '../../core/screenCodes';
import type { StoreState } from '../../core/store/StoreState';
import { serviceErrorLog } from '../../core/Utils';
import type { AcademicApi } from '../shared/academic/AcademicApi';
import { fetchWidgetPlans } from '../shared/academic/academicWorkflows';
import type { AcademicSubject, GroupTeacher, SubjectGroup } from '../shared/academic/subject';
import type { TeachersApi } from '../shared/academic/TeachersApi';
import { teacherName } from '../shared/academic/teacherName';
import { answerWith, fetchPage, readItems } from '../shared/answerWith';
import type { SubjectsApi } from './SubjectsApi';
import SubjectsActions, { type SubjectQuestion } from './subjectsSlice';

type Api = typeof SubjectsApi;
type ActionFor<Name extends keyof typeof SubjectsActions> = ReturnType<(typeof SubjectsActions)[Name]>;

const WRONG_SUBJECTS = 'Wrong data received after subjects api call';
const WRONG_DETAIL = 'Wrong data received after subjects detail api call';

export const getSubjects = (api: Api, { programCode, academicPeriod, page }: ActionFor<'subjectsRequest'>) =>
  fetchPage(() => api.getSubjectsApi(programCode, academicPeriod, page), {
    success: SubjectsActions.subjectsSuccess,
    failure: SubjectsActions.subjectsFailure,
    wrongData: WRONG_SUBJECTS,
    log: 'Asignaturas OK',
  });

export const getTeacherSubjects = (api: Api, { academicPeriod, page }: ActionFor<'teacherSubjectsRequest'>) =>
  fetchPage(() => api.getTeacherSubjectsApi(academicPeriod, page), {
    success: SubjectsActions.teacherSubjectsSuccess,
    failure: SubjectsActions.teacherSubjectsFailure,
    wrongData: 'Wrong data received after teacher subjects api call',
  });

function* fetchSubject(
  api: Api,
  { id_subject, studyPlan, academicPeriod, isTeacher }: SubjectQuestion,
): SagaGenerator<AcademicSubject> {
  const subject = isTeacher
    ? readItems<AcademicSubject>(
        (yield* call(api.getTeacherSubjectsDetailApi, id_subject, academicPeriod)).data,
        WRONG_DETAIL,
      )[0]
    : (yield* call(api.getSubjectsDetailApi, id_subject, studyPlan, academicPeriod)).data;
  if (!subject || !isRecord(subject)) throw new Error(WRONG_DETAIL);
  return subject;
}

/** Finds what a group is shown with besides its own record. When that fails, the group is shown without it. */
function* findExtra<Found>(steps: () => SagaGenerator<Found>): SagaGenerator<Found | undefined> {
  try {
    return yield* steps();
  } catch (error) {
    serviceErrorLog(error);
    return undefined;
  }
}

function* fetchCourse(
  api: Api,
  { identificador_curso, plataforma }: SubjectGroup,
): SagaGenerator<Pick<SubjectGroup, 'url_course'>> {
  if (!identificador_curso || !plataforma) return {};
  const { data } = yield* call(api.getElearningServices, identificador_curso, plataforma);
  return data?.url_course ? { url_course: data.url_course } : {};
}

function* fetchTeachers(
  api: typeof TeachersApi,
  { codigo_grupo, codigo_actividad }: SubjectGroup,
  period?: string,
): SagaGenerator<Pick<SubjectGroup, 'teachers'>> {
  const { data } = yield* call(api.getTeachersGroup, codigo_grupo, codigo_actividad, period);
  const teachers = readItems<GroupTeacher>(data, 'Wrong data received after group teachers api call');
  if (teachers.length === 0) return {};
  return {
    teachers: teachers.map((teacher) => ({
      ...teacher,
      nombre_profesor: teacherName(teacher),
    })),
  };
}

export const getSubjectsDetail = (
  api: Api,
  teachersApi: typeof TeachersApi,
  question: ActionFor<'subjectsDetailRequest'>,
) =>
  answerWith(SubjectsActions.subjectsDetailFailure, function* () {
    const subject = yield* fetchSubject(api, question);
    const groups = subject.grupos ?? [];
    // What follows takes two calls for each group, one after another, and the person can read meanwhile.
    if (groups.length > 0) yield* put(SubjectsActions.subjectsDetailSuccess({ ...subject, grupos: groups }));
    const showsTeachers = yield* select(({ user }: StoreState) =>
      user.availableScreens?.includes(ScreenCodes.academic.teachers),
    );
    const grupos: SubjectGroup[] = [];
    for (const group of groups) {
      const course = yield* findExtra(() => fetchCourse(api, group));
      const teachers = showsTeachers
        ? yield* findExtra(() => fetchTeachers(teachersApi, group, question.academicPeriod))
        : undefined;
      grupos.push({ ...group, ...course, ...teachers });
    }
    return SubjectsActions.subjectsDetailSuccess({ ...subject, grupos });
  });

export const getWidgetSubjects = (api: Api, academicApi: typeof AcademicApi) =>
  answerWith(SubjectsActions.widgetSubjectsFailure, function* () {
    const plans = yield* fetchWidgetPlans(academicApi.getAcademicPeriodApi, async (plan, period) => {
      const { data } = await api.getSubjectsApi(plan.codigo_programa, period);
      const subjects = readItems<AcademicSubject>(data, WRONG_SUBJECTS);
      return subjects.length > 0 ? [{ ...plan, subjects, period }] : [];
    });
    return SubjectsActions.widgetSubjectsSuccess(plans);
  });
