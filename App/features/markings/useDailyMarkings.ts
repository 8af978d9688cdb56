import { useIsConnected } from '../../core/config/useIsConnected';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { useOnlineFocus } from '../shared/useOnlineFocus';
import type { Marking } from './MarkingsApi';
import MarkingsActions from './markingsSlice';

const NO_MARKINGS: Marking[] = [];

/** The markings of a day like "2025-03-07", asked for whenever the screen is shown and after each change. */
export function useDailyMarkings(day: string) {
  const dispatch = useAppDispatch();
  const isConnected = useIsConnected();
  const found = useAppSelector(({ markings }) => markings.dailyMarkings[day]);
  const changeCount = useAppSelector(({ markings }) => markings.changeCount);
  useOnlineFocus(() => dispatch(MarkingsActions.markingsRequest(true, day, day)), `${day} ${changeCount}`);

  const markings = found?.markings ?? NO_MARKINGS;
  const isLoading = isConnected && !found?.markings && (found?.loading ?? true);
  /** What to tell where no markings are. */
  const message = !isConnected ? 'offline' : found?.isServiceError ? 'failed' : 'empty';
  return { markings, isLoading, message: isLoading || markings.length > 0 ? undefined : message } as const;
}
