import { all, call, put, type SagaGenerator } from 'typed-redux-saga';
import type { ApiResponse } from '../../../core/api/API';
import { serviceErrorLog } from '../../../core/logs';
import type { Action } from '../../../core/store/action';
import { readBase64 } from '../readBase64';

export type PersonKey = string | number | null | undefined;

/** Answers with the person's photo as base64 text. */
export type FetchPhoto = (key: string) => Promise<Pick<ApiResponse<unknown>, 'data'>>;

interface WithPhoto {
  /** Null when the person has none, and absent until that is known. */
  photo?: string | null;
}

/** What a picture is drawn from; null when no photo came. */
export function toPhoto(data: unknown): string | null {
  const content = readBase64(data);
  return content ? `data:image/jpeg;base64,${content}` : null;
}

/** The list with the photo of one person, in every record of that person. */
export async function updatePhoto<Item extends WithPhoto>(
  fetch: FetchPhoto,
  key: PersonKey,
  keyOf: (item: Item) => PersonKey,
  list: readonly Item[] = [],
): Promise<Item[]> {
  let photo: string | null = null;
  try {
    if (key) photo = toPhoto((await fetch(String(key))).data);
  } catch (error) {
    serviceErrorLog(error);
  }
  return list.map((item) => (keyOf(item) === key ? { ...item, photo } : item));
}

/**
 * Adds the photos that aren't known yet to a list that is on show already. All are asked for at once; `store` gets the
 * whole list with each one that comes.
 */
export function* addPhotos<Item extends WithPhoto>(
  fetch: FetchPhoto,
  list: readonly Item[],
  keyOf: (item: Item) => PersonKey,
  store: (list: Item[]) => Action,
): SagaGenerator<void> {
  let current = [...list];
  function* add(key: PersonKey): SagaGenerator<void> {
    const [person]: Item[] = yield* call(() =>
      updatePhoto(
        fetch,
        key,
        keyOf,
        list.filter((item) => keyOf(item) === key),
      ),
    );
    current = current.map((item) => (keyOf(item) === key ? { ...item, photo: person?.photo } : item));
    yield* put(store(current));
  }
  yield* all([...new Set(list.filter(({ photo }) => photo === undefined).map(keyOf))].map(add));
}
