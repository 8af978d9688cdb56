/*
 * Declares what the subjects feature adds to the app: its slice, the workflow that answers each
 * request action, its screens and its home widget. Screens and widget are given as import
 * functions, so their modules are not loaded along with this one.
 */
import { ScreenCodes } from '../../core/screenCodes';
import { latest } from '../../core/store/bindings';
import type { Feature } from '../../navigation/feature';
import { lazyScreen } from '../../navigation/lazyScreen';
import { lazyWidget } from '../../navigation/widgets/lazyWidget';
import { AcademicApi } from '../shared/academic/AcademicApi';
import { TeachersApi } from '../shared/academic/TeachersApi';
import { SubjectsApi } from './SubjectsApi';
import { SubjectsTypes, subjectsSlice } from './subjectsSlice';
import * as workflows from './subjectsWorkflows';

const { studentSubjects, teacherSubjects } = ScreenCodes.academic;

/**
 * The services after each workflow are passed to it in that order, ahead of the action, so they
 * must match its leading parameters: getSubjectsDetail takes SubjectsApi and then TeachersApi. The
 * string after each import has to be the name that the module exports.
 */
export const subjects: Feature = {
  slices: [subjectsSlice],
  bindings: [
    latest(SubjectsTypes.SUBJECTS_REQUEST, workflows.getSubjects, SubjectsApi),
    latest(SubjectsTypes.TEACHER_SUBJECTS_REQUEST, workflows.getTeacherSubjects, SubjectsApi),
    latest(SubjectsTypes.SUBJECTS_DETAIL_REQUEST, workflows.getSubjectsDetail, SubjectsApi, TeachersApi),
    latest(SubjectsTypes.WIDGET_SUBJECTS_REQUEST, workflows.getWidgetSubjects, SubjectsApi, AcademicApi),
  ],
  routes: {
    [studentSubjects.main]: lazyScreen(() => import('./screens/SubjectsScreen'), 'SubjectsScreen'),
    [studentSubjects.detail]: lazyScreen(() => import('./screens/SubjectsDetailScreen'), 'SubjectsDetailScreen'),
    [teacherSubjects.main]: lazyScreen(() => import('./screens/TeacherSubjectsScreen'), 'TeacherSubjectsScreen'),
  },
  widgets: { studentsSubjects: lazyWidget(() => import('./widgets/Subjects'), 'Subjects') },
};
