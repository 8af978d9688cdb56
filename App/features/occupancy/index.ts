/*
 * Describes the occupancy feature to the app: its slice, the workflow for each request action, its
 * screens and a widget. A screen or the widget dispatches a request, the slice marks it as
 * loading, the bound workflow calls the API, and the action that follows puts the outcome into the
 * slice. Screens and widget are imported dynamically, apart from this module.
 */
import { ScreenCodes } from '../../core/screenCodes';
import { latest } from '../../core/store/bindings';
import type { Feature } from '../../navigation/feature';
import { lazyScreen } from '../../navigation/lazyScreen';
import { lazyWidget } from '../../navigation/widgets/lazyWidget';
import { GroupOccupancyApi } from './GroupOccupancyApi';
import { GroupOccupancyTypes, groupOccupancySlice } from './groupOccupancySlice';
import * as workflows from './groupOccupancyWorkflows';

/**
 * The screens and the widget navigate with these same codes, so a route and its callers stay in
 * step.
 */
const { main, detail, filters } = ScreenCodes.academic.groupOccupancy;

/**
 * The types for subtypes and universities come from the lookup lists in the slice, not from
 * creators written out there.
 */
const {
  GROUP_OCCUPANCY_PERIODS_REQUEST,
  GROUP_OCCUPANCY_SUMMARY_REQUEST,
  GROUP_OCCUPANCY_SUBTYPES_REQUEST,
  GROUP_OCCUPANCY_UNIVERSITIES_REQUEST,
  GROUP_OCCUPANCY_STUDY_PLANS_REQUEST,
  GROUP_OCCUPANCY_DETAIL_REQUEST,
} = GroupOccupancyTypes;

/** How full the groups are, for those who manage them. */
export const occupancy: Feature = {
  slices: [groupOccupancySlice],
  bindings: [
    latest(GROUP_OCCUPANCY_PERIODS_REQUEST, workflows.getGroupOccupancyPeriods, GroupOccupancyApi),
    latest(GROUP_OCCUPANCY_SUMMARY_REQUEST, workflows.getGroupOccupancySummary, GroupOccupancyApi),
    latest(GROUP_OCCUPANCY_SUBTYPES_REQUEST, workflows.getGroupOccupancySubTypes, GroupOccupancyApi),
    latest(GROUP_OCCUPANCY_UNIVERSITIES_REQUEST, workflows.getGroupOccupancyUniversities, GroupOccupancyApi),
    latest(GROUP_OCCUPANCY_STUDY_PLANS_REQUEST, workflows.getGroupOccupancyStudyPlans, GroupOccupancyApi),
    latest(GROUP_OCCUPANCY_DETAIL_REQUEST, workflows.getGroupOccupancyDetails, GroupOccupancyApi),
  ],
  routes: {
    [main]: lazyScreen(() => import('./screens/GroupOccupancyScreen'), 'GroupOccupancyScreen'),
    [detail]: lazyScreen(() => import('./screens/GroupOccupancyDetailScreen'), 'GroupOccupancyDetailScreen'),
    [filters]: lazyScreen(() => import('./screens/GroupOccupancyFilterScreen'), 'GroupOccupancyFilterScreen'),
  },
  widgets: { groupOccupancy: lazyWidget(() => import('./widgets/GroupOccupancy'), 'GroupOccupancy') },
};
