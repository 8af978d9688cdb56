import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useIsConnected } from '../../../core/config/useIsConnected';
import { useReturns } from '../../../ui/hooks/useReturns';
import { useOnlineFocus } from '../useOnlineFocus';
import type { ListState, PagedList } from './usePagedRequest';

interface WholeListState<Item> extends Pick<ListState<Item>, 'loading' | 'isServiceError'> {
  /** The slice's list as it is now: its records may be filled in later. */
  newPage: readonly Item[] | null | undefined;
  /** False while the slice holds, or waits for, the answer to another screen's question. */
  isOwn?: boolean;
  /** The list is asked for at each return, since it changes by the minute. */
  isLive?: boolean;
  /** So it is where only what one has come back from may have changed it. */
  isRenewedOnReturn?: boolean;
  /** And so it is once the app was left for long, where a save sends the list back: others may have changed it. */
  isRenewedAfterAbsence?: boolean;
}

/**
 * Asks for a list that comes whole: when its screen opens, with another question, and again when one returns to a
 * screen whose list isn't there. What answered the question before is shown meanwhile. The question is undefined until it
 * is known, and null when there is nothing to ask for.
 */
export function useWholeList<Question, Item>(
  question: Question | null | undefined,
  request: (question: Question) => void,
  {
    newPage,
    loading,
    isServiceError,
    isOwn = true,
    isLive,
    isRenewedOnReturn,
    isRenewedAfterAbsence,
  }: WholeListState<Item>,
): Omit<PagedList<Item>, 'listRef' | 'requestPage' | 'missedPages' | 'retry'> {
  const navigation = useNavigation();
  const isConnected = useIsConnected();
  const key = JSON.stringify(question);
  const lastAsked = useRef<string>(undefined);
  /** Since one came to the screen, or the connection back. */
  const isAsked = useRef(false);
  const returns = useReturns();
  const askedAfter = useRef(returns);
  const isKnown = question !== null && question !== undefined;
  const [openedOver] = useState(newPage);
  // What changes by the minute isn't shown from an earlier look.
  const isOutdated = isLive && newPage === openedOver;
  const rows = isKnown && isOwn && !isOutdated ? newPage : null;

  const ask = () => {
    if (question === null || question === undefined) return;
    lastAsked.current = key;
    askedAfter.current = returns;
    isAsked.current = true;
    request(question);
  };
  useOnlineFocus(() => {
    const isOld = isRenewedAfterAbsence && askedAfter.current !== returns;
    // A change may have led back here, and have asked already.
    if (!isAsked.current && (isLive || isRenewedOnReturn || isOld || lastAsked.current !== key || !rows)) ask();
    return () => {
      isAsked.current = false;
    };
  }, key);

  const isOffline = !isConnected && !rows;
  const isAwaited = isKnown
    ? lastAsked.current !== key || !isOwn || !!loading
    : question === undefined && !isServiceError;
  const isLoading = isConnected && isAwaited;
  return {
    newPage: rows ?? [],
    hasMorePages: false,
    isAnswered: !!rows,
    isLoading,
    message: isOffline ? 'offline' : isLoading ? undefined : isServiceError && !rows ? 'failed' : 'empty',
    reload() {
      lastAsked.current = undefined;
      if (isConnected && navigation.isFocused()) ask();
    },
  };
}
