/*
 * Describes milestones with their files and holds the calls that read, upload and delete them.
 * Reading goes page by page, while both file calls share one path and differ in the HTTP method. A
 * file is addressed by project, milestone and file code in the query, put together by keyOf. The
 * answers to changes carry a flag of their own, which the workflows check before they report
 * success.
 */
import { API } from '../../../core/api/API';
import { getCurrentLanguage } from '../../../core/i18n/Translator';
import type { DescribedFile } from '../../../ui/fields/UploadModal';
import type { PagedResponse } from '../../shared/answerWith';
import type { DownloadItem } from '../../shared/downloads/DownloadsApi';
import type { ProjectReference, ReducedProject } from '../lookups/ConfigInvestigationApi';

/**
 * Codes can come as text or as a number, so "7" and 7 are different values under `===`.
 */
export type Code = string | number | null;
type Text = string | null;

export interface MilestoneFile extends DownloadItem {
  /** Why it was uploaded. */
  motivo?: Text;
  fecha_subida?: Text;
  /**
   * The code that replacing and deleting need is in here and not on the file itself.
   */
  parametros?: { codigo_archivo?: Code; [more: string]: unknown } | null;
}

export interface Milestone {
  codigo_hito?: Code;
  nombre_hito?: Text;
  estado_hito?: Text;
  responsable_hito?: Text;
  porcentaje_hito?: number | string | null;
  fecha_entrega?: Text;
  /** "N": no further file can be added. */
  activo_variosficheros?: Text;
  proyecto?: ProjectReference | null;
  archivos_hito?: MilestoneFile[] | null;
}

/**
 * Types the parameters of the detail route. The whole milestone travels with the navigation, not
 * just its code.
 */
declare module '../../../core/routes' {
  interface OwnParameters {
    MILESTONES_DTL: { milestone: Milestone };
  }
}

/**
 * Both fields may be missing or null, and the answer as a whole may be null too, so nothing but an
 * explicit true can count as success.
 */
interface FileAnswer {
  /** Spelt so by the back end. */
  sucess?: boolean | null;
  message?: Text;
}

const FILES = '/inv/researchers/milestonesupload';

/** Which file of which milestone is meant. */
const keyOf = (project_code?: Code, milestone_code?: Code, file_code?: Code) => ({
  language: getCurrentLanguage(),
  project_code,
  milestone_code,
  file_code,
});

export const MilestonesApi = {
  // Pages start at 0. The widget gives neither search text nor project, which leaves both
  // undefined in the query.
  getMilestones: (page: number, query_string?: string, project_code?: ReducedProject['codigo_proyecto']) =>
    API.get<PagedResponse<Milestone>>('/inv/researchers/projectmilestones', {
      queryParams: { language: getCurrentLanguage(), page, query_string, project_code },
    }),
  /** Without the code of the file that it replaces it is a new one. */
  uploadFileMilestones: ({ name, description, content, type }: DescribedFile, ...key: Parameters<typeof keyOf>) =>
    API.post<FileAnswer | null>(FILES, {
      queryParams: keyOf(...key),
      headers: { Accept: 'application/json', 'Content-Type': 'application/json' },
      body: {
        nombre_fichero: name,
        codigo_archivo: name,
        descripcion: description,
        motivo: description,
        ficheroB64: content,
        content_type: type,
      },
    }),
  // The order is project, milestone, file. All three have the same optional type, so the compiler
  // does not notice when two of them are swapped.
  deleteFileMilestones: (...key: Parameters<typeof keyOf>) =>
    API.del<FileAnswer | null>(FILES, { queryParams: keyOf(...key) }),
};
