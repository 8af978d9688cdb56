import { useNavigation } from '@react-navigation/native';
import { type RefObject, useLayoutEffect, useRef, useState } from 'react';
import { useIsConnected } from '../../../core/config/useIsConnected';
import type { PaginatedScrollViewHandle } from '../../../ui/lists/PaginatedScrollView';
import { useOnlineFocus } from '../useOnlineFocus';

/** What the slice knows of its list; most slices have it under these names. */
export interface ListState<Item, Key = undefined> {
  /** The page received last, as the store holds it: a list made anew at each render would look like an answer. */
  newPage: readonly Item[] | null | undefined;
  loading: boolean | null | undefined;
  /** Each request takes it back. */
  isServiceError: boolean;
  /** Absent: more pages follow until one is empty. */
  hasMorePages?: boolean;
  /** Where the list goes on, when the back end doesn't count its pages. The request for a later page is given it. */
  nextKey?: Key;
  /**
   * The beginning of the list that answers the present question, as it was some time ago. It is read until the first
   * answer, without a connection, and when the service fails.
   */
  storedPage?: readonly Item[];
  /** False while the slice holds, or waits for, the answer to another screen's question. */
  isOwn?: boolean;
  /** The list is asked for at each return: what one has come back from may have changed it. */
  isRenewedOnReturn?: boolean;
}

export interface PagedList<Item> {
  listRef: RefObject<PaginatedScrollViewHandle | null>;
  newPage: readonly Item[];
  hasMorePages: boolean;
  requestPage: (page: number) => void;
  /** The rows that are there answer the question. */
  isAnswered: boolean;
  isLoading: boolean;
  /** How often a later page could not be had. */
  missedPages: number;
  /** Asks again for a later page that could not be had: rows that don't fill the screen can't be scrolled to their end. */
  retry?: () => void;
  /** What to tell where no rows are. */
  message?: 'offline' | 'failed' | 'empty';
  /** Asks for the beginning again, say after a change. A screen that isn't on show does so when one returns to it. */
  reload: () => void;
}

interface Received<Item, Key> {
  question?: string;
  newPage: readonly Item[];
  hasMorePages: boolean;
  nextKey?: Key;
  isFailed: boolean;
  isStored?: boolean;
  /** The later page that could not be had. */
  missingPage?: number;
}

interface Call<Item> {
  question?: string;
  page: number;
  /** What the slice held when the request went out. */
  sentOver?: Pick<ListState<Item>, 'newPage'>;
  /** The screen or the connection was left since. */
  isLeft?: boolean;
}

/**
 * Asks for a list that comes page by page. `question` is all that chooses its rows, in plain values, also what the
 * workflow adds by itself, like the campus. When its value changes, the list starts anew as soon as the screen has the
 * focus and a connection. It is undefined until it is known, and null when there is nothing to ask for.
 */
export function usePagedRequest<Question, Item, Key = undefined>(
  question: Question | null | undefined,
  request: (question: Question, page: number, key?: Key) => void,
  {
    newPage,
    loading,
    isServiceError,
    hasMorePages,
    nextKey,
    storedPage = [],
    isOwn = true,
    isRenewedOnReturn,
  }: ListState<Item, Key>,
): PagedList<Item> {
  const navigation = useNavigation();
  const isConnected = useIsConnected();
  const listRef = useRef<PaginatedScrollViewHandle>(null);
  const key = JSON.stringify(question);
  const stored = { question: key, newPage: storedPage, hasMorePages: false, isFailed: false, isStored: true };
  const [received, setReceived] = useState<Received<Item, Key>>({
    ...stored,
    question: storedPage.length > 0 ? key : undefined,
  });
  const [missedPages, setMissedPages] = useState(0);
  const isReceived = key !== undefined && received.question === key;
  const isAnswered = isReceived && !received.isFailed;

  /** The page that is needed and hasn't come. */
  const due = useRef<Call<Item> | undefined>({ question: key, page: 0 });
  const ask = (page: number) => {
    const call: Call<Item> = { question: key, page };
    due.current = call;
    if (question === undefined || question === null || !isConnected || !navigation.isFocused()) return;
    call.sentOver = { newPage };
    request(question, page, page > 0 ? received.nextKey : undefined);
  };
  useOnlineFocus(() => {
    const call = due.current;
    if (call && call.question === key) {
      // A change may have led back here, and have asked already.
      if (!call.sentOver || call.isLeft) ask(call.page);
    } else if (!isAnswered || received.isStored || isRenewedOnReturn) ask(0);
    return () => {
      if (due.current) due.current.isLeft = true;
    };
  }, key);

  useLayoutEffect(() => {
    if (isReceived || storedPage.length === 0) return;
    listRef.current?.reset();
    setReceived(stored);
  }, [key]);

  useLayoutEffect(() => {
    const call = due.current;
    // An answer to a former question is nobody's.
    if (!call?.sentOver || call.question !== key) return;
    // Nor is one that comes while another screen is on show: that one may have asked the same slice.
    if (!navigation.isFocused()) return;
    if (!isOwn || loading) return;
    const isUnchanged = newPage === call.sentOver.newPage && !isServiceError;
    // Another call of the slice may have lowered the flag.
    if (isUnchanged && newPage) return;

    // Some slices keep their page when the next one fails.
    const isFailed = isServiceError && (!newPage?.length || newPage === call.sentOver.newPage);
    const rows = isFailed ? [] : (newPage ?? []);
    // Where there was no list and is none, one may still be on its way.
    if (!isUnchanged) due.current = isFailed ? { question: key, page: call.page } : undefined;
    if (isFailed && call.page > 0) {
      setMissedPages((count) => count + 1);
      setReceived({ ...received, missingPage: call.page });
      return;
    }
    if (isFailed && isAnswered && received.isStored) return;
    if (call.page === 0) listRef.current?.reset();
    setReceived({ question: key, newPage: rows, hasMorePages: hasMorePages ?? rows.length > 0, nextKey, isFailed });
  }, [newPage, loading, isServiceError, isOwn]);

  const isOffline = !isConnected && !isAnswered;
  const isAwaited = question === undefined ? !isServiceError : question !== null && !isReceived;
  // The slice may still wait for an answer to a former question.
  const isOfFormer = !!due.current?.sentOver && due.current.question !== key;
  const isLoading = !isOffline && (isAwaited || (isReceived && isOwn && !!loading && !isOfFormer));
  const isFailed = isReceived ? received.isFailed : isServiceError;
  const requestPage = (page: number) => {
    const isUnderway = due.current?.question === key && !!due.current.sentOver;
    if (!isUnderway) ask(page);
  };
  const { missingPage } = received;
  return {
    listRef,
    newPage: received.newPage,
    hasMorePages: received.hasMorePages,
    requestPage,
    isAnswered,
    isLoading,
    missedPages,
    // Once the connection is back, the page is asked for anyway.
    retry: isConnected && isAnswered && missingPage ? () => requestPage(missingPage) : undefined,
    message: isOffline ? 'offline' : isLoading ? undefined : isFailed ? 'failed' : 'empty',
    reload: () => ask(0),
  };
}
