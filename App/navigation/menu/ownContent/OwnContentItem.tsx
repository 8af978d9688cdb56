/*
 * Draws one section of own content from top to bottom: the HTML text, files to download, links,
 * videos, images and places on the map. Each kind is optional and comes as its own list, already
 * parsed by the menu workflows. Links, videos and places share LinkCard; a place swaps the link
 * for a map button.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import type { OwnContentSection } from '../../../core/menu/webviewSlice';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { GoogleMapsButton } from '../../../ui/buttons/GoogleMapsButton';
import { DownloadCard } from '../../../ui/cards/DownloadCard';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import { MapModalImages } from '../../../ui/pictures/MapModalImages';
import { HtmlView } from '../../../ui/texts/HtmlView';
import { LinkCard } from './LinkCard';
import { VideoLinks } from './VideoLinks';

interface OwnContentItemProps {
  section: OwnContentSection;
  /**
   * Goes to the error message as well as to the content, so a caller's layout holds in both cases.
   */
  style?: StyleProp<ViewStyle>;
}

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({ content: { gap: dimensions.margin_s }, images: { marginHorizontal: 0 } });

/** What the institution published under one heading. */
export function OwnContentItem({ section, style }: OwnContentItemProps) {
  const { colors } = useTheme().theme;
  const styles = useStyles(getStyles);
  const { content, files, links, videos, related_images: images, locations } = section;
  // Tells a section with nothing but a name from one with content. An empty array is truthy and
  // counts as content; a list whose text was missing is undefined and doesn't.
  if (![content, files, links, videos, images, locations].some(Boolean)) return <ErrorMessage style={style} />;
  // The index is the key, as the records carry no id that this code knows of. Each list is a
  // separate child, so index 0 of the files and index 0 of the links don't clash.
  return (
    <View style={[styles.content, style]}>
      <HtmlView data={content} helpHtml />
      {files?.map(({ name, url }, index) => (
        <DownloadCard key={index} title={name} file={url} />
      ))}
      {links?.map(({ name, url }, index) => (
        <LinkCard key={index} name={name} link={url} />
      ))}
      <VideoLinks videos={videos} />
      <MapModalImages
        images={images}
        title={t('event_detail_images')}
        titleColor={{ color: colors.general_2 }}
        iconShow
        style={styles.images}
      />
      {locations?.map(({ direccion, lat, lng }, index) => (
        <LinkCard key={index} name={direccion} button={<GoogleMapsButton latitude={lat} longitude={lng} />} />
      ))}
    </View>
  );
}
