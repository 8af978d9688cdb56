import { BuildConfig, missingConstants } from '../../platform/BuildConfig';
import type { ApiResponse } from '../api/API';
import { earlyResult } from '../earlyResult';
import { AppConfigApi } from './AppConfigApi';
import type { AppConfig } from './appConfig';

const token = earlyResult<ApiResponse<{ access_token?: string }>>();
const configuration = earlyResult<ApiResponse<AppConfig>>();

async function configurationFor(answer: ReturnType<typeof AppConfigApi.getAuthConfig>) {
  const { access_token } = (await answer).data;
  if (!access_token) throw new Error('No token to ask for the configuration with');
  return AppConfigApi.getAppConfig(access_token);
}

/** Sends the calls that every start begins with. An embedded build has to check the host app's parameters first. */
export function sendFirstCalls(): void {
  if (BuildConfig.SDK || missingConstants().length > 0) return;
  const answer = AppConfigApi.getAuthConfig(BuildConfig.APP_CONFIG_KEY, BuildConfig.APP_CONFIG_SECRET_KEY);
  token.keep(answer);
  configuration.keep(configurationFor(answer));
}

/** The configuration service, with the answers of the calls that are already under way. */
export const StartConfigApi: typeof AppConfigApi = {
  getAuthConfig(...keys) {
    const answer = token.take();
    if (answer) return answer;
    // Another try asks for everything anew.
    configuration.take();
    return AppConfigApi.getAuthConfig(...keys);
  },
  getAppConfig: (...parameters) => configuration.take() ?? AppConfigApi.getAppConfig(...parameters),
};
