/*
 * Shows news of the favourite categories as cards, each with image, short date and title. The
 * widget dispatches its own request and reads its own fields of the news slice, so the list on the
 * news screen is not affected. Dates arrive as day and month and are cut to three letters of the
 * month: '5 march' becomes '5 mar', and an empty date stays empty.
 */
import { StyleSheet, Text } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { ScreenCodes } from '../../../core/screenCodes';
import { useAppDispatch, useAppSelector, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import type { WidgetProps } from '../../../navigation/widgets/widget';
import { useWidgetRequest } from '../../shared/widgets/useWidgetRequest';
import { WidgetCards } from '../../shared/widgets/WidgetCards';
import NewsActions from '../newsSlice';

const { main, detail } = ScreenCodes.services.news;

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    date: { ...fonts.regular, color: colors.general_2 },
    title: { ...fonts.mediumRegular, color: colors.general_1, marginTop: dimensions.margin_s / 2 },
  });

/** The day and the month's first letters. */
const shorten = (date: string) => date.replace(/ (\S{3}).*/, ' $1');

/** The latest news of the person's favourite categories. */
export function News({ navigation, webviewScreensFlat }: WidgetProps) {
  const dispatch = useAppDispatch();
  const styles = useStyles(getStyles);
  // A failed request keeps the items received before, so the error flag serves just to choose the
  // text for an empty widget.
  const { newsWidget, loadingWidgetNews, isWidgetServiceError } = useSlice(
    'news',
    'newsWidget',
    'loadingWidgetNews',
    'isWidgetServiceError',
  );
  const favorites = useAppSelector((state) => state.config.newsFavoriteTagKeys);
  // Looks up the menu entry of the news service. Without one, id and title are undefined and the
  // cards still open their article.
  const { id, title } = webviewScreensFlat?.find(({ key }) => key === main) ?? {};

  useWidgetRequest(() => dispatch(NewsActions.newsWidgetRequest(favorites)));

  return (
    <WidgetCards
      items={newsWidget}
      isLoading={loadingWidgetNews}
      emptyText={t(isWidgetServiceError ? 'service_error_description' : 'news_empty')}
      toCard={(item) => ({
        image: item.image,
        // The article gets the id and title of the news service, as if it had been opened from
        // there.
        onPress: () => navigation.navigate(detail, { id: item.nid, webview: { id, title } }),
        children: (
          <>
            <Text style={styles.date} numberOfLines={1}>
              {shorten(item.date)}
            </Text>
            <Text style={styles.title} numberOfLines={3}>
              {item.title}
            </Text>
          </>
        ),
      })}
    />
  );
}
