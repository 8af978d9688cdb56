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

/** What is no record in a list of the back end is left out, so that it can't fail the others. */
export const onlyRecords = <Item extends object>(list: Item[]): Item[] =>
  list.filter((item) => typeof item === 'object' && item !== null);

/** The first record of each `nid`; what was `seen` before counts too. */
export const firstOfEachNid = <Item extends { nid?: string | number }>(list: Item[], seen = new Set<Item['nid']>()) =>
  list.filter(({ nid }) => !seen.has(nid) && seen.add(nid));

/** Most services tell whether another page follows. The content service gives the list alone; its last page is empty. */
export type ListReply<Item> = Item[] | { items?: Item[] | null; hasMore?: boolean | null };

export function readPage<Item extends object>(
  data: unknown,
  wrongData: string,
): { list: Item[]; hasMorePages: boolean } {
  const reply: { items?: unknown; hasMore?: unknown } = Array.isArray(data)
    ? { items: data, hasMore: data.length > 0 }
    : Object(data);
  if (!Array.isArray(reply.items)) throw new Error(wrongData);
  return { list: onlyRecords(reply.items), hasMorePages: Boolean(reply.hasMore) };
}

/** The list in an answer of the back end. */
export const readList = <Item extends object>(data: unknown, wrongData: string): Item[] =>
  readPage<Item>(data, wrongData).list;

interface ListAnswer<Item> {
  success: (list: Item[], hasMorePages: boolean) => Action;
  failure: ToFailure;
  /** The failure's text when something else than a list arrives. */
  wrongData: string;
  log?: string;
}

/** The workflow of a list: one call of the back end, whose answer has to be a list. */
export function fetchList<Item extends object>(
  request: () => Promise<ApiResponse<ListReply<Item>>>,
  { success, failure, wrongData, log }: ListAnswer<Item>,
): SagaGenerator<void> {
  return answerWith(failure, function* () {
    const { data } = yield* call(request);
    const { list, hasMorePages } = readPage<Item>(data, wrongData);
    if (log) infoLog(log);
    return success(list, hasMorePages);
  });
}

export const chosenCampus = () => select((state: StoreState) => state.config.campusPreference);
