/*
 * Checks which text the log functions hand to the crash reporter and the console, with spies in
 * place of both.
 */
import { BuildConfig } from '../platform/BuildConfig';
import * as crashReports from '../platform/crashReports';
import { noteFailedCall } from './api/failure';
import { errorLog, infoLog, serviceErrorLog } from './logs';

afterEach(() => {
  // Also puts back BuildConfig.HUAWEI, which would otherwise stay true for the tests that follow.
  jest.restoreAllMocks();
});

test('an error is recorded with its tag, at most 1000 characters long', () => {
  const recordError = jest.spyOn(crashReports, 'recordError').mockReturnValue(undefined);
  errorLog('Tag', 'x'.repeat(2000));
  // When nothing was recorded, the empty Error makes the length check fail in place of the
  // destructuring.
  const { message, name } = recordError.mock.calls[0]?.[0] ?? new Error();
  // The limit covers the prefix and the text together, as the cut is made after they are joined.
  expect(message).toHaveLength(1000);
  expect(message.startsWith('[QUMO ERROR Tag] x')).toBe(true);
  expect(name).toBe(message);
});

test('a build without the crash reporter sends it nothing', () => {
  const recordError = jest.spyOn(crashReports, 'recordError');
  const log = jest.spyOn(crashReports, 'log');
  jest.replaceProperty(BuildConfig, 'HUAWEI', true);
  errorLog('Tag', 'text');
  infoLog('text');
  expect(recordError).not.toHaveBeenCalled();
  expect(log).not.toHaveBeenCalled();
});

test('a failed call is told without keys, tokens, headers and body', () => {
  const print = jest.spyOn(console, 'log').mockReturnValue(undefined);
  const error = Object.assign(
    new Error('No answer of https://api.example.org/cms/news?secret_key=abc for eyJhbGciOi.eyJzdWIi.c2ln'),
    { response: { statusCode: 403, headers: { authorization: 'abc' }, body: 'abc' } },
  );
  // The call has to be noted on the error first: serviceErrorLog is given the error alone and
  // takes the method and path from it.
  noteFailedCall(error, 'GET', '/cms/news?access_key=abc');
  serviceErrorLog(error);
  expect(print).toHaveBeenCalledWith('GET /cms/news 403 No answer of https://api.example.org/cms/news for *****');
});
