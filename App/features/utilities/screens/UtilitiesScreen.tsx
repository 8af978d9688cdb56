/*
 * Lists the recommended utilities page by page, with chips to narrow them to categories. The slice
 * supplies the newest page and the categories; `useCategories` holds the choice, and
 * `usePagedRequest` takes it as the question to ask for pages. `PublishedList` draws the result.
 */
import { View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import { useStyles } from '../../../core/theme/useStyles';
import { DirectoryListStyles } from '../../../ui/cards/DirectoryListStyles';
import { BasicTags } from '../../../ui/chips/BasicTags';
import { Header } from '../../../ui/headers/Header';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import { PublishedList } from '../../shared/lists/PublishedList';
import { usePagedRequest } from '../../shared/lists/usePagedRequest';
import { useCategories } from '../../shared/useCategories';
import { UtilityCard } from '../components/UtilityCard';
import { UtilitiesActions } from '../utilitiesSlice';

/** The apps and web services that the university recommends, all of them or those of one category. */
export function UtilitiesScreen() {
  const dispatch = useAppDispatch();
  const styles = useStyles(DirectoryListStyles);
  // The rest, `list`, holds `loading`, `isServiceError` and `hasMorePages`, which go on to the
  // paging hook.
  const { utilities, tags, storedPage, ...list } = useSlice(
    'utilities',
    'utilities',
    'tags',
    'loading',
    'isServiceError',
    'hasMorePages',
    'storedPage',
  );
  const { category, ...chips } = useCategories(tags, () => dispatch(UtilitiesActions.tagsUtilitiesRequest()));
  // The callback ignores the question it is given, since the same `category` is already in scope.
  // `storedPage` is handed over just while no category is chosen, so the stored page never stands
  // in for a filtered list.
  const pages = usePagedRequest(
    category,
    (_question, page) => dispatch(UtilitiesActions.utilitiesRequest(category, page)),
    {
      ...list,
      newPage: utilities,
      storedPage: category.length === 0 ? storedPage : undefined,
    },
  );
  // The chips wait for the categories: while `tags` is empty, also after their request has failed,
  // the list stands without them.
  return (
    <PublishedList
      {...pages}
      header={
        <View style={styles.headerContainer}>
          <Header title={t('utility_menu_title')} style={styles.header} />
          {tags.length > 0 && (
            <View style={styles.tags}>
              <BasicTags {...chips} accesibilityLabel={t('category')} />
            </View>
          )}
        </View>
      }
      renderItem={(utility) => <UtilityCard data={utility} />}
      emptyMessage={<ErrorMessage title={t('utilities_empty')} />}
      paddingBottom={styles.paddingBottomScreen}
    />
  );
}
