import { useIsConnected } from '../../core/config/useIsConnected';
import { useAppDispatch, useAppSelector, useSlice } from '../../core/store/hooks';
import { useOnlineFocus } from '../shared/useOnlineFocus';
import type { Marking } from './MarkingsApi';
import MarkingsActions from './markingsSlice';
import { useNextTry } from './useNextTry';

const NO_MARKINGS: Marking[] = [];

/**
 * The markings of a day like "2025-03-07", asked for whenever the screen is shown and after each change. While they are
 * loading they may be outdated.
 */
export function useDailyMarkings(day: string) {
  const dispatch = useAppDispatch();
  const isConnected = useIsConnected();
  const found = useAppSelector(({ markings }) => markings.dailyMarkings[day]);
  const { changeCount } = useSlice('markings', 'changeCount');
  const load = () => dispatch(MarkingsActions.markingsRequest(true, day, day));
  useOnlineFocus(load, `${day} ${changeCount}`);
  useNextTry(!!found?.isServiceError, load);

  // Rows that lack the marking just made would invite to make it again.
  const isCurrent = found?.knownChanges === changeCount;
  const isLoading = isConnected && !isCurrent && !found?.isServiceError;
  const markings = (isCurrent || isLoading ? found?.markings : null) ?? NO_MARKINGS;
  /** Also told beside markings: they needn't be all. */
  const reason = !isConnected ? 'offline' : found?.isServiceError ? 'failed' : undefined;
  const isEmpty = !isLoading && markings.length === 0;
  return { markings, isLoading, message: reason ?? (isEmpty ? 'empty' : undefined) } as const;
}
