/** The documents that have a list of their own, and where their slice keeps it. */
export const downloadLists = {
  CER: 'certificates',
  PAG: 'receipts',
  CURRICULUM: 'curriculum',
  CUR: 'cur',
  HOJA_SERVICIOS: 'serviceSheets',
  RETENCIONES: 'withholdingCertificates',
  MEMORIA: 'memoryDownload',
} as const;

export type DownloadType = keyof typeof downloadLists;
