/*
 * Draws a pressable, underlined label through the shared Button, with white matched against the
 * primary colour by readableColor. Both login screens use it for their secondary actions.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { readableColor } from '../../core/theme/readableColor';
import { useTheme } from '../../core/theme/ThemeProvider';
import { Button } from '../../ui/buttons/Button';

interface WhiteLinkProps {
  label: string;
  onPress: () => void;
  /**
   * Goes to the button itself, mostly to place it; the look of the text is fixed here.
   */
  style?: StyleProp<ViewStyle>;
}

/**
 * Holds nothing from the theme, so it is made once for the whole module.
 */
const styles = StyleSheet.create({ label: { textDecorationLine: 'underline' } });

/** An underlined text to press, on the university's colour. */
export function WhiteLink({ label, onPress, style }: WhiteLinkProps) {
  const { colors } = useTheme().theme;
  return (
    <Button
      label={label}
      onPress={onPress}
      textIconColor={readableColor(colors.white, colors.primary)}
      style={style}
      labelStyle={styles.label}
    />
  );
}
