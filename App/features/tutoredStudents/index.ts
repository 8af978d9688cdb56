/*
 * Joins the parts of the feature for the app: its slice, the workflow that answers each request,
 * and its screens. A screen dispatches a request, the binding hands it to the workflow together
 * with the APIs listed after it, and the screen reads the outcome from the slice.
 */
import { ScreenCodes } from '../../core/screenCodes';
import { every, latest } from '../../core/store/bindings';
import type { Feature } from '../../navigation/feature';
import { lazyScreen } from '../../navigation/lazyScreen';
import { DownloadsApi } from '../shared/downloads/DownloadsApi';
import { TutoredStudentsApi } from './TutoredStudentsApi';
import { TutoredStudentsTypes, tutoredStudentsSlice } from './tutoredStudentsSlice';
import * as workflows from './tutoredStudentsWorkflows';

/**
 * The keys of the routes below. The screens navigate with the same codes, and the name beside each
 * import has to be that of the component which the module exports.
 */
const { main, search, detail } = ScreenCodes.academic.tutoredStudents;
/**
 * These two change data, so they are bound with every: each is a change of its own, while a
 * reading request can give way to a newer one.
 */
const { EDIT_TUTORED_OBSERVATION_REQUEST, REMOVE_TUTORED_OBSERVATION_REQUEST } = TutoredStudentsTypes;

/** The students whom a teacher tutors, and the observations on them. */
export const tutoredStudents: Feature = {
  slices: [tutoredStudentsSlice],
  bindings: [
    latest(TutoredStudentsTypes.TUTORED_PROGRAMS_REQUEST, workflows.getTutoredPrograms, TutoredStudentsApi),
    latest(
      TutoredStudentsTypes.TUTORED_STUDENTS_REQUEST,
      workflows.getTutoredStudents,
      TutoredStudentsApi,
      DownloadsApi,
    ),
    latest(
      TutoredStudentsTypes.TUTORED_OBSERVATIONS_REQUEST,
      workflows.getTutoredObservations,
      TutoredStudentsApi,
      DownloadsApi,
    ),
    every(EDIT_TUTORED_OBSERVATION_REQUEST, workflows.editTutoredObservations, TutoredStudentsApi),
    every(REMOVE_TUTORED_OBSERVATION_REQUEST, workflows.removeTutoredObservations, TutoredStudentsApi),
  ],
  routes: {
    [main]: lazyScreen(() => import('./screens/TutoredStudentsScreen'), 'TutoredStudentsScreen'),
    [search]: lazyScreen(() => import('./screens/TutoredStudentsSearchScreen'), 'TutoredStudentsSearchScreen'),
    [detail]: lazyScreen(() => import('./screens/TutoredStudentsDetailScreen'), 'TutoredStudentsDetailScreen'),
  },
};
