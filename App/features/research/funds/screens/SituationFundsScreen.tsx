/*
 * Lists the researcher's projects with their funds, along with a button for the report on all of
 * them. Two requests feed the screen: ProjectList is given the one for the rows, and the screen
 * itself asks for the report's parameters on focus. Both answers end in the situationFunds slice.
 */
import { StyleSheet, View } from 'react-native';
import { t } from '../../../../core/i18n/Translator';
import { useAppDispatch, useAppSelector, useSlice } from '../../../../core/store/hooks';
import type { Theme } from '../../../../core/theme/Theme';
import { useStyles } from '../../../../core/theme/useStyles';
import { useOnlineFocus } from '../../../shared/useOnlineFocus';
import { ProjectList } from '../../shared/ProjectList';
import { ReportButton } from '../components/ReportButton';
import { SituationFundsCard } from '../components/SituationFundsCard';
import SituationFundsActions from '../situationFundsSlice';

const getStyles = ({ colors, dimensions }: Theme) =>
  StyleSheet.create({
    report: {
      alignItems: 'center',
      marginHorizontal: dimensions.margin_m,
      paddingVertical: dimensions.margin_m,
      borderBottomWidth: dimensions.border_ml,
      borderBottomColor: colors.general_3,
    },
  });

/** What each of a researcher's projects has left to spend. */
export function SituationFundsScreen() {
  const dispatch = useAppDispatch();
  const styles = useStyles(getStyles);
  const { situationFunds, report } = useSlice('situationFunds', 'situationFunds', 'report');
  // Decides only whether the parameters are requested; the button itself depends on a stored
  // report.
  const hasReport = useAppSelector(({ config }) => !!config.appConfig?.economic?.useReport);
  // One flag for the whole downloads slice, whereas each button finds its own loading state by its
  // index.
  const isOpeningReport = useAppSelector(({ downloads }) => downloads.loading);
  useOnlineFocus(() => {
    // A stored report is not asked for again. A failure leaves it null, so a later focus makes
    // another attempt.
    if (hasReport && !report) dispatch(SituationFundsActions.situationFundsEconomicReportRequest());
  });
  return (
    <ProjectList
      list={situationFunds}
      request={SituationFundsActions.situationFundsRequest}
      selectorLabel="situation_funds_project"
      isBusy={isOpeningReport}
      renderItem={(item, index) => <SituationFundsCard data={item} index={index} />}
    >
      {report && (
        <View style={styles.report}>
          <ReportButton
            kind="all"
            parameters={report.parametros}
            index="REPORT"
            label={t('situation_funds_download_normal')}
          />
        </View>
      )}
    </ProjectList>
  );
}
