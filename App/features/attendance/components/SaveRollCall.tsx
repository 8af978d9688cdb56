/*
 * A button that puts together what is to be saved and hands it to `save`. It joins the students on
 * show with the marks in the store, and leaves the sending to its parent.
 */
import { StyleSheet } from 'react-native';
import { useStore } from 'react-redux';
import { t } from '../../../core/i18n/Translator';
import type { StoreState } from '../../../core/store/StoreState';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { FullButton } from '../../../ui/buttons/FullButton';
import type { GroupStudent } from '../../shared/academic/subject';
import { marksOf, type OpenedRollCall } from '../assistControlSlice';
import { type AttendanceEntry, toRollCall } from '../marks';

interface SaveRollCallProps {
  students: readonly GroupStudent[];
  rollCall: OpenedRollCall;
  /**
   * Gets the students on show in their order, then marked people who aren't among them: with A and
   * B on show and marks for B and C, the entries are A, B, C.
   */
  save: (entries: AttendanceEntry[]) => void;
}

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({ button: { marginHorizontal: dimensions.margin_m, marginBottom: dimensions.margin_m } });

export function SaveRollCall({ students, rollCall, save }: SaveRollCallProps) {
  const styles = useStyles(getStyles);
  // The store is read at the press and not by a selector, so the entries hold the latest marks and
  // no mark renders the button anew.
  const store = useStore<StoreState>();
  return (
    <FullButton
      title={t('save_button')}
      onPress={() => save(toRollCall(marksOf(store.getState().assistControl, rollCall), students))}
      floatingBottom
      style={styles.button}
    />
  );
}
