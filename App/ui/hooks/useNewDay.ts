import { useRef } from 'react';
import { today } from '../../core/clock';
import { useOnChange } from './useOnChange';
import { useReturns } from './useReturns';

/** Runs `begin` for whoever comes back to the app on another day: the day that was chosen before isn't meant any more. */
export function useNewDay(begin: () => void): void {
  const lastDay = useRef(today());
  useOnChange(useReturns(), () => {
    if (lastDay.current !== today()) begin();
    lastDay.current = today();
  });
}
