import { put, type SagaGenerator } from 'typed-redux-saga';
import { failureWords, isPage, Refusal } from '../../core/api/failure';
import { serviceErrorLog } from '../../core/logs';
import type { Action } from '../../core/store/action';

/**
 * The workflow of a change. Its steps give the success action, or throw a `Refusal` with an answer that turns the
 * change down; the failure action gets the back end's own words, if there are any.
 */
export function* changeWith(
  toFailure: (words?: string) => Action,
  steps: () => SagaGenerator<Action>,
): SagaGenerator<void> {
  try {
    yield* put(yield* steps());
  } catch (error) {
    serviceErrorLog(error);
    yield* put(toFailure(failureWords(error)));
  }
}

/** For changes that every answer accepts: a page isn't one, a server on the way has made it. */
export function refusePage(answer: unknown): void {
  if (isPage(answer)) throw new Refusal(answer);
}

/** The academic back end has accepted a change when its answer holds nothing. */
export const isEmptyAnswer = (answer: unknown): boolean =>
  answer === '' || (Array.isArray(answer) && answer.length === 0);
