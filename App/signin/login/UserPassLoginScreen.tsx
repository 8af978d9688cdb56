/*
 * Draws the form for a username and password and signs in with it. What is typed goes into a ref,
 * signIn reads it from there and dispatches the request, and the user slice brings back loading or
 * an error. The error sheet opens in two cases: a request that failed, and a press without a
 * connection, where no request is sent. The address for a forgotten password comes from the
 * loginInformation slice, which this screen asks to fill if it is empty.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { Keyboard, StyleSheet, Text, type TextInput, View } from 'react-native';
import { universityName } from '../../core/config/configSlice';
import { useIsConnected } from '../../core/config/useIsConnected';
import { parseUrl } from '../../core/DateUtils';
import { t } from '../../core/i18n/Translator';
import { ScreenCodes } from '../../core/screenCodes';
import { useAppDispatch, useAppSelector, useSlice } from '../../core/store/hooks';
import { readableColor } from '../../core/theme/readableColor';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { getParametersUserDefault, RoleCodes } from '../../core/user/roles';
import UserActions from '../../core/user/userSlice';
import { FullButton } from '../../ui/buttons/FullButton';
import { FloatingLabelInputCard } from '../../ui/fields/FloatingLabelInputCard';
import { TransparentHeader } from '../../ui/headers/TransparentHeader';
import { useOnError } from '../../ui/hooks/useOnError';
import { Loading } from '../../ui/messages/Loading';
import { openOutside } from '../../ui/openOutside';
import { BackgroundContainer } from '../../ui/screens/BackgroundContainer';
import { KeyboardScrollView } from '../../ui/screens/KeyboardScrollView';
import { ScreenView } from '../../ui/screens/ScreenView';
import type { BottomModalHandle } from '../../ui/sheets/BottomModal';
import LoginInformationActions from '../loginInformation/loginInformationSlice';
import { ErrorLoginModal } from './ErrorLoginModal';
import { WhiteLink } from './WhiteLink';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    scroll: { flexGrow: 1 },
    content: { flex: 1, justifyContent: 'space-between', padding: dimensions.margin_l, paddingTop: 0 },
    form: { gap: dimensions.margin_m, marginTop: -dimensions.icon_size_xsmall },
    logo: { alignSelf: 'center' },
    heading: {
      ...fonts.mediumRegular,
      color: readableColor(colors.white, colors.primary),
      textAlign: 'center',
      marginVertical: dimensions.margin_m,
    },
    university: fonts.medium,
    forgotten: { alignSelf: 'flex-end' },
    centred: { alignSelf: 'center' },
  });

export function UserPassLoginScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { colors, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  // The same colour serves the header's icon and the loading sign, both of which lie on the
  // primary colour.
  const white = readableColor(colors.white, colors.primary);
  const { error, initialError, loading } = useSlice('user', 'error', 'initialError', 'loading');
  const appConfig = useAppSelector((state) => state.config.appConfig);
  // The guest link is shown only if the configuration yields an account for guests, the same
  // lookup that getLoginTypesMapping makes for its profiles.
  const hasGuestAccount = Boolean(getParametersUserDefault(RoleCodes.guests, appConfig ?? {}));
  const isConnected = useIsConnected();
  // The slice has one isServiceError for both of its requests, so a failed request for the
  // information text hides the link for a forgotten password too.
  const { urlPassword, isServiceError } = useSlice('loginInformation', 'urlPassword', 'isServiceError');
  // A ref rather than state: nothing drawn here depends on the text, so a keystroke needs no new
  // render. Since signIn reads it at the moment of the press, it gets the latest text without
  // being rebuilt.
  const typed = useRef({ username: '', password: '' });
  const passwordField = useRef<TextInput>(null);
  const errorModal = useRef<BottomModalHandle>(null);

  // Asks once on mounting if no address is stored. An answer without an address, or a failure,
  // leaves urlPassword at null; the dependencies don't change then, so the request isn't repeated
  // in a loop.
  useEffect(() => {
    if (!urlPassword) dispatch(LoginInformationActions.recoveryPasswordRequest());
  }, [urlPassword, dispatch]);

  useOnError(error, () => {
    // A failed start has a screen of its own.
    if (!isFocused || initialError) return;
    // The sheet is opened without the reason.
    errorModal.current?.open();
    // Reached only by the screen that has shown the failure; one that isn't in focus returns above
    // and leaves the error in the store for the screen in front.
    dispatch(UserActions.cleanError());
  });

  // Used by both the button and the password field's submit key, so the checks in here cover both
  // ways.
  const signIn = () => {
    // A second press during a running request is dropped, before the keyboard or the sheet is
    // touched.
    if (loading) return;
    // Comes before either outcome, so the keyboard is put away for the loading sign as well as for
    // the error sheet.
    Keyboard.dismiss();
    const { username, password } = typed.current;
    // The login type comes from the configuration and is undefined while that is missing. The
    // fields aren't checked for being empty here: an empty username is sent as it is.
    if (isConnected) dispatch(UserActions.signInRequest(username, password, appConfig?.login?.loginType));
    else errorModal.current?.open();
  };

  return (
    <BackgroundContainer>
      <ScreenView>
        <KeyboardScrollView contentContainerStyle={styles.scroll}>
          <TransparentHeader iconColor={white} />
          <View style={styles.content}>
            <View style={styles.form}>
              <images.universityLoginLogoWhite style={styles.logo} />
              <Text style={styles.heading} accessible accessibilityRole="header">
                {`${t('login_description')} `}
                <Text style={styles.university}>{universityName(appConfig)}</Text>
              </Text>
              <FloatingLabelInputCard
                label={t('login_username')}
                autoComplete="username"
                nextField={passwordField}
                onChangeInput={(username) => {
                  typed.current.username = username;
                }}
              />
              <FloatingLabelInputCard
                label={t('login_password')}
                isPassword
                libraryRef={passwordField}
                onSubmit={signIn}
                onChangeInput={(password) => {
                  typed.current.password = password;
                }}
              />
              {!isServiceError && (
                <WhiteLink
                  label={t('login_forget_password_label')}
                  onPress={() => urlPassword && openOutside(parseUrl(urlPassword))}
                  style={styles.forgotten}
                />
              )}
              <FullButton
                title={t('login_regular_user_button_label').toUpperCase()}
                onPress={signIn}
                useTransparentStyle
                whiteOpacity
              />
              {hasGuestAccount && (
                <WhiteLink
                  label={t('login_guest_button_label')}
                  onPress={() => !loading && dispatch(UserActions.guestLoginRequest(RoleCodes.guests))}
                  style={styles.centred}
                />
              )}
            </View>
            <WhiteLink
              label={t('login_info_title')}
              onPress={() => {
                // The keyboard belongs to this form, so it is closed before the next screen opens.
                Keyboard.dismiss();
                navigation.navigate(ScreenCodes.login.loginInformation);
              }}
              style={styles.centred}
            />
          </View>
        </KeyboardScrollView>
        {loading && <Loading color={white} />}
        <ErrorLoginModal ref={errorModal} />
      </ScreenView>
    </BackgroundContainer>
  );
}
