/*
 * Answers the slice's request actions by calling the services and returning a success or failure
 * action. The two lists hand their call to a shared page reader. The detail first fetches the
 * subject and then starts a separate search for each group's course and teachers, whose results go
 * to the additions under keys made from the group, so the subject need not wait for them. The
 * widget gathers the subjects of several plans into one answer.
 */
import { call, type SagaGenerator, select } from 'typed-redux-saga';
import { isRecord } from '../../core/api/failure';
import { ScreenCodes } from '../../core/screenCodes';
import type { StoreState } from '../../core/store/StoreState';
import type { AcademicApi } from '../shared/academic/AcademicApi';
import { fetchWidgetPlans } from '../shared/academic/academicWorkflows';
import type { AcademicSubject, GroupTeacher, SubjectGroup } from '../shared/academic/subject';
import type { TeachersApi } from '../shared/academic/TeachersApi';
import { teacherName } from '../shared/academic/teacherName';
import { findLater } from '../shared/additions/findLater';
import { answerWith, fetchPage, readItems } from '../shared/answerWith';
import { courseKey, teachersKey } from './groupAdditions';
import type { SubjectsApi } from './SubjectsApi';
import SubjectsActions, { type SubjectQuestion } from './subjectsSlice';

type Api = typeof SubjectsApi;
/**
 * Takes the payload types from the action creators, so a changed creator shows up here as a type
 * error.
 */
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

/**
 * Gives one subject from either service or throws; the caller's answerWith turns the error into a
 * failure action.
 */
function* fetchSubject(
  api: Api,
  { id_subject, studyPlan, academicPeriod, isTeacher }: SubjectQuestion,
): SagaGenerator<AcademicSubject> {
  // The teacher service answers with a list and the student service with the subject itself. For
  // an empty list the first entry is undefined, which the check below catches.
  const subject = isTeacher
    ? readItems<AcademicSubject>(
        (yield* call(api.getTeacherSubjectsDetailApi, id_subject, academicPeriod)).data,
        WRONG_DETAIL,
      )[0]
    : (yield* call(api.getSubjectsDetailApi, id_subject, studyPlan, academicPeriod)).data;
  if (!subject || !isRecord(subject)) throw new Error(WRONG_DETAIL);
  return subject;
}

/**
 * A group without both a course and a platform has a null key, for which no request is made.
 */
const findCourse = (api: Api, group: SubjectGroup) =>
  findLater('courses', [courseKey(group)], function* () {
    const { data } = yield* call(api.getElearningServices, group.identificador_curso, group.plataforma);
    // Null records that there is no course. Undefined would mean that the answer is still on its
    // way and would leave the placeholder in place.
    return () => data?.url_course || null;
  });

/**
 * The period is part of the key, so the teachers of one period are not shown for another.
 */
const findTeachers = (api: typeof TeachersApi, group: SubjectGroup, period?: string) =>
  findLater('teachers', [teachersKey(group, period)], function* () {
    const { data } = yield* call(api.getTeachersGroup, group.codigo_grupo, group.codigo_actividad, period);
    const teachers = readItems<GroupTeacher>(data, 'Wrong data received after group teachers api call');
    // The full name is put together once here, so that the cards find it ready in nombre_profesor.
    const named = teachers.map((teacher) => ({ ...teacher, nombre_profesor: teacherName(teacher) }));
    // An empty list becomes null, so that having no teachers is told apart from not knowing yet.
    return () => (named.length > 0 ? named : null);
  });

export const getSubjectsDetail = (
  api: Api,
  teachersApi: typeof TeachersApi,
  question: ActionFor<'subjectsDetailRequest'>,
) =>
  answerWith(SubjectsActions.subjectsDetailFailure, function* () {
    const subject = yield* fetchSubject(api, question);
    // A missing list of groups becomes an empty one, both for the loop and in the stored detail.
    const grupos = subject.grupos ?? [];
    // Teachers are looked up only if the user has the teachers screen; without a list of screens
    // this is undefined and counts as no.
    const showsTeachers = yield* select(({ user }: StoreState) =>
      user.availableScreens?.includes(ScreenCodes.academic.teachers),
    );
    // A search that hangs or fails does not hold back the success below: the subject is stored
    // while its groups' additions are still coming.
    for (const group of grupos) {
      yield* findCourse(api, group);
      if (showsTeachers) yield* findTeachers(teachersApi, group, question.academicPeriod);
    }
    return SubjectsActions.subjectsDetailSuccess({ ...subject, grupos });
  });

export const getWidgetSubjects = (api: Api, academicApi: typeof AcademicApi) =>
  answerWith(SubjectsActions.widgetSubjectsFailure, function* () {
    // The callback is a plain async function, so it awaits the service directly instead of
    // yielding a call. It returns a list so that a plan can drop out: one entry keeps it, none
    // removes it.
    const plans = yield* fetchWidgetPlans(academicApi.getAcademicPeriodApi, async (plan, period) => {
      const { data } = await api.getSubjectsApi(plan.codigo_programa, period);
      // Throws on anything but a list, which counts as a failure of this plan; the others can
      // still be shown.
      const subjects = readItems<AcademicSubject>(data, WRONG_SUBJECTS);
      return subjects.length > 0 ? [{ ...plan, subjects, period }] : [];
    });
    return SubjectsActions.widgetSubjectsSuccess(plans);
  });
