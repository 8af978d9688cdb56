/*
 * Renders one student of a roll call as a card with a switch. The value comes from the store,
 * where a mark goes before what the back end sent with the student, and a press dispatches a new
 * mark for this student alone. The switch thus follows the store, also when everybody is marked at
 * once.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { StudentCard } from '../../../ui/cards/StudentCard';
import type { GroupStudent } from '../../shared/academic/subject';
import AssistControlActions, { marksOf, type OpenedRollCall } from '../assistControlSlice';
import { isPresent } from '../marks';

interface RollCallStudentProps {
  student: GroupStudent;
  rollCall: OpenedRollCall;
  /** Absent people may still be marked as present, and the other way round. */
  isOpen: boolean;
}

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({ card: { marginHorizontal: dimensions.margin_m, marginVertical: dimensions.margin_s / 2 } });

/** It finds its own mark, so that a press renders no other row anew. */
export function RollCallStudent({ student, rollCall, isOpen }: RollCallStudentProps) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const styles = useStyles(getStyles);
  // The selector gives a plain boolean, so a change in the store matters here only when it flips.
  // While the roll is closed the marks are passed over: a student sent as "N" but marked "S" shows
  // as absent again.
  const isThere = useAppSelector(({ assistControl }) =>
    isPresent(isOpen ? marksOf(assistControl, rollCall) : undefined, student),
  );
  return (
    <StudentCard
      data={student}
      navigation={navigation}
      transparent
      showSwitch
      switchValue={isThere}
      availableSwitch={isOpen}
      onSwitchChange={(present) => dispatch(AssistControlActions.assistControlMark(rollCall, [student], present))}
      style={styles.card}
    />
  );
}
