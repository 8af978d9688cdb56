/*
 * Lists a group's teachers in a bottom sheet that its parent opens through a ref. The real sheet
 * is held in an inner ref, and the parent gets a small handle that forwards to it. The same close
 * function goes to each teacher's card, so a card can shut the sheet too.
 */
import { useNavigation } from '@react-navigation/native';
import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, Text } from 'react-native';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { StudentCard } from '../../../ui/cards/StudentCard';
import { BottomModal, type BottomModalHandle } from '../../../ui/sheets/BottomModal';
import type { SubjectGroup } from '../../shared/academic/subject';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    title: { ...fonts.bold, color: colors.general_1 },
    group: { ...fonts.regular, color: colors.general_2, marginTop: dimensions.margin_s / 2 },
    teacher: { marginTop: dimensions.margin_m },
  });

/** The sheet with the teachers of a group, and how to reach them. */
export function TeachersModal({ ref, group }: { ref: Ref<BottomModalHandle>; group: SubjectGroup }) {
  const styles = useStyles(getStyles);
  const navigation = useNavigation();
  // Kept apart from the parent's ref because this component has to close the sheet itself.
  const sheet = useRef<BottomModalHandle>(null);
  const close = () => sheet.current?.close();
  // Both functions read sheet.current when they are called, not when the handle is made, so the
  // handle works however early the parent received it; before the sheet is mounted a call does
  // nothing.
  useImperativeHandle(ref, () => ({ open: () => sheet.current?.open(), close }));
  return (
    <BottomModal ref={sheet} testID="TeachersModal">
      <Text style={styles.title} accessibilityRole="header">
        {group.descripcion_actividad || group.nombre_actividad}
      </Text>
      {!!group.nombre_grupo && <Text style={styles.group}>{group.nombre_grupo}</Text>}
      {group.teachers?.map((teacher, index) => (
        <StudentCard
          key={teacher.idg_riu ?? index}
          data={teacher}
          transparent
          navigation={navigation}
          onCloseModal={close}
          style={styles.teacher}
        />
      ))}
    </BottomModal>
  );
}
