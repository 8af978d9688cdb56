/*
 * Lists the screens and actions that the app knows without asking the back end, each as a screen
 * code with its title and image, and apart from them the images for services in the tab bar. The
 * first list is built by a function because its titles depend on the language: each call gives new
 * records, and a result that is kept also keeps the titles of the language it was built in. The
 * images depend on no language, so they are one constant.
 */
import type { IconName } from '../../Assets/images';
import { BuildConfig } from '../../platform/BuildConfig';
import { t } from '../i18n/Translator';
import { ScreenCodes } from '../screenCodes';
import type { ScreenEntry } from './webviewSlice';

/**
 * Stricter than ScreenEntry: the key is required, and the image has to be one of the known names.
 * The entries below set no webviewScreen, so navigateWebview opens them by their key.
 */
interface AppEntry extends ScreenEntry {
  key: string;
  /**
   * May be missing: the university entry has a key alone, so whoever draws the list must cope with
   * an entry without image and title.
   */
  iconName?: IconName;
}

/**
 * Both lists take their keys from these groups. Codes such as services.ra and services.cduCard
 * stand in both, and reading them from one place keeps them equal.
 */
const { core, dk, login, publicAccess, services, webview } = ScreenCodes;

/** The entries that the app brings itself, titled in the current language. */
export default function LocalScreensMapping(): AppEntry[] {
  // Read at each call. It changes wording and images, never which entries there are or their
  // order: core.home gets the "layers" image and the title home_menu_title_sdk when it is set,
  // else "home" and home_menu_title. The menu entry changes its title only.
  const { SDK } = BuildConfig;
  // Nothing is filtered by role or available screen here; a caller that must hide an entry has to
  // do so itself. An entry is told by its key, not by its image, as "heart", "bell" and "key" each
  // stand at two entries. The four web-view actions have an empty title, which is a text and not a
  // missing one.
  return [
    { key: publicAccess.publicHelp, title: t('public_help_title'), iconName: 'help' },
    { key: publicAccess.publicProfile, title: t('profile_settings_title'), iconName: 'defaultIcon' },
    { key: core.home, title: t(SDK ? 'home_menu_title_sdk' : 'home_menu_title'), iconName: SDK ? 'layers' : 'home' },
    { key: services.ra, title: t('assist_control_view_assistance'), iconName: 'asistencia' },
    { key: services.twitter, title: 'Twitter', iconName: 'twitter' },
    { key: services.newsRSS, title: t('news_tag'), iconName: 'rss' },
    { key: services.utilities, title: t('utility_menu_title'), iconName: 'utilities' },
    { key: services.socialNetworks, title: t('social_header_title'), iconName: 'users' },
    { key: services.birthday.main, title: t('birthday_tag'), iconName: 'defaultIcon' },
    { key: core.help, title: t('help_title'), iconName: 'help' },
    { key: services.notifications, title: t('notifications_screen_title'), iconName: 'bell' },
    { key: services.favorites, title: t('favorites_menu_title'), iconName: 'heart' },
    { key: core.legalNotice, title: t('legal_notice_tag'), iconName: 'defaultIcon' },
    { key: core.menu, title: t(SDK ? 'services_menu_title_sdk' : 'services_menu_title'), iconName: 'menu' },
    { key: webview.actions.back, title: '', iconName: 'chevronLeft' },
    { key: webview.actions.forward, title: '', iconName: 'chevronRight' },
    { key: webview.actions.refresh, title: '', iconName: 'refreshCw' },
    { key: webview.actions.share, title: '', iconName: 'share' },
    {
      key: services.widgets,
      title: t(SDK ? 'initial_page_settings_title_sdk' : 'initial_page_settings_title'),
      iconName: SDK ? 'homeSdk' : 'home',
    },
    { key: services.favoritesConfig, title: t('favorites_modal_title'), iconName: 'heart' },
    { key: services.notificationsConfig, title: t('notifications_settings_title'), iconName: 'bell' },
    { key: dk.changePassword, title: t('password_settings_title_dk'), iconName: 'key' },
    { key: dk.changeMail, title: t('mail_settings_title'), iconName: 'atSign' },
    { key: services.campus, title: t('campus_settings_title'), iconName: 'installation' },
    { key: core.resetPassword, title: t('password_settings_title'), iconName: 'key' },
    { key: core.privacyPolicy, title: t('privacy_policy_title'), iconName: 'fileText' },
    { key: core.termsAndConditions, title: t('terms_and_conditions_title'), iconName: 'alert' },
    { key: core.settings, title: t('settings_title'), iconName: 'settings' },
    { key: services.cduCard, title: t('cdu_card_title'), iconName: 'universityCard' },
    { key: login.logoutButton, title: t('logout_settings_title'), iconName: 'power' },
    { key: core.rolesConfig, title: t('roles_config_title'), iconName: 'grid' },
    { key: core.accesibility, title: t('accesibility_tag'), iconName: 'accessibility_2' },
    { key: services.university },
  ];
}

/** The images of services that can stand in the bottom tab bar; they win over those of the back end. */
export const ServicesMenuMapping: readonly { key: string; iconName: IconName }[] = [
  { key: services.map, iconName: 'map' },
  { key: services.ra, iconName: 'asistencia' },
  { key: services.cduCard, iconName: 'universityCard' },
  { key: services.virtualCard, iconName: 'universityCard' },
  { key: services.virtualCardCms, iconName: 'universityCard' },
  { key: services.academicOffer, iconName: 'bookOpen' },
];
