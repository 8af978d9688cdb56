/*
 * Builds the view of one place on the map, leaving out the parts for which the place has no data.
 * `DefaultModal` hands the same `data` to the sections, the contact buttons and the button that
 * leads on. Menus and notice groups can arrive after the rest: undefined marks one that is still
 * awaited, and a placeholder stands for it. Moves to another marker or screen go through the
 * callbacks in `PlaceProps`.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import type { RouteParameters } from '../../../core/routes';
import { ScreenCodes } from '../../../core/screenCodes';
import { useAppSelector } from '../../../core/store/hooks';
import { accentColor } from '../../../core/theme/readableColor';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { FullButton } from '../../../ui/buttons/FullButton';
import { GoogleMapsButton } from '../../../ui/buttons/GoogleMapsButton';
import { LinkButton } from '../../../ui/buttons/LinkButton';
import { PhoneButton } from '../../../ui/buttons/PhoneButton';
import { ShareButton } from '../../../ui/buttons/ShareButton';
import { IconTextItem } from '../../../ui/cards/IconTextItem';
import { openOutside } from '../../../ui/openOutside';
import { BrandLineIcon } from '../../../ui/pictures/BrandLineIcon';
import { MapModalImages } from '../../../ui/pictures/MapModalImages';
import { BasicPlaceholder } from '../../../ui/placeholders/BasicPlaceholder';
import { ButtonPlaceholder } from '../../../ui/placeholders/ButtonPlaceholder';
import { HtmlView } from '../../../ui/texts/HtmlView';
import type { MarkerDetail } from '../MapApi';
import { getMapModalMapping } from '../mapModalMappings';
import { pointOf } from '../mapPoints';
import { MapModalNotices, type NavigateToMarker } from './MapModalNotices';

type Screen = 'EVENTS_DTL' | 'RES_MENU';
/**
 * The mapped type makes one tuple per screen and the index joins them into a union, so each name
 * is checked against its own parameters: `'RES_MENU'` cannot be called with parameters that fit
 * only `'EVENTS_DTL'`.
 */
export type NavigateToScreen = (
  ...screen: { [Name in Screen]: [name: Name, params: RouteParameters[Name]] }[Screen]
) => void;

export interface PlaceProps {
  data: MarkerDetail;
  /**
   * Called with the kind and id of the target, then longitude before latitude; `EventModal` adds
   * the start of the chosen date.
   */
  navigateToMarker: NavigateToMarker;
  navigateToScreen: NavigateToScreen;
  /** Leaves the place alone with the map. */
  showOnMap?: () => void;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    place: { gap: dimensions.margin_m },
    title: { ...fonts.title, color: colors.general_1 },
    line: { marginBottom: 0 },
    sections: { gap: dimensions.margin_s },
    buttons: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: dimensions.margin_l },
    share: { width: dimensions.icon_size, height: dimensions.icon_size },
    awaited: { minHeight: dimensions.margin_xxl },
    description: { ...fonts.regular, lineHeight: dimensions.margin_l, color: colors.general_1 },
    images: { marginHorizontal: 0 },
  });

function MapModalSections({ data }: { data: MarkerDetail }) {
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const { address, schedule, space, collective, room_type } = data;
  // `space` wins over `collective`, as the two share a row. A label is added only when there is a
  // value behind it; otherwise the label alone would count as text and survive the filter.
  const rows = [
    { icon: images.location, text: address },
    { icon: images.clock, text: schedule },
    { icon: images.users, text: space || (collective && `${t('technological_colective')} ${collective}`) },
    { icon: images.box, text: room_type && `${t('technological_room_type')} ${room_type}` },
  ].filter(({ text }) => text);
  // Returning null rather than an empty View matters, since the parent's `gap` would still set
  // space around an empty one.
  if (!rows.length) return null;
  return (
    <View style={styles.sections} testID="mapModalSections">
      {rows.map((row, index) => (
        <IconTextItem key={index} {...row} />
      ))}
    </View>
  );
}

function MapModalButtons({ data }: { data: MarkerDetail }) {
  const styles = useStyles(getStyles);
  const accent = useStyles(accentColor);
  const { link, phone } = data;
  const point = pointOf(data);
  // The map and share buttons need a point, the others only their own field, so a place with just
  // a phone number still gets a row with one button.
  if (!point && !link && !phone) return null;
  return (
    <View style={styles.buttons} testID="MapModalButtons">
      {point && (
        <>
          <GoogleMapsButton {...point} />
          <ShareButton
            data={`https://www.google.com/maps/dir//${point.latitude},${point.longitude}`}
            color={accent}
            style={styles.share}
          />
        </>
      )}
      {!!link && <LinkButton link={link} />}
      {!!phone && <PhoneButton phone={phone} />}
    </View>
  );
}

/** The button that leads on from the place, to where its kind says. */
function DetailButton({ data, navigateToMarker, navigateToScreen }: PlaceProps) {
  const styles = useStyles(getStyles);
  const entries = useAppSelector((state) => state.webview.webviewScreensFlat);
  const { entity, nid, longitude, latitude, entity_relation, relation_id, transport_id, menus } = data;
  const title = getMapModalMapping().find(({ key }) => key === entity)?.buttonTitle;
  // Splitting off the first menu makes `moreMenus.length` mean "more than one". Menus A and B give
  // `menu` A and `moreMenus` with B; null or undefined gives no menu and an empty list.
  const [menu, ...moreMenus] = menus ?? [];
  // The PDF comes first; `||` also passes over an empty string to reach the link.
  const menuLink = menu?.file_pdf || menu?.link_menu;
  // The relation is required for every kind, even for events and restaurants, whose press does not
  // use it.
  if (!title || !entity_relation || !relation_id) return null;
  // Only undefined means that the menus are on their way. Null is an answer without menus, and
  // falls through to the next check, which hides the button.
  if (entity === 'restaurant' && menus === undefined) return <ButtonPlaceholder hasLabel style={styles.awaited} />;
  // A single menu with neither file nor link leads nowhere. Two or more keep the button even if
  // the first has none, since the menu screen receives them all.
  if (entity === 'restaurant' && !menuLink && !moreMenus.length) return null;

  const { events, restaurants } = ScreenCodes.services;
  // Gives undefined while the entries are missing or hold no such key, and the screen is then
  // opened without one.
  const entryOf = (name: string) => entries?.find(({ key }) => key === name);
  // The order of the branches matters: events and transport notices leave first, then every other
  // kind except restaurants goes to its related marker. The last two are thus for restaurants
  // alone: several menus open the menu screen, a single one opens outside the app.
  const press = () => {
    if (entity === 'event') navigateToScreen('EVENTS_DTL', { id: nid ?? '', webview: entryOf(events.main) });
    else if (entity === 'transportnotice') navigateToMarker('transport', transport_id, longitude, latitude);
    else if (entity !== 'restaurant') navigateToMarker(entity_relation, relation_id, longitude, latitude);
    else if (moreMenus.length) navigateToScreen('RES_MENU', { menus, webview: entryOf(restaurants.main) });
    else if (menuLink) openOutside(menuLink);
  };
  return <FullButton title={title} onPress={press} />;
}

/**
 * In milliseconds, from the moment the wait is first drawn. Notices that arrive after 300 show no
 * placeholder; if they take 800, it is seen for the last 300.
 */
const MOMENT = 500;

/** Few places have notices: only when these take their time does a line tell that more may come. */
function AwaitedNotices() {
  const [isLate, setIsLate] = useState(false);
  // The empty dependency list starts one timer per mount. When the last group arrives first, the
  // component is removed and the cleanup cancels the timer, so no state is set afterwards.
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), MOMENT);
    return () => clearTimeout(timer);
  }, []);
  return isLate && <BasicPlaceholder small />;
}

/** All that there is to say about one place. */
export function DefaultModal(props: PlaceProps) {
  const { data, navigateToMarker } = props;
  const styles = useStyles(getStyles);
  // Groups that have arrived are shown without waiting for the others: of a received group and an
  // undefined one, the first is listed and `AwaitedNotices` stands below it. With no `notices` at
  // all, neither appears.
  const notices = data.notices?.filter((group) => group !== undefined);
  // An empty `description` also gives way to `field_description`. Only Wi-Fi text is rendered as
  // HTML below; in any other kind, tags would appear as written.
  const description = data.description || data.field_description;
  return (
    <View style={styles.place} testID="defaultModal">
      <View testID="mapModalHeader">
        <Text style={styles.title} accessibilityRole="header">
          {data.title}
        </Text>
        <BrandLineIcon style={styles.line} />
      </View>
      <MapModalSections data={data} />
      <MapModalButtons data={data} />
      <DetailButton {...props} />
      {!!description &&
        (data.entity === 'wifi' ? (
          <HtmlView data={description} />
        ) : (
          <Text style={styles.description} testID="mapModalDescription">
            {description}
          </Text>
        ))}
      {!!notices?.length && <MapModalNotices notices={notices} navigateToMarker={navigateToMarker} />}
      {data.notices?.includes(undefined) && <AwaitedNotices />}
      <MapModalImages images={data.photography} style={styles.images} />
    </View>
  );
}
