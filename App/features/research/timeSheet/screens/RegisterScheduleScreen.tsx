/*
 * Lets a person fill in hours per task for a day, or look through a month's tasks and send that
 * month, with one tab for each. The day comes from useRegisterDay and the month from useMonths,
 * which follows the day until a month is picked. Each tab has its own question and its own answer
 * in the store, and the list of the tab on show fills the shared PublishedList. Saving a day and
 * sending a month are separate changes, and either one shows the loading indicator while it runs.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { parseDateMonthYear, parseFullDateReducedFormat } from '../../../../core/DateUtils';
import { DAY_FORMAT } from '../../../../core/dayjs';
import { t } from '../../../../core/i18n/Translator';
import { ScreenCodes } from '../../../../core/screenCodes';
import { useAppDispatch, useSlice } from '../../../../core/store/hooks';
import type { Theme } from '../../../../core/theme/Theme';
import { useTheme } from '../../../../core/theme/ThemeProvider';
import { useStyles } from '../../../../core/theme/useStyles';
import { TabBar } from '../../../../ui/chips/TabBar';
import { CalendarPicker } from '../../../../ui/fields/CalendarPicker';
import { useChange } from '../../../../ui/hooks/useChange';
import { useParameters } from '../../../../ui/hooks/useParameters';
import { ErrorMessage } from '../../../../ui/messages/ErrorMessage';
import { Loading } from '../../../../ui/messages/Loading';
import { PublishedList } from '../../../shared/lists/PublishedList';
import { ServiceHeader } from '../../../shared/menuEntry';
import { ProjectSelector } from '../../shared/ProjectSelector';
import { HoursMonthly } from '../components/HoursMonthly';
import { MonthSelector } from '../components/MonthSelector';
import { RegisterScheduleTabs } from '../components/RegisterScheduleTabs';
import { SaveDay } from '../components/SaveDay';
import { SendMonth } from '../components/SendMonth';
import { TaskCard } from '../components/TaskCard';
import { TaskCounter } from '../components/TaskCounter';
import RegisterScheduleActions, { RegisterScheduleTypes } from '../registerScheduleSlice';
import { useAnsweredList } from '../useAnsweredList';
import { useMonths } from '../useMonths';
import { useRegisterDay } from '../useRegisterDay';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    fields: { margin: dimensions.margin_m, marginBottom: dimensions.margin_s, gap: dimensions.margin_m },
    subtitle: { ...fonts.medium, color: colors.general_1 },
  });

/** Records the hours of each day, and sends those of a month to the principal investigator. */
export function RegisterScheduleScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { dimensions } = useTheme().theme;
  const styles = useStyles(getStyles);
  // The rest object keeps the project the screen was opened with, apart from the one picked later,
  // which lives in state.
  const { date, tabIndex = 0, webview, ...opened } = useParameters<'SCHEDULE_REGISTER'>() ?? {};
  const { today, day, chooseDay } = useRegisterDay(date);
  // The month contains the day on show unless one was chosen: for "2026-03-12" it is March 2026. A
  // task opened from the daily tab therefore shows its detail for that day's month.
  const { months, month, chooseMonth } = useMonths(today, day);
  // Only index 0 is the daily tab; the TabBar starts from the same tabIndex, so both agree on the
  // first render.
  const [isDaily, setIsDaily] = useState(tabIndex === 0);
  const [project, setProject] = useState(opened.project);
  const stored = useSlice('registerSchedule', 'registerDaily', 'registerMonthly', 'monthHours');

  // Runs once, on mount: a project picked later in the selector must not dispatch this again.
  // React runs a component's effects in the order of their hooks, so this comes before those of
  // the list hooks below.
  useEffect(() => {
    if (opened.project) dispatch(RegisterScheduleActions.forgetRegister());
  }, []);
  // A null question on the hidden tab keeps it from asking, so only the list on show makes
  // requests. Changing the day or the project changes the question.
  const daily = useAnsweredList(
    isDaily ? { date: day, project } : null,
    (question) => dispatch(RegisterScheduleActions.registerDailyRequest(question)),
    stored.registerDaily,
  );
  const monthly = useAnsweredList(
    isDaily || !month ? null : month.startDate,
    (startDate) => dispatch(RegisterScheduleActions.registerMonthlyRequest(startDate)),
    stored.registerMonthly,
  );
  const list = isDaily ? daily : monthly;
  // The hours are null-safe here and checked by type in the header, so 0 reported hours are
  // displayed, whereas a missing number hides the whole line.
  const { horas_mensuales_reportadas: reported, horas_mensuales_planificadas: planned } = stored.monthHours ?? {};

  const saving = useChange({
    success: t('toast_success'),
    requests: [{ type: RegisterScheduleTypes.REGISTER_EDIT_REQUEST }],
  });
  const sending = useChange({
    success: t('toast_success'),
    requests: [{ type: RegisterScheduleTypes.REGISTER_SEND_IP_REQUEST }],
  });
  return (
    <PublishedList
      {...list}
      header={
        <>
          <ServiceHeader />
          <TabBar
            tabs={RegisterScheduleTabs}
            defaultIndex={tabIndex}
            getTabName={({ name }) => t(name)}
            onSelectTab={({ tid }) => setIsDaily(tid === 'daily')}
          />
          {isDaily ? (
            <View style={styles.fields}>
              <ProjectSelector
                label={t('register_schedule_project')}
                project={project}
                onChange={(choice) => setProject(choice ?? undefined)}
              />
              <CalendarPicker
                value={day}
                endDate={today}
                onChange={(choice) => {
                  // A cleared choice keeps the current day, since a day is needed for the question
                  // and for the save.
                  const chosen = choice?.format(DAY_FORMAT) ?? day;
                  // Picking the day already on show leaves the question as it was, so nothing
                  // would be asked anew without this explicit reload.
                  if (chosen === day) daily.reload();
                  // Needed for the same day too: it marks an earlier day as chosen, so
                  // useRegisterDay no longer moves on to today by itself once that day has no
                  // unsaved hours.
                  chooseDay(chosen);
                  // Drops a month picked on the other tab, so the month follows the day again:
                  // with January picked before, choosing "2026-03-12" makes it March.
                  chooseMonth(undefined);
                }}
              />
            </View>
          ) : (
            <View style={styles.fields}>
              <MonthSelector months={months} month={month} onChangeMonth={chooseMonth} />
              {monthly.isAnswered && typeof reported === 'number' && typeof planned === 'number' && (
                <HoursMonthly hoursReported={reported} hoursPlanned={planned} />
              )}
              <Text style={styles.subtitle} accessibilityRole="header">
                {t('register_schedule_tasks_monthly')}
              </Text>
            </View>
          )}
        </>
      }
      renderItem={(task) => (
        <TaskCard
          data={task}
          onPress={() =>
            navigation.navigate(ScreenCodes.research.registerSchedule.detail, {
              id: task.codigo_tarea,
              month: month?.startDate,
              webview,
            })
          }
        >
          {isDaily && <TaskCounter task={task} />}
        </TaskCard>
      )}
      emptyMessage={<ErrorMessage />}
      paddingBottom={dimensions.margin_xxxl + dimensions.margin_m * 2}
    >
      {isDaily ? (
        <SaveDay
          isLoaded={daily.isAnswered && !daily.isLoading}
          save={(tasks) =>
            saving.send(RegisterScheduleActions.registerEditRequest(day, tasks), parseFullDateReducedFormat(day))
          }
        />
      ) : (
        month && (
          <SendMonth
            month={month.startDate}
            send={(sent) => sending.send(RegisterScheduleActions.registerSendIPRequest(sent), parseDateMonthYear(sent))}
          />
        )
      )}
      {(saving.isRunning || sending.isRunning) && <Loading />}
    </PublishedList>
  );
}
