/*
 * Describes the university's published pages and asks the content service for them, one object per
 * subject. The calendar and the academic offer need two requests, one for the page and one for its
 * files, which the workflows join into one `PageWithFiles`.
 */
import { getContent } from '../shared/getContent';
import type { CmsPage } from '../shared/pages/CmsPage';

export interface MyUniversityPage extends CmsPage {
  image?: string | null;
  /** The address of a web page that plays the video. */
  corporate_video_link?: string | null;
}

export interface PageFile {
  name?: string | null;
  file_pdf?: string | null;
}

export interface PageWithFiles extends CmsPage {
  link?: string | null;
  /**
   * Filled in by the workflows from the answer of `getFiles`, in place of anything the page itself
   * brought.
   */
  files?: PageFile[];
}

export const UniversityApi = {
  getUniversityApi: () => getContent<MyUniversityPage>('myuniversity'),
  getUniversityCardApi: () => getContent<CmsPage>('universitycard'),
};

export const CalendarApi = {
  getCalendarData: () => getContent<PageWithFiles>('calendar'),
  getFiles: () => getContent<PageFile>('calendar/file'),
};

export const AcademicOfferApi = {
  getAcademicOfferData: () => getContent<PageWithFiles>('academicoffer'),
  getFiles: () => getContent<PageFile>('academicoffer/file'),
};

export const LegalNoticeApi = {
  getLegalNoticeApi: () => getContent<CmsPage>('legal'),
};

export const AccesibilityApi = {
  getAccesibility: () => getContent<CmsPage>('accessibility/cms', { channel: 'app' }),
};
