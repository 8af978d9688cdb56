import { useMemo, useState } from 'react';
import { useIsConnected } from '../../core/config/useIsConnected';
import dayjs from '../../core/dayjs';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { useOnlineFocus } from '../shared/useOnlineFocus';
import type { AgendaGroup } from './ScheduleApi';
import ScheduleActions, { type AgendaDays, agendaOf, monthOf } from './scheduleSlice';

/** What to tell of a day without slots. */
export type DayState = 'empty' | 'loading' | 'failed' | 'offline';

export interface Agenda {
  days: AgendaDays;
  /** The days that have slots. */
  markedDays: ReadonlySet<string>;
  showMonth: (month: string) => void;
  /** Asks again for the month on show when its request has failed. */
  retry: () => void;
  stateOf: (day: string) => DayState;
}

/** The timetable of a group, or the whole one. Each month is asked for when the calendar first shows it. */
export function useAgenda({ groupCode, activityCode }: AgendaGroup): Agenda {
  const dispatch = useAppDispatch();
  const isConnected = useIsConnected();
  const { days, months } = useAppSelector(({ schedule }) => agendaOf(schedule, { groupCode, activityCode }));
  const [month, showMonth] = useState(() => monthOf(dayjs().format()));
  const [asked] = useState(() => new Set<string>());

  const load = () => {
    if (!isConnected || (asked.has(month) && !months[month]?.isFailed)) return;
    asked.add(month);
    dispatch(ScheduleActions.agendaDataRequest({ month, groupCode, activityCode }));
  };
  useOnlineFocus(load, month);

  return {
    days,
    markedDays: useMemo(() => new Set(Object.keys(days)), [days]),
    showMonth,
    retry: load,
    stateOf(day: string) {
      const { isKnown, isFailed } = months[monthOf(day)] ?? {};
      if (isKnown) return 'empty';
      if (!isConnected) return 'offline';
      return isFailed ? 'failed' : 'loading';
    },
  };
}
