/*
 * Shows the privacy policy as HTML and asks for it through the store when the screen gets the
 * focus. The text, the loading state and the failure come back from the slice that the workflow
 * fills.
 */
import { useIsConnected } from '../../core/config/useIsConnected';
import { t } from '../../core/i18n/Translator';
import { useAppDispatch, useSlice } from '../../core/store/hooks';
import { Header } from '../../ui/headers/Header';
import { TransparentHeader } from '../../ui/headers/TransparentHeader';
import { useFocus } from '../../ui/hooks/useFocus';
import { useParameters } from '../../ui/hooks/useParameters';
import { HtmlScreen } from '../../ui/screens/HtmlScreen';
import PrivacyPolicyActions from './privacyPolicySlice';

export function PrivacyPolicyScreen() {
  const dispatch = useAppDispatch();
  const params = useParameters<'POLICY'>();
  const { policyDescription, loading, isServiceError } = useSlice(
    'privacyPolicy',
    'policyDescription',
    'loading',
    'isServiceError',
  );
  const isConnected = useIsConnected();
  // On opening, a connected device asks again even if a text is there, so the policy is fresh. On
  // a later focus only a missing text is asked for, whatever the connection.
  useFocus((isOpening) => {
    if (isOpening ? isConnected : !policyDescription) dispatch(PrivacyPolicyActions.privacyPolicyRequest());
  });

  const ScreenHeader = params?.useTransparentHeader ? TransparentHeader : Header;
  return (
    <HtmlScreen
      fullScreen
      header={<ScreenHeader title={t('privacy_policy_title')} />}
      html={policyDescription}
      loading={loading}
      isServiceError={isServiceError}
      useTransparentStatusBar={params?.useTransparentHeader}
    />
  );
}
