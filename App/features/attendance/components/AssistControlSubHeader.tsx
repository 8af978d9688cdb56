/*
 * Draws the block above an attendance list: the group's name as a heading, then whatever the
 * screen passes as children, then a row with the number of students and an optional switch. Each
 * part appears only when there is something to put in it, so a group that isn't known yet leaves
 * just the children and the switch. It keeps no state and asks for nothing itself.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import type { IconComponent } from '../../../core/theme/icon';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { ThemeIcon } from '../../../ui/pictures/ThemeIcon';
import type { AttendanceGroup } from '../AssistControlApi';

interface AssistControlSubHeaderProps {
  /**
   * Null or missing while no data of the group is known; its name and count are then left out.
   */
  group?: AttendanceGroup | null;
  icon: IconComponent;
  /** Stands at the end of the line that counts the students. */
  switchAll?: ReactNode;
  children?: ReactNode;
}

/**
 * With `space-between` a lone child would stand at the start, so the view for the count is
 * rendered even when empty and keeps the switch at the end.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    block: { margin: dimensions.margin_m, marginBottom: dimensions.margin_s, gap: dimensions.margin_m },
    name: { ...fonts.bold, color: colors.general_1 },
    row: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: dimensions.margin_s,
    },
    count: { flexDirection: 'row', alignItems: 'center', gap: dimensions.margin_s },
    text: { ...fonts.regular, color: colors.general_2 },
  });

/** Which group an attendance list is about, and how many students it has. */
export function AssistControlSubHeader({ group, icon, switchAll, children }: AssistControlSubHeaderProps) {
  const styles = useStyles(getStyles);
  const { nombre_grupo, numero_alumnos } = group ?? {};
  // Compared with undefined and null instead of tested for truth, so that a group of 0 students
  // still shows its count.
  const hasCount = numero_alumnos !== undefined && numero_alumnos !== null;
  return (
    <View style={styles.block} testID="AssistControlSubHeader">
      {!!nombre_grupo && (
        <Text style={styles.name} accessibilityRole="header">
          {nombre_grupo}
        </Text>
      )}
      {children}
      {(hasCount || switchAll) && (
        <View style={styles.row}>
          <View style={styles.count}>
            {hasCount && (
              <>
                <ThemeIcon icon={icon} small />
                <Text style={styles.text}>{`${numero_alumnos} ${t('assist_control_students')}`}</Text>
              </>
            )}
          </View>
          {switchAll}
        </View>
      )}
    </View>
  );
}
