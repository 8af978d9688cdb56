/*
 * Builds the list that a settings screen shows, from key to finished entry. Fixed lists of screen
 * codes set the order; the caller's available screens and two build flags thin them out, and the
 * survivors are looked up in the app's own local entries. Titles are translated during the call,
 * so a new language shows after calling again.
 */
import { t } from '../../core/i18n/Translator';
import LocalScreensMapping from '../../core/menu/localScreens';
import type { ScreenEntry } from '../../core/menu/webviewSlice';
import { ScreenCodes } from '../../core/screenCodes';
import { BuildConfig } from '../../platform/BuildConfig';
import { hasNotificationSettings } from '../../platform/push';

interface SettingsSection {
  title: string;
  items: ScreenEntry[];
}

/**
 * Destructured once, so the keys held back in HOSTS_OWN and those listed in the sections below
 * come from the same codes.
 */
const { core, dk, login, services } = ScreenCodes;

/** The host app sees to these itself. */
const HOSTS_OWN: readonly string[] = [services.notificationsConfig, core.rolesConfig, login.logoutButton];

/** The parts of the settings with the entries that the person may open; a part without any is left out. */
export function getSettingsSections(availableScreens: readonly string[]): SettingsSection[] {
  const entries = LocalScreensMapping();
  // Output follows the order of `keys`, not that of `availableScreens`. A key without a local
  // entry yields an empty array, which flatMap drops, so no undefined item gets through. In an SDK
  // build, available changePassword and logoutButton leave changePassword alone.
  const section = (title: string, keys: readonly string[]): SettingsSection => ({
    title,
    items: keys
      .filter((key) => availableScreens.includes(key) && !(BuildConfig.SDK && HOSTS_OWN.includes(key)))
      .filter((key) => hasNotificationSettings || key !== services.notificationsConfig)
      .flatMap((key) => entries.find((entry) => entry.key === key) ?? []),
  });
  return [
    section(t('profile_settings_title'), [
      services.widgets,
      services.favoritesConfig,
      services.notificationsConfig,
      services.campus,
      core.rolesConfig,
    ]),
    section(t('security_settings_title'), [dk.changePassword, dk.changeMail, login.logoutButton]),
    section(t(BuildConfig.SDK ? 'privacy_settings_title' : 'app_settings_title'), [
      core.privacyPolicy,
      core.termsAndConditions,
      core.accesibility,
      services.birthday.main,
    ]),
  ].filter(({ items }) => items.length > 0);
}
