/*
 * Shows the subjects of the study plan that was pressed in the plans tab, with a search bar over
 * them. Plan and period arrive as navigation parameters, and the search text is kept in the screen
 * itself. The three are joined into the question given to EvolutionList, which gets the subjects
 * tab fixed.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { ShadowSearchBar } from '../../../ui/headers/ShadowSearchBar';
import { useParameters } from '../../../ui/hooks/useParameters';
import { ServiceHeader } from '../../shared/menuEntry';
import { EvolutionList } from '../components/EvolutionList';
import { EnrollmentEvolutionTabKeys } from '../EnrollmentEvolutionTabKeys';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    plan: { margin: dimensions.margin_m },
    period: { ...fonts.regular, color: colors.general_2 },
    name: { ...fonts.medium, color: colors.general_1, marginTop: dimensions.margin_s / 2 },
    code: { ...fonts.regular, color: colors.general_2 },
  });

/** How enrolment develops in the subjects of one study plan. */
export function EnrollmentEvolutionDetailScreen() {
  const styles = useStyles(getStyles);
  // The empty object lets the screen render without parameters; plan and period are then undefined
  // and the question is null.
  const { plan, period } = useParameters<'ENROLLMENT_EVOLUTION_DETAIL'>() ?? {};
  // Set when editing ends and not with each letter, so typing does not change the question.
  const [search, setSearch] = useState<string>();
  // With || an empty codigo_pla is passed over too: '' and '25' give '25', where ?? would keep the
  // ''.
  const code = plan?.codigo_pla || plan?.codigo_plan;
  // Period and code are both required, because a question without the code would not be bound to
  // this plan. The period is compared with undefined, so a tid of 0 still counts.
  return (
    <EvolutionList
      tab={EnrollmentEvolutionTabKeys.subjects}
      question={period?.tid !== undefined && code ? { period: period.tid, query: search, plan: code } : null}
      header={
        <>
          <ServiceHeader />
          {plan && (
            <View style={styles.plan}>
              <Text style={styles.period}>{period?.name}</Text>
              <Text style={styles.name} accessibilityRole="header">
                {plan.nombre_plan}
                {!!code && <Text style={styles.code}>{` [${code}]`}</Text>}
              </Text>
            </View>
          )}
          <ShadowSearchBar
            placeHolder={t('filter_screen_search_placeholder')}
            searchText={search}
            onEndEditing={setSearch}
          />
        </>
      }
    />
  );
}
