/*
 * Draws a mail icon in a circle with a label beside it, pressable as one row. It keeps no state:
 * whether it appears and where it leads is up to the caller.
 */
import { type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { readableColor } from '../../core/theme/readableColor';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { ButtonStyles } from '../../ui/buttons/ButtonStyles';
import { Touchable } from '../../ui/buttons/Touchable';
import { CircleRegular } from '../../ui/pictures/CircleRegular';

interface MailboxButtonProps {
  onPress: () => void;
  label: string;
  style?: StyleProp<ViewStyle>;
  /**
   * Reaches the circle around the icon only, whereas style applies to the whole row.
   */
  borderStyle?: ViewStyle;
}

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: dimensions.border_radius_regular,
    },
  });

export function MailboxButton({ onPress, label, style, borderStyle }: MailboxButtonProps) {
  const { colors, dimensions, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  // The label takes its look from the shared button styles, so a change there shows here too.
  const { mailboxLabel } = useStyles(ButtonStyles);
  // The caller's style comes last and wins over the row's own. The circle's colour is also passed
  // to readableColor for the icon's stroke, so the two have to change together.
  return (
    <Touchable onPress={onPress} style={[styles.row, style]}>
      <CircleRegular backgroundColor={colors.terciary} borderStyle={borderStyle}>
        <images.mail
          width={dimensions.icon_size}
          height={dimensions.icon_size}
          stroke={readableColor(colors.white, colors.terciary)}
          strokeWidth={dimensions.icons_stroke_width}
        />
      </CircleRegular>
      <Text style={mailboxLabel}>{label}</Text>
    </Touchable>
  );
}
