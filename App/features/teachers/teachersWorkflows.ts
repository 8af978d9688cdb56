/*
 * Answers a teachers request: fetches one page and dispatches success or failure, completing each
 * teacher's name on the way.
 */
import type { TaughtSubject, TeachersApi } from '../shared/academic/TeachersApi';
import { teacherName } from '../shared/academic/teacherName';
import { fetchPage } from '../shared/answerWith';
import TeachersActions from './teachersSlice';

/**
 * Works on copies and leaves the received objects alone. Null teachers become an empty list, so
 * one such subject does not stop the rest of the page. The full name replaces the given name in
 * nombre_profesor: "Elena" with the surname "Ríos" becomes "Elena Ríos".
 */
const withFullNames = (subject: TaughtSubject): TaughtSubject => ({
  ...subject,
  profesores: (subject.profesores ?? []).map((teacher) => ({
    ...teacher,
    nombre_profesor: teacherName({ ...teacher, nombre: teacher.nombre_profesor }),
  })),
});

export const getTeachers = (
  api: typeof TeachersApi,
  { programCode, academicPeriod, search, page }: ReturnType<typeof TeachersActions.teachersRequest>,
) =>
  fetchPage(() => api.getTeachers(programCode, academicPeriod, search, page), {
    success: (subjects, hasMorePages) => TeachersActions.teachersSuccess(subjects.map(withFullNames), hasMorePages),
    failure: TeachersActions.teachersFailure,
    wrongData: 'Wrong data received after teachers api call',
    log: 'Profesores OK',
  });
