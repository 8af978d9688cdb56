/*
 * Shows one task's recorded days for a month as cards, below a header with the month selector, the
 * task's names and its monthly hours. The route parameters give the task and perhaps a month;
 * useMonths turns them into the month on show, whose start date and the task id form the question
 * that useAnsweredList puts to the store. The first row of the answer also feeds the header and
 * decides whether the add button appears. That button opens a modal through a ref, and the date it
 * hands back leads to the register screen.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { DAY_FORMAT } from '../../../../core/dayjs';
import { t } from '../../../../core/i18n/Translator';
import { ScreenCodes } from '../../../../core/screenCodes';
import { useAppDispatch, useSlice } from '../../../../core/store/hooks';
import type { Theme } from '../../../../core/theme/Theme';
import { useTheme } from '../../../../core/theme/ThemeProvider';
import { useStyles } from '../../../../core/theme/useStyles';
import { Header } from '../../../../ui/headers/Header';
import { useClock } from '../../../../ui/hooks/useClock';
import { useParameters } from '../../../../ui/hooks/useParameters';
import { ErrorMessage } from '../../../../ui/messages/ErrorMessage';
import type { BottomModalHandle } from '../../../../ui/sheets/BottomModal';
import { PublishedList } from '../../../shared/lists/PublishedList';
import { FloatingButton } from '../components/FloatingButton';
import { HoursMonthly } from '../components/HoursMonthly';
import { MonthSelector } from '../components/MonthSelector';
import { RegisterCard } from '../components/RegisterCard';
import { RegisterScheduleModal } from '../components/RegisterScheduleModal';
import type { TaskDayRegister } from '../RegisterScheduleApi';
import RegisterScheduleActions from '../registerScheduleSlice';
import { useAnsweredList } from '../useAnsweredList';
import { useMonths } from '../useMonths';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    header: { margin: dimensions.margin_m, marginBottom: dimensions.margin_s, gap: dimensions.margin_m },
    titles: { gap: dimensions.margin_s / 2 },
    title: { ...fonts.medium, color: colors.general_1 },
    project: { ...fonts.regular, color: colors.general_2 },
  });

/**
 * Names that are null or empty leave no line behind, because the double negation turns them into
 * false, which React doesn't draw. Missing reported hours count as 0, while planned hours are
 * passed on as they come.
 */
function TaskHeader({ data }: { data: TaskDayRegister }) {
  const styles = useStyles(getStyles);
  return (
    <>
      <View style={styles.titles}>
        {[data.nombre_tarea, data.nombre_actividad, data.nombre_grupo_trabajo].map(
          (name, index) =>
            !!name && (
              <Text key={index} style={styles.title}>
                {name}
              </Text>
            ),
        )}
        {!!data.nombre_proyecto && <Text style={styles.project}>{data.nombre_proyecto}</Text>}
      </View>
      <HoursMonthly
        hoursReported={data.horas_mensuales_reportadas ?? 0}
        hoursPlanned={data.horas_mensuales_planificadas}
      />
      <Text style={styles.title} accessibilityRole="header">
        {t('register_schedule_list_registers')}
      </Text>
    </>
  );
}

/** The days of a month on which hours were recorded for one task. */
export function RegisterScheduleDetailScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { dimensions } = useTheme().theme;
  const styles = useStyles(getStyles);
  // A screen opened without parameters still destructures, thanks to the empty object. An absent
  // id becomes null, so the question below has a taskId in either case.
  const { id: taskId = null, month: openedMonth, webview } = useParameters<'SCHEDULE_REGISTER_DTL'>() ?? {};
  const today = useClock(DAY_FORMAT);
  // Without an opened month, undefined lets useMonths fall back to today. One given as
  // "2026-03-01" selects the month whose start and end enclose that date; a date outside the list
  // selects the first month.
  const { months, month, chooseMonth } = useMonths(today, openedMonth);
  const { registerDetail } = useSlice('registerSchedule', 'registerDetail');
  // Without a month the question is null, so there is nothing to ask. The question is a new object
  // on each render, which does no harm to the match with the answered one: useAnsweredList
  // compares them by content.
  const list = useAnsweredList(
    month ? { date: month.startDate, taskId } : null,
    (question) => dispatch(RegisterScheduleActions.registerDetailRequest(question)),
    registerDetail,
  );
  const modal = useRef<BottomModalHandle>(null);
  // Undefined while the list is empty. The task header, the add button and the modal then stay
  // away, but the month selector remains, so one can still move to another month.
  const first = list.newPage[0];
  return (
    <PublishedList
      {...list}
      header={
        <>
          <Header title={webview?.title ?? undefined} />
          <View style={styles.header}>
            <MonthSelector months={months} month={month} onChangeMonth={chooseMonth} />
            {!!first?.registro_tareas && <TaskHeader data={first} />}
          </View>
        </>
      }
      renderItem={(day) => <RegisterCard data={day} />}
      emptyMessage={<ErrorMessage />}
      paddingBottom={dimensions.margin_xxxl + dimensions.margin_m * 2}
    >
      {first && month && (
        <>
          <FloatingButton title={t('register_schedule_add_register')} onPress={() => modal.current?.open()} />
          <RegisterScheduleModal
            ref={modal}
            day={month.startDate}
            today={today}
            navigateTo={(date) => navigation.navigate(ScreenCodes.research.registerSchedule.main, { date, webview })}
          />
        </>
      )}
    </PublishedList>
  );
}
