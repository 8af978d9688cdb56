/*
 * Shows the reported and planned hours of a month in a widget, with a button that leads to the
 * register screen. It requests its data through useWidgetRequest and reads the outcome from the
 * registerSchedule slice. Until there is data, it shows a placeholder or a message about the
 * problem.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useIsConnected } from '../../../../core/config/useIsConnected';
import { parseMonth } from '../../../../core/DateUtils';
import { t } from '../../../../core/i18n/Translator';
import { ScreenCodes } from '../../../../core/screenCodes';
import { useAppDispatch, useSlice } from '../../../../core/store/hooks';
import type { Theme } from '../../../../core/theme/Theme';
import { useStyles } from '../../../../core/theme/useStyles';
import type { WidgetProps } from '../../../../navigation/widgets/widget';
import { FullButton } from '../../../../ui/buttons/FullButton';
import { useClock } from '../../../../ui/hooks/useClock';
import { BasicPlaceholder } from '../../../../ui/placeholders/BasicPlaceholder';
import { useWidgetRequest } from '../../../shared/widgets/useWidgetRequest';
import { HoursMonthly } from '../components/HoursMonthly';
import RegisterScheduleActions from '../registerScheduleSlice';

const { main } = ScreenCodes.research.registerSchedule;

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    body: { marginHorizontal: dimensions.margin_m, gap: dimensions.margin_m },
    text: { ...fonts.regular, color: colors.general_1 },
  });

/** How much of the current month's research is reported. */
export function ScheduleRegister({ navigation, webviewScreensFlat }: WidgetProps) {
  const dispatch = useAppDispatch();
  const styles = useStyles(getStyles);
  const isConnected = useIsConnected();
  const { widgetData, isWidgetServiceError, changeCount } = useSlice(
    'registerSchedule',
    'widgetData',
    'isWidgetServiceError',
    'changeCount',
  );
  // The screen code also serves as the key of the menu entry. Without such an entry, id and title
  // are undefined and the button still navigates.
  const { id, title } = webviewScreensFlat?.find(({ key }) => key === main) ?? {};
  // The text changes with the month and with changeCount: "3 0" becomes "3 1" after a change and
  // "4 1" in April.
  useWidgetRequest(
    () => dispatch(RegisterScheduleActions.registerMonthlyWidgetRequest()),
    `${useClock('M')} ${changeCount}`,
  );

  // Only missing data leads here, so hours already received stay visible when the connection drops
  // or a later request fails.
  if (!widgetData) {
    // Being offline takes precedence over a service error. Connected and without an error, the
    // value is falsy and the placeholder is drawn.
    const problem = isConnected ? isWidgetServiceError && 'service_error_description' : 'connection_error';
    return (
      <View style={styles.body} testID="ScheduleRegister">
        {problem ? <Text style={styles.text}>{t(problem)}</Text> : <BasicPlaceholder />}
      </View>
    );
  }
  // The label takes its month from the date that came with the hours, not from the clock, so the
  // two belong together: "2026-03-01" gives "03", then 3. Null hours count as 0. The button passes
  // tabIndex 1, which opens the monthly tab.
  const { hours, date } = widgetData;
  return (
    <View style={styles.body} testID="ScheduleRegister">
      <FullButton
        title={t('register_schedule_add_register_widget')}
        onPress={() => navigation.navigate(main, { tabIndex: 1, webview: { id, title } })}
      />
      <HoursMonthly
        label={`${t('register_schedule_widget_hours')} - ${parseMonth(Number(date.slice(5, 7)))}`}
        hoursReported={hours.horas_mensuales_reportadas ?? 0}
        hoursPlanned={hours.horas_mensuales_planificadas ?? 0}
      />
    </View>
  );
}
