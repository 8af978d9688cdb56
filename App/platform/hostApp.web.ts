/*
 * Records a request to go back, and lays the device answers' launch parameters over the given
 * ones.
 */
import { deviceAnswers, record } from './recorder.web';

export const GoBackSdk = { goBack: (): void => record('GoBackSdk.goBack') };

export const launchParams = <Params extends object>(platformParams: Params): Params => ({
  ...platformParams,
  ...deviceAnswers().launchParams,
});
