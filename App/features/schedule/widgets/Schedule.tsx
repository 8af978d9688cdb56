/*
 * Shows a row of cards for the current day's classes. The clock gives the day as text, the month
 * is derived from it, and one agenda request is sent for that month; the row is then read back
 * from the store under the day's own key. The month's record in the store decides between
 * placeholders, the empty text and the error text. Teachers get a button on each class card that
 * leads on with the group's route parameters.
 */
import { StyleSheet, Text, View } from 'react-native';
import { parseDay } from '../../../core/DateUtils';
import { DAY_FORMAT } from '../../../core/dayjs';
import { t } from '../../../core/i18n/Translator';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { RoleCodes } from '../../../core/user/roles';
import type { WidgetProps } from '../../../navigation/widgets/widget';
import { NavigateButton } from '../../../ui/buttons/NavigateButton';
import { IconTextItem } from '../../../ui/cards/IconTextItem';
import { LeftBorderCard } from '../../../ui/cards/LeftBorderCard';
import { useClock } from '../../../ui/hooks/useClock';
import { BasicPlaceholder } from '../../../ui/placeholders/BasicPlaceholder';
import { describeHours, toGroupRouteParams } from '../../shared/agenda/AgendaEntry';
import { useWidgetRequest } from '../../shared/widgets/useWidgetRequest';
import { WidgetRow } from '../../shared/widgets/WidgetRow';
import ScheduleActions, { agendaOf, monthOf } from '../scheduleSlice';

/**
 * The automatic top margin of `rollCall` takes up whatever height the column has left, so the
 * button sits below the texts at the card's lower edge, even when a class has no room to show.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    today: {
      ...fonts.mediumRegular,
      color: colors.general_1,
      marginHorizontal: dimensions.margin_m,
      marginBottom: dimensions.margin_s / 2,
    },
    card: { width: dimensions.size_264, minHeight: dimensions.size_156, flexGrow: 1, margin: dimensions.margin_s / 2 },
    content: { gap: dimensions.margin_s },
    subject: { ...fonts.medium, color: colors.general_1 },
    rollCall: { marginTop: 'auto' },
  });

/** Today's classes. */
export function Schedule({ navigation }: WidgetProps) {
  const dispatch = useAppDispatch();
  const { colors, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const { days, months } = useAppSelector(({ schedule }) => agendaOf(schedule, {}));
  const zone = useAppSelector(({ user }) => user.timeZone);
  // Undefined while the user has no roles, which counts as not being a teacher: the label is then
  // shown and the button is not.
  const isTeacher = useAppSelector(({ user }) => user.roles?.includes(RoleCodes.teacher));

  // This one text is the key into `days`, the source of the month and the input of the title, so
  // all of them move on together when the date changes. `parseDay` must be given the same format
  // as the clock.
  const day = useClock(DAY_FORMAT);
  const month = monthOf(day);
  // A month without a record counts as loading, so the first render shows placeholders and not the
  // text for an empty day.
  const { isKnown, isLoading = true, isFailed } = months[month] ?? {};
  useWidgetRequest(() => dispatch(ScheduleActions.agendaDataRequest({ month })), day);

  // The error text needs both a failure and a month that isn't known. If a later request fails for
  // a month already known, a day without classes still reads as empty.
  return (
    <View testID="ScheduleWidget">
      <Text style={styles.today}>{parseDay(day, DAY_FORMAT)}</Text>
      <WidgetRow
        items={days[day] ?? []}
        isLoading={isLoading}
        emptyText={t(isFailed && !isKnown ? 'service_error_description' : 'schedule_empty')}
        drawsAll
        label={isTeacher ? undefined : t('schedule_tag')}
        dependencies={[isTeacher]}
        renderCard={(slot) => (
          <LeftBorderCard standOutCard borderColor={colors.secondary} style={styles.card} contentStyle={styles.content}>
            {slot ? (
              <>
                <IconTextItem icon={images.clock} text={describeHours(slot, zone)} />
                {!!slot.nombre_lugar && <IconTextItem icon={images.whiteboard} text={slot.nombre_lugar} />}
                <Text style={styles.subject}>{slot.nombre_asignatura}</Text>
                {isTeacher && (
                  <NavigateButton
                    icon="rollCall"
                    navigation={navigation}
                    data={{ ...toGroupRouteParams(slot), subjectName: slot.nombre_asignatura }}
                    style={styles.rollCall}
                  />
                )}
              </>
            ) : (
              <BasicPlaceholder />
            )}
          </LeftBorderCard>
        )}
      />
    </View>
  );
}
