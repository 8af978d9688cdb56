import type { StoreFeature } from '../../../core/store/feature';
import { additionsSlice } from './additionsSlice';

/** What only adds to the records of other features, which never wait for it. */
export const additions: StoreFeature = { slices: [additionsSlice], bindings: [] };
