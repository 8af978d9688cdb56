import { API } from '../../core/api/API';
import { getCurrentLanguage } from '../../core/i18n/Translator';
import { dayStart, type ZoneName } from '../../core/zoneDates';
import type { PagedResponse } from '../shared/answerWith';
import type { DownloadItem } from '../shared/downloads/DownloadsApi';
import type { CollectiveRecord } from '../shared/rrhh/collectives';
import type { Period } from '../shared/rrhh/months';

type Text = string | number | null | undefined;

export interface LastPayroll {
  fecha_nomina?: string | null;
}

/** Amounts are shown as they are sent. */
export interface PayrollRow {
  etiqueta_desglose?: Text;
  importe_desglose?: Text;
}

/** What belongs to a place is null when there is none. */
type InPlaces<Item> = (Item | null)[] | null;

export interface PayrollBlock {
  etiqueta_bloque?: Text;
  importe_total?: Text;
  desglose?: InPlaces<PayrollRow>;
}

export interface PayrollReceipt extends DownloadItem {
  /** The title of the file. */
  informe?: string | null;
}

export interface PayrollDetail {
  /** The first is the net pay. */
  retribuciones?: InPlaces<PayrollBlock>;
  /** The receipt of the pay, and that of what was paid later. */
  descargas?: InPlaces<PayrollReceipt>;
}

export type PayrollRange = Period;

/** The back end takes the first moment of either day. */
const inInstants = ({ startDate, endDate }: PayrollRange, zone: ZoneName) => {
  const [start_date, end_date] = [startDate, endDate].map((day) => {
    const start = dayStart(day, zone);
    return start && new Date(start).toISOString();
  });
  return { start_date, end_date };
};

export const RenumerationsApi = {
  getLastMonthRenumeration: () =>
    API.get<PagedResponse<LastPayroll>>('/rrhh/payrolls/lastpayroll', {
      queryParams: { language: getCurrentLanguage() },
    }),

  /** The collectives in which the employee was paid. */
  getPayrolls: (range: PayrollRange, zone: ZoneName) =>
    API.get<PagedResponse<CollectiveRecord>>('/rrhh/payrolls/employeepayroll', {
      queryParams: { language: getCurrentLanguage(), ...inInstants(range, zone) },
    }),

  getPayrollDetail: (collective_code: string, range: PayrollRange, zone: ZoneName) =>
    API.get<PagedResponse<PayrollDetail>>('/rrhh/payrolls/detailpayroll', {
      queryParams: { language: getCurrentLanguage(), collective_code, ...inInstants(range, zone) },
      keepsNulls: true,
    }),
};
