/*
 * Declares the feature to the rest of the app: its slice, the workflow that answers each request
 * type, and its lazily loaded screens. A screen dispatches a request, the binding starts the
 * matching workflow with EnrollmentEvolutionApi as its first argument, and the action that comes
 * out of it goes to the slice. A request type without a binding here would reach no workflow of
 * this feature.
 */
import { ScreenCodes } from '../../core/screenCodes';
import { latest } from '../../core/store/bindings';
import type { Feature } from '../../navigation/feature';
import { lazyScreen } from '../../navigation/lazyScreen';
import { EnrollmentEvolutionApi } from './EnrollmentEvolutionApi';
import { EnrollmentEvolutionTypes, enrollmentEvolutionSlice } from './enrollmentEvolutionSlice';
import * as workflows from './enrollmentEvolutionWorkflows';

/**
 * These codes become the computed keys of the routes below, so navigating with the same
 * ScreenCodes entries leads to these screens.
 */
const { main, detail, sort } = ScreenCodes.academic.enrollmentEvolution;
const { ENROLLMENT_CENTERS_REQUEST, ENROLLMENT_PLANS_REQUEST, ENROLLMENT_SUBJECTS_REQUEST } = EnrollmentEvolutionTypes;

/** How many people enrol at each centre, in each study plan and in its subjects. */
export const enrollmentEvolution: Feature = {
  slices: [enrollmentEvolutionSlice],
  bindings: [
    latest(ENROLLMENT_CENTERS_REQUEST, workflows.getEnrollmentCenters, EnrollmentEvolutionApi),
    latest(ENROLLMENT_PLANS_REQUEST, workflows.getEnrollmentPlans, EnrollmentEvolutionApi),
    latest(ENROLLMENT_SUBJECTS_REQUEST, workflows.getEnrollmentSubjects, EnrollmentEvolutionApi),
    latest(EnrollmentEvolutionTypes.ENROLLMENT_PERIODS_REQUEST, workflows.getEnrollmentPeriods, EnrollmentEvolutionApi),
    latest(EnrollmentEvolutionTypes.ENROLLMENT_SORT_REQUEST, workflows.getEnrollmentSort, EnrollmentEvolutionApi),
  ],
  routes: {
    [main]: lazyScreen(() => import('./screens/EnrollmentEvolutionScreen'), 'EnrollmentEvolutionScreen'),
    [detail]: lazyScreen(() => import('./screens/EnrollmentEvolutionDetailScreen'), 'EnrollmentEvolutionDetailScreen'),
    [sort]: lazyScreen(() => import('./screens/EnrollmentEvolutionSortScreen'), 'EnrollmentEvolutionSortScreen'),
  },
};
