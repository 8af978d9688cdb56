import type { StoreState } from './StoreState';

let store: { getState(): StoreState } | undefined;

export function provideStore(provided: { getState(): StoreState }): void {
  store = provided;
}

/** The state for formatters that read it while a screen draws: they get the store handed in and import none. */
export function currentState(): StoreState {
  if (!store) throw new Error('The store is read before it is there');
  return store.getState();
}
