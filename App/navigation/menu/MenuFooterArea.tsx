/*
 * Puts together the end of the menu: shortcuts, social networks, and the buttons to rate and share
 * the app. What appears depends on the person's available screens, on whether they are a guest and
 * on the app's configuration. Shortcuts navigate by themselves, the button for more networks goes
 * through onPressItem, and rating and sharing use the store page from the configuration.
 */
import { StyleSheet, View } from 'react-native';
import { hasStorePage, openStore, shareStore } from '../../core/appShop';
import { t } from '../../core/i18n/Translator';
import type { ScreenEntry } from '../../core/menu/webviewSlice';
import { ScreenCodes } from '../../core/screenCodes';
import { useAppSelector, useSlice } from '../../core/store/hooks';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { Button } from '../../ui/buttons/Button';
import { MenuFooterSocial } from '../../ui/buttons/MenuFooterSocial';
import { BouncesView } from '../../ui/lists/BouncesView';
import { useFeatures } from '../useFeatures';
import { getMenuFooterMapping } from './getMenuFooterMapping';
import { MenuFooter } from './MenuFooter';

const { socialNetworks, utilities } = ScreenCodes.services;

const getStyles = ({ colors, dimensions }: Theme) =>
  StyleSheet.create({
    footer: { marginTop: dimensions.margin_xl, paddingBottom: dimensions.bottom_tabs_padding },
    block: { padding: dimensions.margin_m, gap: dimensions.margin_m },
    more: { alignSelf: 'center', padding: dimensions.margin_s },
    ruled: {
      flexDirection: 'row',
      borderTopWidth: StyleSheet.hairlineWidth,
      borderTopColor: `${colors.general_2}${dimensions.opacity_m}`,
    },
    action: { justifyContent: 'center', paddingVertical: dimensions.margin_s },
  });

/** What stands at the end of the menu; nothing where the person has none of it. */
export function MenuFooterArea({ onPressItem }: { onPressItem: (entry: ScreenEntry) => void }) {
  const { theme, isDark } = useTheme();
  const { colors, images } = theme;
  const styles = useStyles(getStyles);
  const { availableScreens, isGuest } = useSlice('user', 'availableScreens', 'isGuest');
  const appConfig = useAppSelector((state) => state.config.appConfig);
  const links = useAppSelector((state) => state.social.socialNetworksMenu);

  // A list that is null or not there yet counts as having no screens.
  const isAvailable = (screen: string) => availableScreens?.includes(screen) ?? false;
  // Called on a line of its own, as a hook behind a condition could be skipped in some renders.
  const hasFeatures = useFeatures() !== undefined;
  const hasSocial = hasFeatures && isAvailable(socialNetworks);
  // Without a configuration both flags are undefined, which hides rating and sharing.
  const { shareAndRate, rateAndShareGuest } = appConfig?.rateAndShare ?? {};
  // Guests and other users have a flag each. With rateAndShareGuest true and shareAndRate false, a
  // guest gets the buttons and others don't; either way a store page is needed.
  const hasRateAndShare = Boolean(isGuest ? rateAndShareGuest : shareAndRate) && hasStorePage(appConfig);
  // The utilities screen speaks for the shortcuts here: it keeps the footer even when no shortcut
  // passes the filter below, and then neither block is drawn. New hooks must go above this line.
  if (!hasRateAndShare && !hasSocial && !isAvailable(utilities)) return null;

  // Shared with BouncesView, so that the footer and what follows it have one colour.
  const backgroundColor = isDark ? colors.base : colors.general_3;
  // Keeps the order of the mapping, not that of the available screens.
  const shortcuts = getMenuFooterMapping().filter(({ screen }) => isAvailable(screen));
  return (
    <View style={[styles.footer, { backgroundColor }]}>
      {(hasSocial || shortcuts.length > 0) && (
        <View style={styles.block}>
          <MenuFooter data={shortcuts} />
          {hasSocial && (
            <>
              <MenuFooterSocial data={links} />
              <Button
                label={t('menu_more_social_networks')}
                onPress={() => onPressItem({ key: socialNetworks })}
                style={styles.more}
              />
            </>
          )}
        </View>
      )}
      {hasRateAndShare && appConfig && (
        <View style={[styles.block, styles.ruled]}>
          <Button
            icon={images.star}
            label={t('menu_rate')}
            onPress={() => openStore(appConfig)}
            style={styles.action}
            activeFlex
          />
          <Button
            icon={images.share}
            label={t('menu_share')}
            onPress={() => shareStore(appConfig)}
            style={styles.action}
            activeFlex
          />
        </View>
      )}
      <BouncesView isFooter colorFooter={backgroundColor} />
    </View>
  );
}
