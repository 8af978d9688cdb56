/*
 * Draws the icon of a workplace's type in a rounded box whose colours tell its status, with an
 * optional short text after the icon. Both lookups come from spaceTables and have a fallback, so
 * an unknown type or status still gives a complete icon: the default picture or the warning
 * colours.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { readableColor } from '../../../core/theme/readableColor';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { ThemeIcon } from '../../../ui/pictures/ThemeIcon';
import type { SpaceRecord } from '../SpacesUseApi';
import { getStatusColors, getTypeIcon } from '../spaceTables';

interface SpaceIconProps {
  statusId: SpaceRecord['id_estado'];
  typeSpace: SpaceRecord['tipo_espacio'];
  /** The size of a widget's card. */
  small?: boolean;
  /** Follows the icon. */
  text?: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * Later styles win where these are combined. `small` replaces both sides and the radius, then
 * `wide` replaces the width alone, so a small icon with text is size_74 wide but still margin_l
 * high. The caller's style comes last and can override even the background.
 */
const getStyles = ({ dimensions, fonts }: Theme) =>
  StyleSheet.create({
    square: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: dimensions.margin_s / 2,
      width: dimensions.size_64,
      height: dimensions.size_64,
      borderRadius: dimensions.border_radius_regular,
    },
    small: {
      width: dimensions.margin_l,
      height: dimensions.margin_l,
      borderRadius: dimensions.border_radius_small,
    },
    wide: { width: dimensions.size_74 },
    text: fonts.small,
  });

/** What kind of workplace it is, on the colour of its status. */
export function SpaceIcon({ statusId, typeSpace, small, text, style }: SpaceIconProps) {
  const { theme } = useTheme();
  const { dimensions } = theme;
  const styles = useStyles(getStyles);
  // The icon takes `color` as it is, while the text colour is worked out from this same pair. An
  // empty text counts as none, which also keeps a bare string out of the View, where React Native
  // does not accept one.
  const { color, backgroundColor } = getStatusColors(theme, statusId);
  return (
    <View style={[styles.square, small && styles.small, !!text && styles.wide, { backgroundColor }, style]}>
      <ThemeIcon
        icon={getTypeIcon(theme, typeSpace)}
        size={small ? dimensions.margin_m : dimensions.size_38}
        strokeWidth={small ? dimensions.icons_stroke_width_large : dimensions.icons_stroke_width_medium}
        color={color}
      />
      {!!text && <Text style={[styles.text, { color: readableColor(color, backgroundColor) }]}>{text}</Text>}
    </View>
  );
}
