/*
 * Shows the partial marks of one exam call as rows under a small title, in the order they come in,
 * and hands the pending-surveys flag on to each row.
 */
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import type { PartialMark } from '../MarksApi';
import { MarksCardExam } from './MarksCardExam';

interface MarksCardPartialListProps {
  partials: readonly PartialMark[];
  /** Surveys have to be answered first. */
  pendingEvaluations: boolean;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    title: { ...fonts.small, color: colors.general_2 },
    border: { borderBottomWidth: dimensions.border_m, borderBottomColor: colors.general_3 },
  });

/** The marks that one exam call is made of. */
export function MarksCardPartialList({ partials, pendingEvaluations }: MarksCardPartialListProps) {
  const styles = useStyles(getStyles);
  // A line is drawn between rows but not under the last one: with three partials, indexes 0 and 1
  // get the border and index 2 gets false, which React Native ignores as a style. A single partial
  // has no line.
  return (
    <View testID="marksCardPartialList">
      <Text style={styles.title}>{t('marks_partials')}</Text>
      {partials.map(({ nombre_parcial, calificacion_parcial }, index) => (
        <MarksCardExam
          key={index}
          title={nombre_parcial}
          markNumber={calificacion_parcial}
          pendingEvaluations={pendingEvaluations}
          style={index < partials.length - 1 && styles.border}
        />
      ))}
    </View>
  );
}
