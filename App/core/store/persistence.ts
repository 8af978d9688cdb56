import type { Middleware } from 'redux';
import { onAppPaused } from '../../platform/appPaused';
import { appStorage } from '../../platform/appStorage';
import { errorLog } from '../logs';
import type { AnySlice } from './defineSlice';
import { readKeptState, STORAGE_KEY } from './keptState';

const WRITE_DELAY = 400;

type Fields = Record<string, unknown>;

const itemOf = (slice: AnySlice) => `${STORAGE_KEY}/${slice.key}`;

export const readState = (): Promise<Map<string, string>> =>
  readKeptState().catch((error: unknown) => {
    errorLog('RestoreState', error);
    return new Map();
  });

/** The last run's kept fields, laid over each slice's initial state. An unreadable item counts as none. */
export function restoreState(slices: readonly AnySlice[], stored: ReadonlyMap<string, string>): Fields {
  const restored: Fields = {};
  for (const slice of slices) {
    const text = stored.get(itemOf(slice));
    if (!text) continue;
    try {
      const fields: Fields = JSON.parse(text);
      const kept = slice.keep.filter((field) => field in fields).map((field) => [field, fields[field]]);
      restored[slice.key] = { ...slice.INITIAL_STATE, ...Object.fromEntries(kept) };
    } catch (error) {
      errorLog('RestoreState', error);
    }
  }
  return restored;
}

/**
 * Writes each slice whose kept fields changed, some time after the change, at sign-out and when the app is left. More
 * slices may join the list.
 */
export function persistence(slices: readonly AnySlice[]): Middleware {
  const written = new Map<AnySlice, unknown[]>();
  let known = 0;

  return (store) => {
    const fieldsOf = (slice: AnySlice) => {
      const state: Fields = store.getState()[slice.key];
      return slice.keep.map((field) => state[field]);
    };
    let timer: ReturnType<typeof setTimeout> | undefined;
    let writing = Promise.resolve();

    // A slice counts as written once it is: after a failure the next write has it again.
    const write = async () => {
      const changed = [...written]
        .map(([slice, last]) => ({ slice, last, fields: fieldsOf(slice) }))
        .filter(({ last, fields }) => last.some((value, index) => value !== fields[index]));
      if (changed.length === 0) return;
      const entries = changed.map(({ slice, fields }): [string, string] => [
        itemOf(slice),
        JSON.stringify(Object.fromEntries(slice.keep.map((field, index) => [field, fields[index]]))),
      ]);
      await appStorage.write(new Map(entries));
      for (const { slice, fields } of changed) written.set(slice, fields);
    };
    const flush = () => {
      clearTimeout(timer);
      timer = undefined;
      writing = writing.then(write).catch((error: unknown) => errorLog('StoreState', error));
    };
    onAppPaused(flush);

    return (next) => (action) => {
      for (; known < slices.length; known += 1) {
        const slice = slices[known];
        if (slice?.keep.length) written.set(slice, fieldsOf(slice));
      }
      const before = store.getState();
      const result = next(action);
      if (store.getState() === before) return result;
      if (typeof action === 'object' && action && 'type' in action && action.type === 'LOGOUT_SUCCESS') flush();
      else timer ??= setTimeout(flush, WRITE_DELAY);
      return result;
    };
  };
}
