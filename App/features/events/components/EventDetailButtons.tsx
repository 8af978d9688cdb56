import { useNavigation } from '@react-navigation/native';
import type { CmsEvent, CmsEventDate } from '../../shared/event/CmsEvent';
import { EventDateRow } from '../../shared/event/EventDateRow';

interface EventDetailButtonsProps {
  event: CmsEvent;
  dates: readonly CmsEventDate[];
  prefix?: string | null;
  /** Lets the map lead back to the event. */
  id?: string | number;
  isRenewing?: boolean;
}

export function EventDetailButtons({ event, dates, prefix, id, isRenewing }: EventDetailButtonsProps) {
  const navigation = useNavigation();
  return dates.map((date, index) => (
    <EventDateRow
      key={index}
      date={date}
      prefix={prefix}
      title={event.title}
      // The map's sheet tells of the event at this date, and of its others.
      place={{
        ...event,
        ...date,
        modality: prefix,
        location: dates.filter((other) => other !== date),
        ...(id !== undefined && { id }),
      }}
      navigation={navigation}
      isRenewing={isRenewing}
    />
  ));
}
