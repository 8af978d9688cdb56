import { StyleSheet, Text, View } from 'react-native';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { Card } from '../../../ui/cards/Card';
import type { CatalogActivity, CatalogGroup } from '../SubjectsCatalogApi';
import { GroupCatalogCard } from './GroupCatalogCard';

interface PlanningCardProps {
  data: CatalogActivity;
  /** The subject has others, so this one is named, and its groups are closed at first. */
  moreActivity: boolean;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    title: { ...fonts.medium, color: colors.general_1, marginBottom: dimensions.margin_s },
    // Each group keeps its own distance, so that all of its head can be pressed.
    groups: { padding: 0 },
    nextGroup: { borderTopWidth: dimensions.border_s, borderTopColor: colors.general_3 },
  });

const codeOf = ({ identificador_grupo_actividad }: CatalogGroup) => String(identificador_grupo_actividad ?? '');

/** One activity of a subject with its groups. */
export function PlanningCard({ data, moreActivity }: PlanningCardProps) {
  const styles = useStyles(getStyles);
  const groups = [...(data.groups ?? [])].sort((one, other) => codeOf(one).localeCompare(codeOf(other)));
  return (
    <View>
      {moreActivity && !!data.nombre_actividad && (
        <Text style={styles.title} accessibilityRole="header">
          {data.nombre_actividad}
        </Text>
      )}
      {groups.length > 0 && (
        <Card contentStyle={styles.groups}>
          {groups.map((group, index) => (
            <View key={index} style={index > 0 && styles.nextGroup}>
              <GroupCatalogCard data={group} showChevron={moreActivity} />
            </View>
          ))}
        </Card>
      )}
    </View>
  );
}
