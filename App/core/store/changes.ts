import isEqual from 'fast-deep-equal';
import { type Dispatch, isAction, type Middleware } from 'redux';
import type { Action } from './action';

type End = (answer: Action, hasSucceeded: boolean, about?: string) => void;

interface Change {
  request: Action;
  about?: string;
  dispatch: Dispatch<Action>;
  /** Whoever sent it. */
  ends: Set<End>;
}

/** What was sent and has no answer yet, by the name of its request: the first one runs, and the others wait. */
const underway = new Map<string, readonly Change[]>();

const nameOf = ({ type }: Action) => type.replace(/_(REQUEST|SUCCESS|FAILURE)$/, '');

/**
 * Dispatches the request once all earlier ones of its type are answered, and hands on the one action that answers it.
 * `about` names the thing that it changes, where there are several. A request that equals the last one about its thing is
 * a second press: it isn't sent again, and has the outcome of the first. Returns whether `end` is now called once more.
 */
export function sendChange(dispatch: Dispatch<Action>, request: Action, end: End, about?: string): boolean {
  const name = nameOf(request);
  const changes = underway.get(name) ?? [];
  const last = changes.filter((change) => change.about === about).at(-1);
  if (last && isEqual(last.request, request)) {
    const isNew = !last.ends.has(end);
    last.ends.add(end);
    return isNew;
  }
  underway.set(name, [...changes, { request, about, dispatch, ends: new Set([end]) }]);
  if (changes.length === 0) dispatch(request);
  return true;
}

export const changeAnswers: Middleware = () => {
  underway.clear();
  return (next) => (action) => {
    const result = next(action);
    if (!isAction(action)) return result;
    if (action.type === 'LOGOUT_SUCCESS') underway.clear();
    const [, outcome] = /_(SUCCESS|FAILURE)$/.exec(action.type) ?? [];
    if (!outcome) return result;
    const name = nameOf(action);
    const [answered, ...waiting] = underway.get(name) ?? [];
    if (!answered) return result;
    underway.set(name, waiting);
    waiting[0]?.dispatch(waiting[0].request);
    for (const end of answered.ends) end(action, outcome === 'SUCCESS', answered.about);
    return result;
  };
};
