/*
 * Shows the news page by page under a row of category chips. The chips come from the categories in
 * the store and the person's favourites, and the pressed ones form the question that
 * usePagedRequest works with. A page travels from the dispatched request through the slice back
 * into that hook, whose result is spread into the list. The names on each card are looked up in
 * the same categories.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { ScreenCodes } from '../../../core/screenCodes';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { BasicTags } from '../../../ui/chips/BasicTags';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import { PublishedList } from '../../shared/lists/PublishedList';
import { usePagedRequest } from '../../shared/lists/usePagedRequest';
import { ServiceHeader, useMenuEntry } from '../../shared/menuEntry';
import { useFresh } from '../../shared/useFresh';
import { NewsCard } from '../components/NewsCard';
import { offeredCategories, parseCategories } from '../newsCategories';
import NewsActions from '../newsSlice';

const { config, detail } = ScreenCodes.services.news;

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({ chips: { marginTop: dimensions.margin_m, marginBottom: dimensions.margin_s } });

/** The university's news, narrowed by the chosen categories. */
export function NewsScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const styles = useStyles(getStyles);
  // Passed along to the settings and to the article, so that they open under the same menu entry.
  const webview = useMenuEntry();
  const { news, tags, loadingNews, isServiceError } = useSlice('news', 'news', 'tags', 'loadingNews', 'isServiceError');
  const { newsFavoriteTagKeys, campusPreference } = useSlice('config', 'newsFavoriteTagKeys', 'campusPreference');
  const [chosen, setChosen] = useState<string[]>([]);
  // Stays null until the categories are known, which also keeps the settings chip hidden.
  const chips = tags && offeredCategories(tags, newsFavoriteTagKeys);
  // Drops chosen keys that are no longer on offer: with '1' and '3' chosen and the favourites
  // reduced to '1', just '1' is asked for. The chosen state itself keeps both, so '3' counts again
  // once it is offered.
  const categories = chosen.filter((key) => chips?.some(({ tid }) => tid === key));

  // The campus belongs to the question although the action doesn't carry it: the workflow reads it
  // from the store, and another campus means other news. Before the first answer news is null and
  // counts as loading; a failure sets an empty list, so that this waiting ends.
  const pages = usePagedRequest(
    { categories, campusPreference },
    (question, page) => dispatch(NewsActions.newsRequest(question.categories, page)),
    { newPage: news, loading: loadingNews || !news, isServiceError },
  );

  // Those of an earlier time may bear other names since.
  useFresh(!!tags?.length, () => dispatch(NewsActions.tagsRequest()));

  return (
    <PublishedList
      {...pages}
      header={
        <>
          <ServiceHeader />
          <View style={styles.chips}>
            <BasicTags
              tags={chips}
              activeTags={categories}
              onPressTag={setChosen}
              accesibilityLabel={t('category')}
              // Alone it would stand where the first category comes.
              showSettingsTag={!!tags}
              onPressSettings={() => navigation.navigate(config, { webview })}
            />
          </View>
        </>
      }
      renderItem={(item) => (
        <NewsCard
          item={item}
          categories={parseCategories(item.categories, tags)}
          onPress={() => navigation.navigate(detail, { id: item.nid, webview })}
        />
      )}
      emptyMessage={<ErrorMessage title={t('news_empty')} />}
    />
  );
}
