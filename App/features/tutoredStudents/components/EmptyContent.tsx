/*
 * Takes the place of the list when there are no observations to show. The showMine flag selects
 * the message and the label of the button that switches lists, and decides whether a new
 * observation can be begun from here. It has no state of its own: both presses go to the parent.
 */
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { Button } from '../../../ui/buttons/Button';
import { ThemeIcon } from '../../../ui/pictures/ThemeIcon';
import { AddButton } from './AddButton';

interface EmptyContentProps {
  /** The teacher's own observations are missing, not those of the other tutors. */
  showMine: boolean;
  toggleView: () => void;
  /**
   * Called only from the add button, so never while the list of the other tutors is shown.
   */
  onPressEdit: () => void;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    content: { alignItems: 'center', gap: dimensions.margin_m, padding: dimensions.margin_l },
    text: { ...fonts.mediumRegular, color: colors.general_2, textAlign: 'center' },
    add: { alignSelf: 'stretch', marginTop: dimensions.margin_m },
  });

export function EmptyContent({ showMine, toggleView, onPressEdit }: EmptyContentProps) {
  const { colors, dimensions, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  // Message and button point opposite ways: with showMine the message is about the own list and
  // the button offers the others, and without it the reverse.
  return (
    <View style={styles.content} testID="EmptyContent">
      <ThemeIcon icon={images.messageSquare} size={dimensions.size_64} color={colors.general_2_50} />
      <Text style={styles.text}>
        {t(showMine ? 'tutored_students_empty_description' : 'tutored_students_empty_description_others')}
      </Text>
      <Button
        label={t(showMine ? 'tutored_students_empty_button_others' : 'tutored_students_empty_button')}
        onPress={toggleView}
      />
      {showMine && <AddButton title={t('tutored_students_add_button')} onPress={onPressEdit} style={styles.add} />}
    </View>
  );
}
