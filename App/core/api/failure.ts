export const isRecord = <Value>(value: Value): value is Value & Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

function responseOf(error: unknown): Record<string, unknown> {
  const response = isRecord(error) ? error.response : undefined;
  return isRecord(response) ? response : {};
}

/** The HTTP status of a call that the back end refused; nothing when no answer came. */
export function failureStatus(error: unknown): number | undefined {
  const { statusCode } = responseOf(error);
  return typeof statusCode === 'number' ? statusCode : undefined;
}

/** Whether the back end turned the call down, as it does with a code that it doesn't know. */
export function isRefused(error: unknown): boolean {
  const status = failureStatus(error) ?? 0;
  return status >= 400 && status < 500;
}

/** The answer's body of a refused call: parsed where it is JSON, else its text. */
export function failureBody(error: unknown): unknown {
  const { body } = responseOf(error);
  if (typeof body !== 'string') return body;
  try {
    return JSON.parse(body);
  } catch {
    return body;
  }
}

/** One text from what a failure brings: a text, an exception, a record of the back end or a list of them. */
export function errorMessage(error: unknown): string {
  if (Array.isArray(error)) return error.map(errorMessage).filter(Boolean).join('\n');
  if (isRecord(error)) {
    const { message, mensaje, title, catchError } = error;
    return errorMessage([message, mensaje, title, catchError].find(Boolean));
  }
  return error === undefined || error === null ? '' : String(error);
}

/** The person has left the university's own sign-in page, on a phone or in a browser. */
export const wasCanceled = (error: unknown): boolean => /cancell?ed/i.test(errorMessage(error));

/** What the sign-in platform calls it when it turns the tokens down; a failing server or gateway has other names. */
const REFUSAL =
  /^(NotAuthorized|TokenRevoked|UserNotFound|PasswordResetRequired|UserNotConfirmed|RefreshTokenReuse)Exception/;

export const areTokensRefused = (error: unknown): boolean => error instanceof Error && REFUSAL.test(error.name);

/** A session that was too old to be renewed; the other refusals are of one that somebody has ended. */
export const hasSessionExpired = (error: unknown): boolean =>
  areTokensRefused(error) && /^Refresh Token has expired/i.test(errorMessage(error));

/** The first that a list tells. The lists of a refused call may hold nulls. */
export const firstOf = (list: unknown): unknown =>
  Array.isArray(list) ? list.find((item) => item !== null) : undefined;

/** A page in place of an answer is one that a server on the way has made. */
export const isPage = (answer: unknown): boolean => typeof answer === 'string' && /^\s*</.test(answer);

/** What the back end says to the person in an answer that turns something down. */
export function ownWords(answer: unknown): string | undefined {
  if (typeof answer === 'string') return isPage(answer) || !answer.trim() ? undefined : answer;
  if (!isRecord(answer)) return undefined;
  const error = firstOf(answer.errors);
  const title = isRecord(error) ? error.title : error;
  return errorMessage([title, error, firstOf(answer.errores), answer].find(errorMessage)) || undefined;
}

/** Thrown for an answer that arrives and says that nothing was changed. */
export class Refusal extends Error {
  constructor(readonly answer: unknown) {
    super(ownWords(answer));
  }
}

/** The gateway before the back end names the errors that are its own, like a call without a valid session. */
function isOfGateway(error: unknown): boolean {
  const { headers } = responseOf(error);
  return isRecord(headers) && Boolean(headers['x-amzn-errortype']);
}

/** When the gateway refused a call, by its own clock. Such a call never reaches the back end, and so changes nothing there. */
export function refusalTime(error: unknown): number | undefined {
  const { headers } = responseOf(error);
  const isRefusal = failureStatus(error) === 403 && isOfGateway(error);
  return isRefusal && isRecord(headers) ? Date.parse(String(headers.date)) : undefined;
}

/** The back end's own words for a failed call; none when no answer came. */
export function failureWords(error: unknown): string | undefined {
  if (error instanceof Refusal) return ownWords(error.answer);
  const body = failureBody(error);
  if ((failureStatus(error) ?? 0) < 500 && !isOfGateway(error)) return ownWords(body);
  // The gateway's message is meant for developers, also when a server breaks down.
  return isRecord(body) ? ownWords({ ...body, message: undefined }) : undefined;
}

const calls = new WeakMap<object, string>();

/** Keeps with an error which call it ended, for the log; the query stays out, it carries keys. */
export function noteFailedCall(error: unknown, method: string, path: string): void {
  if (isRecord(error)) calls.set(error, `${method} ${path.split('?')[0]}`);
}

export const failedCall = (error: unknown): string | undefined => (isRecord(error) ? calls.get(error) : undefined);
