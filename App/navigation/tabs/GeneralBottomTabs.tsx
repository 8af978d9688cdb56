/*
 * Renders the bar for people with an account and for guests. The tabs arrive ready-made and in
 * order; this component marks the one whose key equals focusedKey and reports presses with the
 * whole tab. Colours are passed through readableColor against the bar's background.
 */
import { StyleSheet, Text, View } from 'react-native';
import { readableColor } from '../../core/theme/readableColor';
import { scaleSize } from '../../core/theme/scaleSize';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { Touchable } from '../../ui/buttons/Touchable';
import { selectorLabel } from '../../ui/texts/accessibilityTexts';
import { BottomBar } from './BottomBar';
import type { GeneralTab } from './bottomTabs';

interface GeneralBottomTabsProps {
  tabs: readonly GeneralTab[];
  /**
   * The name of the route on show. If it is missing, or belongs to a screen that has no tab, no
   * tab is marked.
   */
  focusedKey?: string;
  onPressTab: (tab: GeneralTab) => void;
}

const getStyles = ({ dimensions, fonts }: Theme) =>
  StyleSheet.create({
    row: { flex: 1, flexDirection: 'row', marginHorizontal: dimensions.size_6 },
    place: { flex: 1, marginHorizontal: dimensions.margin_s / 4 },
    tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
    title: {
      ...fonts.roboto_regular_10,
      lineHeight: scaleSize(12),
      marginTop: dimensions.margin_s / 2,
      textAlign: 'center',
    },
  });

export function GeneralBottomTabs({ tabs, focusedKey, onPressTab }: GeneralBottomTabsProps) {
  const { theme, isDark } = useTheme();
  const { colors, dimensions } = theme;
  const styles = useStyles(getStyles);
  // The dark theme starts from another colour than the light one; both are then fitted to the
  // panel's base colour, the background that BottomBar paints.
  const focusedColor = readableColor(isDark ? colors.terciary : colors.primary, colors.base);
  return (
    <BottomBar label={selectorLabel('menu', undefined, tabs)} role="tablist" testID="GeneralBottomTabs">
      <View style={styles.row}>
        {tabs.map((tab) => {
          // Both drawings must exist before anything pressable is rendered. The surrounding place
          // stays either way and has flex 1, so with five tabs each keeps a fifth of the row's
          // width, even if one of them is empty.
          const { key, title, icon: Icon, iconActive: IconActive } = tab;
          const isFocused = key === focusedKey;
          // Icon and title share this colour. The active drawing takes it as fill, the ordinary
          // one as stroke, so swapping the two components means swapping that property too. The
          // selected state is also given to accessibility, which can't tell it from the colour.
          const color = isFocused ? focusedColor : readableColor(colors.general_2, colors.base);
          const image = { width: dimensions.icon_size, height: dimensions.icon_size };
          return (
            <View key={key} style={styles.place}>
              {Icon && IconActive && (
                <Touchable
                  style={styles.tab}
                  onPress={() => onPressTab(tab)}
                  accessibilityRole="tab"
                  accessibilityState={{ selected: isFocused }}
                >
                  {isFocused ? (
                    <IconActive {...image} fill={color} strokeWidth={dimensions.icons_stroke_width} />
                  ) : (
                    <Icon {...image} stroke={color} strokeWidth={dimensions.icons_stroke_width} />
                  )}
                  <Text style={[styles.title, { color }]} numberOfLines={1}>
                    {title}
                  </Text>
                </Touchable>
              )}
            </View>
          );
        })}
      </View>
    </BottomBar>
  );
}
