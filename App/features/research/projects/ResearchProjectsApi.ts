/*
 * Describes research projects with their people, money and attachments, and fetches them either as
 * a filtered page or one by one. Both calls use the same path and differ in their query: a page
 * with filters, or the code of one project. Filters hold plain days, which become bounds in the
 * given time zone when the request is built.
 */
import { API } from '../../../core/api/API';
import { getCurrentLanguage } from '../../../core/i18n/Translator';
import { dayEnd, dayStart, type ZoneName } from '../../../core/zoneDates';
import type { PagedResponse } from '../../shared/answerWith';
import type { DownloadItem } from '../../shared/downloads/DownloadsApi';
import type {
  FinancialEntity,
  ProjectReference,
  ProjectStatus,
  ProjectType,
  ReducedProject,
} from '../lookups/ConfigInvestigationApi';

type Text = string | null;

/** Each group of people has a name field of its own. */
export interface ProjectParticipant {
  nombre_investigador?: Text;
  nombre_trabajador?: Text;
  nombre_contratado?: Text;
  nombre_becario?: Text;
  nombre_socio?: Text;
  puesto?: Text;
  ubicacion?: Text;
  referencia_contrato?: Text;
  referencia_interna?: Text;
  fecha_inicio?: Text;
  fecha_fin?: Text;
  /**
   * May be text, a number or null, so it needs converting before any arithmetic.
   */
  coste?: number | string | null;
  email?: Text;
  telefono?: Text;
}

/**
 * Each group can be missing or null independently of the others.
 */
export interface ProjectParticipants {
  investigadores_ppal?: ProjectParticipant[] | null;
  equipo_investigador?: ProjectParticipant[] | null;
  equipo_trabajo?: ProjectParticipant[] | null;
  contratados?: ProjectParticipant[] | null;
  becarios?: ProjectParticipant[] | null;
  socios?: ProjectParticipant[] | null;
}

/**
 * The dates and references shown by ProjectFacts come from ProjectReference.
 */
export interface ResearchProject extends ProjectReference, ProjectStatus {
  /** What is left to spend. */
  saldo?: number | null;
  nombre_entfinanciadora?: Text;
  /** Only the first block counts. */
  participantes?: ProjectParticipants[] | null;
  adjuntos?: DownloadItem[] | null;
  /** "N": the project has none. */
  tienecontratosbecas?: Text;
  tienehitos?: Text;
  tienesituacioneconomica?: Text;
  tieneregistrohorario?: Text;
}

/**
 * Type and entity are kept as whole entries, from which the request takes the code, while status
 * is already a code. Each filter can be left out.
 */
export interface ResearchProjectFilters {
  type?: ProjectType;
  entity?: FinancialEntity;
  status?: ProjectStatus['codigo_estado'];
  /** Days like "2025-03-07". */
  fromStartDate?: string;
  toStartDate?: string;
  fromEndDate?: string;
  toEndDate?: string;
}

/**
 * Handed to both calls, so that list and detail treat the balance alike. The element type rejects
 * a field name that ResearchProject does not have.
 */
const NUMBERS: readonly (keyof ResearchProject)[] = ['saldo'];

const PATH = '/inv/researchers/researchprojects';

export const ResearchProjectsApi = {
  // Null filters leave every filter parameter undefined, and an empty search does the same for
  // query_string. Lower bounds go through dayStart and upper ones through dayEnd: choosing
  // "2025-03-07" for both fromStartDate and toStartDate asks for projects that start within that
  // one day and not at a single moment. The zone is a parameter because this module does not read
  // the store.
  getResearchProjects: (page: number, filters: ResearchProjectFilters | null, search: string | null, zone: ZoneName) =>
    API.get<PagedResponse<ResearchProject>>(PATH, {
      queryParams: {
        language: getCurrentLanguage(),
        page,
        query_string: search || undefined,
        project_type: filters?.type?.codigo_tipo_proyecto,
        financing_entity: filters?.entity?.codigo_entidadfinanciadora,
        project_status: filters?.status,
        start_date_from: dayStart(filters?.fromStartDate, zone),
        start_date_to: dayEnd(filters?.toStartDate, zone),
        end_date_from: dayStart(filters?.fromEndDate, zone),
        end_date_to: dayEnd(filters?.toEndDate, zone),
      },
      numbers: NUMBERS,
    }),

  // The answer is typed as a single project and not as a page, though the path is the same.
  getResearchProjectsDetail: (project_code: ReducedProject['codigo_proyecto']) =>
    API.get<ResearchProject>(PATH, {
      queryParams: { language: getCurrentLanguage(), project_code },
      numbers: NUMBERS,
    }),
};
