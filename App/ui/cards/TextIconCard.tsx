/*
 * Lays out a card as a row: the caller's start content, an icon, a title with a subtitle, and the
 * caller's end content. `transparentStyle` switches several things at once, namely the background,
 * the shadow and the colours of icon and texts, so that they fit a coloured surface. The remaining
 * props for pressing go to `Card` unchanged.
 */
import type { ReactNode } from 'react';
import { type AccessibilityRole, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import type { IconComponent } from '../../core/theme/icon';
import { readableColor } from '../../core/theme/readableColor';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { Square } from '../pictures/Square';
import { ThemeIcon } from '../pictures/ThemeIcon';
import { Card, type CardProps } from './Card';

export interface TextIconCardProps
  extends Pick<
    CardProps,
    'onPress' | 'onPressIn' | 'onLongPress' | 'useHighlight' | 'activeOpacity' | 'showArrowIcon' | 'notShadow'
  > {
  title?: string;
  subtitle?: string | null;
  icon?: IconComponent;
  startContent?: ReactNode;
  endContent?: ReactNode;
  /** For coloured backgrounds: no surface, icon and texts in white. */
  transparentStyle?: boolean;
  /**
   * Changes the title only. Its style comes last, so together with `transparentStyle` the title
   * has the wellness colour, not the one for the primary background.
   */
  wellnessStyle?: boolean;
  /**
   * The role of the title; the subtitle gets none.
   */
  accessibilityRole?: AccessibilityRole;
  /**
   * Takes just the title away from screen readers, for instance where the surroundings already say
   * it. The subtitle isn't affected.
   */
  ignoreTextAccessibility?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * `icon` has a minimum width because its view is rendered even without an icon: it then keeps the
 * texts off the card's edge, as the content has no padding.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    transparent: { backgroundColor: colors.transparent },
    content: { flexDirection: 'row', alignItems: 'center', padding: 0, minHeight: dimensions.margin_xxxl },
    icon: { minWidth: dimensions.margin_s },
    texts: { flex: 1, paddingRight: dimensions.margin_m },
    title: { ...fonts.regular, color: colors.general_1 },
    // It stands on the primary colour.
    onPrimary: { color: readableColor(colors.white, colors.primary) },
    wellnessTitle: { ...fonts.medium, color: colors.general_1 },
    subtitle: { ...fonts.small, color: colors.general_2 },
  });

/**
 * `notShadow` is taken out of the props for `Card` because it has to be combined with
 * `transparentStyle`.
 */
export function TextIconCard({
  title,
  subtitle,
  icon,
  startContent,
  endContent,
  transparentStyle,
  notShadow,
  wellnessStyle,
  accessibilityRole = 'header',
  ignoreTextAccessibility,
  style,
  ...card
}: TextIconCardProps) {
  const { colors } = useTheme().theme;
  const styles = useStyles(getStyles);
  // The combined `notShadow` stands after the spread props. The caller's `style` comes after the
  // transparent background and can override it. A title alone may take two lines, but only one
  // above a subtitle, so the texts stay within two lines either way. With neither of them the
  // whole block is dropped, and the end content follows the icon directly.
  return (
    <Card
      {...card}
      notShadow={transparentStyle || notShadow}
      style={[transparentStyle && styles.transparent, style]}
      contentStyle={styles.content}
    >
      {startContent}
      <View style={styles.icon}>
        {icon && (
          <Square>
            <ThemeIcon icon={icon} color={transparentStyle ? readableColor(colors.white, colors.primary) : undefined} />
          </Square>
        )}
      </View>
      {(!!title || !!subtitle) && (
        <View style={styles.texts}>
          {!!title && (
            <Text
              numberOfLines={subtitle ? 1 : 2}
              style={[styles.title, transparentStyle && styles.onPrimary, wellnessStyle && styles.wellnessTitle]}
              accessible={!ignoreTextAccessibility}
              importantForAccessibility={ignoreTextAccessibility ? 'no' : 'auto'}
              accessibilityRole={accessibilityRole}
            >
              {title}
            </Text>
          )}
          {!!subtitle && (
            <Text numberOfLines={1} style={[styles.subtitle, transparentStyle && styles.onPrimary]}>
              {subtitle}
            </Text>
          )}
        </View>
      )}
      {endContent}
    </Card>
  );
}
