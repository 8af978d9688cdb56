/*
 * Puts the day column to the left of the card and splits its props between them: the card gets the
 * data and the study plan, the column all the rest.
 */
import { StyleSheet, View } from 'react-native';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { AgendaCard, type AgendaCardProps } from './AgendaCard';
import { AgendaDay, type AgendaDayProps } from './AgendaDay';

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      gap: dimensions.margin_s,
      paddingHorizontal: dimensions.margin_m,
      paddingTop: dimensions.margin_m,
    },
    card: { flex: 1 },
  });

/** A slot or an exam beside its day. */
export function AgendaRow({ data, studyPlan, ...day }: AgendaCardProps & AgendaDayProps) {
  const styles = useStyles(getStyles);
  // The column keeps its width even without a day, so cards that follow on the same day stay
  // aligned.
  return (
    <View style={styles.row}>
      <AgendaDay {...day} />
      <View style={styles.card}>
        <AgendaCard data={data} studyPlan={studyPlan} />
      </View>
    </View>
  );
}
