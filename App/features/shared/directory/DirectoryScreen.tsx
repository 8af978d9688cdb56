/*
 * Joins a directory's slice to the paged list: the selector supplies the list's state, the campus
 * and the search text form the question, and each page asked for is dispatched as the directory's
 * own action. The stored page is handed on only while it answers the present question. Whether
 * there is an `emptyTitle` decides both on the search field and on the message for an empty list.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { t } from '../../../core/i18n/Translator';
import type { Action } from '../../../core/store/action';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import type { StoreState } from '../../../core/store/StoreState';
import { useStyles } from '../../../core/theme/useStyles';
import type { TranslationKey } from '../../../translations/en';
import { DirectoryListStyles } from '../../../ui/cards/DirectoryListStyles';
import { ShadowSearchBar } from '../../../ui/headers/ShadowSearchBar';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import { SearchErrorMessage } from '../../../ui/messages/SearchErrorMessage';
import { PublishedList } from '../lists/PublishedList';
import { type ListState, usePagedRequest } from '../lists/usePagedRequest';
import { ServiceHeader } from '../menuEntry';

interface DirectoryListState<Item> extends ListState<Item> {
  /** The campus that `storedPage` is of, when the list depends on it. */
  storedCampus?: string | null;
}

export interface Directory<Item> {
  /** The directory's list in the store. */
  select: (state: StoreState) => DirectoryListState<Item>;
  /**
   * Only builds the action; the screen dispatches it. `search` is '' for the whole list, and the
   * campus isn't passed.
   */
  request: (search: string, page: number) => Action;
  renderItem: (item: Item) => ReactNode;
  /** Said when there is nothing in a directory that can't be searched; the others have a search field. */
  emptyTitle?: TranslationKey;
}

/** The screen of a list that the university publishes, of the chosen campus. */
export function DirectoryScreen<Item>({ select, request, renderItem, emptyTitle }: Directory<Item>) {
  const dispatch = useAppDispatch();
  const styles = useStyles(DirectoryListStyles);
  const campus = useAppSelector((state) => state.config.campusPreference);
  // A slice without `storedCampus` counts as being of the present campus, but a null one isn't
  // replaced by the default and matches only a null campus. `shallowEqual` lets `select` build a
  // new object each time, as long as its fields keep their identity.
  const { storedCampus = campus, storedPage, ...list } = useAppSelector(select, shallowEqual);
  const [search, setSearch] = useState('');
  // The stored page is withheld during a search or after a change of campus: with `storedCampus`
  // 'A' and campus 'B', or with the search 'lib', it is undefined.
  const pages = usePagedRequest({ campus, search }, (_question, page) => dispatch(request(search, page)), {
    ...list,
    storedPage: !search && storedCampus === campus ? storedPage : undefined,
  });
  return (
    <PublishedList
      {...pages}
      header={
        <View style={styles.headerContainer}>
          <View style={styles.header}>
            <ServiceHeader />
          </View>
          {!emptyTitle && <ShadowSearchBar onNewSearch={(text = '') => setSearch(text)} style={styles.searchBar} />}
        </View>
      }
      renderItem={renderItem}
      emptyMessage={emptyTitle ? <ErrorMessage title={t(emptyTitle)} /> : <SearchErrorMessage search={search} />}
      paddingBottom={styles.paddingBottomScreen}
    />
  );
}
