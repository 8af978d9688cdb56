/*
 * Registers the milestones with the app: their slice, the workflow behind each request, two
 * screens and a widget. The two reads are bound with latest and the two file changes with every.
 */
import { ScreenCodes } from '../../../core/screenCodes';
import { every, latest } from '../../../core/store/bindings';
import type { Feature } from '../../../navigation/feature';
import { lazyScreen } from '../../../navigation/lazyScreen';
import { lazyWidget } from '../../../navigation/widgets/lazyWidget';
import { MilestonesApi } from './MilestonesApi';
import { milestonesSlice, MilestonesTypes as Types } from './milestonesSlice';
import * as workflows from './milestonesWorkflows';

/**
 * Used as computed keys below, so the routes follow the shared screen codes.
 */
const { main, detail } = ScreenCodes.research.milestones;

/**
 * Screens and widget load their module when the import function is called. The string next to it
 * has to match the name of the export.
 */
export const milestones: Feature = {
  slices: [milestonesSlice],
  bindings: [
    latest(Types.MILESTONES_REQUEST, workflows.getMilestones, MilestonesApi),
    latest(Types.MILESTONES_WIDGET_REQUEST, workflows.getMilestonesWidget, MilestonesApi),
    every(Types.MILESTONES_UPLOAD_FILE_REQUEST, workflows.uploadFileMilestones, MilestonesApi),
    every(Types.MILESTONES_DELETE_FILE_REQUEST, workflows.deleteFileMilestones, MilestonesApi),
  ],
  routes: {
    [main]: lazyScreen(() => import('./screens/MilestonesScreen'), 'MilestonesScreen'),
    [detail]: lazyScreen(() => import('./screens/MilestonesDetailScreen'), 'MilestonesDetailScreen'),
  },
  widgets: { milestones: lazyWidget(() => import('./widgets/Milestones'), 'Milestones') },
};
