/*
 * Shows projects from widgetData in a ResearchWidget, each with its status, name and balance. It
 * shares Balance with the full list's cards, so the amount and the report button follow the same
 * conditions in both places.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useSlice } from '../../../../core/store/hooks';
import type { Theme } from '../../../../core/theme/Theme';
import { useStyles } from '../../../../core/theme/useStyles';
import { ProjectStatus } from '../../shared/ProjectStatus';
import { ResearchWidget } from '../../shared/ResearchWidget';
import { Balance } from '../components/Balance';
import SituationFundsActions from '../situationFundsSlice';

const getStyles = ({ colors, fonts }: Theme) =>
  StyleSheet.create({ about: { flexGrow: 1 }, name: { ...fonts.medium, color: colors.general_1 } });

/** What the first projects have left to spend. */
export function SituationFunds() {
  const styles = useStyles(getStyles);
  // Without project details the status gets an empty object and the name stays blank, but the
  // balance can still appear. The index goes on to Balance for its report button.
  return (
    <ResearchWidget
      list={useSlice('situationFunds', 'widgetData').widgetData}
      request={SituationFundsActions.situationFundsWidgetRequest}
      renderContent={(item, index) => (
        <>
          <View style={styles.about}>
            <ProjectStatus data={item.detalle_proyecto ?? {}} />
            <Text style={styles.name} numberOfLines={3}>
              {item.detalle_proyecto?.nombre_proyecto}
            </Text>
          </View>
          <Balance data={item} index={index} />
        </>
      )}
      testID="SituationFunds"
    />
  );
}
