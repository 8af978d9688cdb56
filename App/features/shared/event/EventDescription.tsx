/*
 * Shows an event's descriptive text in a titled section, followed by a second section with a card
 * for the organiser. It only arranges the values it is given and keeps nothing.
 */
import { StyleSheet, Text } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { ContactButtons } from '../../../ui/buttons/ContactButtons';
import { Card } from '../../../ui/cards/Card';
import { HtmlView } from '../../../ui/texts/HtmlView';
import type { CmsEvent } from './CmsEvent';
import { EventSection } from './EventSection';

interface EventDescriptionProps extends Pick<CmsEvent, 'organized' | 'email' | 'phone'> {
  description?: string | null;
}

/**
 * A long name shrinks and wraps, so that it leaves the contact buttons their room in the row.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    organizer: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: dimensions.margin_m,
    },
    name: { ...fonts.mediumRegular, color: colors.general_1, flexShrink: 1 },
  });

/** What the event is about and who organises it. */
export function EventDescription({ description, organized, email, phone }: EventDescriptionProps) {
  const styles = useStyles(getStyles);
  // The first section and its title are drawn even when the description is null. The second
  // depends on the name alone: without `organized`, a given email or phone isn't shown either.
  return (
    <>
      <EventSection title={t('description_tag')}>
        <HtmlView data={description} />
      </EventSection>
      {!!organized && (
        <EventSection title={t('event_detail_organized')}>
          <Card contentStyle={styles.organizer}>
            <Text style={styles.name}>{organized}</Text>
            <ContactButtons email={email} phone={phone} />
          </Card>
        </EventSection>
      )}
    </>
  );
}
