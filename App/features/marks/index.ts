/*
 * Ties the marks to the app: their state, the workflow that answers each request, a screen and a
 * home screen widget. The screen and the widget are imported inside functions, so loading this
 * module doesn't load them.
 */
import { ScreenCodes } from '../../core/screenCodes';
import { every, latest } from '../../core/store/bindings';
import type { Feature } from '../../navigation/feature';
import { lazyScreen } from '../../navigation/lazyScreen';
import { lazyWidget } from '../../navigation/widgets/lazyWidget';
import { MarksApi } from './MarksApi';
import { MarksTypes, marksSlice } from './marksSlice';
import { getMarks, getMarksPeriods, getWidgetMarks, requestRevision } from './marksWorkflows';

/**
 * The three requests that read are bound with latest, whereas a review request, which changes
 * something at the back end, is bound with every.
 */
export const marks: Feature = {
  slices: [marksSlice],
  bindings: [
    latest(MarksTypes.MARKS_PERIODS_REQUEST, getMarksPeriods, MarksApi),
    latest(MarksTypes.MARKS_REQUEST, getMarks, MarksApi),
    latest(MarksTypes.WIDGET_MARKS_REQUEST, getWidgetMarks, MarksApi),
    every(MarksTypes.REQUEST_REVISION_REQUEST, requestRevision, MarksApi),
  ],
  routes: { [ScreenCodes.academic.marks.main]: lazyScreen(() => import('./screens/MarksScreen'), 'MarksScreen') },
  widgets: { marks: lazyWidget(() => import('./widgets/Marks'), 'Marks') },
};
