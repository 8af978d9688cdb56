/*
 * Draws the rounded surface that the other cards build on, with an optional arrow at its right.
 * The surface is made once and then wrapped by one of three outer elements: a plain view when no
 * press handler is given, the gesture system's pressable when useHighlight is set, or else a
 * Touchable. The wrapper carries the container style, the layout callback and the test ID.
 */
import type { ReactNode } from 'react';
import { type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { Touchable } from '../buttons/Touchable';
import { ThemeIcon } from '../pictures/ThemeIcon';
import { Pressable as GesturePressable } from '../screens/gestureSupport';
import { ShadowView } from './ShadowView';

export interface CardProps {
  children?: ReactNode;
  onPress?: () => void;
  onPressIn?: () => void;
  onLongPress?: () => void;
  /**
   * Reaches only the Touchable; the plain view and the gesture pressable ignore it.
   */
  activeOpacity?: number;
  /** Inside a gesture (a dragged list, a sheet) only the gesture system's own pressable gets the press. */
  useHighlight?: boolean;
  /**
   * Styles the surface with its background and shadow; contentStyle goes to the padded view inside
   * it, and containerStyle to the wrapper around it.
   */
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  showArrowIcon?: boolean;
  arrowStyle?: StyleProp<ViewStyle>;
  notShadow?: boolean;
  /** As high as its cell, so that the cards of a row end on one line. */
  adjustToContainer?: boolean;
  /**
   * Left out, a card with a handler is still one accessible element; only an explicit false turns
   * that off. A card without handlers passes the value on unchanged.
   */
  accessible?: boolean;
  onLayout?: (event: LayoutChangeEvent) => void;
  testID?: string;
}

const getStyles = ({ colors, dimensions }: Theme) =>
  StyleSheet.create({
    // The ring that a browser draws around a focused card follows it.
    outer: { borderRadius: dimensions.border_radius_regular },
    card: {
      borderRadius: dimensions.border_radius_regular,
      flexDirection: 'row',
      backgroundColor: colors.base,
    },
    adjusted: { flexGrow: 1 },
    content: { flex: 1, padding: dimensions.margin_m },
    besideArrow: { justifyContent: 'center' },
    arrow: { alignSelf: 'center', margin: dimensions.margin_m, marginLeft: 0 },
  });

export function Card({
  children,
  onPress,
  onPressIn,
  onLongPress,
  activeOpacity = 0.5,
  useHighlight,
  style,
  contentStyle,
  containerStyle,
  showArrowIcon,
  arrowStyle,
  notShadow,
  adjustToContainer,
  accessible,
  onLayout,
  testID = 'card',
}: CardProps) {
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const surface = (
    <ShadowView style={[styles.card, adjustToContainer && styles.adjusted, style]} notShadow={notShadow}>
      <View style={[styles.content, showArrowIcon && styles.besideArrow, contentStyle]}>{children}</View>
      {showArrowIcon && <ThemeIcon icon={images.chevronRight} style={[styles.arrow, arrowStyle]} />}
    </ShadowView>
  );
  // Shared by all three wrappers, so position, measuring and test lookup don't depend on whether
  // the card can be pressed.
  const outer = { style: [styles.outer, containerStyle], onLayout, testID };

  // Any single handler makes the card pressable, so one with only onLongPress doesn't end up as a
  // plain view. This check comes first: useHighlight alone has no effect.
  if (!onPress && !onPressIn && !onLongPress) {
    return (
      <View {...outer} accessible={accessible}>
        {surface}
      </View>
    );
  }
  const handlers = { onPress, onPressIn, onLongPress };
  if (useHighlight) {
    return (
      <GesturePressable {...outer} {...handlers} accessible={accessible !== false} accessibilityRole="button">
        {surface}
      </GesturePressable>
    );
  }
  return (
    <Touchable {...outer} {...handlers} activeOpacity={activeOpacity} notAccessible={accessible === false}>
      {surface}
    </Touchable>
  );
}
