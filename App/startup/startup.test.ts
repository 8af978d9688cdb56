/*
 * Checks two gates of the start: whether the installed version is too old for the required one,
 * and whether launch parameters are accepted. Device info and crash reports are mocked, so each
 * case sets the installed version itself and reads the reported problem from the recorder.
 */
import type { InitialParams } from '../core/initialParams';
import { recordError } from '../platform/crashReports';
import { appVersion } from '../platform/deviceInfo';
import { checkSdkParams } from './checkSdkParams';
import { isObsoleVersion } from './loginCheck';

jest.mock('../platform/deviceInfo', () => ({ appVersion: jest.fn() }));
jest.mock('../platform/crashReports', () => ({ recordError: jest.fn(), log: jest.fn() }));

// Parts compare as numbers, not as text: 25.10.0 is newer than 25.3.101 because 10 > 3. A part
// left out counts as zero, so 25.3 equals 25.3.0, and no required version means never obsolete.
test.each([
  ['25.3.101', '25.3.101', false],
  ['25.3.101', '25.10.0', false],
  ['25.10.0', '25.3.101', true],
  ['26', '25.9.9', true],
  ['25.3', '25.3.0', false],
  [undefined, '1.0.0', false],
])('required %s, installed %s: obsolete %s', (versionRequired, installed, obsolete) => {
  jest.mocked(appVersion).mockReturnValue(installed);
  expect(isObsoleVersion({ identifiers: { versionRequired } })).toBe(obsolete);
});

const complete: InitialParams = {
  SIGNIN_KEY: 'k',
  SIGNIN_SECRET: 's',
  MODULO: 'QUMO',
  LANG: 'es-ES',
  USER_JWE: 'token',
};

test.each<[string, InitialParams, string | undefined]>([
  ['everything', complete, undefined],
  ['the account module without a user token', { ...complete, MODULO: 'DK', USER_JWE: undefined }, undefined],
  ['no user token', { ...complete, USER_JWE: '' }, "'USER_JWE' not found"],
  ['another module', { ...complete, MODULO: 'qumo' }, "'MODULO' is invalid"],
  [
    'neither key nor language',
    { ...complete, SIGNIN_KEY: undefined, LANG: '' },
    "'SIGNIN_KEY' not found, 'LANG' not found",
  ],
])('launch parameters with %s', async (_case, params, problem) => {
  const log = jest.spyOn(console, 'log').mockImplementation(() => undefined);
  // Forgets the calls of earlier cases, so that the last call read below belongs to this one.
  jest.mocked(recordError).mockClear();
  const accepted = await checkSdkParams(params).then(
    () => true,
    () => false,
  );
  expect(accepted).toBe(problem === undefined);
  if (problem)
    expect(String(jest.mocked(recordError).mock.lastCall?.[0])).toContain(`[QUMO ERROR InvalidParams] ${problem}`);
  // The user token of the complete parameters must not reach the console.
  expect(JSON.stringify(log.mock.calls)).not.toContain('token');
});
