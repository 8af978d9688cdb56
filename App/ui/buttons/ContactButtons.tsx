/*
 * Lays out one contact's actions in a row with two groups: adding to the contacts on the left, and
 * the map, email, link, phone and menu buttons on the right. A button appears only when its own
 * datum is present, so an empty contact leaves two empty groups. The buttons do their own opening,
 * except the link, whose press is replaced here when the user may reach the in-app web screen.
 * While the menus are still unknown, a placeholder can stand in the menu button's place.
 */
import { View } from 'react-native';
import type { ScreenOpener } from '../../core/menu/navigateWebview';
import { useOpenEntry } from '../../core/menu/useOpenEntry';
import { ScreenCodes } from '../../core/screenCodes';
import { useAppSelector } from '../../core/store/hooks';
import { useStyles } from '../../core/theme/useStyles';
import { ButtonPlaceholder } from '../placeholders/ButtonPlaceholder';
import { AddToContactsButton } from './AddToContactsButton';
import { ContactButtonsStyles } from './ContactButtonsStyles';
import { EmailButton } from './EmailButton';
import { LinkButton } from './LinkButton';
import { MapButton } from './MapButton';
import { MenuButton, type MenuData } from './MenuButton';
import { PhoneButton } from './PhoneButton';

export interface ContactButtonsProps {
  name?: string | null;
  email?: string | null;
  phone?: string | null;
  link?: string | null;
  place?: string | null;
  work?: string | null;
  mapData?: object | null;
  menuData?: MenuData | null;
  /** It isn't known yet whether there are menus. */
  isMenuAwaited?: boolean;
  navigation?: ScreenOpener;
  /** Closes the sheet that holds the row, when its link is touched. */
  onCloseModal?: () => void;
}

export function ContactButtons({
  name,
  email,
  phone,
  link,
  place,
  work,
  mapData,
  menuData,
  isMenuAwaited,
  navigation,
  onCloseModal,
}: ContactButtonsProps) {
  const styles = useStyles(ContactButtonsStyles);
  const openEntry = useOpenEntry(navigation);
  const webviewScreen = ScreenCodes.webview.linkChild;
  // With this screen among the user's available ones the link opens inside the app. Otherwise
  // `onPress` stays undefined, and LinkButton falls back to opening the address outside.
  const opensInApp = useAppSelector(({ user }) => !!user.availableScreens?.includes(webviewScreen));
  const openInApp = () => openEntry({ webviewScreen, url: link ?? undefined, title: null });
  // An absent count still shows the button, since only a known zero hides it: 0 and '0' both
  // become 0 and hide it, while null, 3 or '3' show it.
  const hasMenus = menuData && (menuData.count == null || Number(menuData.count) !== 0);
  return (
    <View style={styles.container} testID="ContactButtons">
      <View style={styles.buttonsGroup}>
        {!!name && !!(phone || email || link) && (
          <AddToContactsButton {...{ name, email, phone, place, work }} style={styles.button} />
        )}
      </View>
      <View style={styles.buttonsGroup}>
        {mapData && <MapButton data={mapData} navigation={navigation} style={styles.button} />}
        {!!email && <EmailButton email={email} style={styles.button} />}
        {!!link && (
          <LinkButton
            link={link}
            onPress={opensInApp ? openInApp : undefined}
            onPressOut={onCloseModal}
            style={styles.button}
          />
        )}
        {!!phone && <PhoneButton phone={phone} style={styles.button} />}
        {isMenuAwaited && <ButtonPlaceholder style={styles.button} />}
        {hasMenus && (
          <MenuButton
            data={menuData}
            screen={ScreenCodes.services.restaurants.detail}
            navigation={navigation}
            style={styles.button}
          />
        )}
      </View>
    </View>
  );
}
