/*
 * Draws one block per year: a title made of the leave's name and the year, then four counts in two
 * rows of two. The result is a bare array of blocks, so the caller supplies the surrounding view
 * and its margins. The summary card and the detail screen both use it, and the latter asks for the
 * darker separator.
 */
import { StyleSheet, Text, View } from 'react-native';
import { writeCount } from '../../../core/i18n/numbers';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { IconSection } from '../../shared/rrhh/IconSection';
import type { AbsenceExercise } from '../AbsencesPermissionsApi';
import { nameOf } from '../nameOf';

interface AbsencesPermissionsPeriodsProps {
  data?: AbsenceExercise[] | null;
  absenceName?: string | null;
  /** For a page's own background, on which the usual line can't be seen. */
  darkSeparator?: boolean;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    exercise: { gap: dimensions.margin_s },
    nextExercise: {
      marginTop: dimensions.margin_m,
      paddingTop: dimensions.margin_m,
      borderTopWidth: dimensions.border_m,
      borderTopColor: colors.general_3,
    },
    darkLine: { borderTopColor: colors.general_2 },
    title: { ...fonts.medium, color: colors.general_1 },
    row: { flexDirection: 'row', flexWrap: 'wrap', rowGap: dimensions.margin_s },
    // Two a line, unless large letters need all of it.
    count: { flexGrow: 1, minWidth: '50%' },
  });

/** What is left of a type of leave, year by year. */
export function AbsencesPermissionsPeriods({ data, absenceName, darkSeparator }: AbsencesPermissionsPeriodsProps) {
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  return (data ?? []).map(({ ejercicio, resumen }, index) => {
    // Just the first entry of `resumen` is read. If there is none, the four counts are undefined
    // and go to `writeCount` like that; the year itself still gets its block.
    const { disponibles, pendientes, solicitados, aprobados } = resumen?.[0] ?? {};
    // The label also serves as React key within its row, so the two texts of a row have to differ.
    const rows = [
      [
        { icon: images.circle, label: writeCount(disponibles, 'absences_permissions_enjoyed') },
        { icon: images.calendar, label: writeCount(pendientes, 'absences_permissions_remaining') },
      ],
      [
        { icon: images.messageCircle, label: writeCount(solicitados, 'absences_permissions_requested') },
        { icon: images.check, label: writeCount(aprobados, 'absences_permissions_approved') },
      ],
    ];
    // The first block has no line above it. In the later ones `darkLine` comes last in the style
    // array, so its colour replaces that of `nextExercise`.
    return (
      <View
        key={index}
        style={[styles.exercise, index > 0 && [styles.nextExercise, darkSeparator && styles.darkLine]]}
        testID="AbsencesPermissionsPeriods"
      >
        <Text style={styles.title} accessibilityRole="header">
          {nameOf(absenceName, ejercicio)}
        </Text>
        {rows.map((row, place) => (
          <View key={place} style={styles.row} accessible>
            {row.map((count) => (
              <IconSection key={count.label} {...count} style={styles.count} />
            ))}
          </View>
        ))}
      </View>
    );
  });
}
