/*
 * Checks which empty settings are reported, first for a standalone build, then an embedded one.
 */
import { BuildConfig, missingConstants } from './BuildConfig';

it('names the settings that this build lacks', () => {
  // Fills what this environment leaves empty, so the result depends only on the assignments below.
  for (const [name, value] of Object.entries(BuildConfig))
    if (value === '') Object.assign(BuildConfig, { [name]: 'x' });
  expect(missingConstants()).toEqual([]);
  Object.assign(BuildConfig, { API_ENDPOINT: '', APP_CONFIG_KEY: '' });
  expect(missingConstants()).toEqual(['APP_CONFIG_KEY', 'API_ENDPOINT']);
  Object.assign(BuildConfig, { SDK: true });
  expect(missingConstants()).toEqual(['API_ENDPOINT', 'SDK_SIGNIN_PASSWORD']);
});
