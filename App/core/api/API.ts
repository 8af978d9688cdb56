import { del, get, post, put } from '@aws-amplify/api-rest';
import { DevicePreferences } from '../../platform/preferences';
import { noteFailedCall } from './failure';

export interface RequestOptions {
  queryParams?: Record<string, unknown>;
  body?: object;
  headers?: Record<string, string>;
}

export interface ApiResponse<Data> {
  /** The body parsed as JSON when that gives a value that counts as true, else the body's text. */
  data: Data;
  headers: Record<string, string>;
}

type Operation = typeof post;

const API_NAME = 'app';
const ANSWER_TIMEOUT = 20_000;
const UPLOAD_TIMEOUT = 90_000;
/** A longer body holds a file, which may take its time on a slow line. */
const FILE_SIZE = 50_000;

function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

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

async function makeRequest<Data>(
  operation: Operation,
  path: string,
  options: RequestOptions,
): Promise<ApiResponse<Data>> {
  const { queryParams = {}, body, headers = {} } = await addParams(options);
  const json = body && JSON.stringify(removeEmptyKeys(body));
  const { response } = operation({
    apiName: API_NAME,
    path,
    options: {
      queryParams: Object.fromEntries(
        Object.entries(removeEmptyKeys(queryParams)).map(([key, value]) => [key, String(value)]),
      ),
      headers: Object.fromEntries(Object.entries(removeEmptyKeys(headers)).map(([key, value]) => [key, String(value)])),
      ...(json && { body: JSON.parse(json) }),
      // A workflow reports a failed call at once; the person decides about another try.
      ...(headers.Authorization && { defaultAuthMode: 'none' as const }),
      retryStrategy: { strategy: 'no-retry' },
      timeout: json && json.length > FILE_SIZE ? UPLOAD_TIMEOUT : ANSWER_TIMEOUT,
    },
  });
  const answer = await response;
  const text = await answer.body.text();
  return { data: parseJson(text) || text, headers: answer.headers };
}

async function request<Data>(method: string, operation: Operation, path: string, options: RequestOptions) {
  try {
    return await makeRequest<Data>(operation, path, options);
  } catch (error) {
    noteFailedCall(error, method, path);
    throw error;
  }
}

/** The one way to the university's back end. Rejects for a status of 300 or more and when no answer comes. */
export const API = {
  get: <Data = unknown>(path: string, options: RequestOptions) => request<Data>('GET', get, path, options),
  post: <Data = unknown>(path: string, options: RequestOptions) => request<Data>('POST', post, path, options),
  put: <Data = unknown>(path: string, options: RequestOptions) => request<Data>('PUT', put, path, options),
  del: <Data = unknown>(path: string, options: RequestOptions) => request<Data>('DELETE', del, path, options),
};
