import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { ScreenCodes } from '../../../core/screenCodes';
import { useAppDispatch, useAppSelector, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { Tags, type TagsHandle } from '../../../ui/chips/Tags';
import { useFocus } from '../../../ui/hooks/useFocus';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import { PublishedList } from '../../shared/lists/PublishedList';
import { useCampusChange } from '../../shared/lists/useCampusChange';
import { usePagedRequest } from '../../shared/lists/usePagedRequest';
import { ServiceHeader, useMenuEntry } from '../../shared/menuEntry';
import { NewsCard } from '../components/NewsCard';
import { offeredCategories, parseCategories } from '../newsCategories';
import NewsActions from '../newsSlice';

const { config, detail } = ScreenCodes.services.news;

const getStyles = ({ dimensions }: Theme) => StyleSheet.create({ chips: { marginVertical: dimensions.margin_s } });

/** The university's news, narrowed by the chosen categories. */
export function NewsScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const styles = useStyles(getStyles);
  const webview = useMenuEntry();
  const { news, tags, loadingNews, isServiceError } = useSlice('news', 'news', 'tags', 'loadingNews', 'isServiceError');
  const favorites = useAppSelector((state) => state.config.newsFavoriteTagKeys);
  const chipRow = useRef<TagsHandle<string>>(null);
  const campusChanged = useCampusChange();
  const pages = usePagedRequest<string[]>([], (categories, page) =>
    dispatch(NewsActions.newsRequest(categories, page)),
  );

  useFocus(() =>
    pages.whenOnline(() => {
      if (!tags?.length) dispatch(NewsActions.tagsRequest());
      if (campusChanged()) pages.reload();
    }),
  );

  const chips = tags && offeredCategories(tags, favorites);
  useEffect(() => {
    if (!chips) return;
    const chosen = pages.query.filter((key) => chips.some(({ tid }) => tid === key));
    chipRow.current?.resetActiveTags(chosen);
    pages.search(chosen);
  }, [JSON.stringify(chips)]);

  return (
    <PublishedList
      {...pages}
      newPage={news}
      isLoading={loadingNews}
      isServiceError={isServiceError}
      header={
        <>
          <ServiceHeader />
          <Tags
            ref={chipRow}
            tags={chips}
            onPress={pages.search}
            accessibilityLabel={t('category')}
            // Alone it would stand where the first category comes.
            showSettingsTag={!!tags}
            onPressSettings={() => navigation.navigate(config, { webview })}
            style={styles.chips}
          />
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
