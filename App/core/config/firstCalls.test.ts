/*
 * Checks how the calls sent early at start-up are handed to the workflows, with `post` standing
 * for the token call and `get` for the configuration call. Counting the calls shows whether an
 * answer was reused or asked for anew. The kept answers live in the module and outlast a test, so
 * each test has to take what it sends.
 */
import { BuildConfig, missingConstants } from '../../platform/BuildConfig';
import { API } from '../api/API';
import { StartConfigApi, sendFirstCalls } from './firstCalls';

jest.mock('../../platform/BuildConfig', () => ({ BuildConfig: { SDK: false }, missingConstants: jest.fn(() => []) }));

const post = jest.spyOn(API, 'post');
const get = jest.spyOn(API, 'get');
const answer = (data: unknown) => ({ data: data as never, headers: {} });

// Clears the recorded calls but keeps the mocked implementations.
beforeEach(() => jest.clearAllMocks());

test('the workflows get the answers of the calls under way, and another try asks for both anew', async () => {
  post.mockResolvedValue(answer({ access_token: 'first' }));
  get.mockRejectedValueOnce(new Error('refused')).mockResolvedValue(answer({ enabled: [] }));
  sendFirstCalls();
  expect((await StartConfigApi.getAuthConfig('key', 'secret')).data.access_token).toBe('first');
  await expect(StartConfigApi.getAppConfig('first')).rejects.toThrow('refused');
  // Still one call each: both workflows took the early answers, the refused one included.
  expect([post, get].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);

  await StartConfigApi.getAuthConfig('key', 'secret');
  expect((await StartConfigApi.getAppConfig('first')).data).toEqual({ enabled: [] });
  expect([post, get].map(({ mock }) => mock.calls.length)).toEqual([2, 2]);
});

test('a token call that fails leaves no configuration behind for the next try', async () => {
  post.mockRejectedValueOnce(new Error('no answer')).mockResolvedValue(answer({ access_token: 'second' }));
  get.mockResolvedValue(answer({ enabled: [] }));
  sendFirstCalls();
  await expect(StartConfigApi.getAuthConfig()).rejects.toThrow('no answer');
  // Finds no kept token, so it drops the kept configuration, which failed along with the first
  // token, before asking again.
  await StartConfigApi.getAuthConfig();
  expect((await StartConfigApi.getAppConfig('second')).data).toEqual({ enabled: [] });
});

test('nothing goes out early where the parameters or the settings are still to be checked', () => {
  jest.replaceProperty(BuildConfig, 'SDK', true);
  sendFirstCalls();
  jest.replaceProperty(BuildConfig, 'SDK', false);
  // Holds for one call only, the one made by the next line.
  jest.mocked(missingConstants).mockReturnValueOnce(['API_ENDPOINT']);
  sendFirstCalls();
  expect(post).not.toHaveBeenCalled();
});
