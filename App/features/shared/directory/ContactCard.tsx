/*
 * Draws one directory entry as a card in two parts: a body with the picture and texts, which takes
 * the press, and below it the row of contact buttons, which stays outside the pressable body. The
 * texts come from the entry and are left out when empty, while the map and menu data are handed
 * through from the caller to the buttons. The card keeps no state of its own.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import type { MapRouteParams } from '../../../core/routes';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { ActionSubject } from '../../../ui/buttons/actionSubject';
import { ContactButtons } from '../../../ui/buttons/ContactButtons';
import type { MenuData } from '../../../ui/buttons/MenuButton';
import { CardBody } from '../../../ui/cards/CardBody';
import { CardTitle } from '../../../ui/cards/CardTitle';
import { DirectoryListStyles } from '../../../ui/cards/DirectoryListStyles';
import { LeftBorderCard } from '../../../ui/cards/LeftBorderCard';
import { BrandLineIcon } from '../../../ui/pictures/BrandLineIcon';
import { RemoteImage } from '../../../ui/pictures/RemoteImage';
import type { CmsContact } from './CmsContact';

export interface ContactCardProps {
  /**
   * The entry's coordinates and place ids aren't read here, so a caller that wants the map offered
   * has to pass `mapData` as well.
   */
  data: CmsContact;
  /** What the map is opened with; absent when it doesn't show the entry. */
  mapData?: MapRouteParams;
  /** A restaurant's menus. */
  menuData?: MenuData | null;
  /** They are on their way. */
  isMenuAwaited?: boolean;
  /**
   * Independent of `showArrowIcon`: a card that opens something and should show it needs both.
   */
  onPress?: () => void;
  showArrowIcon?: boolean;
  /**
   * When false, the buttons get no name, though the title still stands on the card and is still
   * the subject of its actions.
   */
  addToContacts?: boolean;
  showBrandLine?: boolean;
  /** Minimum height. */
  size?: number;
}

/**
 * The card's own padding is 0 because the button row brings its own. Under the brand line the
 * column's gap and the line's margin add up: a `margin_s` of 8 leaves 4 above it and 8 below.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    card: { padding: 0 },
    about: { flexGrow: 1, flexDirection: 'row', gap: dimensions.margin_m },
    image: {
      width: dimensions.image_xs,
      height: dimensions.image_xs,
      borderRadius: dimensions.border_radius_small,
    },
    texts: { flex: 1, gap: dimensions.margin_s / 2 },
    line: { marginTop: 0, marginBottom: dimensions.margin_s / 2 },
    text: { ...fonts.regular, color: colors.general_1 },
    information: { ...fonts.small, color: colors.general_2 },
    buttons: { paddingHorizontal: dimensions.margin_s / 2, paddingBottom: dimensions.margin_m },
  });

/** An entry of a directory with the ways to reach it. */
export function ContactCard({
  data,
  mapData,
  menuData,
  isMenuAwaited,
  onPress,
  showArrowIcon = false,
  addToContacts = true,
  showBrandLine = true,
  size,
}: ContactCardProps) {
  const navigation = useNavigation();
  const { dimensions } = useTheme().theme;
  const styles = useStyles(getStyles);
  const list = useStyles(DirectoryListStyles);
  // `subtitle` and `information` serve twice, as texts on the card and as the place and work given
  // to the buttons, so a change to either shows in both.
  const { title, subtitle, image, schedule, additional_information: information, email, phone, link, main } = data;
  // `main` may be a number or a string: 0, null and '' fail the first test, but '0' is truthy and
  // needs the comparison as text. The `!!` before the texts keeps an empty string from being
  // rendered outside a `Text`, which React Native doesn't allow.
  return (
    <LeftBorderCard
      standOutCard={!!main && String(main) !== '0'}
      style={[list.card, { minHeight: size ?? dimensions.card_s }]}
      contentStyle={styles.card}
      testID="contact"
    >
      <CardBody style={styles.about} onPress={onPress}>
        {!!image && <RemoteImage address={image} style={styles.image} />}
        <View style={styles.texts}>
          <CardTitle hasArrow={showArrowIcon}>{title}</CardTitle>
          {showBrandLine && <BrandLineIcon style={styles.line} />}
          {!!subtitle && <Text style={styles.text}>{subtitle}</Text>}
          {!!schedule && <Text style={styles.text}>{`${t('schedule_tag')}: ${schedule}`}</Text>}
          {!!information && <Text style={styles.information}>{information}</Text>}
        </View>
      </CardBody>
      <View style={styles.buttons}>
        <ActionSubject value={title}>
          <ContactButtons
            name={addToContacts ? title : undefined}
            email={email}
            phone={phone}
            link={link}
            place={subtitle}
            work={information}
            mapData={mapData}
            menuData={menuData}
            isMenuAwaited={isMenuAwaited}
            navigation={navigation}
          />
        </ActionSubject>
      </View>
    </LeftBorderCard>
  );
}
