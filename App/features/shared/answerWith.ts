import { call, put, type SagaGenerator, select } from 'typed-redux-saga';
import type { ApiResponse } from '../../core/api/API';
import { errorMessage } from '../../core/api/failure';
import type { Action } from '../../core/store/action';
import type { StoreState } from '../../core/store/StoreState';
import { infoLog, serviceErrorLog } from '../../core/Utils';

type ToFailure = (message: string) => Action;

/** Ends a workflow with exactly one answer: the action that its steps give, or the failure when one of them fails. */
export function* answerWith(toFailure: ToFailure, steps: () => SagaGenerator<Action>): SagaGenerator<void> {
  try {
    yield* put(yield* steps());
  } catch (error) {
    serviceErrorLog(error);
    yield* put(toFailure(errorMessage(error)));
  }
}

interface ListAnswer<Item> {
  success: (list: Item[]) => Action;
  failure: ToFailure;
  /** The failure's text when something else than a list arrives. */
  wrongData: string;
  log?: string;
}

/** What is no record in a list of the back end is left out, so that it can't fail the others. */
export const onlyRecords = <Item extends object>(list: Item[]): Item[] =>
  list.filter((item) => typeof item === 'object' && item !== null);

/** The list in an answer of the back end. */
export function readList<Item extends object>(data: unknown, wrongData: string): Item[] {
  if (!Array.isArray(data)) throw new Error(wrongData);
  return onlyRecords(data);
}

/** The workflow of a list: one call of the back end, whose answer has to be a list. */
export function fetchList<Item extends object>(
  request: () => Promise<ApiResponse<Item[]>>,
  { success, failure, wrongData, log }: ListAnswer<Item>,
): SagaGenerator<void> {
  return answerWith(failure, function* () {
    const { data } = yield* call(request);
    const list = readList<Item>(data, wrongData);
    if (log) infoLog(log);
    return success(list);
  });
}

export const chosenCampus = () => select((state: StoreState) => state.config.campusPreference);
