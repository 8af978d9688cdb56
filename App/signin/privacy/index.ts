import type { Feature } from '../../core/feature';
import { latest } from '../../core/store/bindings';
import { PrivacyPolicyApi } from './PrivacyPolicyApi';
import { PrivacyPolicyTypes, privacyPolicySlice } from './privacyPolicySlice';
import { getPrivacyPolicy } from './privacyPolicyWorkflows';

export const privacyPolicy: Feature = {
  slices: [privacyPolicySlice],
  bindings: [latest(PrivacyPolicyTypes.PRIVACY_POLICY_REQUEST, getPrivacyPolicy, PrivacyPolicyApi)],
};
