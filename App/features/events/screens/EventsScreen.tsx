import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { ScreenCodes } from '../../../core/screenCodes';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { TabBar, type TabBarHandle } from '../../../ui/chips/TabBar';
import { Tags } from '../../../ui/chips/Tags';
import { useFocus } from '../../../ui/hooks/useFocus';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import { PublishedList } from '../../shared/lists/PublishedList';
import { useCampusChange } from '../../shared/lists/useCampusChange';
import { usePagedRequest } from '../../shared/lists/usePagedRequest';
import { ServiceHeader, useMenuEntry } from '../../shared/menuEntry';
import { EventCard } from '../components/EventCard';
import getEventsTabs, { type EventsTag, EventsTags } from '../EventsTags';
import EventsActions from '../eventsSlice';
import { getPeriod, getWeekChips } from '../eventWeeks';

interface EventsQuery {
  tab: EventsTag;
  /** The chosen chip; it stays chosen while the past events are shown. */
  week?: number;
}

const getStyles = ({ dimensions }: Theme) => StyleSheet.create({ chips: { paddingTop: dimensions.margin_m } });

/** What is on at the university, week by week, and what has been. */
export function EventsScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const styles = useStyles(getStyles);
  const webview = useMenuEntry();
  const { events, loadingEvents, isServiceError } = useSlice('events', 'events', 'loadingEvents', 'isServiceError');
  const [{ tabs, chips }] = useState(() => ({ tabs: getEventsTabs(), chips: getWeekChips() }));
  const tabBar = useRef<TabBarHandle<(typeof tabs)[number]>>(null);
  const campusChanged = useCampusChange();
  const pages = usePagedRequest<EventsQuery>({ tab: EventsTags.next }, ({ tab, week }, page) =>
    dispatch(
      tab === EventsTags.next
        ? EventsActions.eventsRequest(...getPeriod(week), page, false)
        : EventsActions.eventsRequest('', '', page, true),
    ),
  );
  const { tab, week } = pages.query;

  // Before the screen is drawn, or it would begin by saying that there are no events.
  useLayoutEffect(pages.reload, []);
  useFocus(() => {
    if (!campusChanged() && tab === EventsTags.next) return;
    tabBar.current?.resetTabIndex(0);
    pages.search({ tab: EventsTags.next, week });
  });

  return (
    <PublishedList
      {...pages}
      newPage={events}
      isLoading={loadingEvents}
      isServiceError={isServiceError}
      header={
        <>
          <ServiceHeader />
          <TabBar ref={tabBar} tabs={tabs} onSelectTab={({ id }) => pages.search({ tab: id, week })} />
          {tab === EventsTags.next && (
            <Tags
              tags={chips}
              defaultActiveTags={week === undefined ? [] : [week]}
              allowMultipleSelection={false}
              onPress={([chosen]) => pages.search({ tab, week: chosen })}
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
