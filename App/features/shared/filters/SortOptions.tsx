/*
 * Draws a heading and, under it, one pressable row per option, with a check mark on a row that is
 * chosen. It holds no choice of its own: the caller tells through its props what is chosen and
 * hears of a press, and the mark moves only once the caller renders it again with another answer.
 */
import { StyleSheet, Text } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { Touchable } from '../../../ui/buttons/Touchable';
import { ThemeIcon } from '../../../ui/pictures/ThemeIcon';

interface SortOptionsProps<Option> {
  options: readonly Option[];
  /**
   * Without a name the row is still drawn and can be pressed, but it has no words.
   */
  getName: (option: Option) => string | undefined;
  isSelected: (option: Option) => boolean;
  onPress: (option: Option) => void;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    title: { ...fonts.title2, color: colors.general_1, marginBottom: dimensions.margin_s },
    option: {
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: dimensions.margin_xxxl,
      paddingVertical: dimensions.margin_s,
    },
    separated: { borderTopWidth: dimensions.border_ml, borderTopColor: colors.general_3 },
    name: { ...fonts.mediumRegular, color: colors.general_1, flex: 1 },
  });

/** The orders that a list can have. */
export function SortOptions<Option>({ options, getName, isSelected, onPress }: SortOptionsProps<Option>) {
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  return (
    <>
      <Text style={styles.title} accessibilityRole="header">
        {t('enrollment_evolution_sort_by')}
      </Text>
      {options.map((option, index) => {
        const selected = isSelected(option);
        // Options carry no id here, so the position is the key. The dividing line starts with the
        // second row: three options get two lines.
        return (
          <Touchable
            key={index}
            style={[styles.option, index > 0 && styles.separated]}
            onPress={() => onPress(option)}
            accessibilityState={{ selected }}
          >
            <Text style={styles.name}>{getName(option)}</Text>
            {selected && <ThemeIcon icon={images.check} small />}
          </Touchable>
        );
      })}
    </>
  );
}
