import { API } from '../../../core/api/API';
import { getCurrentLanguage } from '../../../core/i18n/Translator';
import type { PagedResponse } from '../../shared/answerWith';
import { lookupAt } from '../../shared/lookups/lookups';

type Code = string | number;
type Text = string | null;

export interface ProjectType {
  codigo_tipo_proyecto?: Code;
  descripcion_tipo_proyecto?: Text;
}

export interface ProjectStatus {
  codigo_estado?: Code | null;
  descripcion_estado?: Text;
}

/** What a screen needs to know of a project to show what belongs to it. */
export interface ReducedProject {
  codigo_proyecto?: Code;
  nombre_proyecto?: Text;
}

/** A project as other records name it. Some services shorten the names of the two references. */
export interface ProjectReference extends ReducedProject {
  ref_interna?: Text;
  referencia_interna?: Text;
  ref_externa?: Text;
  referencia_externa?: Text;
  fecha_inicio?: Text;
  fecha_fin?: Text;
}

export interface FinancialEntity {
  codigo_entidadfinanciadora?: Code;
  nombre_entidadfinanciadora?: Text;
}

export interface AnnouncementType {
  codigo_tipoconv?: Code;
  descripcion_tipoconv?: Text;
}

export interface AnnouncementStatus {
  codigo_estadoconv?: Code | null;
  descripcion_estadoconv?: Text;
}

/** A list that a project's card opens shows that project's records first. */
export interface ProjectParameters {
  project?: ReducedProject;
}

declare module '../../../core/routes' {
  interface OwnParameters {
    /** By the project's code. */
    RES_PROJECTS_DTL: { id: Code };
    CONTRACTS: ProjectParameters;
    MILESTONES: ProjectParameters;
    SITUATION_FUNDS: ProjectParameters;
  }
}

export const ConfigInvestigationApi = {
  getProjectTypes: lookupAt<ProjectType>('/inv/utilities/projecttypes', 'query_string'),
  /** All at once. */
  getProjectStatuses: () =>
    API.get<PagedResponse<ProjectStatus>>('/inv/utilities/projectstatus', {
      queryParams: { language: getCurrentLanguage() },
    }),
  getProjectsReduced: lookupAt<ReducedProject>('/inv/utilities/reducedproject', 'query_string'),
  getFinancialEntities: lookupAt<FinancialEntity>('/inv/utilities/financingentity', 'query_string'),
  getAnnouncementTypes: lookupAt<AnnouncementType>('/inv/utilities/callstypes', 'query_string'),
  getAnnouncementStatuses: lookupAt<AnnouncementStatus>('/inv/utilities/callsstatus'),
};
