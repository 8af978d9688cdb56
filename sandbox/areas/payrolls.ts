/*
 * Computes payslips from one fixed set of monthly amounts and answers which months and collectives
 * were paid. The requested dates become a list of months counted back from today, the latest
 * first. The length of that list scales the amounts, and its first entry decides which receipts
 * there are. Nothing is kept between calls, but the answers move on with the calendar.
 */
import type { PayrollBlock, PayrollDetail, PayrollReceipt } from '../../App/features/payrolls/RenumerationsApi';
import { type Area, refuse } from '../area';
import { collectivesOf } from '../collectives';
import { day, TIME_ZONE, text } from '../content';
import type { Person } from '../people';

const SALARY: [label: string, amount: number][] = [
  [text('Sueldo base', 'Basic salary', 'Sou base'), 1184.5],
  [text('Trienios', 'Seniority', 'Triennis'), 129.18],
  [text('Complemento de destino', 'Post allowance', 'Complement de destinació'), 612.73],
  [text('Complemento específico', 'Specific allowance', 'Complement específic'), 548.06],
  [text('Carrera profesional', 'Professional career', 'Carrera professional'), 141.25],
  [text('Productividad', 'Productivity', 'Productivitat'), 95],
];
const WITHHELD: typeof SALARY = [
  [text('Impuesto sobre la renta', 'Income tax', 'Impost sobre la renda'), 441.2],
  [text('Seguridad Social', 'Social security', 'Seguretat Social'), 172.09],
];
const REPAID: typeof SALARY = [[text('Anticipo de septiembre', 'Advance of September', 'Bestreta de setembre'), 60]];

const sum = (rows: typeof SALARY) => rows.reduce((total, [, amount]) => total + amount, 0);
/**
 * Dot for thousands and comma for decimals, so 2037.43 becomes 2.037,43. The result is a text: do
 * all sums before this step.
 */
const money = (amount: number) =>
  amount.toLocaleString('de-DE', { minimumFractionDigits: 2, maximumFractionDigits: 2 });
/**
 * The factor may be a fraction, as payslip passes its share here. The total is rounded from the
 * exact sum and not from the rounded rows, so the two can differ by a cent.
 */
const block = (etiqueta_bloque: string, rows: typeof SALARY, months: number): PayrollBlock => ({
  etiqueta_bloque,
  importe_total: money(sum(rows) * months),
  desglose: rows.map(([etiqueta_desglose, amount]) => ({
    etiqueta_desglose,
    importe_desglose: money(amount * months),
  })),
});

/** How many months ago, on the university's clocks. */
function monthsAgo(instant: string | undefined): number {
  // Only a full UTC instant with milliseconds passes; a bare date gives NaN, and so does a month
  // 13 further down. The callers turn that into a refusal.
  if (!/^\d{4}-\d{2}-\d{2}T\d{2}:\d{2}:\d{2}\.\d{3}Z$/.test(instant ?? '')) return Number.NaN;
  // The Swedish format is year-month-day, which splits cleanly. The time zone matters around
  // midnight at the turn of a month, when UTC may still be in the month before.
  const [year = 0, month = 0] = new Date(instant ?? '')
    .toLocaleDateString('sv-SE', { timeZone: TIME_ZONE })
    .split('-')
    .map(Number);
  // month() counts from 0 and the split text from 1, hence the added 1. From March 2025 back to
  // November 2024: 12 + 2 + 1 - 11 = 4.
  return (day(0).year() - year) * 12 + day(0).month() + 1 - month;
}

/** The months between, as far as there was pay: none before a year ago, nor in one month that a teacher had off. */
function paidMonths({ username }: Person, { start_date, end_date }: Record<string, string>): number[] | undefined {
  const [first, last] = [monthsAgo(start_date), monthsAgo(end_date)];
  // Undefined means unreadable dates, an empty list means no pay; the requests answer these two
  // differently.
  if (Number.isNaN(first) || Number.isNaN(last)) return undefined;
  // From five months ago to two months ago gives 2, 3, 4, 5. A range the wrong way round has
  // length 0 and so no pay. The current month, 0, is filtered out.
  return Array.from({ length: Math.max(0, first - last + 1) }, (_none, index) => last + index).filter(
    (back) => back >= 1 && back <= 12 && !(username === 'elena.rios' && back === 3),
  );
}

const receipt = (title: string, last: number): PayrollReceipt => {
  const informe = `${title} ${day(0).subtract(last, 'month').format('MM-YYYY')}`;
  return { informe, parametros: [{ informe }] };
};

function payslip(collective: string, months: number[]): PayrollDetail {
  // The latest month names the receipts, also when the payslip covers several months.
  const [last = 1] = months;
  const share = months.length * (collective === 'PDI' ? 1 : 0.86);
  // For one month of PDI: 2710.72 - 613.29 - 60 = 2037.43. Other collectives get 0.86 of it,
  // 1752.19.
  const net = (sum(SALARY) - sum(WITHHELD) - sum(REPAID)) * share;
  // Two amounts and both receipts last month, only the second one before, and then three amounts and no receipt.
  const amounts = [net, 86.4, 312.75].slice(0, [3, 2, 1][last % 3]);
  const paidLater = receipt(text('Atrasos', 'Arrears', 'Endarreriments'), last);
  // Picked by the same remainder as the amounts: months 1, 4, 7 and 10 take the second entry. The
  // null keeps the place of the absent payslip, so that the arrears stay second.
  const receipts = [[], [receipt(text('Nómina', 'Payslip', 'Nòmina'), last), paidLater], [null, paidLater]];
  return {
    retribuciones: [
      {
        etiqueta_bloque: text('Líquido', 'Net pay', 'Líquid'),
        importe_total: money(net),
        desglose: amounts.map((amount) => ({ importe_desglose: money(amount) })),
      },
      block(text('Devengos', 'Earnings', 'Meritacions'), SALARY, share),
      block(text('Retenciones', 'Withholdings', 'Retencions'), WITHHELD, share),
      block(text('Otros descuentos', 'Other deductions', 'Altres descomptes'), REPAID, share),
    ],
    descargas: receipts[last % 3],
  };
}

export const payrolls: Area = ({ get }) => {
  // Who has just begun isn't paid yet.
  get('/rrhh/payrolls/lastpayroll', ({ person }) => ({
    items:
      person.username === 'irene.campos'
        ? []
        : [{ fecha_nomina: day(0).subtract(1, 'month').date(28).format('YYYY-MM-DD') }],
  }));
  get('/rrhh/payrolls/employeepayroll', ({ person, query }) => {
    const months = paidMonths(person, query);
    if (!months) return refuse(400, { message: 'Not a date' });
    return {
      items: months.length > 0 ? collectivesOf(person).map((codigo_colectivo) => ({ codigo_colectivo })) : [],
    };
  });
  get('/rrhh/payrolls/detailpayroll', ({ person, query }) => {
    const months = paidMonths(person, query);
    const { collective_code = '' } = query;
    // A collective has to be one of the person's own. Unreadable dates end in the same refusal,
    // while a valid range without pay gets an empty list.
    if (!months || !collectivesOf(person).includes(collective_code)) return refuse(400, { message: 'Unknown payslip' });
    return { items: months.length > 0 ? [payslip(collective_code, months)] : [] };
  });
};
