import { Platform } from 'react-native';
import { BuildConfig } from '../../platform/BuildConfig';
import { DevicePreferences } from '../../platform/preferences';
import { limitRequest, limitTime } from '../../platform/timers';
import { isRecord, noteFailedCall } from './failure';
import { type AnswerOptions, readAnswer } from './readAnswer';
import type { UnsignedRequest } from './signWithSession';
import { isClockWrong, learnTime, universityTime } from './universityTime';

export interface RequestOptions extends AnswerOptions {
  queryParams?: Record<string, unknown>;
  /** A record goes as JSON without its empty fields, a text as it is. */
  body?: object | string;
  /** In place of `body` where it tells the present time: written anew once the phone's clock proves wrong. */
  writeBody?: () => object;
  headers?: Record<string, string>;
  /** The answer is a file, which may take its time on a slow line. */
  isFile?: boolean;
}

export interface ApiResponse<Data> {
  /**
   * The body parsed as JSON when that gives a value that counts as true, else the body's text. The lists in it hold no
   * null, unless the call asked to keep them.
   */
  data: Data;
  headers: Record<string, string>;
}

type Method = 'GET' | 'POST' | 'PUT' | 'DELETE';

const API_NAME = 'app';
const JSON_TYPE = 'application/json; charset=UTF-8';
const ANSWER_TIMEOUT = 20_000;
const FILE_TIMEOUT = 90_000;
/** A longer body holds a file. */
const FILE_SIZE = 50_000;

export function removeEmptyKeys(record: object): Record<string, unknown> {
  return Object.fromEntries(
    Object.entries(record)
      .filter(([, value]) => value !== null && value !== undefined)
      .map(([key, value]) => [key, isRecord(value) ? removeEmptyKeys(value) : value]),
  );
}

/** A parameter that the caller names wins, also when its value is empty: that is how a call leaves one out. */
export async function addParams(options: RequestOptions): Promise<RequestOptions> {
  const [idgriu, userIdentity, accessKey, secretKey] = await Promise.all(
    ['idgriu', 'user_identity', 'access_key', 'secret_key'].map((key) => DevicePreferences.getItem(key)),
  );
  const identity = {
    idgriu,
    'custom:user_identity': userIdentity,
    access_key: accessKey,
    secret_key: secretKey,
  };
  return { ...options, queryParams: { ...identity, ...options.queryParams } };
}

export function parseJson(text: string) {
  try {
    return JSON.parse(text);
  } catch (error) {
    console.log('Error parsing JSON', error instanceof Error ? error.name : '');
    return undefined;
  }
}

interface Call {
  path: string;
  queryParams: Record<string, string>;
  headers: Record<string, string>;
  body?: string;
  timeout: number;
}

interface Answer {
  text: string;
  headers: Record<string, string>;
}

async function sendSigned(method: Method, { path, body: json, ...options }: Call): Promise<Answer> {
  // The first calls go unsigned, and need not wait until its modules have run.
  const { signedClient }: typeof import('./signedClient') = require('./signedClient');
  const { response } = signedClient[method]({
    apiName: API_NAME,
    path,
    // A workflow reports a failed call at once; the person decides about another try.
    options: { ...options, ...(json && { body: JSON.parse(json) }), retryStrategy: { strategy: 'no-retry' } },
  });
  const load = async () => {
    const { body, headers } = await response;
    return { text: await body.text(), headers };
  };
  // The client's own limit ends with the answer's first line, and the rest may never come.
  return limitTime(load(), options.timeout, `Request timeout after ${options.timeout}ms`);
}

type Sign = (request: UnsignedRequest) => Promise<Record<string, string>>;

/** Without the platform's client: the call brings its own authorization, or is signed here. */
async function sendDirectly(method: Method, { path, queryParams, headers, body, timeout }: Call, sign?: Sign) {
  const url = new URL(BuildConfig.API_ENDPOINT + path);
  for (const [name, value] of Object.entries(queryParams)) url.searchParams.set(name, value);
  const request = { method, headers: { ...headers, ...(body && { 'Content-Type': JSON_TYPE }) }, body };
  return limitRequest(async (signal): Promise<Answer> => {
    const signed = sign && { headers: await sign({ ...request, url }) };
    const answer = await fetch(url.href, { ...request, ...signed, signal });
    const text = await answer.text();
    const headers = Object.fromEntries(answer.headers);
    if (answer.ok) return { text, headers };
    throw Object.assign(new Error('Unknown error'), { response: { statusCode: answer.status, headers, body: text } });
  }, timeout);
}

async function send(method: Method, call: Call, isText: boolean, write: () => Call['body']): Promise<Answer> {
  // It needs no session, and so doesn't wait for one.
  if (call.headers.Authorization) return sendDirectly(method, call);
  const signHere = async (body = call.body) => {
    const { signWithSession } = await import('./signWithSession');
    return sendDirectly(method, { ...call, body }, signWithSession);
  };
  const signedAt = universityTime();
  try {
    // The platform's client would put a text in quotes, and signs by the phone's clock.
    return await (isText || isClockWrong() ? signHere() : sendSigned(method, call));
  } catch (error) {
    if (!learnTime(error, signedAt)) throw error;
    return signHere(write());
  }
}

/**
 * On Android `fetch` gives what has come of an answer whose connection breaks as if it were all. Records can't be read
 * then; of a document or a photo, which is base64 text, only the announced length tells.
 */
const isCutOff = ({ text, headers }: Answer) =>
  Platform.OS === 'android' && text.length < Number(headers['content-length']) && /^[\w+/=\s]*$/.test(text);

const toTexts = (record: object) =>
  Object.fromEntries(Object.entries(removeEmptyKeys(record)).map(([key, value]) => [key, String(value)]));

async function makeRequest<Data>(method: Method, path: string, options: RequestOptions): Promise<ApiResponse<Data>> {
  const { queryParams = {}, body, writeBody, headers = {}, isFile, ...reading } = await addParams(options);
  const isText = typeof body === 'string';
  const write = () => {
    const record = writeBody?.() ?? body;
    return typeof record === 'string' ? record : record && JSON.stringify(removeEmptyKeys(record));
  };
  const sent = write();
  const call = {
    path,
    queryParams: toTexts(queryParams),
    headers: toTexts(headers),
    body: sent,
    timeout: isFile || (sent && sent.length > FILE_SIZE) ? FILE_TIMEOUT : ANSWER_TIMEOUT,
  };
  const answer = await send(method, call, isText, write);
  const data = readAnswer(parseJson(answer.text), reading);
  if (!data && isCutOff(answer)) throw new Error('The end of the answer is missing');
  return { data: data || answer.text, headers: answer.headers };
}

async function request<Data>(method: Method, path: string, options: RequestOptions) {
  try {
    return await makeRequest<Data>(method, path, options);
  } catch (error) {
    noteFailedCall(error, method, path);
    throw error;
  }
}

/** The one way to the university's back end. Rejects for a status of 300 or more and when no answer comes. */
export const API = {
  get: <Data = unknown>(path: string, options: RequestOptions) => request<Data>('GET', path, options),
  post: <Data = unknown>(path: string, options: RequestOptions) => request<Data>('POST', path, options),
  put: <Data = unknown>(path: string, options: RequestOptions) => request<Data>('PUT', path, options),
  del: <Data = unknown>(path: string, options: RequestOptions) => request<Data>('DELETE', path, options),
};
