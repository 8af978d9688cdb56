/*
 * Runs the payroll feature in a store with made-up answers for each path, and checks the state and
 * the query that come out. The cases cover days near midnight in the person's time zone, data that
 * is missing or wrong, and what stays on show after a failure. Replacing an entry in answers
 * changes what the next request gets.
 */
import { userSlice } from '../../core/user/userSlice';
import { openFeatures } from '../../testing/openFeatures';
import { payrolls } from '.';
import RenumerationsActions from './renumerationsSlice';

const LAST = '/rrhh/payrolls/lastpayroll';
const COLLECTIVES = '/rrhh/payrolls/employeepayroll';
const DETAIL = '/rrhh/payrolls/detailpayroll';

const { renumerationsMonthsRequest, renumerationsPayrollsRequest, renumerationsPayrollDetailRequest } =
  RenumerationsActions;
const JANUARY = { startDate: '2024-01-01', endDate: '2024-01-31' };
const AUTUMN = { startDate: '2023-09-01', endDate: '2023-11-30' };

/**
 * The user slice is there for the time zone, which the workflows read before they call the back
 * end. It has to be dispatched before the first request.
 */
async function open(answers: Record<string, unknown>) {
  const opened = await openFeatures([{ slices: [userSlice], bindings: [] }, payrolls], answers);
  opened.store.dispatch({ type: 'USER_SUCCESS', timeZone: 'Europe/Madrid' });
  return {
    ...opened,
    // Hands back just the payroll part of the state.
    ask: async (request: Parameters<typeof opened.ask>[0]) => (await opened.ask(request)).renumerations,
  };
}

test('the months lead back a year from the last payslip, on the clocks of the person', async () => {
  // Madrid is an hour ahead of UTC in winter, so this is 00:30 on 1 January 2024 there: the newest
  // month is January, and the twelfth, at index 11, is February 2023.
  const { ask, answers } = await open({ [LAST]: { items: [{ fecha_nomina: '2023-12-31T23:30:00Z' }] } });
  const { months } = await ask(renumerationsMonthsRequest());
  expect(months?.slice(0, 2)).toEqual([JANUARY, { startDate: '2023-12-01', endDate: '2023-12-31' }]);
  expect(months?.slice(11)).toEqual([{ startDate: '2023-02-01', endDate: '2023-02-28' }]);

  // A payslip without a date is an error and leaves the earlier months in place; no payslip at all
  // is a valid answer with no months.
  answers[LAST] = { items: [{}] };
  expect(await ask(renumerationsMonthsRequest())).toMatchObject({ months, isMonthsServiceError: true });
  answers[LAST] = { items: [] };
  expect(await ask(renumerationsMonthsRequest())).toMatchObject({ months: [], isMonthsServiceError: false });
});

test('a range is sent as the moments at which its first and last day begin for the person', async () => {
  const { ask, calls } = await open({
    [COLLECTIVES]: { items: [{ codigo_colectivo: 'PDI' }, { codigo_colectivo: 7 }, {}] },
  });
  // The clocks change within this range: 1 September begins at 22:00 UTC the day before, two hours
  // ahead, and 30 November at 23:00 UTC, one hour ahead.
  const { collectives } = await ask(renumerationsPayrollsRequest(AUTUMN));
  expect(calls[0]?.queryParams).toEqual({
    language: 'en',
    start_date: '2023-08-31T22:00:00.000Z',
    end_date: '2023-11-29T23:00:00.000Z',
  });
  // A numeric code becomes text, and the record without a code is left out.
  expect(collectives).toEqual([
    { tid: 'PDI', name: 'PDI' },
    { tid: '7', name: '7' },
  ]);
});

test('pay stays while it is asked for again, and never stands under another month or collective', async () => {
  const detail = { retribuciones: [{ importe_total: '1.800,00' }] };
  const { ask, answers } = await open({ [DETAIL]: { items: [detail] }, [COLLECTIVES]: { items: [] } });
  const january = { collective: 'PDI', range: JANUARY };
  expect(await ask(renumerationsPayrollDetailRequest(january))).toMatchObject({ detail, detailQuestion: january });
  answers[DETAIL] = new Error('down');
  expect(await ask(renumerationsPayrollDetailRequest(january))).toMatchObject({ detail, isDetailServiceError: true });
  // An empty list counts as a failure for a detail, so only the change of question can have
  // emptied the pay.
  answers[DETAIL] = { items: [] };
  for (const question of [
    { ...january, collective: 'PTGAS' },
    { ...january, range: AUTUMN },
  ]) {
    expect(await ask(renumerationsPayrollDetailRequest(question))).toMatchObject({
      detail: null,
      isDetailServiceError: true,
    });
  }
});
