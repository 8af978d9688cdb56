/*
 * Shows a project's available balance and the button for its economic report in one row, both on
 * the full list's cards and in the widget. Each half has its own condition, and with neither of
 * them the row is left out, border included.
 */
import { StyleSheet, Text, View } from 'react-native';
import { currencyFormat } from '../../../../core/i18n/currencyFormat';
import { t } from '../../../../core/i18n/Translator';
import { useAppSelector } from '../../../../core/store/hooks';
import type { Theme } from '../../../../core/theme/Theme';
import { useStyles } from '../../../../core/theme/useStyles';
import { ActionSubject } from '../../../../ui/buttons/actionSubject';
import type { SituationFundsItem } from '../SituationFundsApi';
import { ReportButton } from './ReportButton';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: dimensions.margin_xxxl,
      marginTop: dimensions.margin_m,
      paddingTop: dimensions.margin_m,
      borderTopWidth: dimensions.border_ml,
      borderTopColor: colors.general_3,
    },
    balance: { flex: 1, alignItems: 'center' },
    label: { ...fonts.small, color: colors.general_2 },
    amount: { ...fonts.roboto_medium_20, color: colors.general_1 },
  });

/** What a project has left to spend, with its report. */
export function Balance({ data, index }: { data: SituationFundsItem; index: number }) {
  const styles = useStyles(getStyles);
  // Only the exact text 'on' shows the reports; a configuration that is not there counts as off.
  const hasReports = useAppSelector(({ config }) => config.appConfig?.economic?.useReportProject === 'on');
  const amount = currencyFormat(data.saldo);
  // Holds the parameters themselves when the setting is on, not just true, so that they can be
  // passed to ReportButton.
  const report = hasReports && data.parametros;
  if (!amount && !report) return null;
  // The balance's block is drawn even without an amount: with flex 1 it takes the free width and
  // keeps the report button at the end of the row.
  return (
    <View style={styles.row}>
      <View style={styles.balance} accessible>
        {!!amount && (
          <>
            <Text style={styles.label}>{t('situation_funds_available_balance')}</Text>
            <Text style={styles.amount}>{amount}</Text>
          </>
        )}
      </View>
      {report && (
        <ActionSubject value={data.detalle_proyecto?.nombre_proyecto}>
          <ReportButton kind="project" parameters={report} index={index} />
        </ActionSubject>
      )}
    </View>
  );
}
