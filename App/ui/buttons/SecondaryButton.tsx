/*
 * Fills a centred Button with the secondary colour and picks a text colour that can be read on it.
 * Size and fill come from the local styles, on top of which the caller's style is laid.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { readableColor } from '../../core/theme/readableColor';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { Button } from './Button';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    button: {
      alignSelf: 'center',
      justifyContent: 'center',
      minWidth: dimensions.button_width,
      minHeight: dimensions.margin_xxl,
      paddingHorizontal: dimensions.margin_l,
      paddingVertical: dimensions.margin_s,
      backgroundColor: colors.secondary,
    },
    label: { ...fonts.mediumBold, textAlign: 'center' },
  });

interface SecondaryButtonProps {
  label: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The one action of a start-up screen, in the university's secondary colour. */
export function SecondaryButton({ label, onPress, style }: SecondaryButtonProps) {
  // The flag chooses the colour that `readableColor` starts from: black on a light secondary
  // colour, white on a dark one. Using one fixed colour would ignore how the theme differs between
  // universities.
  const { theme, secondaryLight } = useTheme();
  const { colors } = theme;
  const styles = useStyles(getStyles);
  return (
    <Button
      label={label}
      onPress={onPress}
      textIconColor={readableColor(secondaryLight ? colors.black : colors.white, colors.secondary)}
      style={[styles.button, style]}
      labelStyle={styles.label}
    />
  );
}
