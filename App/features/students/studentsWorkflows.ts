/*
 * Answers the two requests of the students slice by calling the API through fetchPage, which is
 * given the success and failure actions that belong to the request. The groups need a setting from
 * the store first, so their workflow is a generator of its own.
 */
import { select } from 'typed-redux-saga';
import type { StoreState } from '../../core/store/StoreState';
import { fetchPage } from '../shared/answerWith';
import type { StudentsApi } from './StudentsApi';
import StudentsActions from './studentsSlice';

type Api = typeof StudentsApi;
type ActionFor<Name extends keyof typeof StudentsActions> = ReturnType<(typeof StudentsActions)[Name]>;

export function* getSubjectsTeacher(api: Api, { periodId, page }: ActionFor<'subjectsTeacherRequest'>) {
  // Just 'on' gives true. A config that is not there yet ends the optional chain in undefined,
  // which compares as false.
  const isOrdered = yield* select(({ config }: StoreState) => config.appConfig?.order?.order === 'on');
  yield* fetchPage(() => api.getGroupsApi(periodId, page, isOrdered), {
    success: StudentsActions.subjectsTeacherSuccess,
    failure: StudentsActions.subjectsTeacherFailure,
    wrongData: 'Wrong data received after subjects teacher api call',
  });
}

export const getStudents = (api: Api, { question, page }: ActionFor<'studentsRequest'>) =>
  fetchPage(() => api.getStudentsApi(question, page), {
    success: StudentsActions.studentsSuccess,
    failure: StudentsActions.studentsFailure,
    wrongData: 'Wrong data received after students api call',
    log: 'Estudiantes OK',
  });
