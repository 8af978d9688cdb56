/*
 * Builds the list of shortcuts, each with a title, an icon name and a target route. It is a
 * function and not a constant so that t runs on each call, not once when the module loads.
 */
import type { IconName } from '../../Assets/images';
import { t } from '../../core/i18n/Translator';
import type { RouteName } from '../../core/routes';
import { ScreenCodes } from '../../core/screenCodes';

export interface FooterShortcut {
  title: string;
  iconName: IconName;
  screen: RouteName;
}

/** The shortcuts at the foot of the menu, titled in the current language. */
export const getMenuFooterMapping = (): FooterShortcut[] => [
  { title: t('settings_title'), iconName: 'settings', screen: ScreenCodes.core.settings },
  { title: t('utility_menu_title'), iconName: 'utilities', screen: ScreenCodes.services.utilities },
  { title: t('help_menu_title'), iconName: 'help', screen: ScreenCodes.core.help },
];
