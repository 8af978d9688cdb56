import { API } from '../../../core/api/API';
import { getCurrentLanguage } from '../../../core/i18n/Translator';
import type { PagedResponse } from '../../shared/answerWith';
import type { DownloadItem } from '../../shared/downloads/DownloadsApi';

type Text = string | number | null | undefined;

export interface ExerciseRecord {
  id_ejercicio?: Text;
  /** Shown as the year. */
  codigo_ejercicio?: Text;
}

export interface SpendingCenter {
  id_centro_gasto?: Text;
  codigo_centro_gasto?: Text;
  nombre_centro_gasto?: Text;
}

/** A document as a list of the economic back end has it. */
export interface EconomicDocument extends DownloadItem {
  id_archivo?: Text;
  /** "attachment" for what a person has attached; all others are made by the back end. */
  fileType?: string;
}

const document = (path: string, file_id: EconomicDocument['id_archivo']) =>
  API.get(path, { queryParams: { language: getCurrentLanguage(), file_id }, isFile: true });

export const EconomicApi = {
  getPeriodsEconomic: () =>
    API.get<PagedResponse<ExerciseRecord>>('/ec/budgets/availableexercises', {
      queryParams: { language: getCurrentLanguage() },
    }),

  getSpendingCenters: (search: string | undefined, page: number, exercise: string) =>
    API.get<PagedResponse<SpendingCenter>>('/ec/budgets/expensecenters', {
      queryParams: {
        language: getCurrentLanguage(),
        exercise_id: `[${exercise}]`,
        query_string: search || undefined,
        page,
      },
    }),

  downloadAttachments: (id: EconomicDocument['id_archivo']) => document('/ec/utilities/attachmentutility', id),
  downloadDocuments: (id: EconomicDocument['id_archivo']) => document('/ec/utilities/documentutility', id),
};
