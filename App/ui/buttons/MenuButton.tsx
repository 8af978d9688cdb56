/*
 * Opens a restaurant's menus from one button: a single menu goes straight to its document or page,
 * and other counts lead to the screen that lists them.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { t } from '../../core/i18n/Translator';
import type { ScreenOpener } from '../../core/menu/navigateWebview';
import type { RestaurantMenu } from '../../core/routes';
import { useTheme } from '../../core/theme/ThemeProvider';
import { openOutside } from '../openOutside';
import { Button } from './Button';

/** A restaurant's menus. */
export interface MenuData {
  count?: number | string | null;
  menus?: RestaurantMenu[] | null;
}

export interface MenuButtonProps {
  data: MenuData;
  /** The screen that lists several menus. */
  screen: 'RES_MENU';
  navigation?: ScreenOpener;
  style?: StyleProp<ViewStyle>;
}

export function MenuButton({ data: { count, menus }, screen, navigation, style }: MenuButtonProps) {
  const { images } = useTheme().theme;
  const open = () => {
    // The count may be text, so '1' also counts as one. An absent count becomes 0 or NaN, and
    // therefore leads to the list.
    if (Number(count) !== 1) {
      navigation?.navigate(screen, { menus });
      return;
    }
    // The PDF goes first, and `||` lets an empty one fall through to the link. With neither, the
    // press does nothing.
    const address = menus?.[0]?.file_pdf || menus?.[0]?.link_menu;
    if (address) openOutside(address);
  };
  return <Button icon={images.restaurants} action={t('contact_buttons_menu')} onPress={open} style={style} />;
}
