/*
 * Declares what the teachers feature adds to the app: its slice, the workflow that answers a
 * teachers request, and the route to its screen.
 */
import { ScreenCodes } from '../../core/screenCodes';
import { latest } from '../../core/store/bindings';
import type { Feature } from '../../navigation/feature';
import { lazyScreen } from '../../navigation/lazyScreen';
import { TeachersApi } from '../shared/academic/TeachersApi';
import { TeachersTypes, teachersSlice } from './teachersSlice';
import { getTeachers } from './teachersWorkflows';

/**
 * The binding joins the request's action type to getTeachers and supplies TeachersApi as its first
 * argument. The screen is behind a dynamic import, so its module is loaded apart from this one.
 */
export const teachers: Feature = {
  slices: [teachersSlice],
  bindings: [latest(TeachersTypes.TEACHERS_REQUEST, getTeachers, TeachersApi)],
  routes: { [ScreenCodes.academic.teachers]: lazyScreen(() => import('./screens/TeachersScreen'), 'TeachersScreen') },
};
