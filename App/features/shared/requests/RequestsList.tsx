import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import type { Action } from '../../../core/store/action';
import { useAppDispatch } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { TabBar } from '../../../ui/chips/TabBar';
import { ShadowSearchBar } from '../../../ui/headers/ShadowSearchBar';
import { useFocus } from '../../../ui/hooks/useFocus';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import { PublishedList } from '../lists/PublishedList';
import { type ListState, usePagedRequest } from '../lists/usePagedRequest';
import { ServiceHeader, useMenuEntry } from '../menuEntry';
import type { RequestsState } from './requestsState';
import { type Enrolled, REQUEST_TABS } from './requestTabs';

interface RequestsListProps<Item> {
  list: ListState<Item> & RequestsState<object>;
  request: (enrolled: Enrolled, page: number) => Action;
  setSearch: (search?: string) => Action;
  resetFilters: () => Action;
  filterScreen: 'MOBILITY_FLT' | 'JOB_FLT';
  searchPlaceholder: string;
  /** Said when there is nothing in a list. */
  emptyTitle: string;
  /** The screen waits for something besides its list. */
  isBusy: boolean;
  renderItem: (item: Item) => ReactNode;
  /** The screen's sheets. */
  children?: ReactNode;
}

const getStyles = ({ dimensions }: Theme) => StyleSheet.create({ search: { marginVertical: dimensions.margin_m } });

/** The screen of what a person can ask for, and of what they have asked for. */
export function RequestsList<Item>({
  list,
  request,
  setSearch,
  resetFilters,
  filterScreen,
  searchPlaceholder,
  emptyTitle,
  isBusy,
  renderItem,
  children,
}: RequestsListProps<Item>) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { dimensions } = useTheme().theme;
  const styles = useStyles(getStyles);
  const webview = useMenuEntry();
  const [enrolled, setEnrolled] = useState<Enrolled>('N');
  const { filters, search, acceptedRequests } = list;
  const find = (text?: string) => dispatch(setSearch(text || undefined));

  useFocus((isOpening) => {
    if (!isOpening) return;
    dispatch(resetFilters());
    dispatch(setSearch());
  });
  const pages = usePagedRequest(
    { enrolled, filters, search, acceptedRequests },
    (_question, page) => dispatch(request(enrolled, page)),
    list,
  );
  return (
    <PublishedList
      {...pages}
      isLoading={pages.isLoading || isBusy}
      header={
        <>
          <ServiceHeader />
          <TabBar
            tabs={REQUEST_TABS}
            getTabName={({ name }) => t(name)}
            onSelectTab={(tab) => setEnrolled(tab.enrolled)}
          />
          <ShadowSearchBar
            searchText={search}
            placeHolder={searchPlaceholder}
            onEndEditing={find}
            advancedSearch
            onPressAdvancedSearch={(text) => {
              find(text);
              navigation.navigate(filterScreen, { webview });
            }}
            showFiltersIndicator={!!filters}
            style={styles.search}
          />
        </>
      }
      renderItem={renderItem}
      emptyMessage={<ErrorMessage title={emptyTitle} />}
      paddingBottom={dimensions.margin_m}
    >
      {children}
    </PublishedList>
  );
}
