import type { SagaBinding } from './bindings';
import type { AnySlice } from './defineSlice';

/** What one feature adds to the store. */
export interface StoreFeature {
  slices: readonly AnySlice[];
  bindings: readonly SagaBinding[];
  /** Workflows that run as long as the store lives. */
  workflows?: readonly (() => Generator)[];
  /** Its answers don't belong to the person who has asked; those of the other features end with the session. */
  outlivesSignOut?: boolean;
}
