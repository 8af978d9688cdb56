/*
 * Draws the bar with back, forward, refresh and share under a web page. It never touches the page:
 * a press dispatches an action, and WebViewScreen reads the matching flags from the webview slice
 * and acts on its page. In the other direction, WebViewScreen reports canGoBack and canGoForward
 * to the slice, and this bar uses them to disable buttons.
 */
import { StyleSheet, View } from 'react-native';
import { iconByName } from '../../../Assets/images';
import { t } from '../../../core/i18n/Translator';
import LocalScreensMapping from '../../../core/menu/localScreens';
import WebViewActions from '../../../core/menu/webviewSlice';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { Touchable } from '../../../ui/buttons/Touchable';
import { selectorLabel } from '../../../ui/texts/accessibilityTexts';
import { BottomBar } from '../../tabs/BottomBar';

/**
 * Joins each key to the translation key of its spoken label and to its action creator. The keys
 * have to match those of LocalScreensMapping, or the button is missing from the bar.
 */
const ACTIONS = {
  back: { label: 'accessibility_back', call: WebViewActions.callWebViewBack },
  forward: { label: 'accessibility_forward', call: WebViewActions.callWebViewForward },
  refresh: { label: 'accessibility_reload', call: WebViewActions.callWebViewRefresh },
  share: { label: 'share_tag', call: WebViewActions.callWebViewShare },
} as const;

/**
 * Narrows a plain string to a key of ACTIONS, so that the lookup below type-checks.
 */
const isAction = (key: string): key is keyof typeof ACTIONS => key in ACTIONS;

/**
 * Order and icons come from LocalScreensMapping. Returning an empty array inside flatMap drops the
 * entries that have no action here.
 */
const getBottomTabs = () =>
  LocalScreensMapping().flatMap(({ key, iconName }) => (isAction(key) ? { key, iconName, ...ACTIONS[key] } : []));

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    row: { flex: 1, flexDirection: 'row' },
    button: { height: dimensions.bottom_tabs_padding, alignItems: 'center', justifyContent: 'center' },
  });

/** The bar under a web page; the page's screen carries out what is pressed here. */
export function WebViewBottomTabs() {
  const dispatch = useAppDispatch();
  const { theme, isDark } = useTheme();
  const { colors, dimensions, images } = theme;
  const styles = useStyles(getStyles);
  const { canGoBack, canGoForward } = useSlice('webview', 'canGoBack', 'canGoForward');
  const tabs = getBottomTabs();
  // Refresh and share are never disabled. On a first page with nothing behind or ahead, back and
  // forward both are.
  const checkIsDisabled = (key: string) => (key === 'back' && !canGoBack) || (key === 'forward' && !canGoForward);
  // On the dark bar the separators' colour is as bright as the icons.
  const disabledColor = isDark ? colors.general_3 : colors.separator;
  // The disabled state is passed on three times: to block the press, to tell screen readers and to
  // pick the icon's colour.
  return (
    <BottomBar label={selectorLabel('menu', undefined, tabs)} testID="WebViewBottomTabs">
      <View style={styles.row}>
        {tabs.map(({ key, iconName, label, call }) => {
          const Icon = iconByName(images, iconName);
          const disabled = checkIsDisabled(key);
          return (
            <Touchable
              key={key}
              activeFlex
              style={styles.button}
              disabled={disabled}
              accessibilityState={{ disabled }}
              accessibityText={t(label)}
              onPress={() => dispatch(call())}
            >
              <Icon
                width={dimensions.icon_size}
                height={dimensions.icon_size}
                stroke={disabled ? disabledColor : colors.general_2}
                strokeWidth={dimensions.icons_stroke_width}
              />
            </Touchable>
          );
        })}
      </View>
    </BottomBar>
  );
}
