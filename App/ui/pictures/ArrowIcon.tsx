/*
 * Draws a chevron to the left or right inside a thin round outline. Both the picture and the
 * colours come from the theme, and the component handles no presses itself.
 */
import { StyleSheet, View } from 'react-native';
import { readableColor } from '../../core/theme/readableColor';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { ThemeIcon } from './ThemeIcon';

export interface ArrowIconProps {
  arrow: 'left' | 'right';
}

/**
 * Width and height share one dimension, which keeps the outline from turning oval.
 */
const getStyles = ({ colors, dimensions }: Theme) =>
  StyleSheet.create({
    circle: {
      width: dimensions.margin_xl,
      height: dimensions.margin_xl,
      borderRadius: dimensions.size_64,
      borderWidth: 1,
      borderColor: colors.general_3,
      alignItems: 'center',
      justifyContent: 'center',
    },
  });

/** What a month calendar's arrows look like. */
export function ArrowIcon({ arrow }: ArrowIconProps) {
  const { colors, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  // Anything but `left` gets the right chevron. The colour is worked out against the general
  // background, as the circle has no fill of its own.
  const Chevron = arrow === 'left' ? images.chevronLeft : images.chevronRight;
  return (
    <View style={styles.circle}>
      <ThemeIcon icon={Chevron} color={readableColor(colors.secondary, colors.general_background)} />
    </View>
  );
}
