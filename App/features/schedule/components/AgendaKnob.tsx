/*
 * Draws a short bar that can be pressed and keeps no state of its own: the parent says whether the
 * calendar is unfolded and flips that value when the bar is pressed. One flag picks both the
 * spoken label and the expanded state, so the two can't disagree.
 */
import { StyleSheet, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { Touchable } from '../../../ui/buttons/Touchable';

interface AgendaKnobProps {
  /** The calendar above it is shown whole. */
  isUnfolded: boolean;
  /**
   * Called on every press, whichever way the calendar stands; the next state is the caller's to
   * work out.
   */
  onPress: () => void;
}

const getStyles = ({ colors, dimensions }: Theme) =>
  StyleSheet.create({
    area: { alignItems: 'center', paddingVertical: dimensions.margin_s },
    knob: {
      width: dimensions.margin_xl,
      height: dimensions.margin_s / 2,
      borderRadius: dimensions.margin_s,
      backgroundColor: colors.secondary,
    },
  });

/** Folds and unfolds the calendar above an agenda. */
export function AgendaKnob({ isUnfolded, onPress }: AgendaKnobProps) {
  const styles = useStyles(getStyles);
  return (
    <Touchable
      style={styles.area}
      onPress={onPress}
      accessibityText={t(isUnfolded ? 'dropdown_hide' : 'show_more_text')}
      accessibilityState={{ expanded: isUnfolded }}
      testID="agendaKnob"
    >
      <View style={styles.knob} />
    </Touchable>
  );
}
