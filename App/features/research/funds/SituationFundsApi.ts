import { API } from '../../../core/api/API';
import { getCurrentLanguage } from '../../../core/i18n/Translator';
import type { PagedResponse } from '../../shared/answerWith';
import type { ProjectReference, ProjectStatus, ReducedProject } from '../lookups/ConfigInvestigationApi';

type Text = string | null;

/** What the back end wants back to make an economic report. */
export interface ReportParameters {
  nombre_archivo?: Text;
  content_type?: Text;
  parametros?: unknown;
}

export interface SituationFundsItem {
  detalle_proyecto?:
    | (ProjectStatus & ProjectReference & { /** Spelt so by the back end. */ referencia_extena?: Text })
    | null;
  saldo?: number | string | null;
  /** Absent: the project has no report. */
  parametros?: ReportParameters | null;
}

export interface EconomicReport {
  parametros: ReportParameters;
}

const get = <Data>(path: string, queryParams?: object) =>
  API.get<Data>(`/inv/researchers/${path}`, { queryParams: { language: getCurrentLanguage(), ...queryParams } });

export const SituationFundsApi = {
  /** One project's come all at once. */
  getSituationEconomic: (page: number, project_code?: ReducedProject['codigo_proyecto']) =>
    get<PagedResponse<SituationFundsItem>>('economicsituation', project_code ? { project_code } : { page }),
  getEconomicReport: () => get<Partial<EconomicReport> | null>('economicreports'),
};
