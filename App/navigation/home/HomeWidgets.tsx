/*
 * Draws one widget as a pressable header above the feature's own content, and decides where the
 * header leads. For the keys in seeAllLabels the press is handed to the content through its ref;
 * for the others it opens the widget's webview entry. The content is drawn under Suspense inside
 * an error boundary, so a widget that is slow or fails while drawing leaves its header and its
 * neighbours standing.
 */
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { memo, Suspense, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { iconByName } from '../../Assets/images';
import { t } from '../../core/i18n/Translator';
import { navigateWebview, type ScreenOpener } from '../../core/menu/navigateWebview';
import { readableColor } from '../../core/theme/readableColor';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { Button } from '../../ui/buttons/Button';
import { Touchable } from '../../ui/buttons/Touchable';
import { ErrorBoundary } from '../../ui/messages/ErrorBoundary';
import { CircleSmall } from '../../ui/pictures/CircleSmall';
import { FeatureWidget } from '../widgets/FeatureWidget';
import type { WidgetHandle, WidgetProps } from '../widgets/widget';
import type { Widget } from '../widgets/widgetRegistry';

/**
 * The two omitted props are supplied by HomeWidgets itself; the remaining ones travel on to
 * FeatureWidget by spread.
 */
interface HomeWidgetsProps extends Omit<WidgetProps, 'ref' | 'scrollToWidget'> {
  navigation: ScreenOpener & Pick<NavigationProp<ParamListBase>, 'addListener'>;
  widgetData: Widget;
  /**
   * Receives the whole widget object, since the list looks its rows up by reference.
   */
  scrollTo: (widget: Widget) => void;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    frame: { marginTop: dimensions.margin_l },
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      marginHorizontal: dimensions.margin_m,
      marginBottom: dimensions.margin_m,
    },
    title: { ...fonts.titiliumweb_semi_bold_20, flex: 1, color: colors.general_1, marginLeft: dimensions.margin_s },
  });

/**
 * From widget key to the translation key of its button. A key added here also needs content whose
 * handle offers onPressButton, because the press no longer goes to navigateWebview.
 */
const seeAllLabels = { newsRSS: 'news_rss_link', twitter: 'tweets_link' } as const;
/**
 * Looks at own properties only: with the in operator, an inherited name such as toString would
 * count as a match.
 */
const isOwnSeeAll = (key: string): key is keyof typeof seeAllLabels => Object.hasOwn(seeAllLabels, key);

/** One widget of the home screen, under a header that leads to its feature. */
export const HomeWidgets = memo(function HomeWidgets({ widgetData, scrollTo, ...inputs }: HomeWidgetsProps) {
  const { colors, dimensions, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const body = useRef<WidgetHandle>(null);
  const { widgetKey, widgetTitle, title, iconName } = widgetData;
  const Icon = iconName ? iconByName(images, iconName) : undefined;
  // Either a translation key, as news_rss_link for newsRSS, or false, so it serves as condition
  // and label at once.
  const ownSeeAll = isOwnSeeAll(widgetKey) && seeAllLabels[widgetKey];
  // Shared by the header and the button inside it. Until the content has mounted, its ref is null
  // and a press on such a button does nothing.
  const seeAll = () => (ownSeeAll ? body.current?.onPressButton() : navigateWebview(widgetData, inputs.navigation));

  // With a button of its own, the header is marked notAccessible: both do the same, and an
  // accessible parent would hide the nested button from a screen reader. In scrollToWidget the
  // view merely tells that there is something to show; the scrolling goes to the widget's whole
  // row.
  return (
    <View style={styles.frame} testID="homeWidgets">
      <Touchable style={styles.header} onPress={seeAll} notAccessible={!!ownSeeAll}>
        {Icon && (
          <Icon
            width={dimensions.icon_size}
            height={dimensions.icon_size}
            stroke={colors.general_1}
            strokeWidth={dimensions.icons_stroke_width}
          />
        )}
        <Text style={styles.title} numberOfLines={1} accessibilityRole="header">
          {widgetTitle ?? title}
        </Text>
        {ownSeeAll ? (
          <Button label={t(ownSeeAll)} onPress={seeAll} />
        ) : (
          <CircleSmall>
            <images.chevronRight
              width={dimensions.icon_size_small}
              height={dimensions.icon_size_small}
              stroke={readableColor(colors.terciary, colors.base)}
              strokeWidth={dimensions.icons_stroke_width_large}
            />
          </CircleSmall>
        )}
      </Touchable>
      <ErrorBoundary navigation={inputs.navigation} showIcon={false}>
        <Suspense>
          <FeatureWidget
            {...inputs}
            widgetKey={widgetKey}
            ref={body}
            scrollToWidget={(view) => view && scrollTo(widgetData)}
          />
        </Suspense>
      </ErrorBoundary>
    </View>
  );
});
