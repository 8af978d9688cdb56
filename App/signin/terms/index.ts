/*
 * Declares the terms as a feature, with their slice, their screen and a workflow for each of three
 * actions: reading, accepting and checking the terms.
 */
import { ScreenCodes } from '../../core/screenCodes';
import { latest } from '../../core/store/bindings';
import type { Feature } from '../../navigation/feature';
import { lazyScreen } from '../../navigation/lazyScreen';
import { TermsApi } from './TermsApi';
import { TermsAndConditionsTypes, termsAndConditionsSlice } from './termsAndConditionsSlice';
import { acceptTerms, checkTerms, getTermsAndConditions } from './termsWorkflows';

/**
 * The check gets undefined in place of an API because it judges by what is already in the store.
 */
export const termsAndConditions: Feature = {
  slices: [termsAndConditionsSlice],
  bindings: [
    latest(TermsAndConditionsTypes.TERMS_REQUEST, getTermsAndConditions, TermsApi),
    latest(TermsAndConditionsTypes.ACCEPT_TERMS_REQUEST, acceptTerms, TermsApi),
    latest(TermsAndConditionsTypes.CHECK_TERMS, checkTerms, undefined),
  ],
  routes: {
    [ScreenCodes.core.termsAndConditions]: lazyScreen(
      () => import('./TermsAndConditionsScreen'),
      'TermsAndConditionsScreen',
    ),
  },
};
