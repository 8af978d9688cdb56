/*
 * Gathers the calls of the subjects feature: two lists are taken over from the shared academic
 * APIs, and the details and the course address are asked for here. The calls written here read the
 * current language each time they run, so a change of language applies from the next request on.
 */
import { API } from '../../core/api/API';
import { getCurrentLanguage } from '../../core/i18n/Translator';
import { AcademicApi, type StudyPlan } from '../shared/academic/AcademicApi';
import { type AcademicSubject, SUBJECT_NUMBERS, type SubjectGroup } from '../shared/academic/subject';
import { TeachersApi } from '../shared/academic/TeachersApi';
import type { PagedResponse } from '../shared/answerWith';

type PlanCode = StudyPlan['codigo_programa'];

export const SubjectsApi = {
  getSubjectsApi: AcademicApi.getSubjectsApi,

  getTeacherSubjectsApi: TeachersApi.getTeacherSubjectsApi,

  // The id becomes part of the path and is encoded for that: 'A/1' turns into 'A%2F1' and stays
  // one segment. Callers must expect null as the data.
  getSubjectsDetailApi: (id: string | number, program_code?: PlanCode, academic_period?: string) =>
    API.get<AcademicSubject | null>(`/ac/enrolment/enrolledsubjects/${encodeURIComponent(id)}`, {
      queryParams: { academic_period, program_code, language: getCurrentLanguage() },
      numbers: SUBJECT_NUMBERS,
    }),

  /** A list with the one subject. */
  getTeacherSubjectsDetailApi: (subject_code: string | number, academic_period?: string) =>
    API.get<PagedResponse<AcademicSubject>>('/ac/teaching/subjectsgroups', {
      queryParams: { academic_period, subject_code, language: getCurrentLanguage() },
      numbers: SUBJECT_NUMBERS,
    }),

  // The arguments have the types of the group's own fields, so its values can be passed on
  // unchanged.
  getElearningServices: (course_id: SubjectGroup['identificador_curso'], provider_code: SubjectGroup['plataforma']) =>
    API.get<Pick<SubjectGroup, 'url_course'> | null>('/ac/general/elearningservices', {
      queryParams: { course_id, provider_code, language: getCurrentLanguage() },
    }),
};
