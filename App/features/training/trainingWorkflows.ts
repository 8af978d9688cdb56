/*
 * Answers the request actions of the training slice by calling the API and turning each result
 * into a success or failure action. Reading goes through fetchPage or answerWith, while asking for
 * a place goes through changeWith. Errors thrown inside the generators are left to those helpers,
 * which get the failure creator for that purpose.
 */
import { call } from 'typed-redux-saga';
import { Refusal } from '../../core/api/failure';
import { answerWith, fetchPage, readItems } from '../shared/answerWith';
import { changeWith } from '../shared/changeWith';
import type { TrainingApi, TrainingItem } from './TrainingApi';
import TrainingActions from './trainingSlice';

type Api = typeof TrainingApi;
type ActionFor<Name extends keyof typeof TrainingActions> = ReturnType<(typeof TrainingActions)[Name]>;

export const getTraining = (api: Api, { status, periodId, search, page }: ActionFor<'trainingRequest'>) => {
  const requests = {
    Available: () => api.getAvailableTraining(search, page),
    Requested: () => api.getRequestedTraining(search, page),
    Completed: () => api.getCompletedTraining(search, page, periodId),
  };
  // Without a status the completed courses are fetched.
  return fetchPage(requests[status ?? 'Completed'], {
    success: TrainingActions.trainingSuccess,
    failure: TrainingActions.trainingFailure,
    wrongData: 'Wrong data received after training api call',
    log: 'Formacion OK',
  });
};

export const getTrainingPeriods = (api: Api) =>
  fetchPage(api.getCompletedPeriods, {
    success: (records) => {
      const years = records.map(({ anios }) => String(anios ?? '')).filter(Boolean);
      // The years are text by now, so 2024 and '2024' merge in the set. Sorting as text gives the
      // order of time as long as the years have equally many digits.
      return TrainingActions.trainingPeriodsSuccess([...new Set(years)].sort().reverse());
    },
    failure: TrainingActions.trainingPeriodsFailure,
    wrongData: 'Wrong data received after training periods api call',
  });

export const getTrainingDetail = (api: Api, { status, trainingId }: ActionFor<'trainingDetailRequest'>) =>
  answerWith(TrainingActions.trainingDetailFailure, function* () {
    const wrongData = 'Wrong data received after training detail api call';
    // The two calls take different codes: trainingId is a course code for 'Available' and a
    // request code otherwise.
    const request = status === 'Available' ? api.getAvailableTrainingDetail : api.getRequestedTrainingDetail;
    const { data } = yield* call(request, trainingId);
    const [training] = readItems<TrainingItem>(data, wrongData);
    // An empty list is no detail, so it fails like malformed data.
    if (!training) throw new Error(wrongData);
    return TrainingActions.trainingDetailSuccess(training);
  });

export const requestTraining = (api: Api, { request }: ActionFor<'trainingRequestRequest'>) =>
  changeWith(TrainingActions.trainingRequestFailure, function* () {
    const { data } = yield* call(api.requestTraining, request);
    // An answer without a body is refused as well as one without success. The Refusal carries the
    // answer, whose message, if there is one, ends up in the failure action.
    if (!data?.success) throw new Refusal(data);
    return TrainingActions.trainingRequestSuccess(data.message);
  });
