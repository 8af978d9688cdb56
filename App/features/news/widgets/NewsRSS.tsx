/*
 * Shows the items of the news feed as cards, followed by a card that leads to the site itself. The
 * widget dispatches the request and reads the items and the site's link from the news slice. The
 * descriptions of the pictures come from a module that is loaded after the first render, and the
 * cards are drawn without them until then. The same function opens the site from the last card and
 * from the button that the parent reaches through the ref.
 */
import { useEffect, useImperativeHandle, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { qumoDate } from '../../../core/clock';
import { parseFullDateReducedFormat } from '../../../core/DateUtils';
import { t } from '../../../core/i18n/Translator';
import { serviceErrorLog } from '../../../core/logs';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import type { WidgetProps } from '../../../navigation/widgets/widget';
import { HtmlView } from '../../../ui/texts/HtmlView';
import { useOpenPage } from '../../shared/useOpenPage';
import { useWidgetRequest } from '../../shared/widgets/useWidgetRequest';
import { WidgetCards } from '../../shared/widgets/WidgetCards';
import { MoreNews } from '../components/MoreNews';
import NewsActions from '../newsSlice';

/**
 * The card draws the picture of the item itself, so those within the description are left out.
 */
const PICTURES = ['img', 'image'];

const loadAltReader = async () => (await import('../../../ui/texts/getImageAlt')).getImageAlt;

/** The reader of texts is heavy, and the cards don't wait for what only screen readers need. */
function useImageAlt() {
  // Undefined until the module has arrived, and for good if loading fails.
  const [getImageAlt, setGetImageAlt] = useState<Awaited<ReturnType<typeof loadAltReader>>>();
  useEffect(() => {
    // The reader is wrapped in a function because React calls any function given to a state setter
    // and stores what it returns; passed bare, the reader would be run instead of kept. A failed
    // load is logged, and the cards go without descriptions.
    loadAltReader().then((reader) => setGetImageAlt(() => reader), serviceErrorLog);
  }, []);
  return getImageAlt;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    card: { width: dimensions.size_328, height: dimensions.size_328, overflow: 'hidden' },
    image: { height: dimensions.size_136 },
    date: { ...fonts.regular, color: colors.general_2, marginBottom: dimensions.margin_s },
    title: { ...fonts.mediumRegular, color: colors.general_1 },
  });

/** What the university's own news site has published. */
export function NewsRSS({ ref, navigation, showToast }: WidgetProps) {
  const dispatch = useAppDispatch();
  const styles = useStyles(getStyles);
  const { newsRSSWidget, loadingWidgetNewsRSS, linkRSS, isRSSServiceError } = useSlice(
    'news',
    'newsRSSWidget',
    'loadingWidgetNewsRSS',
    'linkRSS',
    'isRSSServiceError',
  );
  const openPage = useOpenPage(navigation);
  // It is among the dependencies of the cards, as its arrival changes their alt texts while the
  // items stay the same.
  const getImageAlt = useImageAlt();
  // The link is null before the first feed has come, and after one that names no link; the person
  // then gets a message instead of a page.
  const openSite = () => {
    if (linkRSS) openPage(linkRSS);
    else showToast({ type: 'error', text2: t('service_error_description') });
  };

  useWidgetRequest(() => dispatch(NewsActions.newsRSSWidgetRequest()));
  // Without a list of dependencies the handle is renewed on each render, so the button uses the
  // current link.
  useImperativeHandle(ref, () => ({ onPressButton: openSite }));

  return (
    <WidgetCards
      items={newsRSSWidget}
      isLoading={loadingWidgetNewsRSS}
      emptyText={t(isRSSServiceError ? 'service_error_description' : 'news_empty')}
      size={{ contentStyle: styles.card, imageHeight: styles.image }}
      lastCard={newsRSSWidget.length > 0 || loadingWidgetNewsRSS ? <MoreNews onPress={openSite} /> : undefined}
      dependencies={[linkRSS, getImageAlt]}
      toCard={(item) => ({
        image: item['media:content']?.['@url'],
        alt: getImageAlt?.(item),
        onPress: () => openPage(item.link),
        children: (
          <>
            <Text style={styles.date}>{parseFullDateReducedFormat(qumoDate(item.pubDate))}</Text>
            <Text style={styles.title} numberOfLines={2}>
              {item.title}
            </Text>
            <HtmlView data={item.description} ignoredTags={PICTURES} />
          </>
        ),
      })}
    />
  );
}
