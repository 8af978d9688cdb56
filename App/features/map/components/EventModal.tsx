/*
 * Shows an event at one of its times and places, with its details, description and registration,
 * and a card for each entry in `location`. It takes the same props as `DefaultModal` and leaves
 * all moves to them: a card leads to another marker, the date row back to the map, and the detail
 * button to the event's own screen.
 */
import { StyleSheet, Text, View } from 'react-native';
import { getShortWeekDay, parseDateParams, parseHour, parseMonth } from '../../../core/DateUtils';
import { t } from '../../../core/i18n/Translator';
import { readableColor } from '../../../core/theme/readableColor';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { FullButton } from '../../../ui/buttons/FullButton';
import { Card } from '../../../ui/cards/Card';
import { IconTextItem } from '../../../ui/cards/IconTextItem';
import { BrandLineIcon } from '../../../ui/pictures/BrandLineIcon';
import { ThemeIcon } from '../../../ui/pictures/ThemeIcon';
import { DashedLine } from '../../shared/DashedLine';
import type { CmsEventDate } from '../../shared/event/CmsEvent';
import { EventDateRow } from '../../shared/event/EventDateRow';
import { EventDescription } from '../../shared/event/EventDescription';
import { EventDetailSections } from '../../shared/event/EventDetailSections';
import { EventSection } from '../../shared/event/EventSection';
import { joinTexts } from '../../shared/event/eventDates';
import { RegistrationButton } from '../../shared/event/RegistrationButton';
import type { PlaceProps } from './DefaultModal';

const getStyles = ({ colors, dimensions, fonts }: Theme) => {
  // Each readable colour is worked out against the surface it lies on: the cards' `primary_90`
  // here, the sheet's `base` for the detail button. Whoever changes a background must change the
  // second argument with it.
  const onCard = readableColor(colors.general_1, colors.primary_90);
  return StyleSheet.create({
    title: { ...fonts.roboto_medium_21, color: colors.general_1 },
    people: { marginTop: dimensions.margin_m },
    line: { marginVertical: dimensions.margin_l },
    cards: { gap: dimensions.margin_s },
    card: { backgroundColor: colors.primary_90 },
    day: { ...fonts.mediumSmall, color: onCard, marginBottom: dimensions.margin_s },
    hours: { color: onCard },
    buttons: { gap: dimensions.margin_m },
    // The button's own tones are made for the primary colour, and it lies on the sheet.
    detail: {
      borderColor: readableColor(colors.primary, colors.base),
      backgroundColor: colors.transparent,
    },
    detailLabel: { color: readableColor(colors.terciary, colors.base) },
  });
};

/** "TUE, 5 MAR" */
function describeDay(date: CmsEventDate['start_date']): string {
  const { day, month, year } = parseDateParams(date);
  // A date without a day yields an empty text, rather than a line with gaps in it.
  if (!day) return '';
  // Parsed months count from one, while `getShortWeekDay` is given them from zero: March comes as
  // 3 and is passed as 2. Without the subtraction the weekday would be that of another month.
  const weekDay = getShortWeekDay(day, Number(month) - 1, year);
  // The month's name is cut to three letters and then put in capitals, so "March" becomes "MAR".
  return `${weekDay}, ${day} ${parseMonth(month)?.slice(0, 3).toUpperCase()}`;
}

interface AnothersAnnouncementsProps {
  locations: readonly CmsEventDate[];
  /**
   * Receives the whole entry, since the caller needs both its coordinates and its start to find
   * the marker.
   */
  onPress: (location: CmsEventDate) => void;
}

/** The other times and places of the event. */
function AnothersAnnouncements({ locations, onPress }: AnothersAnnouncementsProps) {
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  return (
    <View style={styles.cards}>
      {locations.map((location, index) => {
        const { start_date, end_date } = location;
        // When this is empty the clock row is left out and the card shows the day alone. The icon
        // borrows its colour from the style of the hours, so that both stay readable on the card.
        const hours = joinTexts(' - ', parseHour(start_date), parseHour(end_date));
        return (
          <Card key={index} onPress={() => onPress(location)} showArrowIcon style={styles.card}>
            <Text style={styles.day}>{describeDay(start_date)}</Text>
            {!!hours && (
              <IconTextItem icon={images.clock} text={hours} iconColor={styles.hours.color} textStyle={styles.hours} />
            )}
          </Card>
        );
      })}
    </View>
  );
}

/** An event at one of its times and places. */
export function EventModal({ data, navigateToMarker, navigateToScreen, showOnMap }: PlaceProps) {
  const { colors, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  // The two ids serve different ends. Markers are sought by `nid`, while the detail screen gets
  // `id` first: without an `id`, a `nid` of 42 is passed on, and an empty string if both are
  // missing.
  const { id, nid, title, modality, location, link, price, organized, email, phone, body } = data;
  // `data` serves the date row as both date and place, because the event itself carries its start
  // and position. `showOnMap` is optional, so without it pressing there does nothing. For the
  // other announcements `nid` stays the same, so the coordinates, turned into numbers, and the
  // start go along to tell one marker of the event from another.
  return (
    <View testID="EventModal">
      <Text style={styles.title} accessibilityRole="header">
        {title}
      </Text>
      <BrandLineIcon />
      <EventDateRow
        date={data}
        prefix={modality}
        title={title}
        place={data}
        navigation={{ navigate: () => showOnMap?.() }}
      />
      <View style={styles.people}>
        <EventDetailSections {...data} />
      </View>
      <DashedLine style={styles.line} />
      <EventDescription description={body} organized={organized} email={email} phone={phone} />
      {!!location?.length && (
        <EventSection title={t('map_others_announcements')}>
          <AnothersAnnouncements
            locations={location}
            onPress={({ longitude, latitude, start_date }) =>
              navigateToMarker('event', nid, Number(longitude), Number(latitude), start_date)
            }
          />
        </EventSection>
      )}
      <View style={styles.buttons}>
        <FullButton
          title={t('map_event_detail')}
          useTransparentStyle
          iconComponent={<ThemeIcon icon={images.eye} color={readableColor(colors.primary, colors.base)} />}
          contentStyle={styles.detail}
          labelStyle={styles.detailLabel}
          onPress={() => navigateToScreen('EVENTS_DTL', { id: id ?? nid ?? '' })}
        />
        <RegistrationButton link={link} price={price} />
      </View>
    </View>
  );
}
