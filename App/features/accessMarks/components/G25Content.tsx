/*
 * Renders one exam mark for each entry of the summary's especialidades, titled with the
 * speciality. A null or missing list leaves an empty container.
 */
import { StyleSheet, View } from 'react-native';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import type { AccessSummary } from '../AccessMarksApi';
import { AccessMarksExam } from './AccessMarksExam';

const getStyles = ({ dimensions }: Theme) => StyleSheet.create({ content: { gap: dimensions.margin_m } });

/** One mark for each speciality, and no final grade. */
export function G25Content({ data }: { data: AccessSummary }) {
  const styles = useStyles(getStyles);
  // The position is the key, so two entries with the same name don't collide.
  return (
    <View style={styles.content} testID="g25Content">
      {(data.especialidades ?? []).map(({ especialidad, calificacion_especialidad }, index) => (
        <AccessMarksExam key={index} title={especialidad} mark={calificacion_especialidad} />
      ))}
    </View>
  );
}
