/*
 * Puts the feature together for the app: its slice, the workflows that answer its requests, and
 * its three screens, each imported through a function instead of along with this module.
 */
import { ScreenCodes } from '../../core/screenCodes';
import { latest } from '../../core/store/bindings';
import type { Feature } from '../../navigation/feature';
import { lazyScreen } from '../../navigation/lazyScreen';
import { StudentsApi } from './StudentsApi';
import { StudentsTypes, studentsSlice } from './studentsSlice';
import * as workflows from './studentsWorkflows';

const { main, detail, search } = ScreenCodes.academic.students;

/**
 * The detail and the search screen both send STUDENTS_REQUEST, so one binding serves them and
 * their answers share the same fields of the slice.
 */
export const students: Feature = {
  slices: [studentsSlice],
  bindings: [
    latest(StudentsTypes.SUBJECTS_TEACHER_REQUEST, workflows.getSubjectsTeacher, StudentsApi),
    latest(StudentsTypes.STUDENTS_REQUEST, workflows.getStudents, StudentsApi),
  ],
  routes: {
    [main]: lazyScreen(() => import('./screens/StudentsScreen'), 'StudentsScreen'),
    [detail]: lazyScreen(() => import('./screens/StudentsDetailScreen'), 'StudentsDetailScreen'),
    [search]: lazyScreen(() => import('./screens/StudentsSearchScreen'), 'StudentsSearchScreen'),
  },
};
