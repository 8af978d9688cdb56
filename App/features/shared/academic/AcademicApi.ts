/*
 * Gathers the calls for study plans, academic periods, enrolled subjects, languages and course
 * material. The code of a plan and then a period from these answers are what the call for subjects
 * needs, so a screen usually goes through them in that order.
 */
import { API } from '../../../core/api/API';
import { getCurrentLanguage } from '../../../core/i18n/Translator';
import type { PagedResponse } from '../answerWith';
import { lookupAt } from '../lookups/lookups';
import { type AcademicSubject, BY_SUBJECT_NAME, SUBJECT_NUMBERS } from './subject';

/** One of the person's study plans. */
export interface StudyPlan {
  /** Names the plan in every call about it. */
  codigo_programa?: string | number;
  nombre_programa?: string;
  /** The centre that teaches it. */
  codigo_centro?: string | number;
  orden?: string | number;
}

/**
 * Both fields can be missing or null, and numbers may come as text, so compare periods only after
 * bringing them to one type.
 */
export interface PeriodRecord {
  periodo_academico?: string | number | null;
  orden?: string | number | null;
}

export interface LanguageRecord {
  codigo_idioma?: string | number;
  nombre_idioma?: string;
}

/**
 * The language is read inside the functions, at the time of each call. Read once while the module
 * loads, it would stay the same after the user switches languages.
 */
export const AcademicApi = {
  // The order is requested from the service as JSON text, here {"$orderby":{"orden":"asc"}};
  // nothing is sorted on this side.
  getStudyPlansApi: () =>
    API.get<PagedResponse<StudyPlan>>('/ac/utilities/studyplans', {
      queryParams: { language: getCurrentLanguage(), query: JSON.stringify({ $orderby: { orden: 'asc' } }) },
    }),

  getAcademicPeriodApi: (program_code?: StudyPlan['codigo_programa']) =>
    API.get<PagedResponse<PeriodRecord>>('/ac/utilities/academicperiodsenrollment', {
      queryParams: { program_code, language: getCurrentLanguage() },
    }),

  /** What the signed-in student is enrolled in. */
  getSubjectsApi: (program_code: StudyPlan['codigo_programa'], academic_period: string, page = 0) =>
    API.get<PagedResponse<AcademicSubject>>('/ac/enrolment/enrolledsubjects', {
      queryParams: { program_code, academic_period, language: getCurrentLanguage(), page, query: BY_SUBJECT_NAME },
      numbers: SUBJECT_NUMBERS,
    }),

  // Takes no plan, unlike the periods for enrolment, because a teacher's periods are asked for
  // across plans.
  getPeriodsTeacherApi: () =>
    API.get<PagedResponse<PeriodRecord>>('/ac/utilities/academicperiodsprofessor', {
      queryParams: { language: getCurrentLanguage() },
    }),

  getLanguages: lookupAt<LanguageRecord>('/ac/general/languages', 'language_name'),

  getIntegratedCourses: () =>
    API.get<PagedResponse<object>>('/ac/programs/trainingmaterial', {
      queryParams: { language: getCurrentLanguage() },
    }),
};
