/*
 * Describes a contract or grant as the back end sends it, and fetches them by page, with an
 * optional search text and project.
 */
import { API } from '../../../core/api/API';
import { getCurrentLanguage } from '../../../core/i18n/Translator';
import type { PagedResponse } from '../../shared/answerWith';
import type { ProjectReference, ReducedProject } from '../lookups/ConfigInvestigationApi';

type Text = string | null;

export interface ContractGrant {
  nombre?: Text;
  /** "Beca" is a grant. */
  tipo?: Text;
  proyectos?: ProjectReference[] | null;
  puesto?: Text;
  referencia_interna?: Text;
  referencia_entidad?: Text;
  fecha_inicio?: Text;
  fecha_fin?: Text;
  /**
   * Comes as a number or as text, so it needs converting before it is compared, as ContractCard
   * does with Number().
   */
  coste?: number | string | null;
  email?: Text;
  telefono?: Text;
}

export const ContractsGrantsApi = {
  getContractsGrants: (page: number, query_string?: string, project_code?: ReducedProject['codigo_proyecto']) =>
    API.get<PagedResponse<ContractGrant>>('/inv/researchers/contractsscholarships', {
      queryParams: { language: getCurrentLanguage(), page, query_string, project_code },
    }),
};
