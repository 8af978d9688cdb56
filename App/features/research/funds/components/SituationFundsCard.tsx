/*
 * Draws one project's funds as a card, from its status and name down to the balance. The index is
 * only passed on to Balance, whose report button needs it to be told from those of the other
 * cards.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { Theme } from '../../../../core/theme/Theme';
import { useStyles } from '../../../../core/theme/useStyles';
import { Card } from '../../../../ui/cards/Card';
import { ProjectDetails } from '../../shared/ProjectDetails';
import { ProjectStatus } from '../../shared/ProjectStatus';
import type { SituationFundsItem } from '../SituationFundsApi';
import { Balance } from './Balance';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    card: { marginHorizontal: dimensions.margin_m, marginVertical: dimensions.margin_s / 2 },
    name: { ...fonts.medium, color: colors.general_1 },
    facts: { gap: dimensions.margin_s, marginTop: dimensions.margin_s },
  });

/** One project's funds. */
export function SituationFundsCard({ data, index }: { data: SituationFundsItem; index: number }) {
  const styles = useStyles(getStyles);
  // A missing or null project becomes an empty object, so the card is still drawn and can show its
  // balance.
  const project = data.detalle_proyecto ?? {};
  // ProjectDetails is given the external reference under the name that ProjectReference declares,
  // copied from the back end's own spelling.
  return (
    <Card containerStyle={styles.card} testID="SituationFundsCard">
      <ProjectStatus data={project} />
      {!!project.nombre_proyecto && (
        <Text style={styles.name} accessibilityRole="header">
          {project.nombre_proyecto}
        </Text>
      )}
      <View style={styles.facts}>
        <ProjectDetails data={{ ...project, referencia_externa: project.referencia_extena }} />
      </View>
      <Balance data={data} index={index} />
    </Card>
  );
}
