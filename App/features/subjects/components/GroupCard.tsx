/*
 * Shows one group of a subject with its title, its description, its actions and a sheet with the
 * teachers. The record passed in first goes through useCompleteGroup, and everything drawn uses
 * the group that comes back. The same card serves those who teach the subject and those who do
 * not, with isTeacher choosing what is added.
 */
import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { ActionSubject } from '../../../ui/buttons/actionSubject';
import { Card } from '../../../ui/cards/Card';
import type { BottomModalHandle } from '../../../ui/sheets/BottomModal';
import { NoStudents } from '../../shared/academic/NoStudents';
import { describeGroup, type SubjectGroup } from '../../shared/academic/subject';
import { useCompleteGroup } from '../groupAdditions';
import { SubjectButtons } from './SubjectButtons';
import { TeachersModal } from './TeachersModal';

interface GroupCardProps {
  group: SubjectGroup;
  subjectCode: string | number;
  subjectName?: string | null;
  period?: string;
  /** The person teaches the subject. */
  isTeacher?: boolean;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    card: {
      minHeight: dimensions.size_64,
      marginHorizontal: dimensions.margin_m,
      marginVertical: dimensions.margin_s / 2,
    },
    title: { ...fonts.medium, color: colors.general_1 },
    group: { ...fonts.regular, color: colors.general_2 },
    noStudents: { marginTop: dimensions.margin_s },
  });

/**
 * A teacher sees the notice about an empty group when the number of students is 0 or missing.
 * Others get a way to open the sheet unless teachers is exactly null; undefined still allows it.
 */
export function GroupCard({ group: record, subjectCode, subjectName, period, isTeacher }: GroupCardProps) {
  const styles = useStyles(getStyles);
  // The sheet is opened through this handle, and the optional call does nothing while the sheet is
  // not mounted.
  const teachers = useRef<BottomModalHandle>(null);
  const group = useCompleteGroup(record, period);
  // An empty activity name also gives way to the description. With neither, the heading is left
  // out and the label for the actions is the name alone.
  const title = group.nombre_actividad || group.descripcion_actividad;
  // The group code stands in for a missing identifier in this copy alone; the buttons and the
  // sheet receive the group unchanged.
  const name = describeGroup({ ...group, identificador_grupo: group.identificador_grupo || group.codigo_grupo });
  return (
    <Card style={styles.card} testID="GroupCard">
      {!!title && (
        <Text style={styles.title} accessibilityRole="header">
          {title}
        </Text>
      )}
      <Text style={styles.group}>{name}</Text>
      {isTeacher && !group.numero_alumnos && (
        <View style={styles.noStudents}>
          <NoStudents label={t('students_empty_group')} />
        </View>
      )}
      <ActionSubject value={[title, name].filter(Boolean).join(', ')}>
        <SubjectButtons
          group={group}
          subjectCode={subjectCode}
          subjectName={subjectName}
          period={period}
          showTeachers={!isTeacher && group.teachers !== null ? () => teachers.current?.open() : undefined}
        />
      </ActionSubject>
      <TeachersModal ref={teachers} group={group} />
    </Card>
  );
}
