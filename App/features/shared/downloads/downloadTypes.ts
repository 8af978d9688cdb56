import { ScreenCodes } from '../../../core/screenCodes';

const { academic, research, rrhh } = ScreenCodes;

/** The documents that have a list of their own: where their slice keeps it, its screen, and the name of one. */
export const downloadTypes = {
  CER: {
    stateKey: 'certificates',
    screen: academic.certificates,
    title: 'high_demand_download_certificates_download_title',
  },
  PAG: {
    stateKey: 'receipts',
    screen: academic.receipts,
    title: 'high_demand_download_receipts_download_title',
  },
  CURRICULUM: {
    stateKey: 'curriculum',
    screen: rrhh.curriculum,
    title: 'high_demand_download_curriculum_download_title',
  },
  CUR: {
    stateKey: 'cur',
    screen: research.curriculum,
    title: 'high_demand_download_curriculum_download_title',
  },
  HOJA_SERVICIOS: {
    stateKey: 'serviceSheets',
    screen: rrhh.serviceSheets,
    title: 'high_demand_download_services_sheet_download_title',
  },
  RETENCIONES: {
    stateKey: 'withholdingCertificates',
    screen: rrhh.withholdingsCertificates,
    title: 'high_demand_download_withholding_certificates_download_title',
  },
  MEMORIA: {
    stateKey: 'memoryDownload',
    screen: research.memory,
    title: 'high_demand_download_memory_download_title',
  },
} as const;

export type DownloadType = keyof typeof downloadTypes;
