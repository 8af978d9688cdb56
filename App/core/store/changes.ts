import { type Dispatch, isAction, type Middleware } from 'redux';
import type { Action } from './action';

type End = (answer: Action, hasSucceeded: boolean) => void;

interface Change {
  success: string;
  failure: string;
  end: End;
}

/** What was sent and has no answer yet, by the type of its request. */
const underway = new Map<string, Change>();

/** Dispatches the request and hands on the one action that answers it. Nothing is sent twice at the same time. */
export function sendChange(dispatch: Dispatch<Action>, request: Action, end: End): boolean {
  if (underway.has(request.type)) return false;
  const name = request.type.replace(/_REQUEST$/, '');
  underway.set(request.type, { success: `${name}_SUCCESS`, failure: `${name}_FAILURE`, end });
  dispatch(request);
  return true;
}

export const changeAnswers: Middleware = () => {
  underway.clear();
  return (next) => (action) => {
    const result = next(action);
    if (!isAction(action)) return result;
    if (action.type === 'LOGOUT_SUCCESS') underway.clear();
    for (const [request, { success, failure, end }] of underway) {
      if (action.type !== success && action.type !== failure) continue;
      underway.delete(request);
      end(action, action.type === success);
    }
    return result;
  };
};
