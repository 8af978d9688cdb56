import isEqual from 'fast-deep-equal';
import { call, put, type SagaGenerator, select } from 'typed-redux-saga';
import type { ApiResponse } from '../../core/api/API';
import { errorMessage, isRecord } from '../../core/api/failure';
import { infoLog, serviceErrorLog } from '../../core/logs';
import type { Action } from '../../core/store/action';
import type { StoreState } from '../../core/store/StoreState';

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

/** The first record of each `nid`; what was `seen` before counts too. */
export const firstOfEachNid = <Item extends { nid?: string | number | null }>(
  list: Item[],
  seen = new Set<Item['nid']>(),
) => list.filter(({ nid }) => !seen.has(nid) && seen.add(nid));

/** How most services answer with a list: page by page. The content service gives the bare list instead. */
export interface PagedResponse<Item> {
  items?: Item[] | null;
  hasMore?: boolean | null;
}

interface Page<Item> {
  list: Item[];
  hasMorePages: boolean;
}

/** The records of a bare list; `wrongData` is the failure's text when something else arrives, like an error's words. */
export function readList<Item extends object>(data: Item[] | string | null | undefined, wrongData: string): Item[] {
  if (!Array.isArray(data)) throw new Error(wrongData);
  // What is no record can't fail the others.
  return data.filter(isRecord);
}

export function readPage<Item extends object>(
  data: PagedResponse<Item> | null | undefined,
  wrongData: string,
): Page<Item> {
  const { items, hasMore } = data ?? {};
  return { list: readList(items, wrongData), hasMorePages: Boolean(hasMore) };
}

export const readItems = <Item extends object>(
  data: PagedResponse<Item> | null | undefined,
  wrongData: string,
): Item[] => readPage<Item>(data, wrongData).list;

/** All records of a list that comes page by page. `toPart` tells the first ones while the others are on their way. */
export function* fetchAllPages<Item extends object>(
  request: (page: number) => Promise<ApiResponse<PagedResponse<Item>>>,
  wrongData: string,
  toPart?: (first: Item[]) => Action,
): SagaGenerator<Item[]> {
  const all: Item[] = [];
  let lastPage: Item[] = [];
  for (let page = 0, isLast = false; !isLast; page += 1) {
    const { data } = yield* call(request, page);
    const { list, hasMorePages } = readPage<Item>(data, wrongData);
    // A service that gives the same page again, or none, would be asked for ever.
    const isNew = !isEqual(list, lastPage);
    if (isNew) all.push(...list);
    isLast = !hasMorePages || !isNew;
    lastPage = list;
    if (toPart && !isLast) yield* put(toPart(all));
  }
  return all;
}

interface ListAnswer<Item> {
  success: (list: Item[], hasMorePages: boolean) => Action;
  failure: ToFailure;
  /** The failure's text when something else than a list arrives. */
  wrongData: string;
  log?: string;
}

const fetchWith = <Data, Item>(
  read: (data: Data, wrongData: string) => Page<Item>,
  request: () => Promise<ApiResponse<Data>>,
  { success, failure, wrongData, log }: ListAnswer<Item>,
): SagaGenerator<void> =>
  answerWith(failure, function* () {
    const { data } = yield* call(request);
    const { list, hasMorePages } = read(data, wrongData);
    if (log) infoLog(log);
    return success(list, hasMorePages);
  });

/** The workflow of a list: one call of the back end, which has to answer with a page. */
export const fetchPage = <Item extends object>(
  request: () => Promise<ApiResponse<PagedResponse<Item>>>,
  answer: ListAnswer<Item>,
) => fetchWith(readPage<Item>, request, answer);

interface RecordAnswer<Item> {
  success: (record: Item) => Action;
  failure: ToFailure;
  /** The failure's text when something else than a record arrives. */
  wrongData: string;
}

/** The workflow of one record. */
export const fetchRecord = <Item extends object>(
  request: () => Promise<ApiResponse<Item>>,
  { success, failure, wrongData }: RecordAnswer<Item>,
): SagaGenerator<void> =>
  answerWith(failure, function* () {
    const { data } = yield* call(request);
    if (!isRecord(data)) throw new Error(wrongData);
    return success(data);
  });

function readBareList<Item extends object>(data: Item[], wrongData: string): Page<Item> {
  const list = readList(data, wrongData);
  return { list, hasMorePages: list.length > 0 };
}

/** The same for a bare list, whose last page is empty. */
export const fetchList = <Item extends object>(request: () => Promise<ApiResponse<Item[]>>, answer: ListAnswer<Item>) =>
  fetchWith(readBareList<Item>, request, answer);

export const chosenCampus = () => select((state: StoreState) => state.config.campusPreference);

export const personsZone = () => select((state: StoreState) => state.user.timeZone);
