import type { StoreFeature } from '../../../core/store/feature';
import { draftsSlice } from './draftsSlice';

/** Keeps what couldn't be sent for the next try. */
export const drafts: StoreFeature = { slices: [draftsSlice], bindings: [] };
