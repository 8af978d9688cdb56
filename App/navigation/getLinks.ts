import {
  findFocusedRoute,
  getStateFromPath,
  type LinkingOptions,
  type NavigatorScreenParams,
  type ParamListBase,
} from '@react-navigation/native';
import { Platform } from 'react-native';
import { appScreen, ScreenCodes } from '../core/screenCodes';
import { currentState } from '../core/store/storeAccess';
import { BuildConfig } from '../platform/BuildConfig';
import { onLink, takeLaunchLink } from '../platform/links';

const { core, login, services } = ScreenCodes;

const numberedPath = (path: string) => ({ path: `${path}/:id(\\d+)`, parse: { id: Number } });
const anyPath = { path: '*', alias: [''] };

export type LinkedRoutes = { APP: NavigatorScreenParams<ParamListBase>; LOGIN: undefined; TERMS: undefined };

const withoutSlashes = (path = '') => path.replace(/^\/+|\/*(\?.*)?$/g, '');

/**
 * A browser has an address also when no link was followed: the page's own one, and those that the sign-in comes back
 * to, start the app as ever. A link leaves the address once it is opened, or it would be opened again whenever the
 * navigators are built anew.
 */
const inBrowser: Partial<LinkingOptions<LinkedRoutes>> = {
  getStateFromPath(path, options) {
    const starts = ['', BuildConfig.SAML_REDIRECT, BuildConfig.SAML_LOGOUT].map(withoutSlashes);
    if (starts.includes(withoutSlashes(path))) return undefined;
    const state = getStateFromPath(path, options);
    const route = state && findFocusedRoute(state);
    if (route) delete route.path;
    return state;
  },
  getPathFromState: () => '/',
};

/** A start that doesn't end in the app chooses its first screen itself: the first steps are due, or it has failed. */
const withoutLaunchLink: Partial<LinkingOptions<LinkedRoutes>> =
  Platform.OS === 'web'
    ? { ...inBrowser, getStateFromPath: () => undefined }
    : { getInitialURL: () => takeLaunchLink().then(() => null) };

const onPhone: Partial<LinkingOptions<LinkedRoutes>> = {
  getInitialURL: takeLaunchLink,
  subscribe: (open) =>
    onLink((link) => {
      // An open sheet would lie over the screen.
      currentState().config.modalRef?.current?.goBack(false);
      open(link);
    }),
};

const withLaunchLink = Platform.OS === 'web' ? inBrowser : onPhone;

function linkedScreens(loginCompleted: boolean, termsAccepted: boolean) {
  if (!loginCompleted) return { [login.login]: anyPath };
  if (!termsAccepted) return { [core.termsAndConditions]: anyPath };
  return {
    [appScreen]: {
      screens: {
        ...(!BuildConfig.HUAWEI && { [services.map]: 'map' }),
        [services.news.detail]: numberedPath('news'),
        [services.events.detail]: numberedPath('events'),
        [services.universityCard]: 'universitycard',
        [core.home]: anyPath,
      },
    },
  };
}

/** Which screen a link opens. Until the person is in, and has accepted the terms, none leads past the way there. */
export function getLinks(loginCompleted: boolean, termsAccepted = true): LinkingOptions<LinkedRoutes> {
  return {
    prefixes: [Platform.OS === 'ios' ? `${BuildConfig.APP_DOMAIN}://` : `https://${BuildConfig.APP_DOMAIN}`],
    config: { screens: linkedScreens(loginCompleted, termsAccepted) },
    ...(loginCompleted ? withLaunchLink : withoutLaunchLink),
  };
}
