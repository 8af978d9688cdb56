import { API } from '../../../core/api/API';
import { getCurrentLanguage } from '../../../core/i18n/Translator';
import type { PagedResponse } from '../answerWith';

type Text = string | null | undefined;

/** A document as the back end lists it. */
export interface DownloadItem {
  /** The title, and the name of the saved file. */
  nombre?: Text;
  detalle?: Text;
  descripcion?: Text;
  /** What the back end wants back to make the document; of a list only the first. */
  parametros?: unknown;
  content_type?: Text;
}

/** What a document is asked for with. */
export interface DownloadLink {
  params: string;
  /** Asks the back end to prepare the document and to announce it by a notification with this title and body. */
  download?: true;
  title?: string;
  body: string;
  user_name: string | null;
}

const list = (path: string, queryParams: Record<string, unknown>) =>
  API.get<PagedResponse<DownloadItem>>(path, { queryParams: { ...queryParams, language: getCurrentLanguage() } });

/** The answer is the document's content, or a record. */
const link = (path: string, queryParams: object) =>
  API.get(path, { queryParams: { ...queryParams, language: getCurrentLanguage() }, isFile: true });

const ofCategory = (cw_category?: string, cw_widget = false) => (cw_category ? { cw_category, cw_widget } : {});

export const DownloadsApi = {
  getDownloads: (report_type: string, page: number, category?: string, isWidget?: boolean) =>
    list('/ac/reports/studentreports', { report_type, page, ...ofCategory(category, isWidget) }),
  getLink: (document: DownloadLink, category?: string, isWidget?: boolean) =>
    link('/ac2/reports/reportdownload', { ...document, ...ofCategory(category, isWidget) }),
  /** The photo of a person as base64 text. */
  getPhotography: (identity?: Text) => link('/ac/utilities/downloadphoto', { 'custom:user_identity': identity }),
};

export const RrhhDownloadsApi = {
  getDownloads: (report_type: string, page: number) => list('/rrhh/reports/personreport', { report_type, page }),
  getLink: (document: DownloadLink) => link('/rrhh/reports/reportdownload', document),
};

export const InvestigationDownloadsApi = {
  getDownloads: (report_type: string, page: number) =>
    list(report_type === 'CUR' ? '/inv/researchers/resumereports' : '/inv/utilities/publishedmemoirs', { page }),
  getLink: (document: DownloadLink) => link('/inv/utilities/reportsdownload', document),
};

/** The areas of the back end that have documents. */
export const downloadApis = {
  ACADEMIC: DownloadsApi,
  RRHH: RrhhDownloadsApi,
  INVESTIGATION: InvestigationDownloadsApi,
};

export type DownloadArea = keyof typeof downloadApis;
