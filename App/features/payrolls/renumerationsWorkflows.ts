/*
 * Answers the three payroll requests: each workflow finds the person's time zone, calls the back
 * end, checks the items it got and returns the success action for the slice. Errors thrown on the
 * way are left to answerWith, which is given the matching failure action. The zone comes first
 * because days and months depend on it.
 */
import { call } from 'typed-redux-saga';
import { DAY_FORMAT } from '../../core/dayjs';
import { infoLog } from '../../core/logs';
import { inZone, type ZoneName } from '../../core/zoneDates';
import { answerWith, personsZone, readItems } from '../shared/answerWith';
import { type CollectiveRecord, toCollectives } from '../shared/rrhh/collectives';
import { monthsUntil } from '../shared/rrhh/months';
import type { LastPayroll, PayrollDetail, PayrollRange, RenumerationsApi } from './RenumerationsApi';
import RenumerationsActions from './renumerationsSlice';

type Api = typeof RenumerationsApi;
/**
 * Taken from the creators in the slice, so a changed payload shows up here as a type error.
 */
type ActionFor<Name extends keyof typeof RenumerationsActions> = ReturnType<(typeof RenumerationsActions)[Name]>;

const WRONG_DATA = 'Wrong data received after renumerations api call';

/** The month of the last payslip and those before it. Who hasn't been paid yet has none. */
function monthsBefore(last: LastPayroll | undefined, zone: ZoneName): PayrollRange[] {
  // No payslip is a valid answer, unlike a payslip whose date can't be read, which throws below.
  if (!last) return [];
  // The day is taken on the person's clocks: 23:30 UTC on 31 December is already January in
  // Madrid, and that moves the whole list by a month.
  const day = inZone(last.fecha_nomina, zone)?.format(DAY_FORMAT);
  if (!day) throw new Error(WRONG_DATA);
  return monthsUntil(day);
}

export const getLastMonthRenumeration = (api: Api) =>
  answerWith(RenumerationsActions.renumerationsMonthsFailure, function* () {
    const zone = yield* personsZone();
    const { data } = yield* call(api.getLastMonthRenumeration);
    // Just the first item counts; an empty list leaves last undefined.
    const [last] = readItems<LastPayroll>(data, WRONG_DATA);
    return RenumerationsActions.renumerationsMonthsSuccess(monthsBefore(last, zone));
  });

export const getPayRolls = (api: Api, { filters }: ActionFor<'renumerationsPayrollsRequest'>) =>
  answerWith(RenumerationsActions.renumerationsPayrollsFailure, function* () {
    const zone = yield* personsZone();
    const { data } = yield* call(api.getPayrolls, filters, zone);
    const collectives = toCollectives(readItems<CollectiveRecord>(data, WRONG_DATA));
    infoLog('Nominas OK');
    return RenumerationsActions.renumerationsPayrollsSuccess(collectives);
  });

export const getPayrollDetail = (api: Api, { question }: ActionFor<'renumerationsPayrollDetailRequest'>) =>
  answerWith(RenumerationsActions.renumerationsPayrollDetailFailure, function* () {
    const zone = yield* personsZone();
    const { data } = yield* call(api.getPayrollDetail, question.collective, question.range, zone);
    const [detail] = readItems<PayrollDetail>(data, WRONG_DATA);
    // Here an empty list is a failure, because a detail is asked for only with a collective that
    // was listed as paid in that range.
    if (!detail) throw new Error(WRONG_DATA);
    return RenumerationsActions.renumerationsPayrollDetailSuccess(detail);
  });
