/*
 * A labelled switch that marks all the given students as present or absent with one action, the
 * same that a single row dispatches. Its own position is derived from the marks and the students,
 * so it also moves when rows are switched one by one.
 */
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { ToggleSwitch } from '../../../ui/fields/ToggleSwitch';
import type { GroupStudent } from '../../shared/academic/subject';
import AssistControlActions, { marksOf, type OpenedRollCall } from '../assistControlSlice';
import { areAllPresent } from '../marks';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: dimensions.margin_s },
    label: { ...fonts.mediumSmall, color: colors.general_1 },
  });

interface SwitchAllProps {
  /**
   * Everyone in here is marked by a press, so the list has to be complete before this is rendered.
   */
  students: readonly GroupStudent[];
  rollCall: OpenedRollCall;
  /** The students are those whom the search field names. Its text is searched for only after the press. */
  isSearched: () => boolean;
}

/** Marks everybody in the list, also those who aren't rendered. */
export function SwitchAll({ students, rollCall, isSearched }: SwitchAllProps) {
  const dispatch = useAppDispatch();
  const styles = useStyles(getStyles);
  // On only if each student is present: one absent among 30 turns it off, and so does an empty
  // list.
  const isOn = useAppSelector(({ assistControl }) => areAllPresent(marksOf(assistControl, rollCall), students));
  // The switch carries the label for screen readers, and the visible text is hidden from them so
  // that it isn't read twice.
  const label = t('assist_control_all');
  return (
    <View style={styles.row}>
      <Text style={styles.label} aria-hidden>
        {label}
      </Text>
      <ToggleSwitch
        value={isOn}
        accessibilityLabel={label}
        mayChange={isSearched}
        onChange={(present) => dispatch(AssistControlActions.assistControlMark(rollCall, students, present))}
      />
    </View>
  );
}
