/*
 * Joins the training feature to the app: its slice, the workflows that answer its request actions,
 * and its two lazily loaded screens. Each binding pairs an action type with a workflow and the
 * TrainingApi that the workflow takes as its first argument.
 */
import { ScreenCodes } from '../../core/screenCodes';
import { every, latest } from '../../core/store/bindings';
import type { Feature } from '../../navigation/feature';
import { lazyScreen } from '../../navigation/lazyScreen';
import { TrainingApi } from './TrainingApi';
import { TrainingTypes, trainingSlice } from './trainingSlice';
import { getTraining, getTrainingDetail, getTrainingPeriods, requestTraining } from './trainingWorkflows';

/**
 * These codes become the route keys below. TrainingScreen navigates with the same detail code, so
 * both must come from ScreenCodes.
 */
const { main, detail } = ScreenCodes.rrhh.training;

export const training: Feature = {
  slices: [trainingSlice],
  bindings: [
    latest(TrainingTypes.TRAINING_REQUEST, getTraining, TrainingApi),
    latest(TrainingTypes.TRAINING_PERIODS_REQUEST, getTrainingPeriods, TrainingApi),
    latest(TrainingTypes.TRAINING_DETAIL_REQUEST, getTrainingDetail, TrainingApi),
    every(TrainingTypes.TRAINING_REQUEST_REQUEST, requestTraining, TrainingApi),
  ],
  routes: {
    [main]: lazyScreen(() => import('./screens/TrainingScreen'), 'TrainingScreen'),
    [detail]: lazyScreen(() => import('./screens/TrainingDetailScreen'), 'TrainingDetailScreen'),
  },
};
