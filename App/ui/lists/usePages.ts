import isEqual from 'fast-deep-equal';
import { useCallback, useLayoutEffect, useState } from 'react';
import { shallowEqual } from 'react-redux';

export interface PagesOptions<Item> {
  /** The page received last, with the records of the store: records made anew at each render count as new pages. */
  newPageData?: readonly Item[] | null;
  requestNewPage?: (page: number) => void;
  /** No further page exists. */
  disablePagination?: boolean;
  initialPage?: number;
  /** Told all rows after each new page. */
  onPagesUpdate?: (rows: readonly Item[]) => void;
}

/** Gathers the pages that a slice receives one after another, and asks for the next one. */
export function usePages<Item>({
  newPageData,
  requestNewPage,
  disablePagination,
  initialPage = 0,
  onPagesUpdate,
}: PagesOptions<Item>) {
  const [rows, setRows] = useState<readonly Item[]>(() => (Array.isArray(newPageData) ? newPageData : []));
  /** The service gives the same page again and again. */
  const [isRepeating, setIsRepeating] = useState(false);
  const [pages] = useState(() => ({
    gathered: [] as readonly Item[],
    last: undefined as readonly Item[] | undefined,
    number: initialPage,
    /** The next page was asked for and has not come. */
    isAsked: false,
    /** The first page is on its way, and may well be the same as before. */
    isReset: false,
  }));

  useLayoutEffect(() => {
    if (!Array.isArray(newPageData)) return;
    const { last, isReset } = pages;
    // A screen that filters its page at each render hands over another list of the same records.
    if (newPageData.length > 0 && shallowEqual(last, newPageData)) return;
    if (pages.isAsked) pages.number += 1;
    Object.assign(pages, { last: newPageData, isAsked: false, isReset: false });
    const isRepeated = !isReset && isEqual(last, newPageData);
    setIsRepeating(isRepeated);
    if (isRepeated) return;

    const all = [...pages.gathered, ...newPageData];
    if (!disablePagination) pages.gathered = all;
    setRows(all);
    onPagesUpdate?.(all);
  }, [newPageData]);

  // After the last page each new one starts the list anew.
  useLayoutEffect(() => {
    if (disablePagination) Object.assign(pages, { gathered: [], number: 0, isAsked: false });
  }, [disablePagination]);

  const reset = useCallback(() => {
    Object.assign(pages, { gathered: [], number: 0, isAsked: false, isReset: true });
  }, [pages]);

  const requestNext = () => {
    // An empty page is the last one; one that failed is missing, and asked for again.
    if (disablePagination || pages.isReset || !rows.length || newPageData?.length === 0) return;
    pages.isAsked = true;
    requestNewPage?.(pages.number + 1);
  };

  /** Asks again for the page that is missing. */
  const retry = () => (pages.isReset ? requestNewPage?.(0) : requestNext());

  return { rows, reset, requestNext, retry, isRepeating };
}
