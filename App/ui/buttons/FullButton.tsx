/*
 * Draws the app's wide text button in several looks: plain, inverted, transparent, link and
 * inactive. The flags are resolved by two functions, one for the box and one for the text colour,
 * and both let the inactive look win over the others. The result is then placed in one of two
 * trees: a bare Touchable for active transparent or link buttons that have a handler, or a Card
 * for the rest. Both trees share the same content and shape, so a change to either of these shows
 * in both.
 */
import { type ReactNode, use } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { accentColor, readableColor } from '../../core/theme/readableColor';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { Card } from '../cards/Card';
import { Touchable } from './Touchable';

export interface FullButtonProps {
  title?: string;
  onPress?: () => void;
  isActive?: boolean;
  floatingBottom?: boolean;
  useInvertedStyle?: boolean;
  useTransparentStyle?: boolean;
  whiteOpacity?: boolean;
  useLinkStyle?: boolean;
  useSmallStyle?: boolean;
  iconComponent?: ReactNode;
  accessibilityHeader?: boolean;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
}

const getStyles = (theme: Theme) => {
  // The opacities below are appended to a colour's text, which works only while the colour is
  // written in a form that takes an alpha suffix, such as #RRGGBB followed by two digits.
  const { colors, dimensions, fonts } = theme;
  // See-through buttons stand on the primary colour.
  const transparentColor = readableColor(colors.white, colors.primary);
  return StyleSheet.create({
    floating: { position: 'absolute', left: 0, right: 0 },
    // The two margins cancel each other: they leave the shadow room where a parent cuts off what overflows.
    frame: { margin: -dimensions.margin_s },
    place: { margin: dimensions.margin_s },
    card: { backgroundColor: colors.transparent },
    small: { alignSelf: 'flex-start' },
    shape: {
      borderRadius: dimensions.border_radius_regular,
      minHeight: dimensions.margin_xxl,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      padding: 0,
      paddingHorizontal: dimensions.margin_s,
    },
    inactive: { backgroundColor: colors.general_3 },
    inverted: {
      backgroundColor: colors.base,
      borderColor: readableColor(colors.secondary, colors.base),
      borderWidth: dimensions.icons_stroke_width,
    },
    transparent: {
      borderColor: `${transparentColor}${dimensions.opacity_m}`,
      borderWidth: dimensions.icons_stroke_width,
    },
    whiteOpacity: { backgroundColor: `${transparentColor}${dimensions.opacity_s}` },
    plain: { backgroundColor: colors.secondary },
    smallShape: {
      // On phones the `flex` of a card's content would leave the basis at nothing.
      flex: 0,
      flexBasis: 'auto',
      paddingHorizontal: dimensions.margin_l,
      minWidth: dimensions.button_width,
    },
    title: { ...fonts.regular, flexShrink: 1, textAlign: 'center' },
    titleAfterIcon: { ...fonts.regular, flexShrink: 1, marginLeft: dimensions.margin_m },
    onInactive: { color: readableColor(colors.general_2, colors.general_3) },
    onInverted: { color: readableColor(colors.secondary, colors.base) },
    onLink: { color: accentColor(theme) },
    onTransparentLink: { color: readableColor(colors.terciary, colors.primary) },
    onTransparent: { color: transparentColor },
    onPlain: { color: readableColor(colors.white, colors.secondary) },
    onLightPlain: { color: readableColor(colors.black, colors.secondary) },
  });
};

export function FullButton({
  title,
  onPress,
  isActive = true,
  floatingBottom,
  useInvertedStyle,
  useTransparentStyle,
  whiteOpacity,
  useLinkStyle,
  useSmallStyle,
  iconComponent,
  accessibilityHeader,
  style,
  contentStyle,
  labelStyle,
}: FullButtonProps) {
  const { secondaryLight } = useTheme();
  const styles = useStyles(getStyles);
  // Reading the context directly allows for a tree without a safe area provider, where the value
  // is null and the inset becomes 0.
  const bottom = use(SafeAreaInsetsContext)?.bottom ?? 0;

  // The first matching flag decides, so an inactive inverted button gets the inactive fill and no
  // border. A link has no box of its own unless it is transparent too, in which case it takes the
  // transparent outline.
  const getShape = () => {
    if (!isActive) return styles.inactive;
    if (useInvertedStyle) return styles.inverted;
    if (useTransparentStyle) return [styles.transparent, whiteOpacity && styles.whiteOpacity];
    return useLinkStyle ? undefined : styles.plain;
  };
  // Here the link is tested before the transparent look, the reverse of `getShape`: a button with
  // both flags has the transparent outline but its own link colour. Keep the two orders in mind
  // when adding a look.
  const getColor = () => {
    if (!isActive) return styles.onInactive;
    if (useInvertedStyle) return styles.onInverted;
    if (useLinkStyle) return useTransparentStyle ? styles.onTransparentLink : styles.onLink;
    if (useTransparentStyle) return styles.onTransparent;
    // A light secondary colour starts from black text instead of white.
    return secondaryLight ? styles.onLightPlain : styles.onPlain;
  };

  // Position comes after the caller's `style`, so a floating button keeps its absolute place and
  // its bottom inset even where `style` sets them.
  const place = [style, floatingBottom && [styles.floating, { bottom }]];
  // Later entries win: the small shape undoes the padding of the common one, and the caller's
  // `contentStyle` can override both.
  const shape = [styles.shape, getShape(), useSmallStyle && styles.smallShape, contentStyle];
  const content = (
    <>
      {iconComponent}
      <Text
        accessible
        // An inactive button is a plain view, and would be read as mere text.
        accessibilityRole={isActive ? (accessibilityHeader ? 'header' : 'none') : 'button'}
        aria-disabled={!isActive}
        style={[iconComponent ? styles.titleAfterIcon : styles.title, getColor(), labelStyle]}
      >
        {title}
      </Text>
    </>
  );

  // A flat button needs none of the boxes that hold a card's shadow and outline.
  if (isActive && onPress && (useTransparentStyle || useLinkStyle)) {
    // With a single view for everything, `place` comes last and the caller's `style` can override
    // the shape, while in the Card tree it reaches only the outer view.
    return (
      <Touchable onPress={onPress} activeOpacity={0.5} style={[useSmallStyle && styles.small, shape, place]}>
        {content}
      </Touchable>
    );
  }
  // Inactive buttons end here whatever their look, and the Card then gets no handler. The outer
  // view takes the position, and the frame inside it offsets the card's margin.
  return (
    <View style={place}>
      <View style={styles.frame}>
        <Card
          onPress={isActive ? onPress : undefined}
          notShadow={useTransparentStyle || useLinkStyle}
          containerStyle={[styles.place, useSmallStyle && styles.small]}
          style={styles.card}
          contentStyle={shape}
        >
          {content}
        </Card>
      </View>
    </View>
  );
}
