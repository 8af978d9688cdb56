/*
 * Shows what an event has beyond its dates: the description with its contacts, a video, links,
 * documents and pictures. Links and documents share one layout, LinkCards, and differ in the icon,
 * the title and the button that they pass to it. A section is drawn only when there is something
 * to put in it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import type { IconComponent } from '../../../core/theme/icon';
import { readableColor } from '../../../core/theme/readableColor';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { ActionSubject } from '../../../ui/buttons/actionSubject';
import { DownloadButton } from '../../../ui/buttons/DownloadButton';
import { LinkButton } from '../../../ui/buttons/LinkButton';
import { Card } from '../../../ui/cards/Card';
import { IconTextItem } from '../../../ui/cards/IconTextItem';
import { MapModalImages } from '../../../ui/pictures/MapModalImages';
import { VideoView } from '../../shared/details/VideoView';
import type { CmsEvent, CmsEventLink } from '../../shared/event/CmsEvent';
import { EventDescription } from '../../shared/event/EventDescription';
import { EventSection } from '../../shared/event/EventSection';
import { readRecords } from '../../shared/event/eventDates';

/**
 * The colour of a name is worked out against primary_90, which is also the background of its card,
 * so the two have to change together. The pictures have no margins of their own because the gap
 * between groups already sets them apart.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    group: { gap: dimensions.size_12 },
    groups: { gap: dimensions.margin_l },
    card: { backgroundColor: colors.primary_90 },
    line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: dimensions.margin_m },
    name: { ...fonts.regular, color: readableColor(colors.terciary, colors.primary_90), flexShrink: 1 },
    pictures: { marginVertical: 0, marginHorizontal: 0 },
    picturesTitle: { color: colors.general_2 },
    picturesHeading: { gap: dimensions.margin_s / 2, marginBottom: dimensions.size_12 },
  });

interface LinkCardsProps {
  icon: IconComponent;
  title: string;
  links: readonly CmsEventLink[];
  /**
   * Called once for each link, so that the same card can open an address or download a file.
   */
  renderButton: (link: CmsEventLink) => ReactNode;
}

/**
 * Expects at least one link: the heading is drawn even for an empty list, so callers check the
 * length first.
 */
function LinkCards({ icon, title, links, renderButton }: LinkCardsProps) {
  const styles = useStyles(getStyles);
  return (
    <View style={styles.group}>
      <IconTextItem icon={icon} text={title} />
      {links.map((link, index) => (
        <Card key={index} style={styles.card} contentStyle={styles.line}>
          <Text style={styles.name}>{link.name}</Text>
          <ActionSubject value={link.name}>{renderButton(link)}</ActionSubject>
        </Card>
      ))}
    </View>
  );
}

/**
 * Field types are taken from CmsEvent and follow it when it changes. The three below are declared
 * apart because their names differ from those of the event, such as description for body.
 */
interface EventDetailMoreSectionsProps
  extends Pick<CmsEvent, 'organized' | 'phone' | 'email' | 'promotional_video' | 'photography'> {
  description: CmsEvent['body'];
  event_link: CmsEvent['event_link_obj'];
  event_file: CmsEvent['event_file_obj'];
}

/**
 * What is not named here stays in "about" and goes to EventDescription: description, organized,
 * phone and email. A new property would end up there too unless it is taken out by name.
 */
export function EventDetailMoreSections({
  promotional_video,
  event_link,
  event_file,
  photography,
  ...about
}: EventDetailMoreSectionsProps) {
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  // Empty lists stand in for fields without records, so the lengths below can be tested without a
  // null check.
  const links = readRecords(event_link) ?? [];
  const files = readRecords(event_file) ?? [];
  // One link, document or picture is enough for the section of further information: with one link
  // and no files, the heading and the links appear without a group for documents. The double
  // negation keeps an empty string from landing among the views as bare text.
  return (
    <>
      <EventDescription {...about} />
      {!!promotional_video && (
        <EventSection title={t('event_detail_video')}>
          <VideoView source={promotional_video} title={t('event_detail_video')} />
        </EventSection>
      )}
      {(links.length > 0 || files.length > 0 || !!photography) && (
        <EventSection title={t('event_detail_more_info')}>
          <View style={styles.groups}>
            {links.length > 0 && (
              <LinkCards
                icon={images.globe}
                title={t('event_detail_links')}
                links={links}
                renderButton={({ url }) => <LinkButton link={url} icon={images.externalLink} smallIcon />}
              />
            )}
            {files.length > 0 && (
              <LinkCards
                icon={images.addFile}
                title={t('event_detail_documents')}
                links={files}
                renderButton={({ url }) => <DownloadButton downloadData={url} small />}
              />
            )}
            <MapModalImages
              images={photography}
              title={t('event_detail_images')}
              titleColor={styles.picturesTitle}
              titleStyle={styles.picturesHeading}
              iconShow
              style={styles.pictures}
            />
          </View>
        </EventSection>
      )}
    </>
  );
}
