/*
 * Lists a fixed set of facts about a related project, one label and value per row. The rows come
 * from a table that pairs a record field with its translation key, so the rendering loop knows no
 * field by name.
 */
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../../core/i18n/Translator';
import type { Theme } from '../../../../core/theme/Theme';
import { useStyles } from '../../../../core/theme/useStyles';
import type { TranslationKey } from '../../../../translations/en';
import type { CommissionProject } from '../ServiceCommissionsApi';

/**
 * The order here is the order on screen. `satisfies` makes the compiler reject an unknown field or
 * translation key, while `as const` keeps the literal types.
 */
const LABELS = [
  ['referencia_interna', 'service_commissions_labels_internal_reference'],
  ['proyecto_investigacion', 'service_commissions_labels_research_project'],
  ['concepto_coste', 'service_commissions_labels_concept_cost'],
  ['investigador_principal', 'service_commissions_labels_main_investigation'],
] as const satisfies readonly (readonly [keyof CommissionProject, TranslationKey])[];

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    project: { gap: dimensions.margin_s },
    title: { ...fonts.medium, color: colors.general_2 },
    label: { ...fonts.regular, color: colors.general_2 },
    value: { color: colors.general_1 },
  });

/** A research project that a trip belongs to. */
export function ProjectsTagComponent({ data }: { data: CommissionProject }) {
  const styles = useStyles(getStyles);
  // A value that is null, missing or only spaces gives way to the "empty" text. A numeric 0
  // becomes '0' first and is therefore still shown.
  return (
    <View style={styles.project} testID="ProjectsTagComponent">
      <Text style={styles.title} accessibilityRole="header">
        {t('service_commissions_labels_related_project')}
      </Text>
      {LABELS.map(([field, label]) => (
        <Text key={field} style={styles.label}>
          {`${t(label)}: `}
          <Text style={styles.value}>{String(data[field] ?? '').trim() || t('service_commissions_project_empty')}</Text>
        </Text>
      ))}
    </View>
  );
}
