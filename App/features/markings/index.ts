/*
 * Declares the markings feature as one object: its slice of state, the workflow that runs for each
 * request action, and the screens and widgets, each loaded by its own dynamic import. A request
 * action goes through its binding to a workflow along with `MarkingsApi`, and the workflow's
 * answer ends up in the slice.
 */
import { ScreenCodes } from '../../core/screenCodes';
import { every, latest } from '../../core/store/bindings';
import type { Feature } from '../../navigation/feature';
import { lazyScreen } from '../../navigation/lazyScreen';
import { lazyWidget } from '../../navigation/widgets/lazyWidget';
import { MarkingsApi } from './MarkingsApi';
import { MarkingsTypes, markingsSlice } from './markingsSlice';
import {
  addMarking,
  deleteMarking,
  editMarking,
  getMarkings,
  getMarkingsSummary,
  getMarkingTypes,
} from './markingsWorkflows';

const { main, edit, summary } = ScreenCodes.rrhh.markings;

/**
 * Markings are bound with `every` because different days may be loading side by side; the slice
 * drops an answer whose request has since been replaced.
 */
export const markings: Feature = {
  slices: [markingsSlice],
  bindings: [
    latest(MarkingsTypes.MARKING_TYPES_REQUEST, getMarkingTypes, MarkingsApi),
    every(MarkingsTypes.MARKINGS_REQUEST, getMarkings, MarkingsApi),
    latest(MarkingsTypes.MARKINGS_SUMMARY_REQUEST, getMarkingsSummary, MarkingsApi),
    every(MarkingsTypes.MARKINGS_ADD_REQUEST, addMarking, MarkingsApi),
    every(MarkingsTypes.MARKINGS_DELETE_REQUEST, deleteMarking, MarkingsApi),
    every(MarkingsTypes.MARKINGS_EDIT_REQUEST, editMarking, MarkingsApi),
  ],
  routes: {
    [main]: lazyScreen(() => import('./screens/MarkingsScreen'), 'MarkingsScreen'),
    [edit]: lazyScreen(() => import('./screens/MarkingsEditScreen'), 'MarkingsEditScreen'),
    [summary]: lazyScreen(() => import('./screens/MarkingsSummaryScreen'), 'MarkingsSummaryScreen'),
  },
  widgets: {
    markingsAdd: lazyWidget(() => import('./widgets/MarkingsAdd'), 'MarkingsAdd'),
    markingsList: lazyWidget(() => import('./widgets/MarkingsSummary'), 'MarkingsSummary'),
  },
};
