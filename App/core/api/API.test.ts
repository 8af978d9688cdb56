/*
 * Runs `API` against a mocked platform client and a mocked `fetch`, and looks at what goes out and
 * what the caller gets back. Plain calls pass through the platform's `get` and `post`; texts,
 * calls with their own authorization and calls made while the phone's clock is known to be wrong
 * go through `fetch`. The session's signing is replaced by a readable mark, so a test can tell
 * which text was signed. The stored identity is set before each test, because each call reads it.
 */
import { get, post } from '@aws-amplify/api-rest';
import { Platform } from 'react-native';
import { BuildConfig } from '../../platform/BuildConfig';
import { DevicePreferences } from '../../platform/preferences';
import { provideUser } from '../../testing/provideUser';
import { now } from '../clock';
import { API } from './API';
import { failureBody, failureStatus } from './failure';
import type { UnsignedRequest } from './signWithSession';

jest.mock('./signWithSession', () => ({
  signWithSession: async ({ headers, body }: UnsignedRequest) => ({ ...headers, authorization: `signed ${body}` }),
}));

/**
 * Has the shape that `sendSigned` awaits: a promise of the response, whose body is read by
 * `text()`.
 */
const answer = (text: string): never =>
  ({
    response: Promise.resolve({ statusCode: 200, headers: { etag: '1' }, body: { text: async () => text } }),
  }) as never;
const sent = () => jest.mocked(get).mock.lastCall?.[0].options;

beforeEach(async () => {
  jest.spyOn(console, 'log').mockImplementation(() => undefined);
  jest.mocked(get).mockReturnValue(answer('[]'));
  jest.mocked(post).mockReturnValue(answer('{}'));
  await DevicePreferences.setItem('idgriu', '77');
  await DevicePreferences.setItem('access_key', 'key');
});

// The caller's parameters are spread over the stored ones and empty values are dropped afterwards,
// so an undefined `idgriu` removes the stored 77. Only null and undefined count as empty: page 0
// goes out as '0'.
test('adds who is asking, and a parameter that the caller names wins, empty or not', async () => {
  await API.get('/cms/news', { queryParams: { langcode: 'es', page: 0, campus_id: null } });
  expect(sent()?.queryParams).toEqual({ idgriu: '77', access_key: 'key', langcode: 'es', page: '0' });

  await API.get('/cms/news', { queryParams: { idgriu: undefined, access_key: 'other', tags: [3, 1] } });
  expect(sent()?.queryParams).toEqual({ access_key: 'other', tags: '3,1' });
});

// Only records are searched for empty fields; dropping a null from a list would shift the places
// of the values after it.
test('sends no field without a value, at any depth, and leaves lists whole', async () => {
  await API.post('/dk/form', { body: { a: 1, b: undefined, c: { d: null, e: '' }, f: [null, 1] } });
  expect(jest.mocked(post).mock.lastCall?.[0].options?.body).toEqual({ a: 1, c: { e: '' }, f: [null, 1] });
});

test('a text goes out signed and as it is, and files get more time', async () => {
  jest.replaceProperty(BuildConfig, 'API_ENDPOINT', 'https://api.example/v1');
  const fetching = jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(new Response('{"success":true}'));
  expect((await API.post('/documents', { body: 'JVBERi0x' })).data).toEqual({ success: true });
  const [, request] = fetching.mock.lastCall ?? [];
  expect(request).toMatchObject({ body: 'JVBERi0x', headers: { authorization: 'signed JVBERi0x' } });

  // 90 seconds in place of the usual 20.
  await API.get('/documents', { isFile: true });
  expect(sent()?.timeout).toBe(90_000);
});

// Parsed JSON is used only if it counts as true. `null` and `0` are valid JSON but fall back to
// their text, as do bodies that can't be parsed.
test.each([
  ['[]', []],
  ['{"a":1}', { a: 1 }],
  ['null', 'null'],
  ['0', '0'],
  ['', ''],
  ['<html>', '<html>'],
])('the body %j gives the data %j', async (body, data) => {
  jest.mocked(get).mockReturnValue(answer(body));
  expect(await API.get('/x', {})).toEqual({ data, headers: { etag: '1' } });
});

// The text has 8 characters: an announced length of 8 is met, one of 9 means that a character is
// missing. The length is compared only because the text gives no JSON and could be base64.
test("what Android has got of a document before the connection broke isn't taken for the document", async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const getDocument = (length: number) => {
    const body = { text: async () => 'JVBERi0x' };
    const response = Promise.resolve({ statusCode: 200, headers: { 'content-length': String(length) }, body });
    jest.mocked(get).mockReturnValue({ response } as never);
    return API.get('/documents', { isFile: true });
  };
  expect((await getDocument(8)).data).toBe('JVBERi0x');
  await expect(getDocument(9)).rejects.toThrow('The end of the answer is missing');
});

// Nulls go from lists at any depth, while a field such as `nota` keeps its null. What stands under
// `parametros` stays whole.
test('no list of an answer holds a null, unless the call keeps them or the back end wants it back', async () => {
  const parametros = [{ orden: [null, 1] }];
  const body = { items: [null, { aulas: [null, 'A1', null], nota: null }, [null]], parametros };
  jest.mocked(get).mockReturnValue(answer(JSON.stringify(body)));
  expect((await API.get('/x', {})).data).toEqual({ items: [{ aulas: ['A1'], nota: null }, []], parametros });
  expect((await API.get('/x', { keepsNulls: true })).data).toEqual(body);
});

// A decimal comma is read like a point, and a text that is no number becomes null. `code` isn't
// named, so its leading zeros survive.
test('what a call names as a number is one wherever it stands, and other figures stay texts', async () => {
  const read = (text: string | null) => ({ code: '0012', hours: text });
  jest.mocked(get).mockReturnValue(answer(JSON.stringify({ items: ['7.5', '7,5', '', 'many', null].map(read) })));
  const { data } = await API.get('/x', { numbers: ['hours'] });
  expect(data).toEqual({ items: [7.5, 7.5, null, null, null].map((hours) => ({ code: '0012', hours })) });
});

test('a call with its own authorization goes out without the session, and its failure tells the answer', async () => {
  jest.replaceProperty(BuildConfig, 'API_ENDPOINT', 'https://api.example/v1');
  const fetching = jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(new Response('{"a":1}'));
  const options = { headers: { Authorization: 'Bearer made-up' }, queryParams: { langcode: 'ca' } };
  expect((await API.get('/config', options)).data).toEqual({ a: 1 });
  // Compared as text, so the order counts: the stored identity first, then the caller's
  // parameters.
  const address = 'https://api.example/v1/config?idgriu=77&access_key=key&langcode=ca';
  expect(fetching).toHaveBeenCalledWith(address, expect.objectContaining({ method: 'GET', headers: options.headers }));

  fetching.mockResolvedValueOnce(new Response('{"reason":"old"}', { status: 401 }));
  const failure: unknown = await API.get('/config', options).catch((error) => error);
  expect([failureStatus(failure), failureBody(failure)]).toEqual([401, { reason: 'old' }]);
});

// A refusal leads to a second try only if it is a 403, bears the gateway's signature error and has
// a date far enough from the phone's time.
test("calls that the gateway refuses for the phone's clock are sent once more, and its time counts until that is right", async () => {
  provideUser({ timeZone: 'Europe/Madrid' });
  jest.replaceProperty(BuildConfig, 'API_ENDPOINT', 'https://api.example/v1');
  const fetching = jest.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response('{"saved":true}'));
  // Spying on a function that is already spied on gives the same spy with its earlier calls, which
  // would spoil the counts below.
  fetching.mockClear();
  const refusalOf = (statusCode: number, minutes: number, headers = {}) => {
    const date = new Date(Date.now() + minutes * 60_000).toUTCString();
    return Object.assign(new Error('refused'), { response: { statusCode, headers: { date, ...headers } } });
  };
  const refuse = (...refused: Parameters<typeof refusalOf>) => {
    const refusal = refusalOf(...refused);
    // The delay lets two calls started together both go out before either refusal arrives.
    const response = () => new Promise((_resolve, reject) => setTimeout(reject, 10, refusal));
    jest.mocked(post).mockImplementationOnce(() => ({ response: response() }) as never);
    return API.post('/form', { body: { a: 1 } });
  };
  const ofGateway = { 'x-amzn-errortype': 'InvalidSignatureException' };
  // Each of these three misses one condition: the error type, the status, or a large enough
  // difference of time.
  await expect(refuse(403, 10)).rejects.toThrow('refused');
  await expect(refuse(500, 10, ofGateway)).rejects.toThrow('refused');
  await expect(refuse(403, 1, ofGateway)).rejects.toThrow('refused');
  expect(fetching).not.toHaveBeenCalled();

  const minutesAhead = () => (now().valueOf() - Date.now()) / 60_000;
  expect(minutesAhead()).toBeCloseTo(0, 1);
  // The second refusal comes when the time has already been learned from the first, and its call
  // must still be sent again.
  const answers = await Promise.all([refuse(403, 10, ofGateway), refuse(403, 10, ofGateway)]);
  expect(answers.map(({ data }) => data)).toEqual([{ saved: true }, { saved: true }]);
  expect(fetching).toHaveBeenCalledTimes(2);
  expect(fetching.mock.lastCall?.[1]).toMatchObject({ headers: { authorization: 'signed {"a":1}' } });
  expect(minutesAhead()).toBeCloseTo(10, 0);
  // The clock was set once more: what is told by it is told anew.
  const writeBody = () => ({ minutes: Math.round(minutesAhead()) });
  // With the clock known to be wrong, even the first try goes through `fetch`. Its refusal moves
  // the time from 10 to 30 minutes ahead, and `writeBody` runs again for the second try.
  fetching.mockRejectedValueOnce(refusalOf(403, 30, ofGateway));
  await API.post('/form', { writeBody });
  expect(fetching.mock.calls.slice(-2).map(([, request]) => request?.body)).toEqual([
    '{"minutes":10}',
    '{"minutes":30}',
  ]);

  // Once the phone itself shows the learned time, the correction must fall away; otherwise `now`
  // would run 30 minutes ahead.
  const setRight = Date.now() + 30 * 60_000;
  jest.spyOn(Date, 'now').mockReturnValue(setRight);
  expect(minutesAhead()).toBeCloseTo(0, 1);
});
