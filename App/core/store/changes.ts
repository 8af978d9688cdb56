import isEqual from 'fast-deep-equal';
import { type Dispatch, isAction, type Middleware } from 'redux';
import { lastPress, type Press } from '../../platform/touches';
import { isRecord } from '../api/failure';
import type { Action } from './action';

type End = (answer: Action, isSuccess: boolean, about?: string) => void;

interface Change {
  readonly request: Action;
  readonly about?: string;
  readonly dispatch: Dispatch<Action>;
  /** Whoever sent it. */
  readonly ends: Set<End>;
  /** What was pressed last when somebody sent it. */
  press: Press;
}

/** What was sent and has no answer yet, by the name of its request: the first one runs, and the others wait. */
const underway = new Map<string, readonly Change[]>();

type Listener = (answered?: Change, answer?: Action) => void;

const listeners = new Set<Listener>();

/** Runs `listener` whenever a change is sent or answered, and hands it each one that is answered. */
export function watchChanges(listener: Listener): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

const tellListeners: Listener = (...answered) => {
  for (const listener of listeners) listener(...answered);
};

export const isUnderway = (isMeant: (change: Change) => boolean): boolean =>
  [...underway.values()].flat().some(isMeant);

/** The type of some requests, and whatever else they have in common, like `{ type: 'PLACE_REQUEST', place: { id } }`. */
export type RequestPattern = Action & Readonly<Record<string, unknown>>;

const holds = (value: unknown, part: unknown): boolean =>
  isRecord(value) && isRecord(part)
    ? Object.entries(part).every(([key, field]) => holds(value[key], field))
    : value === part;

export const isOneOf = (patterns: readonly RequestPattern[], { request }: Change): boolean =>
  patterns.some((pattern) => holds(request, pattern));

/** The one text that an answer brings, by whatever name its slice calls it. */
export const wordsOf = ({ type: _type, ...payload }: Action) =>
  Object.values<unknown>(payload).find((value): value is string => typeof value === 'string' && value !== '');

export const hasSucceeded = ({ type }: Action): boolean => type.endsWith('_SUCCESS');

/** Only the back end's own words tell that nothing was changed: where none came, the answer may have been lost. */
export const mayBeStored = (answer: Action): boolean => hasSucceeded(answer) || !wordsOf(answer);

/** In milliseconds. */
const PRESSING_ON = 1000;

/** What was stored last of all that was sent from one spot. */
const stored = new WeakMap<Press['spot'], Pick<Change, 'ends' | 'press'> & { at: number }>();

/**
 * Who has sent what was stored a moment ago, where the person only goes on pressing on the same spot. Whatever stands there
 * by now isn't meant.
 */
export function findPressedOn(): ReadonlySet<End> | undefined {
  const press = lastPress();
  const last = stored.get(press.spot);
  if (!last || last.press === press) return undefined;
  return press.isHeld || performance.now() - last.at < PRESSING_ON ? last.ends : undefined;
}

/** A sign-in goes on into the session check, which answers for both. */
const nameOf = ({ type }: Action) =>
  type === 'SIGN_IN_REQUEST' ? 'USER' : type.replace(/_(REQUEST|SUCCESS|FAILURE)$/, '');

/**
 * Dispatches the request once all earlier ones of its type are answered, and hands on the one action that answers it.
 * `about` names the thing that it changes, where there are several. A request that equals the last one about its thing is
 * a second press: it isn't sent again, and has the outcome of the first.
 */
export function sendChange(dispatch: Dispatch<Action>, request: Action, end: End, about?: string): void {
  const name = nameOf(request);
  const changes = underway.get(name) ?? [];
  const last = changes.filter((change) => change.about === about).at(-1);
  if (last && isEqual(last.request, request)) {
    last.ends.add(end);
    last.press = lastPress();
  } else {
    underway.set(name, [...changes, { request, about, dispatch, ends: new Set([end]), press: lastPress() }]);
    if (changes.length === 0) dispatch(request);
  }
  tellListeners();
}

/** `lasting` are the requests that are answered after a sign-out too. */
export const changeAnswers = (lasting: readonly string[]): Middleware => {
  const isLasting = ({ request }: Change) => lasting.includes(request.type);
  return () => {
    underway.clear();
    return (next) => (action) => {
      const result = next(action);
      if (!isAction(action)) return result;
      if (action.type === 'LOGOUT_SUCCESS') {
        for (const [name, [running]] of underway) underway.set(name, running && isLasting(running) ? [running] : []);
        tellListeners();
      }
      if (!/_(SUCCESS|FAILURE)$/.test(action.type)) return result;
      const name = nameOf(action);
      const [answered, ...waiting] = underway.get(name) ?? [];
      if (!answered) return result;
      underway.set(name, waiting);
      const { ends, press } = answered;
      if (hasSucceeded(action)) stored.set(press.spot, { ends, press, at: performance.now() });
      waiting[0]?.dispatch(waiting[0].request);
      for (const end of ends) end(action, hasSucceeded(action), answered.about);
      tellListeners(answered, action);
      return result;
    };
  };
};
