/*
 * Declares what the feature adds to the app: its slice, the workflows that answer its two
 * requests, and its route. The workflows get AccessMarksApi from here, and the screen's module is
 * loaded through a dynamic import.
 */
import { ScreenCodes } from '../../core/screenCodes';
import { latest } from '../../core/store/bindings';
import type { Feature } from '../../navigation/feature';
import { lazyScreen } from '../../navigation/lazyScreen';
import { AccessMarksApi } from './AccessMarksApi';
import { AccessMarksTypes, accessMarksSlice } from './accessMarksSlice';
import { getAccessMarks, getAccessMarkTypes } from './accessMarksWorkflows';

export const accessMarks: Feature = {
  slices: [accessMarksSlice],
  bindings: [
    latest(AccessMarksTypes.ACCESS_MARK_TYPES_REQUEST, getAccessMarkTypes, AccessMarksApi),
    latest(AccessMarksTypes.ACCESS_MARKS_DETAIL_REQUEST, getAccessMarks, AccessMarksApi),
  ],
  routes: {
    [ScreenCodes.academic.accessMarks]: lazyScreen(() => import('./screens/AccessMarksScreen'), 'AccessMarksScreen'),
  },
};
