/*
 * Shows the head of a tutor's detail page: the name, centre, department and period inside the
 * shared `TopContent`. The same component serves two origins, and `historicView` tells them apart.
 * It selects which fields are read, adds the status and permits the muted look of a former tutor.
 */
import { StyleSheet, Text } from 'react-native';
import { useAppSelector } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { Status } from '../../../ui/indicators/Status';
import { TopContent } from '../../shared/tutoring/TopContent';
import { tutorName, tutorStatusMapping, writePeriod } from '../../shared/tutoring/tutoring';
import type { TutorProgram, Tutorship } from '../TutorsApi';

interface DetailTopContentProps {
  /**
   * Both shapes at once, because the record may come from the programme list or from the history.
   */
  data: TutorProgram & Tutorship;
  /** Among all the tutors of a programme it matters which one it has now. */
  historicView?: boolean;
  /**
   * Handed on to `TopContent`; the detail screen leaves it out when it was itself opened from the
   * history.
   */
  onPressViewAll?: () => void;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    inactive: { backgroundColor: colors.general_3 },
    inactivePhoto: { backgroundColor: colors.base },
    name: { ...fonts.bold, color: colors.general_1, marginBottom: dimensions.margin_s / 2 },
    fact: { ...fonts.regular, color: colors.general_2, marginTop: dimensions.margin_s / 2 },
  });

/** Who the tutor is, and since when. */
export function DetailTopContent({ data, historicView, onPressViewAll }: DetailTopContentProps) {
  const { theme } = useTheme();
  const styles = useStyles(getStyles);
  const zone = useAppSelector(({ user }) => user.timeZone);
  // Programmes carry the centre and department in the fields ending in `_lv`, history records in
  // those without it. Empty entries are filtered out below: with no department, just the centre
  // and the period remain.
  const facts = [
    historicView ? data.nombre_centro : data.nombre_centro_lv,
    historicView ? data.nombre_departamento : data.nombre_departamento_lv,
    writePeriod(data, zone),
  ];
  // Outside the history this is falsy whatever the status, so the ordinary colours apply.
  const isFormer = historicView && data.estado_tutoria === 'P';
  return (
    <TopContent
      data={data}
      onPressViewAll={onPressViewAll}
      style={isFormer && styles.inactive}
      photoStyle={isFormer && styles.inactivePhoto}
      testID="DetailTopContent"
    >
      {historicView && <Status small status={{ codigo: data.estado_tutoria }} statusMap={tutorStatusMapping(theme)} />}
      <Text style={styles.name} accessibilityRole="header">
        {tutorName(data)}
      </Text>
      {facts.filter(Boolean).map((fact) => (
        <Text key={fact} style={styles.fact}>
          {fact}
        </Text>
      ))}
    </TopContent>
  );
}
