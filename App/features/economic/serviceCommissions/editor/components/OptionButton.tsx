/*
 * Draws one row of a choice list: the name at the left and a check mark at the right when it is
 * the active one. The selected state is also passed on for screen readers, since the mark itself
 * carries no text.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { Theme } from '../../../../../core/theme/Theme';
import { useTheme } from '../../../../../core/theme/ThemeProvider';
import { useStyles } from '../../../../../core/theme/useStyles';
import { Touchable } from '../../../../../ui/buttons/Touchable';
import { ThemeIcon } from '../../../../../ui/pictures/ThemeIcon';

interface OptionButtonProps {
  name: string;
  /**
   * False when left out, as in lists that have no current choice.
   */
  isActive?: boolean;
  onPress: () => void;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: dimensions.text_container_m,
      marginVertical: dimensions.margin_s / 2,
      marginHorizontal: dimensions.margin_m,
    },
    name: { ...fonts.regular, color: colors.general_1, flex: 1 },
    mark: { width: dimensions.icon_size_small, marginLeft: dimensions.margin_s },
  });

/** One of the countries or places to choose from. */
export function OptionButton({ name, isActive = false, onPress }: OptionButtonProps) {
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  // The mark's view keeps its width even without an icon, so names wrap at the same point whether
  // or not their row is active.
  return (
    <Touchable onPress={onPress} accessibilityState={{ selected: isActive }} style={styles.row}>
      <Text style={styles.name}>{name}</Text>
      <View style={styles.mark}>{isActive && <ThemeIcon icon={images.check} small />}</View>
    </Touchable>
  );
}
