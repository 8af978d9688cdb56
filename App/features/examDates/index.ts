/*
 * Ties the feature together for the app: its slice, the workflow that answers each request action,
 * and its two screens.
 */
import { ScreenCodes } from '../../core/screenCodes';
import { latest } from '../../core/store/bindings';
import type { Feature } from '../../navigation/feature';
import { lazyScreen } from '../../navigation/lazyScreen';
import { ExamDatesApi } from './ExamDatesApi';
import { ExamDatesTypes, examDatesSlice } from './examDatesSlice';
import { getExamCalls, getExamList, getExamPeriods, getExamPrograms } from './examDatesWorkflows';

const { main, filters } = ScreenCodes.academic.examDates;

/**
 * Each binding hands ExamDatesApi to its workflow as the first argument. A request action without
 * a binding here would raise its loading flag and get no answer. The screens are imported when
 * their route needs them, by the name of their export.
 */
export const examDates: Feature = {
  slices: [examDatesSlice],
  bindings: [
    latest(ExamDatesTypes.EXAM_PERIODS_REQUEST, getExamPeriods, ExamDatesApi),
    latest(ExamDatesTypes.EXAM_PROGRAMS_REQUEST, getExamPrograms, ExamDatesApi),
    latest(ExamDatesTypes.EXAM_CALLS_REQUEST, getExamCalls, ExamDatesApi),
    latest(ExamDatesTypes.EXAM_LIST_REQUEST, getExamList, ExamDatesApi),
  ],
  routes: {
    [main]: lazyScreen(() => import('./screens/ExamDatesScreen'), 'ExamDatesScreen'),
    [filters]: lazyScreen(() => import('./screens/ExamDatesFiltersScreen'), 'ExamDatesFiltersScreen'),
  },
};
