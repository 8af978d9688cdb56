import { useMemo, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { today } from '../../core/clock';
import { useIsConnected } from '../../core/config/useIsConnected';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import type { StoreState } from '../../core/store/StoreState';
import { useOnlineFocus } from '../shared/useOnlineFocus';
import type { AgendaGroup } from './ScheduleApi';
import ScheduleActions, { type AgendaDays, agendaOf, monthOf } from './scheduleSlice';

export interface Agenda {
  group: AgendaGroup;
  days: AgendaDays;
  /** The days that have slots. */
  markedDays: ReadonlySet<string>;
  /** Asks for the month that the calendar shows: once, and again when that has failed. */
  load: (month?: string) => void;
}

/**
 * The timetable of a group, or the whole one. How its requests stand is no part of it: the calendar renders anew only
 * when slots have come. It is asked for anew each `day`: classes may have been moved.
 */
export function useAgenda(group: AgendaGroup, day: string): Agenda {
  const dispatch = useAppDispatch();
  const store = useStore<StoreState>();
  const isConnected = useIsConnected();
  const days = useAppSelector(({ schedule }) => agendaOf(schedule, group).days);
  const shownMonth = useRef(monthOf(today()));
  const [asked] = useState(() => new Set<string>());

  const load = (month = shownMonth.current) => {
    shownMonth.current = month;
    const { months } = agendaOf(store.getState().schedule, group);
    if (!isConnected || (asked.has(month) && !months[month]?.isFailed)) return;
    asked.add(month);
    dispatch(ScheduleActions.agendaDataRequest({ ...group, month }));
  };
  useOnlineFocus(() => {
    load();
    return () => asked.clear();
  }, day);

  return { group, days, markedDays: useMemo(() => new Set(Object.keys(days)), [days]), load };
}
