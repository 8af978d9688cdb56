/*
 * Draws an event in the list as a picture card with its title and a row for each of its dates. The
 * rows are worked out first, from the places and the online meetings, and each one goes to DateRow
 * as a date with an optional text.
 */
import { StyleSheet, Text } from 'react-native';
import { parseHour } from '../../../core/DateUtils';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import type { CmsEvent, CmsEventDate } from '../../shared/event/CmsEvent';
import { DateRow } from '../../shared/event/DateRow';
import { describeHours, joinTexts, readRecords } from '../../shared/event/eventDates';
import { ImageCard } from '../../shared/ImageCard';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    card: { marginHorizontal: dimensions.margin_m, marginVertical: dimensions.margin_s },
    content: { gap: dimensions.margin_s },
    title: { ...fonts.bold, color: colors.general_1 },
  });

/**
 * An address "Great hall" with the start "2024-05-02 09:05" gives "Great hall. 9:05h". The "h" is
 * added only to an hour that was found.
 */
function describePlace({ address, start_date }: CmsEventDate): string {
  const hour = parseHour(start_date);
  return joinTexts('. ', address, hour && `${hour}h`);
}

function getRows({
  start_date,
  hybrid,
  location_obj,
  meeting_obj,
}: CmsEvent): { date?: string | null; text?: string }[] {
  // Places from both fields are shown, those of hybrid first. Either may yield nothing, hence the
  // empty lists.
  const places = [...(readRecords<CmsEventDate>(hybrid) ?? []), ...(readRecords(location_obj) ?? [])];
  const rows = [
    ...places.map((date) => ({ date: date.start_date, text: describePlace(date) })),
    ...(readRecords(meeting_obj) ?? []).map((date) => ({ date: date.start_date, text: describeHours('Online', date) })),
  ];
  // An event with neither places nor meetings still gets one row, with its own start date and no
  // text.
  return rows.length > 0 ? rows : [{ date: start_date }];
}

export function EventCard({ event, onPress }: { event: CmsEvent; onPress: () => void }) {
  const styles = useStyles(getStyles);
  return (
    <ImageCard image={event.image} onPress={onPress} style={styles.card} contentContainerStyle={styles.content}>
      <Text style={styles.title} numberOfLines={3} accessibilityRole="header">
        {event.title}
      </Text>
      {getRows(event).map((row, index) => (
        <DateRow key={index} {...row} />
      ))}
    </ImageCard>
  );
}
