/*
 * Draws a coloured box as wide as its content, with an optional icon before its label. One front
 * colour is worked out from the wanted text colour and the box's colour, and both icon and label
 * use it, so they match. The small variant lays its own styles over the regular ones.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import type { IconComponent } from '../../core/theme/icon';
import { readableColor } from '../../core/theme/readableColor';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { ThemeIcon } from '../pictures/ThemeIcon';

export interface StatusBoxProps {
  label?: string;
  color?: string;
  textColor?: string;
  icon?: IconComponent;
  small?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * The small styles hold only what differs, so they must come after the regular ones in the style
 * arrays. `flexShrink` lets a long label wrap beside the icon instead of being cut off by the
 * box's hidden overflow.
 */
const getStyles = ({ dimensions, fonts }: Theme) =>
  StyleSheet.create({
    box: {
      flexDirection: 'row',
      alignSelf: 'flex-start',
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: dimensions.margin_s,
      paddingVertical: dimensions.margin_s / 2,
      minHeight: dimensions.margin_l,
      marginBottom: dimensions.margin_s,
      borderRadius: dimensions.border_radius_small,
      maxWidth: '100%',
      overflow: 'hidden',
    },
    smallBox: { paddingVertical: 0, minHeight: dimensions.iconSmall },
    icon: { marginRight: dimensions.margin_s / 2 },
    label: { ...fonts.regular, flexShrink: 1, maxWidth: '100%' },
    smallLabel: fonts.small,
  });

export function StatusBox({ label, color, textColor, icon, small, style }: StatusBoxProps) {
  const { colors, dimensions } = useTheme().theme;
  const styles = useStyles(getStyles);
  // White is the wanted colour when none is given. `color` may be undefined here, and the box then
  // has no background of its own.
  const front = readableColor(textColor ?? colors.white, color);
  // The caller's `style` comes last and can override even the small variant, for example the
  // bottom margin that each box has.
  return (
    <View style={[styles.box, { backgroundColor: color }, small && styles.smallBox, style]}>
      {icon && (
        <ThemeIcon
          icon={icon}
          small
          size={small ? dimensions.icon_size_xsmall : undefined}
          color={front}
          style={styles.icon}
        />
      )}
      <Text accessible style={[styles.label, small && styles.smallLabel, { color: front }]}>
        {label}
      </Text>
    </View>
  );
}
