import { API } from '../../core/api/API';
import { getCurrentLanguage } from '../../core/i18n/Translator';

type Code = string | number | null;

/** The course of one group on the virtual campus. */
export interface QuillonCourse {
  plancode?: Code;
  planname?: string | null;
  subject?: Code;
  subjectname?: string | null;
  fullname?: string | null;
  url?: string | null;
}

export const QuillonApi = {
  /** The courses of an academic year like "2026-27". */
  getQuillon: (year: string) =>
    API.get<QuillonCourse[] | null>('/ac1/utilities/studentcourses', {
      queryParams: { language: getCurrentLanguage(), year },
    }),
};
