import { type Ref, useImperativeHandle } from 'react';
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
}

/** The list of the screens that receive their content page by page. */
export function PaginatedScrollView<Item>({
  ref,
  newPageData,
  requestNewPage,
  disablePagination,
  initialPage,
  onPagesUpdate,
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
  return <VirtualList {...list} rows={rows} onEndReached={requestNext} testID="flatList" />;
}
