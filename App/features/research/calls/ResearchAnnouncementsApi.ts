/*
 * Describes a research call as the back end sends it and offers two reads: a page of the calls
 * that match the filters and search, and one call by its code. Filters that aren't chosen become
 * undefined parameters. The types here are also what the slice, the workflows and the cards of
 * this feature work with.
 */
import { API } from '../../../core/api/API';
import { getCurrentLanguage } from '../../../core/i18n/Translator';
import { dayEnd, dayStart, type ZoneName } from '../../../core/zoneDates';
import type { PagedResponse } from '../../shared/answerWith';
import type { AnnouncementStatus, AnnouncementType } from '../lookups/ConfigInvestigationApi';

type Code = string | number;
type Text = string | null;

/**
 * Its status code and description come from AnnouncementStatus. Each field declared here may be
 * missing and nearly all may be null, so readers need a fallback.
 */
export interface ResearchCall extends AnnouncementStatus {
  codigo_convocatoria?: Code;
  titulo_convocatoria?: Text;
  fechainicio_convocatoria?: Text;
  fechafin_convocatoria?: Text;
  fechapublicacion_convocatoria?: Text;
  descripcion_tipoconv?: Text;
  organismoconvocante?: Text;
  /** The most that is granted. */
  numimpmaxayuda_convocatoria?: Code | null;
  /** "N" unless the deadline is near. */
  blnconvplazoafinalizar?: Text;
  descripcion_convocatoria?: Text;
  requisito_convocatoria?: Text;
  incompatibilidad_convocatoria?: Text;
  /** Where the call was published. */
  referencia_web?: Text;
  /** The call's own page. */
  url_convocatoria?: Text;
}

/**
 * Adds the detail route's parameters to the shared route types, which lets
 * useParameters<'ANNOUNCEMENTS_DTL'> give a typed id.
 */
declare module '../../../core/routes' {
  interface OwnParameters {
    /** By the call's code. */
    ANNOUNCEMENTS_DTL: { id: Code };
  }
}

/**
 * Type and status are kept as whole entries, though only their codes are sent.
 */
export interface ResearchCallFilters {
  type?: AnnouncementType;
  status?: AnnouncementStatus;
  /** Days like "2025-03-07". */
  startDate?: string;
  endDate?: string;
  closeToCompletion?: boolean;
}

const PATH = '/inv/utilities/researchcalls';

export const ResearchAnnouncementsApi = {
  // An empty search and an unticked closeToCompletion both become undefined instead of '' or 'N',
  // so they don't stand as conditions of their own. The days are turned into the start of the
  // first and the end of the last in the given zone, so both count in full.
  getResearchAnnouncements: (
    page: number,
    filters: ResearchCallFilters | null,
    search: string | null,
    zone: ZoneName,
  ) =>
    API.get<PagedResponse<ResearchCall>>(PATH, {
      queryParams: {
        language: getCurrentLanguage(),
        page,
        query_string: search || undefined,
        close_to_completion: filters?.closeToCompletion ? 'S' : undefined,
        call_status_code: filters?.status?.codigo_estadoconv,
        call_type_code: filters?.type?.codigo_tipoconv,
        start_date_from: dayStart(filters?.startDate, zone),
        // The back end's name for the last day.
        end_date_from: dayEnd(filters?.endDate, zone),
      },
    }),

  // The encoding keeps a code within one path segment: "A/1" becomes "A%2F1" instead of adding a
  // level to the path.
  getResearchAnnouncementsDetail: (id: Code) =>
    API.get<ResearchCall>(`${PATH}/${encodeURIComponent(id)}`, { queryParams: { language: getCurrentLanguage() } }),
};
