/*
 * Shows the terms and conditions in one of two modes, chosen by termsAccepted. While they are
 * pending, the text comes from the check that found them, and the user can accept or deny. Once
 * they are accepted, the full text is requested when it is missing, and there are no buttons.
 * Accepting goes through the store, and the change of termsAccepted then leads into the app.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useIsConnected } from '../../core/config/useIsConnected';
import { t } from '../../core/i18n/Translator';
import { checkGoBack } from '../../core/menu/checkGoBack';
import { appScreen } from '../../core/screenCodes';
import { useAppDispatch, useSlice } from '../../core/store/hooks';
import type { Theme } from '../../core/theme/Theme';
import { useStyles } from '../../core/theme/useStyles';
import UserActions from '../../core/user/userSlice';
import { BuildConfig } from '../../platform/BuildConfig';
import { FullButton } from '../../ui/buttons/FullButton';
import { Header } from '../../ui/headers/Header';
import { TransparentHeader } from '../../ui/headers/TransparentHeader';
import { useFocus } from '../../ui/hooks/useFocus';
import { useOnError } from '../../ui/hooks/useOnError';
import { useOnSuccess } from '../../ui/hooks/useOnSuccess';
import { showToast } from '../../ui/messages/showToast';
import { HtmlScreen } from '../../ui/screens/HtmlScreen';
import TermsAndConditionsActions from './termsAndConditionsSlice';

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({ buttons: { margin: dimensions.margin_m, gap: dimensions.margin_m } });

/** The terms: to be accepted before anything else, later to be read again. */
export function TermsAndConditionsScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const styles = useStyles(getStyles);
  const { termsAccepted, pendingTerms, termsDescription, loading, error, isServiceError } = useSlice(
    'termsAndConditions',
    'termsAccepted',
    'pendingTerms',
    'termsDescription',
    'loading',
    'error',
    'isServiceError',
  );
  const isConnected = useIsConnected();

  useFocus((isOpening) => {
    // Opening without a connection asks for nothing; a later focus asks in any case, so the user
    // can try again by coming back.
    const canAsk = isConnected || !isOpening;
    if (canAsk && termsAccepted && !termsDescription) dispatch(TermsAndConditionsActions.termsRequest());
  });
  // The reset replaces the whole history, so that going back doesn't lead to the accepted terms.
  // Without the focus check, a screen lying under another one would throw away what is open above
  // it.
  useOnSuccess(termsAccepted, () => {
    if (isFocused) navigation.reset({ index: 0, routes: [{ name: appScreen }] });
  });

  // Here the toast is for a failed acceptance. Each new attempt sets the error back to null first,
  // so the same message can arrive as a new error.
  useOnError(error, () => {
    // A text that can't be had is told in its place.
    if (termsAccepted) return;
    showToast({ type: 'error', text2: t(isConnected ? 'service_error_description' : 'no_internet') });
  });

  // While a request is running a further tap does nothing, so the acceptance isn't sent twice.
  const accept = () => {
    if (!loading) dispatch(TermsAndConditionsActions.acceptTermsRequest());
  };
  // Denying waits too, as leaving during a running acceptance could contradict its result. An SDK
  // build goes back to where it came from, while the app itself logs the user out.
  const deny = () => {
    if (loading) return;
    if (BuildConfig.SDK) checkGoBack(navigation, undefined, undefined, true);
    else dispatch(UserActions.logoutRequest());
  };

  const ScreenHeader = termsAccepted ? Header : TransparentHeader;
  return (
    <HtmlScreen
      fullScreen
      header={<ScreenHeader title={t('terms_and_conditions_title')} />}
      html={termsAccepted ? termsDescription : pendingTerms?.body}
      loading={loading}
      isServiceError={isServiceError}
      useTransparentStatusBar={!termsAccepted}
    >
      {!termsAccepted && (
        <View style={styles.buttons}>
          <FullButton title={t('terms_and_conditions_deny')} onPress={deny} useLinkStyle />
          <FullButton title={t('terms_and_conditions_accept')} onPress={accept} />
        </View>
      )}
    </HtmlScreen>
  );
}
