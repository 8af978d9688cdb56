/*
 * Draws a string as an underlined text in the theme's accent colour that can be pressed, and is
 * announced as a link.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { accentColor } from '../../core/theme/readableColor';
import type { Theme } from '../../core/theme/Theme';
import { useStyles } from '../../core/theme/useStyles';
import { enterKey } from '../buttons/pressSupport';

interface TextLinkProps {
  children: string;
  onPress?: () => void;
  style?: StyleProp<TextStyle>;
}

const getStyles = (theme: Theme) =>
  StyleSheet.create({ link: { color: accentColor(theme), textDecorationLine: 'underline' } });

/** Words within a text that open something. */
export function TextLink({ children, onPress, style }: TextLinkProps) {
  const styles = useStyles(getStyles);
  // The caller's style comes last and so wins over the link's own colour and underline.
  return (
    <Text {...enterKey} style={[styles.link, style]} onPress={onPress} accessibilityRole="link">
      {children}
    </Text>
  );
}
