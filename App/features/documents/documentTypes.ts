/*
 * Describes the screens that list a person's documents as a table keyed by route. The feature
 * registers one route for each key, and the shared screen looks up its own entry to know what to
 * request, where the result is stored and how to name a file. A further list therefore starts with
 * an entry here.
 */
import type { RouteName } from '../../core/routes';
import { ScreenCodes } from '../../core/screenCodes';
import type { TranslationKey } from '../../translations/en';
import type { DownloadArea } from '../shared/downloads/DownloadsApi';
import type { DownloadType } from '../shared/downloads/downloadTypes';

const { academic, research, rrhh } = ScreenCodes;

interface DocumentList {
  /**
   * Selects both what is requested and, through `downloadLists`, the field of the downloads store
   * that holds it.
   */
  downloadType: DownloadType;
  /** What one of its documents is called. */
  title: TranslationKey;
  downloadApi: DownloadArea;
  /**
   * Left out by the entries that have no category; the screen then sends undefined.
   */
  downloadCategory?: string;
  /** Its key in the app configuration, which may have its documents prepared on request. */
  configKey: string;
}

/** The screens that list a person's own documents. */
export const documentLists = {
  [academic.certificates]: {
    downloadType: 'CER',
    title: 'high_demand_download_certificates_download_title',
    downloadApi: 'ACADEMIC',
    downloadCategory: 'AC_CERTIFICADOS',
    configKey: 'certificates',
  },
  [academic.receipts]: {
    downloadType: 'PAG',
    title: 'high_demand_download_receipts_download_title',
    downloadApi: 'ACADEMIC',
    downloadCategory: 'AC_JUSTIFICANTES',
    configKey: 'receipts',
  },
  [rrhh.curriculum]: {
    downloadType: 'CURRICULUM',
    title: 'high_demand_download_curriculum_download_title',
    downloadApi: 'RRHH',
    configKey: 'rrhh_cv',
  },
  [research.curriculum]: {
    downloadType: 'CUR',
    title: 'high_demand_download_curriculum_download_title',
    downloadApi: 'INVESTIGATION',
    configKey: 'res_cv',
  },
  [rrhh.serviceSheets]: {
    downloadType: 'HOJA_SERVICIOS',
    title: 'high_demand_download_services_sheet_download_title',
    downloadApi: 'RRHH',
    configKey: 'service_sheets',
  },
  [rrhh.withholdingsCertificates]: {
    downloadType: 'RETENCIONES',
    title: 'high_demand_download_withholding_certificates_download_title',
    downloadApi: 'RRHH',
    configKey: 'withholdings',
  },
  [research.memory]: {
    downloadType: 'MEMORIA',
    title: 'high_demand_download_memory_download_title',
    downloadApi: 'INVESTIGATION',
    configKey: 'published_memoirs',
  },
} as const satisfies Partial<Record<RouteName, DocumentList>>;

/**
 * Just the routes in the table, not every route: `satisfies` checks the entries but keeps their
 * exact keys.
 */
export type DocumentsRoute = keyof typeof documentLists;
