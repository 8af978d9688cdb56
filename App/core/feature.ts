import type { SagaBinding } from './store/bindings';
import type { AnySlice } from './store/defineSlice';

/** What one feature adds to the app; the features are joined in App/features/index.ts. */
export interface Feature {
  slices: readonly AnySlice[];
  bindings: readonly SagaBinding[];
  /** Workflows that run as long as the store lives. */
  workflows?: readonly (() => Generator)[];
}
