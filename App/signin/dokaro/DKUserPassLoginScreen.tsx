import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useIsConnected } from '../../core/config/useIsConnected';
import { t } from '../../core/i18n/Translator';
import { ScreenCodes } from '../../core/screenCodes';
import { useAppSelector } from '../../core/store/hooks';
import UserActions from '../../core/user/userSlice';
import { BuildConfig } from '../../platform/BuildConfig';
import { Button } from '../../ui/buttons/Button';
import type { BottomModalHandle } from '../../ui/sheets/BottomModal';
import { ErrorLoginModal } from '../login/ErrorLoginModal';
import { signInFailureText } from '../login/signInFailureText';
import { DokaroForm } from './DokaroForm';

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-end' },
  linkLabel: { textDecorationLine: 'underline' },
});

export function DKUserPassLoginScreen() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const isConnected = useIsConnected();
  const loginDk = useAppSelector((state) => state.config.appConfig?.login?.loginDk);
  const isLoggedIn = useAppSelector((state) => state.user.isLoggedIn);
  const hasSlides = useAppSelector((state) => Boolean(state.webview.onboardingSlides?.length));
  const errorModal = useRef<BottomModalHandle>(null);

  // Elsewhere a sign-in builds the navigation anew, and its first screen carries on.
  const isOnboardingDue = BuildConfig.SDK && isFocused && isLoggedIn && hasSlides;
  useEffect(() => {
    if (isOnboardingDue) navigation.navigate(ScreenCodes.login.onboarding.slides);
  }, [isOnboardingDue, navigation]);

  return (
    <>
      <DokaroForm
        heading={t('login_description_dk')}
        fields={[
          { name: 'username', autoComplete: 'username', label: t('login_username_dk') },
          { name: 'password', autoComplete: 'current-password', label: t('login_password_dk') },
        ]}
        belowFields={
          <Button
            small
            label={t('login_forget_password_label')}
            style={styles.link}
            labelStyle={styles.linkLabel}
            onPress={() => navigation.navigate(ScreenCodes.login.dk.DKRecoverPassword)}
          />
        }
        button={t('login_regular_user_button_label')}
        request={({ username = '', password = '' }) =>
          UserActions.signInRequest(username, password, loginDk ? 'dk' : undefined, BuildConfig.SDK)
        }
        onFailure={() => errorModal.current?.open()}
        describeFailure={(error) => signInFailureText(error, isConnected, 'login_error')}
      />
      <ErrorLoginModal ref={errorModal} />
    </>
  );
}
