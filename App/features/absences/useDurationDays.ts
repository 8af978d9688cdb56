import { useState } from 'react';
import { today } from '../../core/clock';
import dayjs, { DAY_FORMAT } from '../../core/dayjs';
import { useAppDispatch, useAppSelector, useSlice } from '../../core/store/hooks';
import { usePagedRequest } from '../shared/lists/usePagedRequest';
import type { AbsenceDays, AbsenceType } from './AbsencesPermissionsApi';
import { type AbsenceDates, countDays } from './absenceDates';
import AbsencesPermissionsActions from './absencesPermissionsSlice';

interface Request extends Pick<AbsenceDays, 'collective' | 'period'> {
  type?: AbsenceType;
  dates: AbsenceDates;
  /** The years of the type are still loading. */
  isLoading: boolean;
}

/**
 * How many days a request takes. Some types are counted by the back end, which is tried out once beforehand: while it
 * can't count, or when the university wants it so, the person types the number.
 */
export function useDurationDays({ collective, period, type, dates, isLoading }: Request) {
  const dispatch = useAppDispatch();
  const { durationDays } = useSlice('absencesPermissions', 'durationDays');
  const isWanted = useAppSelector(({ config }) => !!config.appConfig?.absences?.useAbsencesDurationInput);
  /** How its last count ended. */
  const [service, setService] = useState<'untried' | 'counts' | 'fails'>('untried');
  const days = countDays(type, dates);
  const hasFailed = !isWanted && service === 'fails' && typeof days !== 'number';

  const of = { collective, typeId: type?.id_ausencia };
  const getQuestion = () => {
    if (isWanted || isLoading) return null;
    if (service === 'untried' && period) {
      const startDate = today();
      return { ...of, isTrial: true, startDate, endDate: dayjs(startDate).add(1, 'day').format(DAY_FORMAT) };
    }
    const { startDate, lastDay } = dates;
    return days === 'service' && startDate && lastDay ? { ...of, startDate, endDate: lastDay } : null;
  };
  const question = getQuestion();
  const answer = usePagedRequest(
    question,
    ({ startDate, endDate }) =>
      dispatch(AbsencesPermissionsActions.absenceDurationDaysRequest({ ...of, period, startDate, endDate })),
    durationDays,
  );
  const outcome = answer.isAnswered ? 'counts' : answer.message === 'failed' && 'fails';
  if (question && outcome && outcome !== service) setService(outcome);

  const counted = days === 'service' ? (answer.isAnswered ? answer.newPage[0] : undefined) : days;
  return {
    isWanted,
    isTyped: isWanted || hasFailed,
    hasFailed,
    counted: counted === undefined ? '' : String(counted),
    isLoading: answer.isLoading,
  };
}
