/*
 * Shows the theme's user icon on a round ground where a person's photo would be. The circle starts
 * faint and grows to full opacity once it is mounted, unless `disableAnimation` shows it in full
 * from the start.
 */
import { useEffect } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { t } from '../../core/i18n/Translator';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { ThemeIcon } from './ThemeIcon';
import { useFadeIn } from './useFadeIn';

export interface DefaultPhotoProps {
  size?: number;
  iconSize?: number;
  namePhoto?: string;
  disableAnimation?: boolean;
  style?: StyleProp<ViewStyle>;
}

const getStyles = ({ colors, dimensions }: Theme) =>
  StyleSheet.create({
    circle: {
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.general_3,
      marginRight: dimensions.margin_s,
    },
  });

/**
 * `style` comes last in the list, so a caller can override the margin or even the measures.
 */
export function DefaultPhoto({ size, iconSize, namePhoto, disableAnimation, style }: DefaultPhotoProps) {
  const { dimensions, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const { opacity, start } = useFadeIn(disableAnimation);
  // `start` returns nothing, so it can serve as the effect itself; the empty list runs it once,
  // after the first rendering.
  useEffect(start, []);
  // Half of it is the radius: a size of 50 gets corners of 25, a full circle.
  const diameter = size ?? dimensions.image_s;
  return (
    <Animated.View
      style={[styles.circle, { width: diameter, height: diameter, borderRadius: diameter / 2, opacity }, style]}
    >
      <View accessible accessibilityRole="image" accessibilityLabel={namePhoto || t('default_image')}>
        <ThemeIcon icon={images.user} size={iconSize ?? dimensions.icon_size_photo} />
      </View>
    </Animated.View>
  );
}
