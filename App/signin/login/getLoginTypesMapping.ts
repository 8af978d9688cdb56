/*
 * Turns the app configuration into the list of buttons for the login screen. The university and
 * Dokaro entries are built here, the public profiles are filtered out of PublicRolesMapping, and
 * the returned array fixes the order of them all.
 */
import { isSimpleLoginType } from '../../core/api/authPlatform';
import type { AppConfig } from '../../core/config/appConfig';
import { universityName } from '../../core/config/configSlice';
import { t } from '../../core/i18n/Translator';
import type { RouteName } from '../../core/routes';
import { ScreenCodes } from '../../core/screenCodes';
import type { IconComponent } from '../../core/theme/icon';
import type { Theme } from '../../core/theme/Theme';
import { getParametersUserDefault, PublicRolesMapping, RoleCodes } from '../../core/user/roles';

/** One way in. */
export interface LoginOption {
  title: string;
  icon?: IconComponent;
  /** The university's own sign-in page opens instead of a screen of the app. */
  useSaml?: boolean;
  /**
   * Ignored by the login screen when useSaml is set.
   */
  loginScreen?: RouteName;
  /** The public profile that is signed in. */
  tag?: string;
}

const { dk, userPassLogin } = ScreenCodes.login;

/** The ways in that the university offers, in the order of the login screen. */
export function getLoginTypesMapping(theme: Theme, appConfig: AppConfig): LoginOption[] {
  const { images } = theme;
  const { loginType, loginDk, loginPublicAccess } = appConfig.login ?? {};
  // Only the names of the roles are used, not the values under them: guests: false still yields
  // GUESTS. Upper case makes them comparable with the tags.
  const offered = Object.keys(loginPublicAccess ?? {}).map((role) => role.toUpperCase());
  // A profile needs both its name in the configuration and an account to sign in with.
  const profiles = PublicRolesMapping(theme).filter(
    ({ tag }) => offered.includes(tag) && getParametersUserDefault(tag, appConfig),
  );
  // With this type the university's entry is left out and Dokaro's is added even if loginDk isn't
  // set, so the list is never empty.
  const isOnlyDokaro = loginType === 'dk';

  const university: LoginOption = {
    title: t('login_user_pass_button_label', { university: universityName(appConfig) }),
    icon: images.whiteboard,
    useSaml: !isSimpleLoginType(appConfig),
    loginScreen: userPassLogin,
  };
  const dokaro: LoginOption = {
    title: t('login_user_account_dokaro_label'),
    icon: images.titulo,
    loginScreen: dk.DKCheckCode,
  };
  // Community stands before Dokaro and the other profiles after it, which is why the profiles are
  // filtered twice; each one lands in exactly one of the two groups.
  return [
    ...(isOnlyDokaro ? [] : [university]),
    ...profiles.filter(({ tag }) => tag === RoleCodes.community),
    ...(loginDk || isOnlyDokaro ? [dokaro] : []),
    ...profiles.filter(({ tag }) => tag !== RoleCodes.community),
  ];
}
