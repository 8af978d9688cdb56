/*
 * Puts an optional small icon and a text in one line, which a screen reader meets as a single
 * element. Icon and text share the same default colour, and each has its own prop to change it.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import type { IconComponent } from '../../core/theme/icon';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { ThemeIcon } from '../pictures/ThemeIcon';

export interface IconTextItemProps {
  icon?: IconComponent;
  text?: ReactNode;
  /** For screen readers, where the text is abbreviated. */
  label?: string;
  /**
   * Colours the icon alone; the text takes its colour from `textStyle`.
   */
  iconColor?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  testID?: string;
}

/**
 * The row can't outgrow its parent, and `flexShrink` lets a long text give way within it.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
    text: {
      ...fonts.regular,
      color: colors.general_2,
      marginLeft: dimensions.margin_s / 2,
      marginRight: dimensions.margin_m,
      flexShrink: 1,
      // Else a browser doesn't break a long file name.
      minWidth: 0,
    },
  });

export function IconTextItem({ icon, text, label, iconColor, style, textStyle, testID }: IconTextItemProps) {
  const { colors } = useTheme().theme;
  const styles = useStyles(getStyles);
  // The role comes only with a label, because ARIA doesn't let a plain element without a role
  // carry a name.
  return (
    <View accessible role={label ? 'group' : undefined} aria-label={label} style={[styles.row, style]} testID={testID}>
      {icon && <ThemeIcon icon={icon} small color={iconColor ?? colors.general_2} />}
      <Text style={[styles.text, textStyle]}>{text}</Text>
    </View>
  );
}
