import type { ReactNode } from 'react';
import { PaginatedScrollView } from '../../../ui/lists/PaginatedScrollView';
import { ConnectionErrorMessage } from '../../../ui/messages/ConnectionErrorMessage';
import { Loading } from '../../../ui/messages/Loading';
import { ServiceErrorMessage } from '../../../ui/messages/ServiceErrorMessage';
import { ScreenView } from '../../../ui/screens/ScreenView';
import type { PagedRequest } from './usePagedRequest';

interface PublishedListProps<Item>
  extends Pick<
    PagedRequest<unknown>,
    'listRef' | 'isOnline' | 'isWaiting' | 'setIsWaiting' | 'reload' | 'requestPage'
  > {
  /** The page that the slice received last. */
  newPage: readonly Item[] | null;
  isLoading: boolean;
  isServiceError: boolean;
  /** Scrolls with the cards. */
  header: ReactNode;
  renderItem: (item: Item, index: number) => ReactNode;
  emptyMessage: ReactNode;
  /** The space under the last card. */
  paddingBottom?: number;
}

/** The screen of a list that comes page by page: `<PublishedList {...usePagedRequest(...)} newPage={news} ... />`. */
export function PublishedList<Item>({
  listRef,
  isOnline,
  isWaiting,
  setIsWaiting,
  reload,
  requestPage,
  newPage,
  isLoading,
  isServiceError,
  header,
  renderItem,
  emptyMessage,
  paddingBottom,
}: PublishedListProps<Item>) {
  const hasNothing = isOnline && !isLoading && newPage;
  return (
    <ScreenView>
      <PaginatedScrollView
        ref={listRef}
        newPageData={newPage}
        requestNewPage={isOnline ? requestPage : undefined}
        renderHeader={() => (
          <>
            {header}
            {!isOnline && <ConnectionErrorMessage setLoading={setIsWaiting} onConnectionCheck={reload} />}
          </>
        )}
        renderItem={isOnline ? renderItem : undefined}
        renderEmptyMessage={hasNothing && (isServiceError ? <ServiceErrorMessage /> : emptyMessage)}
        paddingBottom={paddingBottom}
      />
      {(isLoading || isWaiting) && <Loading />}
    </ScreenView>
  );
}
