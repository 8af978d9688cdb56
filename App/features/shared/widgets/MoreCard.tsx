/*
 * Draws a touchable tile with an icon in a circle and a text below it, both centred. The whole
 * tile reacts to `onPress`, and the icon gets its size, colour and stroke from the theme, not from
 * the caller.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle, type ViewStyle } from 'react-native';
import type { IconComponent } from '../../../core/theme/icon';
import { readableColor } from '../../../core/theme/readableColor';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { Touchable } from '../../../ui/buttons/Touchable';
import { CircleXLarge } from '../../../ui/pictures/CircleXLarge';

interface MoreCardProps {
  /**
   * The component itself, not a rendered element, as the card passes the drawing props. It is
   * renamed `Icon` below because JSX takes a lower-case tag for a built-in element.
   */
  icon: IconComponent;
  text: string;
  onPress: () => void;
  /**
   * Comes after the card's own style, so its values win; `textStyle` does the same for the text.
   */
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    more: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: dimensions.margin_l },
    text: { ...fonts.regular, color: colors.general_1, marginTop: dimensions.margin_s, textAlign: 'center' },
  });

/** Closes a widget's row of cards and leads to all of them. */
export function MoreCard({ icon: Icon, text, onPress, style, textStyle }: MoreCardProps) {
  // Needed beside the styles because the icon takes its size and stroke as props.
  const { colors, dimensions } = useTheme().theme;
  const styles = useStyles(getStyles);
  return (
    <Touchable style={[styles.more, style]} onPress={onPress}>
      <CircleXLarge>
        <Icon
          width={dimensions.icon_size}
          height={dimensions.icon_size}
          stroke={readableColor(colors.terciary, colors.base)}
          strokeWidth={dimensions.icons_stroke_width_large}
        />
      </CircleXLarge>
      <Text style={[styles.text, textStyle]}>{text}</Text>
    </Touchable>
  );
}
