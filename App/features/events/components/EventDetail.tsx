/*
 * Lays out a whole event: title, audience and capacity, dates, further sections, social networks
 * and registration. The fields that hold records are read into lists first, and their lengths
 * decide whether the blocks for dates and social networks appear.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { MenuFooterSocial } from '../../../ui/buttons/MenuFooterSocial';
import { BrandLineIcon } from '../../../ui/pictures/BrandLineIcon';
import { DashedLine } from '../../shared/DashedLine';
import type { CmsEvent, CmsEventDate } from '../../shared/event/CmsEvent';
import { EventDetailSections } from '../../shared/event/EventDetailSections';
import { readRecords } from '../../shared/event/eventDates';
import { RegistrationButton } from '../../shared/event/RegistrationButton';
import { EventDetailButtons } from './EventDetailButtons';
import { EventDetailMoreSections } from './EventDetailMoreSections';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    content: { marginBottom: dimensions.margin_xxxl },
    title: { ...fonts.roboto_medium_21, color: colors.general_1 },
    dates: { gap: dimensions.margin_m, marginTop: dimensions.margin_m },
    line: { marginVertical: dimensions.margin_l },
    social: { marginBottom: dimensions.margin_xxl },
  });

interface EventDetailProps {
  event: CmsEvent;
  /**
   * Comes from the caller beside the event itself, and is handed on with the places so that it
   * ends up in what the map receives.
   */
  id: string | number;
  /** What is shown may have changed since. */
  isRenewing?: boolean;
}

export function EventDetail({ event, id, isRenewing }: EventDetailProps) {
  const styles = useStyles(getStyles);
  // The places in location_obj win; hybrid is read only when readRecords gives null or undefined
  // for them. EventCard differs here, as it joins the two.
  const places = readRecords(event.location_obj) ?? readRecords<CmsEventDate>(event.hybrid) ?? [];
  const meetings = readRecords(event.meeting_obj) ?? [];
  const social = readRecords(event.social_networks_obj) ?? [];
  // The block of dates needs at least one place or meeting, since an empty one would still take up
  // its top margin. Places are labelled with the event's modality, meetings with a fixed "Online",
  // and only places carry the id.
  return (
    <View style={styles.content}>
      <Text style={styles.title} accessibilityRole="header">
        {event.title}
      </Text>
      <BrandLineIcon />
      <EventDetailSections addressed_to={event.addressed_to} capacity={event.capacity} />
      {places.length + meetings.length > 0 && (
        <View style={styles.dates}>
          <EventDetailButtons event={event} dates={places} prefix={event.modality} id={id} isRenewing={isRenewing} />
          <EventDetailButtons event={event} dates={meetings} prefix="Online" isRenewing={isRenewing} />
        </View>
      )}
      <DashedLine style={styles.line} />
      <EventDetailMoreSections
        description={event.body}
        organized={event.organized}
        phone={event.phone}
        email={event.email}
        promotional_video={event.promotional_video}
        event_link={event.event_link_obj}
        event_file={event.event_file_obj}
        photography={event.photography}
      />
      {social.length > 0 && <MenuFooterSocial data={social} style={styles.social} />}
      <RegistrationButton link={event.link} price={event.price} />
    </View>
  );
}
