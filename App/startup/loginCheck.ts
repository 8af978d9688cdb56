import type { AppConfig } from '../core/config/appConfig';
import ConfigActions from '../core/config/configSlice';
import type { MenuArea } from '../core/menu/webviewSlice';
import { ScreenCodes } from '../core/screenCodes';
import type { AppDispatch } from '../core/store/hooks';
import type { Theme } from '../core/theme/Theme';
import UserActions from '../core/user/userSlice';
import { BuildConfig } from '../platform/BuildConfig';
import { appVersion } from '../platform/deviceInfo';
import { DevicePreferences } from '../platform/preferences';

export interface LoginCheck {
  isDkModule: boolean;
  theme: Theme;
  isDark: boolean;
  appConfig: AppConfig;
  jweToken?: string;
  /** The person has asked for it after a start that failed. */
  isRetry: boolean;
}

/** Starts the campus and legal check and, beside it, the session check. */
export async function loginCheck(
  dispatch: AppDispatch,
  { isDkModule, theme, isDark, appConfig, jweToken, isRetry }: LoginCheck,
): Promise<void> {
  dispatch(ConfigActions.campusLegalRequest(theme, isDark));
  if (!BuildConfig.SDK) {
    dispatch(UserActions.userRequest(undefined, undefined, undefined, true));
    return;
  }
  if (isDkModule) return;

  const { access_key, username } = appConfig.credentials ?? {};
  const stored = await DevicePreferences.getItem('full_username').catch(() => null);
  const isSameUser = stored?.toLowerCase() === `${access_key}-${username}`.toLowerCase();
  // What has failed may be the stored session itself, while the host's token is good.
  dispatch(
    isSameUser && !isRetry
      ? UserActions.userRequest(undefined, undefined, undefined, true, false, jweToken)
      : UserActions.sdkLoginRequest(jweToken),
  );
}

const partsOf = (version: string) => (version.match(/\d+/g) ?? []).map(Number);

/** Whether the installed version is older than the one that the configuration requires. */
export function isObsoleVersion(appConfig: AppConfig): boolean {
  const required = partsOf(String(appConfig.identifiers?.versionRequired ?? ''));
  const installed = partsOf(appVersion());
  const length = Math.max(required.length, installed.length);
  for (let index = 0; index < length; index += 1) {
    const difference = (required[index] ?? 0) - (installed[index] ?? 0);
    if (difference !== 0) return difference > 0;
  }
  return false;
}

/** The first tab for the menu area that the host app names; absent when it names none. */
export function areaScreen(area: string | undefined, menuData: readonly MenuArea[] | null | undefined) {
  if (!BuildConfig.SDK || !menuData || !area) return undefined;
  const section = menuData.find(({ label }) => label === area);
  return section
    ? { screen: ScreenCodes.core.menuDetail, section }
    : { screen: ScreenCodes.core.sdkServicesNotFound, section: undefined };
}
