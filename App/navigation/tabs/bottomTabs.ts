import { type Images, isIconName } from '../../Assets/images';
import type { AppConfig } from '../../core/config/appConfig';
import type { PublicContact } from '../../core/config/ContactsApi';
import { t } from '../../core/i18n/Translator';
import LocalScreensMapping, { ServicesMenuMapping } from '../../core/menu/localScreens';
import type { MenuEntry, ScreenEntry } from '../../core/menu/webviewSlice';
import { ScreenCodes } from '../../core/screenCodes';
import type { IconComponent } from '../../core/theme/icon';
import { RoleCodes } from '../../core/user/roles';
import { BuildConfig } from '../../platform/BuildConfig';

export interface GeneralTab extends ScreenEntry {
  key: string;
  icon?: IconComponent;
  /** The drawing for the tab on show; a tab without one keeps its place and isn't rendered. */
  iconActive?: IconComponent;
}

export interface PublicTab {
  key?: string;
  title: string;
  isPhoneButton?: boolean;
  isWhatsapp?: boolean;
}

const { academicOffer, cduCard, favorites, map, notifications, ra, virtualCard, virtualCardCms } = ScreenCodes.services;
const { home, menu } = ScreenCodes.core;

const imageOf = (images: Images, name: string) => (isIconName(name) ? images[name] : undefined);

/** The tabs of a person with an account and of a guest: home, what their menu makes most useful, and the menu. */
export function getBottomTabs(
  isGuest: boolean,
  webviewScreensFlat: readonly MenuEntry[] | null,
  availableScreens: readonly string[] | null,
  images: Images,
): GeneralTab[] {
  const isInMenu = (key: string) => webviewScreensFlat?.some((entry) => entry.key === key) ?? false;
  const isAvailable = (key: string) => availableScreens?.includes(key) ?? false;

  const hasCardAndAttendance = isAvailable(cduCard) && isInMenu(cduCard) && isInMenu(ra);
  const services = BuildConfig.SDK ? [map] : [cduCard, ra, virtualCard, virtualCardCms, map];
  const fourth = isGuest
    ? isAvailable(academicOffer) && isInMenu(academicOffer) && academicOffer
    : isAvailable(notifications) && notifications;
  const keys = [home, services.find(isInMenu), hasCardAndAttendance ? ra : favorites, fourth, menu];

  const ownEntries: readonly ScreenEntry[] = [...ServicesMenuMapping, ...LocalScreensMapping()];
  return keys.flatMap((key) => {
    if (!key) return [];
    const entry = webviewScreensFlat?.find((candidate) => candidate.key === key);
    const own = (entry ? ServicesMenuMapping : ownEntries).find((candidate) => candidate.key === key);
    if (!entry && !own) return [];
    const { iconName = '', ...rest } = { ...entry, ...own };
    return {
      ...rest,
      key,
      iconName,
      icon: imageOf(images, iconName),
      iconActive: imageOf(images, `${iconName}Active`),
    };
  });
}

const NINE_DIGITS = /^(\d{2})(\d{3})(\d{2})(\d{2})$/;

/** The number in groups behind its country code; null when it isn't of nine digits. */
export function formatPhone(telephone?: string, prefix?: string): string | null {
  const groups = telephone?.trim().match(NINE_DIGITS)?.slice(1);
  return groups && prefix ? [`+${prefix}`, ...groups].join(' ') : null;
}

/** The number for WhatsApp, to which one without its country code is that of a stranger in another country. */
function withCountryCode(telephone: string, prefix?: string): string {
  const number = telephone.replace(/^00/, '+');
  const digits = number.replace(/\D/g, '');
  // Hardly any number is that long without its code.
  const hasCode = number.startsWith('+') || (!!prefix && digits.length > 10 && digits.startsWith(prefix));
  return !prefix || !number || hasCode ? number : `+${prefix} ${number.replace(/^0/, '')}`;
}

/** The buttons of a visitor with a public profile: help, and the university's number for the profile. */
export function getPublicBottomTabs(
  publicRol: string | null,
  publicContactData: PublicContact | null,
  appConfig: AppConfig | null,
): PublicTab[] {
  const hasHelp = publicRol !== RoleCodes.community || appConfig?.publicAccessConf?.showCommunityHelp;
  const { telephone, prefix, ...contact } = publicContactData ?? {};
  const isWhatsapp = contact.isWhatsapp === 'true';
  const number = String(telephone ?? '').trim();
  const phone = formatPhone(number, prefix) ?? (isWhatsapp ? withCountryCode(number, prefix) : number);
  return [
    ...(hasHelp ? [{ key: ScreenCodes.publicAccess.publicHelp, title: t('public_help_title') }] : []),
    ...(phone ? [{ title: phone, isPhoneButton: true, isWhatsapp }] : []),
  ];
}
