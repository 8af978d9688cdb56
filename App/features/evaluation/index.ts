/*
 * Declares the teaching evaluation feature: its slice, the workflow bound to its one request, its
 * screen and a widget. Screen and widget are both loaded lazily and rely on the slice registered
 * here, so evaluations loaded for one are there for the other.
 */
import { ScreenCodes } from '../../core/screenCodes';
import { latest } from '../../core/store/bindings';
import type { Feature } from '../../navigation/feature';
import { lazyScreen } from '../../navigation/lazyScreen';
import { lazyWidget } from '../../navigation/widgets/lazyWidget';
import { TeachingEvaluationApi } from './TeachingEvaluationApi';
import { TeachingEvaluationTypes, teachingEvaluationSlice } from './teachingEvaluationSlice';
import { getTeachingEvaluation } from './teachingEvaluationWorkflows';

export const evaluation: Feature = {
  slices: [teachingEvaluationSlice],
  bindings: [latest(TeachingEvaluationTypes.TEACHING_EVALUATION_REQUEST, getTeachingEvaluation, TeachingEvaluationApi)],
  routes: {
    [ScreenCodes.academic.teachingEvaluation]: lazyScreen(
      () => import('./screens/TeachingEvaluationScreen'),
      'TeachingEvaluationScreen',
    ),
  },
  widgets: { teachingEvaluation: lazyWidget(() => import('./widgets/TeachingEvaluation'), 'TeachingEvaluation') },
};
