/*
 * Begins a start by dispatching one of two outcomes: a request for the configuration, or its
 * failure. Missing build settings fail at once. Otherwise an ordinary build asks with its built-in
 * keys, while an SDK build first stores the host's colours and device id, checks the launch
 * parameters and asks with the keys found in them.
 */
import ConfigActions from '../core/config/configSlice';
import type { InitialParams } from '../core/initialParams';
import { errorLog } from '../core/logs';
import type { AppDispatch } from '../core/store/hooks';
import { BuildConfig, missingConstants } from '../platform/BuildConfig';
import { checkSdkParams } from './checkSdkParams';

/** Asks for the university's configuration, with which every start begins. */
export function requestConfiguration(dispatch: AppDispatch, initialParams: InitialParams): void {
  const missing = missingConstants();
  if (missing.length > 0) {
    const problem = `Missing settings: ${missing.join(', ')}`;
    console.error(problem);
    errorLog('BuildConfig', problem);
    dispatch(ConfigActions.configFailure());
    return;
  }
  if (!BuildConfig.SDK) {
    dispatch(ConfigActions.authConfigRequest(BuildConfig.APP_CONFIG_KEY, BuildConfig.APP_CONFIG_SECRET_KEY));
    return;
  }
  dispatch(ConfigActions.setColors(initialParams));
  dispatch(ConfigActions.setDeviceId(initialParams.DEVICE_ID));
  // The keys are read only once the check has resolved; a rejection ends in the failure action and
  // sends no request.
  checkSdkParams(initialParams).then(
    () => {
      const { SIGNIN_KEY, SIGNIN_SECRET, DEVICE_ID } = initialParams;
      dispatch(ConfigActions.authConfigRequest(SIGNIN_KEY, SIGNIN_SECRET, DEVICE_ID));
    },
    () => dispatch(ConfigActions.configFailure()),
  );
}
