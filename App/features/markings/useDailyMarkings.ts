import { useIsConnected } from '../../core/config/useIsConnected';
import { useAppDispatch, useAppSelector, useSlice } from '../../core/store/hooks';
import { useOnlineFocus } from '../shared/useOnlineFocus';
import type { Marking } from './MarkingsApi';
import MarkingsActions from './markingsSlice';

const NO_MARKINGS: Marking[] = [];

/**
 * The markings of a day like "2025-03-07", asked for whenever the screen is shown, after each change and after one that failed to
 * be made. While they are loading they may be outdated.
 */
export function useDailyMarkings(day: string) {
  const dispatch = useAppDispatch();
  const isConnected = useIsConnected();
  const found = useAppSelector(({ markings }) => markings.dailyMarkings[day]);
  const { changeCount, doubtCount } = useSlice('markings', 'changeCount', 'doubtCount');
  useOnlineFocus(
    () => dispatch(MarkingsActions.markingsRequest(true, day, day)),
    `${day} ${changeCount} ${doubtCount}`,
  );

  // Rows that lack the marking just made would invite to make it again.
  const isCurrent = found?.knownChanges === changeCount;
  const isLoading = isConnected && !isCurrent && !found?.isServiceError;
  const markings = (isCurrent || isLoading ? found?.markings : null) ?? NO_MARKINGS;
  /** What to tell where no markings are. */
  const message = !isConnected ? 'offline' : found?.isServiceError ? 'failed' : 'empty';
  return { markings, isLoading, message: isLoading || markings.length > 0 ? undefined : message } as const;
}
