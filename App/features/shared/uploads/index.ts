import type { StoreFeature } from '../../../core/store/feature';
import { uploadsSlice } from './uploadsSlice';

/** Keeps the description of a file that couldn't be sent for the next try. */
export const uploads: StoreFeature = { slices: [uploadsSlice], bindings: [] };
