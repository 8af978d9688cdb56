/*
 * Checks the launch parameters that a host app passes in. They are logged with their secrets
 * masked, then the problems are gathered into one list, so that a single report names them all.
 */
import { type InitialParams, SdkModuleType } from '../core/initialParams';
import { errorLog, infoLog } from '../core/logs';

const SECRETS = ['SIGNIN_KEY', 'SIGNIN_SECRET', 'USER_JWE'];

/**
 * Only filled strings and objects with keys count as present; a number or a boolean is missing
 * too.
 */
function isMissing(value: unknown): boolean {
  if (typeof value === 'string') return value.length === 0;
  return typeof value !== 'object' || value === null || Object.keys(value).length === 0;
}

/**
 * An empty secret is left as it is, so the log still shows that it was not given.
 */
export function censorKeys(params: InitialParams): Record<string, unknown> {
  return Object.fromEntries(
    Object.entries(params).map(([key, value]) => [key, value && SECRETS.includes(key) ? '*****' : value]),
  );
}

function problemsOf(params: InitialParams): string[] {
  const modules: readonly string[] = Object.values(SdkModuleType);
  const notFound = (key: keyof InitialParams) => (isMissing(params[key]) ? [`'${key}' not found`] : []);
  // MODULO yields one problem at most: an empty one is "not found", an unknown one "is invalid".
  const moduleProblem =
    notFound('MODULO')[0] ?? (modules.includes(params.MODULO ?? '') ? undefined : "'MODULO' is invalid");
  return [
    ...notFound('SIGNIN_KEY'),
    ...notFound('SIGNIN_SECRET'),
    ...(moduleProblem ? [moduleProblem] : []),
    ...notFound('LANG'),
    ...(params.MODULO === SdkModuleType.qumo ? notFound('USER_JWE') : []),
  ];
}

/** Rejects when the host app's launch parameters are not complete; what is wrong goes to the crash reporter. */
export async function checkSdkParams(params: InitialParams): Promise<void> {
  const shown = JSON.stringify(censorKeys(params));
  console.log('SDK PARAMS:', shown);
  infoLog(`SDK PARAMS: ${shown}`);

  const problems = problemsOf(params);
  if (problems.length === 0) return;
  errorLog('InvalidParams', problems.join(', '));
  // The rejection carries no reason; the details are only in the logs.
  throw undefined;
}
