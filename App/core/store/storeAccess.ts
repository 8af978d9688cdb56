import type { StoreState } from './StoreState';

interface Access {
  getState(): StoreState;
  /** The features that no first screen needs join the store; nothing happens where they have. */
  joinLater?(): void;
}

let store: Access | undefined;

export function provideStore(provided: Access): void {
  store = provided;
}

/** The state for formatters that read it while a screen renders: they get the store handed in and import none. */
export function currentState(): StoreState {
  if (!store) throw new Error('The store is read before it is there');
  return store.getState();
}

export const joinFeatures = (): void => store?.joinLater?.();
