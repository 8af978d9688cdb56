/*
 * Shows one prerequisite as a card, handing its name and code to SubjectTitle under the field
 * names that a subject has, with the study plan below where there is one.
 */
import { StyleSheet, Text } from 'react-native';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { Card } from '../../../ui/cards/Card';
import { BrandLineIcon } from '../../../ui/pictures/BrandLineIcon';
import { SubjectTitle } from '../../shared/academic/SubjectTitle';
import type { CatalogPrerequisite } from '../SubjectsCatalogApi';

const getStyles = ({ colors, fonts }: Theme) =>
  StyleSheet.create({ plan: { ...fonts.regular, color: colors.general_2 } });

/** A subject that one has to have passed before. */
export function PrerequesiteCard({ data }: { data: CatalogPrerequisite }) {
  const styles = useStyles(getStyles);
  // An empty or missing plan_estudio draws no line at all, while name and code go on to
  // SubjectTitle unchecked.
  const { nombre_prerrequisito, code, plan_estudio } = data;
  return (
    <Card>
      <SubjectTitle subject={{ nombre_asignatura: nombre_prerrequisito, identificador_asignatura: code }} />
      <BrandLineIcon />
      {!!plan_estudio && <Text style={styles.plan}>{plan_estudio}</Text>}
    </Card>
  );
}
