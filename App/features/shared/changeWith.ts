import { put, type SagaGenerator, select } from 'typed-redux-saga';
import { failureWords, isPage, Refusal } from '../../core/api/failure';
import { t } from '../../core/i18n/Translator';
import { serviceErrorLog } from '../../core/logs';
import type { Action } from '../../core/store/action';
import type { StoreState } from '../../core/store/StoreState';

/**
 * The workflow of a change. Its steps give the success action, or throw a `Refusal` with an answer that turns the
 * change down; the failure action gets the back end's own words, if there are any. Without words the change may have been
 * stored, so a failure for want of a connection brings some.
 */
export function* changeWith(
  toFailure: (words?: string) => Action,
  steps: () => SagaGenerator<Action>,
): SagaGenerator<void> {
  const isOffline = yield* select((state: StoreState) => state.config?.internetConnection === false);
  try {
    yield* put(yield* steps());
  } catch (error) {
    serviceErrorLog(error);
    yield* put(toFailure(failureWords(error) ?? (isOffline ? t('no_internet') : undefined)));
  }
}

/** For changes that every answer accepts: a page isn't one, a server on the way has made it. */
export function refusePage(answer: unknown): void {
  if (isPage(answer)) throw new Refusal(answer);
}

/** The academic back end has accepted a change when its answer holds nothing. */
export const isEmptyAnswer = (answer: unknown): boolean =>
  answer === '' || (Array.isArray(answer) && answer.length === 0);
