import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RouteName } from '../../../core/routes';
import type { Action } from '../../../core/store/action';
import { useAppDispatch } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { ShadowSearchBar } from '../../../ui/headers/ShadowSearchBar';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import { ServiceHeader, useMenuEntry } from '../menuEntry';
import type { FilteredState } from './filteredState';
import { PublishedList } from './PublishedList';
import { useFreshStart } from './useFreshStart';
import { type ListState, usePagedRequest } from './usePagedRequest';

export interface FilteredListProps<Item> {
  list: ListState<Item> & FilteredState<object>;
  /** What chooses the rows besides filters and search. */
  question?: object;
  request: (page: number) => Action;
  setSearch: (search?: string) => Action;
  resetFilters: () => Action;
  filterScreen: Extract<RouteName, `${string}_FLT`>;
  searchPlaceholder: string;
  /** Said when there is nothing in the list. */
  emptyTitle: string;
  /** The screen waits for something besides its list. */
  isBusy?: boolean;
  /** Between the title and the search. */
  tabs?: ReactNode;
  renderItem: (item: Item) => ReactNode;
  /** The space under the last row. */
  paddingBottom?: number;
  /** What lies over the list. */
  children?: ReactNode;
  headerTestID?: string;
}

const getStyles = ({ dimensions }: Theme) => StyleSheet.create({ search: { marginVertical: dimensions.margin_m } });

/** The screen of a list that is searched, and filtered on a screen of its own. Each opening begins with all rows. */
export function FilteredList<Item>({
  list,
  question,
  request,
  setSearch,
  resetFilters,
  filterScreen,
  searchPlaceholder,
  emptyTitle,
  isBusy,
  tabs,
  renderItem,
  paddingBottom,
  children,
  headerTestID,
}: FilteredListProps<Item>) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const styles = useStyles(getStyles);
  const webview = useMenuEntry();
  const { filters, search } = list;
  const find = (text?: string) => dispatch(setSearch(text || undefined));

  const isFresh = useFreshStart(() => {
    dispatch(resetFilters());
    dispatch(setSearch());
  });
  const pages = usePagedRequest(
    isFresh ? { ...question, filters, search } : undefined,
    (_question, page) => dispatch(request(page)),
    list,
  );
  return (
    <PublishedList
      {...pages}
      isLoading={pages.isLoading || !!isBusy}
      header={
        <View testID={headerTestID}>
          <ServiceHeader />
          {tabs}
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
        </View>
      }
      renderItem={renderItem}
      emptyMessage={<ErrorMessage title={emptyTitle} />}
      paddingBottom={paddingBottom}
    >
      {children}
    </PublishedList>
  );
}
