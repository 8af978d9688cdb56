import { type Ref, useImperativeHandle, useLayoutEffect, useMemo } from 'react';
import { type PagesOptions, usePages } from './usePages';
import { VirtualList, type VirtualListProps } from './VirtualList';

export interface PaginatedScrollViewHandle {
  /** Call it before page 0 is asked for: that page then takes the place of the rows. */
  reset: () => void;
}

export interface PaginatedScrollViewProps<Item>
  extends PagesOptions<Item>,
    Omit<VirtualListProps<Item>, 'rows' | 'onEndReached' | 'testID'> {
  ref?: Ref<PaginatedScrollViewHandle>;
  /** Which of the gathered rows are shown. While it keeps none, further pages are asked for. */
  filter?: (item: Item) => boolean;
}

/** The list of the screens that receive their content page by page. */
export function PaginatedScrollView<Item>({
  ref,
  newPageData,
  requestNewPage,
  disablePagination,
  initialPage,
  onPagesUpdate,
  filter,
  ...list
}: PaginatedScrollViewProps<Item>) {
  const { rows, reset, requestNext } = usePages({
    newPageData,
    requestNewPage,
    disablePagination,
    initialPage,
    onPagesUpdate,
  });
  useImperativeHandle(ref, () => ({ reset }), [reset]);
  const shown = useMemo(() => (filter ? rows.filter(filter) : rows), [rows, filter]);
  useLayoutEffect(() => {
    if (filter && shown.length === 0) requestNext();
  }, [shown]);
  return <VirtualList {...list} rows={shown} onEndReached={requestNext} testID="flatList" />;
}
