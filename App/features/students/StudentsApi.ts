/*
 * Asks the back end for a teacher's groups and for the students in them. Both calls return pages
 * of subjects, with groups and students nested inside, so the screens can treat them alike.
 */
import { API } from '../../core/api/API';
import { getCurrentLanguage } from '../../core/i18n/Translator';
import { type AcademicSubject, BY_SUBJECT_NAME, SUBJECT_NUMBERS, type SubjectGroup } from '../shared/academic/subject';
import type { PagedResponse } from '../shared/answerWith';

/** Which students are meant: those of one group, or of all groups in the period, and who are called like this. */
export interface StudentsQuestion {
  periodId?: string;
  subjectCode?: AcademicSubject['codigo_asignatura'];
  groupCode?: SubjectGroup['codigo_grupo'];
  search?: string;
}

export const StudentsApi = {
  // With `ordered` false, `query` is undefined and no order is asked for.
  getGroupsApi: (academic_period: string, page: number, ordered: boolean) =>
    API.get<PagedResponse<AcademicSubject>>('/ac/teaching/groupslist', {
      queryParams: {
        academic_period,
        language: getCurrentLanguage(),
        page,
        query: ordered ? BY_SUBJECT_NAME : undefined,
      },
      numbers: SUBJECT_NUMBERS,
    }),

  // `||` rather than `??`, so that an emptied search field counts as no name at all: '' becomes
  // undefined, like a missing one.
  getStudentsApi: ({ periodId, search, subjectCode, groupCode }: StudentsQuestion, page: number) =>
    API.get<PagedResponse<AcademicSubject>>('/ac/teaching/studentsgroups', {
      queryParams: {
        academic_period: periodId,
        student_name: search || undefined,
        subject_code: subjectCode || undefined,
        group_code: groupCode || undefined,
        language: getCurrentLanguage(),
        page,
      },
      numbers: SUBJECT_NUMBERS,
    }),
};
