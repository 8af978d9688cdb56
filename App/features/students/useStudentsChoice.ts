/*
 * Keeps the period and the search text in the local state of a screen and copies each choice of
 * the person into the students slice. Changes that arrive from the slice are written back into the
 * local state.
 */
import { useState } from 'react';
import { useAppDispatch, useSlice } from '../../core/store/hooks';
import { useOnChange } from '../../ui/hooks/useOnChange';
import { useTeacherPeriod } from '../shared/academic/usePlanAndPeriod';
import StudentsActions from './studentsSlice';

/** The period and the name sought. What one screen changes holds on the other, which may wait behind it. */
export function useStudentsChoice(openedWith: { periodId?: string; search?: string } = {}) {
  const dispatch = useAppDispatch();
  const stored = useSlice('students', 'studentsActivePeriod', 'search');
  const { choosePeriod, ...choice } = useTeacherPeriod(openedWith.periodId);
  const [search, setSearch] = useState(openedWith.search);
  // These callbacks use the local setters and not the ones returned below, so a value received
  // from the store is not dispatched again. Null in the store becomes undefined, the local form of
  // no choice.
  useOnChange(stored.studentsActivePeriod, (periodId) => choosePeriod(periodId ?? undefined));
  useOnChange(stored.search, (text) => setSearch(text ?? undefined));
  return {
    choice: {
      ...choice,
      choosePeriod(periodId: string) {
        choosePeriod(periodId);
        dispatch(StudentsActions.setStudentsActivePeriod(periodId));
      },
    },
    search,
    setSearch(text?: string) {
      setSearch(text);
      dispatch(StudentsActions.setStudentsSearch(text));
    },
  };
}
