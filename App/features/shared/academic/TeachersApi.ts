/*
 * Asks the back end who teaches what: the signed-in teacher's own subjects, the teachers of a
 * program, and those of one group. Each call goes straight to `API.get` and returns its promise of
 * a page, so failures are left to the caller.
 */
import { API } from '../../../core/api/API';
import { getCurrentLanguage } from '../../../core/i18n/Translator';
import type { PagedResponse } from '../answerWith';
import { type AcademicSubject, BY_SUBJECT_NAME, type GroupTeacher, SUBJECT_NUMBERS } from './subject';

type Code = string | number;

/** A subject of a study plan with those who teach it. */
export interface TaughtSubject extends Pick<AcademicSubject, 'nombre_asignatura' | 'identificador_asignatura'> {
  /** `nombre_profesor` holds the first name until the app has put the full one together. */
  profesores?: GroupTeacher[] | null;
}

export const TeachersApi = {
  /** What the signed-in teacher teaches. */
  getTeacherSubjectsApi: (academic_period: string, page: number) =>
    API.get<PagedResponse<AcademicSubject>>('/ac/teaching/teachersubjects', {
      queryParams: { academic_period, language: getCurrentLanguage(), page, query: BY_SUBJECT_NAME },
      numbers: SUBJECT_NUMBERS,
    }),

  // An empty or null `teacher_name` is sent as undefined, so a cleared search box asks the same as
  // no search at all.
  getTeachers: (
    program_code: Code | undefined,
    academic_period: string | undefined,
    teacher_name: string | null | undefined,
    page: number,
  ) =>
    API.get<PagedResponse<TaughtSubject>>('/ac1/teaching/teachersprogram', {
      queryParams: {
        program_code,
        academic_period,
        teacher_name: teacher_name || undefined,
        language: getCurrentLanguage(),
        page,
        query: JSON.stringify({ $orderby: { nombre_asignatura: 'ASC' } }),
      },
    }),

  // Takes no page, unlike the other two calls: a caller gets the one answer and can't ask for a
  // second page through it.
  getTeachersGroup: (group_code?: Code | null, activity_code?: Code | null, academic_period?: string) =>
    API.get<PagedResponse<GroupTeacher>>('/ac1/teaching/teachersgroup', {
      queryParams: { academic_period, group_code, activity_code },
    }),
};
