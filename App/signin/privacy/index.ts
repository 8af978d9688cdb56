/*
 * Declares the privacy policy as a feature: its slice, its route and the binding that runs the
 * workflow on a request. The workflow is handed its API here, so it doesn't import the object
 * itself, and the screen's module is imported on demand.
 */
import { ScreenCodes } from '../../core/screenCodes';
import { latest } from '../../core/store/bindings';
import type { Feature } from '../../navigation/feature';
import { lazyScreen } from '../../navigation/lazyScreen';
import { PrivacyPolicyApi } from './PrivacyPolicyApi';
import { PrivacyPolicyTypes, privacyPolicySlice } from './privacyPolicySlice';
import { getPrivacyPolicy } from './privacyPolicyWorkflows';

export const privacyPolicy: Feature = {
  slices: [privacyPolicySlice],
  bindings: [latest(PrivacyPolicyTypes.PRIVACY_POLICY_REQUEST, getPrivacyPolicy, PrivacyPolicyApi)],
  routes: {
    [ScreenCodes.core.privacyPolicy]: lazyScreen(() => import('./PrivacyPolicyScreen'), 'PrivacyPolicyScreen'),
  },
};
