import { type ReactNode, useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useIsConnected } from '../../../core/config/useIsConnected';
import { t } from '../../../core/i18n/Translator';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { RetryButton } from '../../../ui/buttons/RetryButton';
import { useOnChange } from '../../../ui/hooks/useOnChange';
import { PaginatedScrollView } from '../../../ui/lists/PaginatedScrollView';
import { ConnectionErrorMessage } from '../../../ui/messages/ConnectionErrorMessage';
import { Loading } from '../../../ui/messages/Loading';
import { ServiceErrorMessage } from '../../../ui/messages/ServiceErrorMessage';
import { showToast } from '../../../ui/messages/showToast';
import { ScreenView } from '../../../ui/screens/ScreenView';
import type { PagedList } from './usePagedRequest';

/** What only a list that comes page by page has. */
type Paging = 'listRef' | 'requestPage' | 'missedPages' | 'retry';

interface PublishedListProps<Item>
  extends Omit<PagedList<Item>, 'reload' | Paging>,
    Partial<Pick<PagedList<Item>, Paging>> {
  /** Scrolls with the rows, like the footer. */
  header: ReactNode;
  /**
   * Which rows are shown, for a search that the back end doesn't do. While it keeps none, the pages that are left are
   * asked for. It must stay the same function as long as it keeps the same rows.
   */
  filter?: (item: Item) => boolean;
  renderItem: (item: Item, index: number) => ReactNode;
  emptyMessage: ReactNode;
  footer?: ReactNode;
  footerStyle?: StyleProp<ViewStyle>;
  /** The space under the last row, where the usual one doesn't do. */
  paddingBottom?: number;
  /** The ground that rows and messages stand on. */
  listStyle?: StyleProp<ViewStyle>;
  /** The screen's own back step. */
  goBack?: () => void;
  /** What lies over the list: sheets, a toast, a floating button. */
  children?: ReactNode;
}

/** The screen of a list that comes page by page: `<PublishedList {...usePagedRequest(...)} header={...} ... />`. */
export function PublishedList<Item>({
  listRef,
  newPage,
  hasMorePages,
  requestPage,
  isAnswered,
  isLoading,
  missedPages,
  retry,
  message,
  header,
  filter,
  renderItem,
  emptyMessage,
  footer,
  footerStyle,
  paddingBottom,
  listStyle,
  goBack,
  children,
}: PublishedListProps<Item>) {
  const [isWaiting, setIsWaiting] = useState(false);
  const isConnected = useIsConnected();
  const { dimensions } = useTheme().theme;
  // What is sought may be on a page that could not be had.
  const isIncomplete = !!filter && hasMorePages && newPage.length > 0;
  const told = message === 'empty' && isIncomplete ? (isConnected ? 'failed' : 'offline') : message;
  const rows = useRef(newPage);
  // The rows would look like all there are. Where the filter keeps none, it is told in their place.
  useOnChange(missedPages, () => {
    if (!filter || rows.current.some(filter)) showToast({ type: 'error', text2: t('service_error_description') });
  });
  const messages = {
    // The list asks by itself when the connection is back.
    offline: <ConnectionErrorMessage setLoading={setIsWaiting} />,
    failed: <ServiceErrorMessage />,
    empty: emptyMessage,
  };
  return (
    <ScreenView goBack={goBack}>
      <PaginatedScrollView
        ref={listRef}
        newPageData={newPage}
        filter={filter}
        requestNewPage={isAnswered ? requestPage : undefined}
        onPagesUpdate={(all) => {
          rows.current = all;
        }}
        disablePagination={!hasMorePages}
        renderHeader={() => header}
        renderItem={isAnswered ? renderItem : undefined}
        renderEmptyMessage={told && messages[told]}
        renderFooter={() => (
          <>
            {retry && <RetryButton onPress={retry} />}
            {footer}
          </>
        )}
        footerStyle={footerStyle}
        paddingBottom={paddingBottom ?? dimensions.margin_m}
        style={listStyle}
      />
      {children}
      {(isLoading || isWaiting) && <Loading />}
    </ScreenView>
  );
}
