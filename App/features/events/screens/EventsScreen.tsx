/*
 * Lists the university's events in two tabs, upcoming and past, with chips to choose a week among
 * the upcoming ones. The tab, week and campus form the question given to usePagedRequest, which
 * dispatches requests page by page and receives the latest page from the slice. What it returns is
 * spread into PublishedList.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { DAY_FORMAT } from '../../../core/dayjs';
import { t } from '../../../core/i18n/Translator';
import { ScreenCodes } from '../../../core/screenCodes';
import { useAppDispatch, useAppSelector, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { TabBar } from '../../../ui/chips/TabBar';
import { Tags } from '../../../ui/chips/Tags';
import { useClock } from '../../../ui/hooks/useClock';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import { PublishedList } from '../../shared/lists/PublishedList';
import { usePagedRequest } from '../../shared/lists/usePagedRequest';
import { ServiceHeader, useMenuEntry } from '../../shared/menuEntry';
import { EventCard } from '../components/EventCard';
import getEventsTabs, { type EventsTag, EventsTags } from '../EventsTags';
import EventsActions from '../eventsSlice';
import { getPeriod, getWeekChips } from '../eventWeeks';

const getStyles = ({ dimensions }: Theme) => StyleSheet.create({ chips: { paddingTop: dimensions.margin_m } });

/** What is on at the university, week by week, and what has been. */
export function EventsScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const styles = useStyles(getStyles);
  // Passed along when an event is opened, so the detail receives the same menu entry.
  const webview = useMenuEntry();
  const { events, loadingEvents, isServiceError } = useSlice('events', 'events', 'loadingEvents', 'isServiceError');
  const campus = useAppSelector((state) => state.config.campusPreference);
  // Given as a function, the tabs are built on the first render only and stay the same array
  // afterwards.
  const [tabs] = useState(getEventsTabs);
  // On a Monday the chips stand for other weeks.
  useClock(DAY_FORMAT);
  const [tab, setTab] = useState<EventsTag>(EventsTags.next);
  /** It stays chosen while the past events are shown. */
  const [week, setWeek] = useState<number>();
  // Decides three things together: the question, the request sent and whether the chips are shown.
  const isExpired = tab === EventsTags.defeated;

  // Campus is part of the question although the action does not carry it, since the workflow reads
  // it for itself; a new campus thus makes a different question. Past events have no period, so
  // their dates are sent empty.
  const pages = usePagedRequest(
    isExpired ? { campus, isExpired } : { campus, period: getPeriod(week) },
    (_question, page) =>
      dispatch(
        isExpired
          ? EventsActions.eventsRequest('', '', page, true)
          : EventsActions.eventsRequest(...getPeriod(week), page, false),
      ),
    { newPage: events, loading: loadingEvents, isServiceError },
  );

  // Week 0 is a real choice, so the active chip is tested against undefined and not for truth.
  // When the last chip is released, the list of chosen ones is empty, "chosen" is undefined, and
  // the period runs from this Monday without an end of its own.
  return (
    <PublishedList
      {...pages}
      header={
        <>
          <ServiceHeader />
          <TabBar tabs={tabs} onSelectTab={({ id }) => setTab(id)} />
          {!isExpired && (
            <Tags
              tags={getWeekChips()}
              defaultActiveTags={week === undefined ? [] : [week]}
              allowMultipleSelection={false}
              onPress={([chosen]) => setWeek(chosen)}
              accessibilityLabel={t('period')}
              style={styles.chips}
            />
          )}
        </>
      }
      renderItem={(event) => (
        <EventCard
          event={event}
          onPress={() => navigation.navigate(ScreenCodes.services.events.detail, { id: event.nid, webview })}
        />
      )}
      emptyMessage={<ErrorMessage title={t('events_empty')} />}
    />
  );
}
