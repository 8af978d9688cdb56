/*
 * Describes the exam service: the records it answers with, the filters a person can set, and the
 * four GET requests that fetch periods, programmes, calls and exams. The field names in Spanish
 * are the keys of the answers, so they must stay as they are spelt. The requests send the user
 * name and the current language, which is read anew at each call.
 */
import { API } from '../../core/api/API';
import { getCurrentLanguage } from '../../core/i18n/Translator';
import type { ExamEntry } from '../shared/agenda/AgendaEntry';
import type { PagedResponse } from '../shared/answerWith';

type Code = string | number;
type UserName = string | null;

export interface ExamPeriod {
  periodo_academico?: Code;
  /** What people read. */
  orden_periodo_academico?: string | null;
}

export interface ExamProgram {
  codigo_programa?: Code;
  descripcion_programa?: string | null;
}

/**
 * The description key carries an accent, unlike descripcion_programa above; without it the filter
 * would find no name to show.
 */
export interface ExamCall {
  codigo_convocatoria?: Code;
  descripción_convocatoria?: string | null;
}

/**
 * Only period, call and programme go to the service with the list request. The status and the
 * profile are applied on the device by getExamList in the workflows, once the pages are in.
 */
export interface ExamFilters {
  academicPeriod?: ExamPeriod;
  /** A call of that period. */
  examCallCode?: ExamCall;
  programCode?: ExamProgram;
  status?: 'next' | 'defeated';
  /** For whom the exams are meant: only who is both student and teacher chooses. */
  profile?: 'all' | 'teacher' | 'student';
}

export const ExamDatesApi = {
  getExamPeriods: (user_name: UserName) =>
    API.get<PagedResponse<ExamPeriod>>('/ac1/exams/examperiods', {
      queryParams: { user_name, langcode: getCurrentLanguage() },
    }),

  getExamPrograms: (user_name: UserName) =>
    API.get<PagedResponse<ExamProgram>>('/ac1/exams/examprograms', {
      queryParams: { user_ip: '0.0.0.0', user_name, langcode: getCurrentLanguage() },
    }),

  // Without a period, academic_period is undefined; the filters screen disables the choice of a
  // call until a period is chosen.
  getExamCalls: (user_name: UserName, period?: ExamPeriod) =>
    API.get<PagedResponse<ExamCall>>('/ac1/exams/examcalls', {
      queryParams: { user_name, academic_period: period?.periodo_academico, langcode: getCurrentLanguage() },
    }),

  /** From the earliest exam to the latest. */
  getExamList: (
    page: number,
    user_name: UserName,
    { examCallCode, programCode, academicPeriod }: ExamFilters,
    subject_search?: string,
  ) =>
    API.get<PagedResponse<ExamEntry>>('/ac1/exams/examlist', {
      queryParams: {
        page,
        user_name,
        exam_call_code: examCallCode?.codigo_convocatoria,
        subject_search,
        program_code: programCode?.codigo_programa,
        academic_period: academicPeriod?.periodo_academico,
        langcode: getCurrentLanguage(),
        query: JSON.stringify({ $orderby: { fecha_completa_examen: 'asc' } }),
      },
    }),
};
