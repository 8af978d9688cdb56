/*
 * Checks which ways in a login configuration produces and in which order, by reducing each option
 * to one word.
 */
import type { AppConfig } from '../../core/config/appConfig';
import { getTheme } from '../../core/theme/Theme';
import { getLoginTypesMapping } from './getLoginTypesMapping';

// Stands for the real check with a plain rule: a type containing saml or hosted_ui isn't simple,
// while a missing one is.
jest.mock('../../core/api/authPlatform', () => ({
  isSimpleLoginType: ({ login }: AppConfig) => !/saml|hosted_ui/.test(login?.loginType ?? ''),
}));

// In the last case guests is false and still appears, as only the names count. Staff and alumni
// have no user name below and stay out, and COMMUNITY moves ahead of the Dokaro entry.
test.each<[string, AppConfig['login'], string[]]>([
  ['nothing configured', undefined, ['LOGIN_UNIVERSITY']],
  ['a sign-in page of its own', { loginType: 'saml' }, ['page']],
  ['only the Dokaro account', { loginType: 'dk' }, ['LOGIN_DK_CODE']],
  [
    'public profiles that have an account, whatever stands under their names',
    { loginDk: true, loginPublicAccess: { guests: false, staff: true, over50: 1, community: null, alumni: true } },
    ['LOGIN_UNIVERSITY', 'COMMUNITY', 'LOGIN_DK_CODE', 'OVER50', 'GUESTS'],
  ],
])('ways in: %s', (_name, login, expected) => {
  const publicAccessAuth = { guestUserName: 'guests', over50UserName: 'over50', communityUserName: 'community' };
  const options = getLoginTypesMapping(getTheme(false), { login, publicAccessAuth });
  // Looks at useSaml first, as the login screen does, because that option has a loginScreen as
  // well.
  expect(options.map(({ useSaml, loginScreen, tag }) => (useSaml ? 'page' : (loginScreen ?? tag)))).toEqual(expected);
});
