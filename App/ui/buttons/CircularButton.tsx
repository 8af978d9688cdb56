/*
 * Draws a round button with an icon alone, by giving the general button equal sides and a
 * background. The icon's colour is chosen against that background, starting from white, so a
 * caller sets only the background.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { IconComponent } from '../../core/theme/icon';
import { readableColor } from '../../core/theme/readableColor';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { Button } from './Button';

export interface CircularButtonProps {
  onPress?: () => void;
  icon: IconComponent;
  /** Background; the university's secondary colour when absent. */
  color?: string;
  /**
   * With no label to read, this is the only text a screen reader can get from the button.
   */
  accessibilityText?: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * The radius must stay half the side to give a circle: with image_s at 40, the corners are 20.
 */
const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    circle: {
      width: dimensions.image_s,
      height: dimensions.image_s,
      borderRadius: dimensions.image_s / 2,
      justifyContent: 'center',
    },
  });

export function CircularButton({ onPress, icon, color, accessibilityText, style }: CircularButtonProps) {
  const { colors, dimensions } = useTheme().theme;
  const styles = useStyles(getStyles);
  // Computed once for both uses, so that the icon is matched to the background really drawn.
  const backgroundColor = color ?? colors.secondary;
  return (
    <Button
      icon={icon}
      textIconColor={readableColor(colors.white, backgroundColor)}
      strokeWidth={dimensions.icons_stroke_width_large}
      accessibityText={accessibilityText}
      onPress={onPress}
      style={[styles.circle, { backgroundColor }, style]}
    />
  );
}
