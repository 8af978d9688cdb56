/*
 * Draws one selectable row with a round mark and a name, and reports presses through onPress. It
 * keeps no state: the dot follows isSelected, so a press changes nothing on show until the parent
 * passes a new value. Screen readers get the row as a radio button with its checked and disabled
 * states.
 */
import { StyleSheet, Text, View } from 'react-native';
import { readableColor } from '../../../core/theme/readableColor';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { Touchable } from '../../../ui/buttons/Touchable';

interface CheckOptionProps {
  name: string;
  isSelected: boolean;
  /**
   * Called whether the option is selected or not, so the parent decides if a press chooses it or
   * takes it back.
   */
  onPress: () => void;
  disabled?: boolean;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: dimensions.margin_s, paddingVertical: dimensions.margin_s },
    mark: {
      width: dimensions.iconSmall,
      height: dimensions.iconSmall,
      borderRadius: dimensions.iconSmall / 2,
      borderWidth: dimensions.icons_stroke_width_medium,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.base,
    },
    dot: { width: dimensions.size_12, height: dimensions.size_12, borderRadius: dimensions.size_12 / 2 },
    name: { ...fonts.mediumRegular, flex: 1 },
  });

/** One choice of several; a press on the chosen one takes it back. */
export function CheckOption({ name, isSelected, onPress, disabled }: CheckOptionProps) {
  const { colors } = useTheme().theme;
  const styles = useStyles(getStyles);
  // Disabled wins over selected: a chosen option that can't be changed still has its dot, but in
  // general_2. The blue is matched against colors.base because that is the background of the mark.
  const color = disabled ? colors.general_2 : readableColor(colors.status_blue, colors.base);
  return (
    <Touchable
      style={styles.row}
      onPress={onPress}
      disabled={disabled}
      accessibilityRole="radio"
      accessibilityState={{ checked: isSelected, disabled }}
      testID="CheckOption"
    >
      <View style={[styles.mark, { borderColor: isSelected ? color : colors.general_2 }]}>
        {isSelected && <View style={[styles.dot, { backgroundColor: color }]} />}
      </View>
      <Text style={[styles.name, { color: disabled ? colors.general_2 : colors.general_1 }]}>{name}</Text>
    </Touchable>
  );
}
