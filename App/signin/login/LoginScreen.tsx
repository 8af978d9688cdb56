/*
 * Draws the screen that offers the ways to sign in: a button for each option from
 * getLoginTypesMapping, a link to the login information and, over them, the loading sign, a notice
 * and a toast. A press dispatches a sign-in request or opens a further screen, and the outcome
 * comes back through the user slice, which the hooks here watch. Failures pass through tellFailure
 * to the toast. The ref toldFailure ties the toast to the notice, so that a failure which a notice
 * has just covered is told again once the notice is gone.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { useIsConnected } from '../../core/config/useIsConnected';
import { t } from '../../core/i18n/Translator';
import type { ScreenOpener } from '../../core/menu/navigateWebview';
import { ScreenCodes } from '../../core/screenCodes';
import { useAppDispatch, useAppSelector, useSlice } from '../../core/store/hooks';
import { readableColor } from '../../core/theme/readableColor';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import UserActions from '../../core/user/userSlice';
import { NoticeModal } from '../../navigation/notices/NoticeModal';
import { appVersion } from '../../platform/deviceInfo';
import { afterPaint } from '../../ui/hooks/useAfterPaint';
import { useOnChange } from '../../ui/hooks/useOnChange';
import { useOnError } from '../../ui/hooks/useOnError';
import { useOnSuccess } from '../../ui/hooks/useOnSuccess';
import { Loading } from '../../ui/messages/Loading';
import { Toast, type ToastHandle } from '../../ui/messages/Toast';
import { BackgroundContainer } from '../../ui/screens/BackgroundContainer';
import { ScreenView } from '../../ui/screens/ScreenView';
import { getLoginTypesMapping, type LoginOption } from './getLoginTypesMapping';
import { LoginButton } from './LoginButton';
import { signInFailureText } from './signInFailureText';
import { WhiteLink } from './WhiteLink';

/**
 * In milliseconds. The toast stays up this long, and the notice handler measures against the same
 * value to judge whether a failure could still be on show, so the two have to change together.
 */
const TOAST_TIME = 4_000;

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    content: { flexGrow: 1, justifyContent: 'center', padding: dimensions.margin_l, gap: dimensions.margin_m },
    logo: { alignSelf: 'center' },
    heading: {
      ...fonts.titiliumweb_semi_bold_20,
      color: readableColor(colors.white, colors.primary),
      textAlign: 'center',
      marginVertical: dimensions.margin_m,
    },
    link: { alignSelf: 'center', marginTop: dimensions.margin_s },
  });

export function LoginScreen() {
  const dispatch = useAppDispatch();
  const navigation: ScreenOpener = useNavigation();
  const isFocused = useIsFocused();
  const { theme } = useTheme();
  const styles = useStyles(getStyles);
  const { error, signInError, initialError, loading, isLoggedIn, onboardingCompleted, lastVersion, beforeNotice } =
    useSlice(
      'user',
      'error',
      'signInError',
      'initialError',
      'loading',
      'isLoggedIn',
      'onboardingCompleted',
      'lastVersion',
      'beforeNotice',
    );
  // May still be missing; the mapping is then given an empty configuration, which leaves the
  // university's own button as the one way in.
  const appConfig = useAppSelector((state) => state.config.appConfig);
  const isConnected = useIsConnected();
  const [isNoticeVisible, setIsNoticeVisible] = useState(false);
  const toast = useRef<ToastHandle>(null);

  // Asked for before that, they would have the screen rendered twice until it is on show.
  useEffect(
    () =>
      afterPaint(() => {
        dispatch(UserActions.checkVersionRequest(appVersion()));
        dispatch(UserActions.checkNoticeRequest());
      }),
    [dispatch],
  );

  // Leaves early, without cleaning the error, when another screen is in front. UserPassLoginScreen
  // watches the same error, so the one in focus tells it and cleans it.
  const tellFailure = (reason: unknown) => {
    // A failed start has a screen of its own.
    if (!isFocused || initialError) return;
    // The reason decides the text. With a connection, NotAuthorizedException gives the username
    // and password text and NetworkError gives the one about the internet. A reason that isn't an
    // Error has no name to compare and ends at the general service text, unless the session has
    // expired or the connection is gone.
    const text2 = signInFailureText(reason, isConnected, 'login_username_password_error');
    toast.current?.show({ type: 'error', text2 });
    dispatch(UserActions.cleanError());
  };
  useOnError(error, tellFailure);
  const toldFailure = useRef<{ reason: unknown; at: number }>(undefined);
  // An earlier error has been told where it arose; this one had no screen.
  useEffect(() => {
    if (!signInError) return;
    // Kept with its time before it is told, so that the notice handler can work out how old the
    // message is.
    toldFailure.current = { reason: signInError, at: performance.now() };
    tellFailure(signInError);
  }, [signInError]);
  // Where a sign-in builds the navigation anew, its first screen carries on instead.
  useOnSuccess(isLoggedIn, () => {
    // The onboarding is opened only from the screen in focus, and only if a last version is known
    // and the onboarding hasn't been completed.
    if (isFocused && lastVersion && !onboardingCompleted) navigation.navigate(ScreenCodes.login.onboarding.welcome);
  });
  // Decides, when a notice arrives, whether the failure is worth repeating afterwards. Told at
  // 10,000 and noticed at 12,500, it is 2,500 ms old and is kept; noticed at 15,000, it is 5,000
  // ms old, more than TOAST_TIME, and is dropped. With nothing told, the ref is undefined either
  // way.
  useOnChange(beforeNotice, (notice) => {
    if (!notice) return;
    // Whoever has read it, or gone on, isn't told again.
    if (!isFocused || performance.now() - (toldFailure.current?.at ?? 0) > TOAST_TIME) toldFailure.current = undefined;
    setIsNoticeVisible(true);
  });

  // The order of the checks matters: the university's option carries a loginScreen even when
  // useSaml is set, so useSaml has to be asked first or the app's own form would open. The public
  // profiles, which have a tag, come last.
  const press = ({ useSaml, loginScreen, tag }: LoginOption) => {
    // While a request is running, a press neither starts a second one nor leaves the screen.
    if (loading) return;
    if (useSaml) dispatch(UserActions.samlLoginRequest());
    else if (loginScreen) navigation.navigate(loginScreen);
    else if (tag) dispatch(UserActions.guestLoginRequest(tag));
  };

  return (
    <BackgroundContainer>
      <ScreenView fullScreen>
        <ScrollView
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.content}
          accessibilityLabel={t('accessibility_logo_university')}
        >
          <theme.images.universityLoginLogoWhite style={styles.logo} />
          <Text style={styles.heading} accessibilityRole="header">
            {t('login_access_type_description')}
          </Text>
          {getLoginTypesMapping(theme, appConfig ?? {}).map((option) => (
            <LoginButton key={option.tag ?? option.loginScreen} option={option} onPress={() => press(option)} />
          ))}
          <WhiteLink
            label={t('login_info_title')}
            onPress={() => navigation.navigate(ScreenCodes.login.loginInformation)}
            style={styles.link}
          />
        </ScrollView>
        {loading && <Loading color={readableColor(theme.colors.white, theme.colors.primary)} />}
        {beforeNotice && (
          <NoticeModal
            // Late notices don't cover a form that is being filled in.
            isVisible={isNoticeVisible && isFocused}
            notice={beforeNotice}
            showButtonClose
            onModalHide={() => {
              setIsNoticeVisible(false);
              // The notices come a little later, and have covered it.
              if (toldFailure.current) tellFailure(toldFailure.current.reason);
              // Emptied after the repeat, so that closing a later notice doesn't bring the same
              // failure back.
              toldFailure.current = undefined;
            }}
          />
        )}
        <Toast ref={toast} visibilityTime={TOAST_TIME} />
      </ScreenView>
    </BackgroundContainer>
  );
}
