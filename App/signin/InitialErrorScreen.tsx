import { useNavigation } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import ConfigActions from '../core/config/configSlice';
import { t } from '../core/i18n/Translator';
import { canLeave, checkGoBack } from '../core/menu/checkGoBack';
import { useAppDispatch, useAppSelector } from '../core/store/hooks';
import type { Theme } from '../core/theme/Theme';
import { useTheme } from '../core/theme/ThemeProvider';
import { useStyles } from '../core/theme/useStyles';
import UserActions from '../core/user/userSlice';
import { MenuSdkHeader } from '../navigation/menu/MenuSdkHeader';
import { onAppReturned } from '../platform/appReturned';
import { FullButton } from '../ui/buttons/FullButton';
import { SecondaryButton } from '../ui/buttons/SecondaryButton';
import { useLatest } from '../ui/hooks/useLatest';
import { ConnectionErrorMessage } from '../ui/messages/ConnectionErrorMessage';
import { ErrorMessage } from '../ui/messages/ErrorMessage';
import { Loading } from '../ui/messages/Loading';
import { ScreenView } from '../ui/screens/ScreenView';

/** Android also puts the app away for each question of its own, even where it answers that itself. */
const SHORT_BREAK = 1_000;

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    content: { flexGrow: 1, justifyContent: 'center' },
    // Below the message, which goes on being read.
    wait: { height: dimensions.size_80 },
  });

/** Where a start that failed ends: with a way out, and without a connection with a new try. */
export function InitialErrorScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const configError = useAppSelector((state) => state.config.initialError);
  const internetConnection = useAppSelector((state) => state.config.internetConnection);
  // Back online the person decides when to try again; the screen doesn't change under their hands.
  const [connection, setConnection] = useState(internetConnection);
  const isOnline = connection !== false;
  const [isLoading, setIsLoading] = useState(false);

  useEffect(() => {
    // A start may fail before the phone can tell.
    setConnection((known) => known ?? internetConnection);
  }, [internetConnection]);

  useLayoutEffect(() => {
    dispatch(ConfigActions.setColors());
  }, [dispatch]);

  const restart = () => {
    // The navigators are built anew with the restart, and would open here again.
    dispatch(UserActions.startAgain());
    dispatch(ConfigActions.setRefreshApp());
  };
  const retry = () => {
    if (internetConnection === false) return;
    setConnection(true);
    restart();
  };
  // Whoever comes back later, as the screen asks, finds it as it was left: on Android also after leaving the app.
  const latestRetry = useLatest(retry);
  useEffect(
    () =>
      onAppReturned((absence) => {
        if (absence > SHORT_BREAK) latestRetry.current();
      }),
    [],
  );

  return (
    <ScreenView fullScreen>
      <MenuSdkHeader navigation={navigation} title={t(isOnline ? 'home_sdk_title' : 'Without connection')} />
      <ScrollView contentContainerStyle={styles.content}>
        {isOnline ? (
          <>
            <ErrorMessage
              icon={configError ? images.alertTriangle : images.clock}
              title={t(configError ? 'sdk_config_error_title' : 'sdk_user_error_title')}
              description={t('sdk_error_description')}
            />
            {canLeave(navigation) ? (
              <>
                <SecondaryButton
                  label={t('home_sdk_error_button')}
                  onPress={() => checkGoBack(navigation, navigation.getState())}
                />
                <FullButton useLinkStyle title={t('error_retry_button')} onPress={restart} />
              </>
            ) : (
              <SecondaryButton label={t('error_retry_button')} onPress={restart} />
            )}
          </>
        ) : (
          <>
            <ConnectionErrorMessage
              title={t('connection_error')}
              subTitle={t('sdk_error_description')}
              buttonLabel={t('error_retry_button')}
              setLoading={setIsLoading}
              onConnectionCheck={retry}
            />
            <View style={styles.wait}>{isLoading && <Loading />}</View>
          </>
        )}
      </ScrollView>
    </ScreenView>
  );
}
