import isEqual from 'fast-deep-equal';
import { useState } from 'react';
import { useAppDispatch, useSlice } from '../../core/store/hooks';
import type { Collective } from '../shared/rrhh/collectives';
import { useChoice } from '../shared/useChoice';
import { useOnlineFocus } from '../shared/useOnlineFocus';
import type { PayrollRange } from './RenumerationsApi';
import RenumerationsActions, { type PayrollQuestion } from './renumerationsSlice';

const startOf = ({ startDate }: PayrollRange) => startDate;
const tidOf = ({ tid }: Collective) => tid;

/**
 * The pay of one month or of several, in one of the collectives that were paid then: at first the newest month and the
 * first collective. Each step asks as soon as the one before it has its answer.
 */
export function usePayroll() {
  const dispatch = useAppDispatch();
  const stored = useSlice(
    'renumerations',
    'months',
    'isMonthsServiceError',
    'filters',
    'collectives',
    'isServiceError',
    'detailQuestion',
    'detail',
    'isDetailServiceError',
  );
  const { months } = stored;
  const [isPeriod, setIsPeriod] = useState(false);
  const [start, chooseStart] = useChoice(months, startOf);
  const [end, chooseEnd] = useChoice(months, startOf);
  useOnlineFocus(() => dispatch(RenumerationsActions.renumerationsMonthsRequest()));

  const range = start && end && { startDate: start.startDate, endDate: end.endDate };
  const isOfRange = isEqual(stored.filters, range);
  const collectives = isOfRange ? stored.collectives : null;
  const [collective, chooseCollective] = useChoice(collectives, tidOf);
  useOnlineFocus(() => {
    if (range) dispatch(RenumerationsActions.renumerationsPayrollsRequest(range));
  }, JSON.stringify(range));

  const question: PayrollQuestion | undefined = range && collective && { collective: collective.tid, range };
  const isOfQuestion = isEqual(stored.detailQuestion, question);
  const detail = isOfQuestion ? stored.detail : null;
  useOnlineFocus(() => {
    if (question) dispatch(RenumerationsActions.renumerationsPayrollDetailRequest(question));
  }, JSON.stringify(question));

  const steps = [
    { answer: months, isFailed: stored.isMonthsServiceError },
    { answer: collectives, isFailed: isOfRange && stored.isServiceError },
    { answer: detail, isFailed: isOfQuestion && stored.isDetailServiceError },
  ];
  const hasNone = months?.length === 0 || collectives?.length === 0;
  const missing = hasNone ? undefined : steps.find(({ answer }) => !answer);

  const choose = (first: PayrollRange | undefined, last: PayrollRange | undefined) => {
    chooseStart(first?.startDate);
    chooseEnd(last?.startDate);
    chooseCollective(undefined);
  };
  return {
    months,
    start,
    end,
    isPeriod,
    chooseMonth: (month?: PayrollRange) => choose(month, month),
    chooseStart: (month?: PayrollRange) => choose(month, end),
    chooseEnd: (month?: PayrollRange) => choose(start, month),
    /** A period begins as the month on show, and leads back to its first one. */
    togglePeriod() {
      if (isPeriod) choose(start, start);
      setIsPeriod(!isPeriod);
    },
    collectives,
    collective,
    chooseCollective,
    detail,
    /** Whatever there is to know is known, be it that there is no pay. */
    isAnswered: !missing,
    isServiceError: !!missing?.isFailed,
  };
}
