/*
 * Shows the events of the current week as cards in a widget. The component asks for them through
 * the store with the first date of the week, reads the answer back from the events slice, and
 * hands items, loading state and an empty text to WidgetCards, which draws its cards from what
 * toCard returns. A press on a card opens the detail screen.
 */
import { StyleSheet, Text } from 'react-native';
import { getWeekDatesFormatted, parseDateSmall, parseHour } from '../../../core/DateUtils';
import { DAY_FORMAT } from '../../../core/dayjs';
import { t } from '../../../core/i18n/Translator';
import { ScreenCodes } from '../../../core/screenCodes';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import { readableColor } from '../../../core/theme/readableColor';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import type { WidgetProps } from '../../../navigation/widgets/widget';
import { useClock } from '../../../ui/hooks/useClock';
import { joinTexts } from '../../shared/event/eventDates';
import { useWidgetRequest } from '../../shared/widgets/useWidgetRequest';
import { WidgetCards } from '../../shared/widgets/WidgetCards';
import EventsActions from '../eventsSlice';

const { main, detail } = ScreenCodes.services.events;

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    date: { ...fonts.regular, color: readableColor(colors.secondary, colors.base) },
    title: { ...fonts.mediumRegular, color: colors.general_1, marginTop: dimensions.margin_s },
  });

/**
 * Start and end pass through here one at a time; the card then joins the two results with ' - '.
 */
const describeTime = (date?: string | null) => joinTexts(' ', parseDateSmall(date), parseHour(date));

/** What is on from this week's Monday. */
export function Events({ navigation, webviewScreensFlat }: WidgetProps) {
  const dispatch = useAppDispatch();
  const styles = useStyles(getStyles);
  // isWidgetServiceError only chooses the empty text: the error description after a failure,
  // otherwise the message that there are no events.
  const { eventsWidget, loadingWidgetEvents, isWidgetServiceError } = useSlice(
    'events',
    'eventsWidget',
    'loadingWidgetEvents',
    'isWidgetServiceError',
  );
  // The list or the entry may be missing. The empty object then leaves id and title undefined,
  // where destructuring undefined would throw.
  const { id, title } = webviewScreensFlat?.find(({ key }) => key === main) ?? {};

  // The week is worked out inside the callback, so a request takes the first day as it is when it
  // runs, not as it was at the first render.
  useWidgetRequest(
    () => dispatch(EventsActions.eventsWidgetRequest(getWeekDatesFormatted(0)[0])),
    useClock(DAY_FORMAT),
  );

  return (
    <WidgetCards
      items={eventsWidget}
      isLoading={loadingWidgetEvents}
      emptyText={t(isWidgetServiceError ? 'service_error_description' : 'events_empty')}
      toCard={(event) => ({
        image: event.image,
        // Two ids travel here: event.nid picks the event, while the one inside webview belongs to
        // the menu entry found above.
        onPress: () => navigation.navigate(detail, { id: event.nid, webview: { id, title } }),
        children: (
          <>
            <Text style={styles.date} numberOfLines={1}>
              {joinTexts(' - ', describeTime(event.start_date), describeTime(event.end_date))}
            </Text>
            <Text style={styles.title} numberOfLines={3}>
              {event.title}
            </Text>
          </>
        ),
      })}
    />
  );
}
