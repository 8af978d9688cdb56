/*
 * Shows one group as a card: its subject, its name if it has one, the students enrolled beside the
 * places, and a bar for how full it is. The percentage is the one the server sent and isn't worked
 * out from the two numbers.
 */
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { Card } from '../../../ui/cards/Card';
import { SubjectTitle } from '../../shared/academic/SubjectTitle';
import { describeGroup } from '../../shared/academic/subject';
import type { OccupancyGroup } from '../GroupOccupancyApi';
import { AutoColorPercentBar } from './AutoColorPercentBar';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    card: { marginHorizontal: dimensions.margin_m, marginVertical: dimensions.margin_s / 2 },
    content: { gap: dimensions.margin_s },
    group: { ...fonts.regular, color: colors.general_2 },
    places: { flexDirection: 'row', justifyContent: 'space-between', gap: dimensions.margin_m },
    text: { ...fonts.regular, color: colors.general_1 },
  });

export function GroupOccupancyDetailCard({ data }: { data: OccupancyGroup }) {
  const styles = useStyles(getStyles);
  // Missing numbers of students or places are shown as 0, but a missing percentage leaves out the
  // bar. A porcentaje of 0 still draws an empty bar, and 110 becomes 1.1, which the bar shows as
  // full.
  const { nombre_grupo, matriculados, capacidad, porcentaje } = data;
  return (
    <Card containerStyle={styles.card} contentStyle={styles.content} testID="groupOccupancyDetailCard">
      <SubjectTitle subject={data} />
      {!!nombre_grupo && <Text style={styles.group}>{describeGroup(data)}</Text>}
      <View style={styles.places}>
        <Text style={styles.text}>{`${matriculados ?? 0} ${t('group_occupancy_enrolled')}`}</Text>
        <Text style={styles.text}>{`${t('group_occupancy_capacity')}: ${capacidad ?? 0}`}</Text>
      </View>
      {typeof porcentaje === 'number' && (
        <AutoColorPercentBar percent={porcentaje / 100} label={t('group_occupancy_summary_label')} />
      )}
    </Card>
  );
}
