import type { AppConfig } from '../../core/config/appConfig';
import { getTheme } from '../../core/theme/Theme';
import { getLoginTypesMapping } from './getLoginTypesMapping';

jest.mock('../../core/api/authPlatform', () => ({
  isSimpleLoginType: ({ login }: AppConfig) => !/saml|hosted_ui/.test(login?.loginType ?? ''),
}));

test.each<[string, AppConfig['login'], string[]]>([
  ['nothing configured', undefined, ['LOGIN_UNIVERSITY']],
  ['a sign-in page of its own', { loginType: 'saml' }, ['page']],
  ['only the Dokaro account', { loginType: 'dk' }, ['LOGIN_DK_CODE']],
  [
    'public profiles, whatever stands under their names',
    { loginDk: true, loginPublicAccess: { guests: false, staff: true, over50: 1, community: null } },
    ['LOGIN_UNIVERSITY', 'COMMUNITY', 'LOGIN_DK_CODE', 'OVER50', 'GUESTS'],
  ],
])('ways in: %s', (_name, login, expected) => {
  const options = getLoginTypesMapping(getTheme(false), { login });
  expect(options.map(({ useSaml, loginScreen, tag }) => (useSaml ? 'page' : (loginScreen ?? tag)))).toEqual(expected);
});
