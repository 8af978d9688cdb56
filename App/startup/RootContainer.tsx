/*
 * Lays out what surrounds the navigation: side padding, status bar, the one modal and the place
 * for toasts. While rendering it also sets the language from the configuration, and through
 * effects and a ref it reports to the store whether the network is reachable and which modal
 * handle is current. Code elsewhere can thus reach the modal through the state.
 */
import { useCallback, useEffect, useMemo } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { AppConfig } from '../core/config/appConfig';
import ConfigActions from '../core/config/configSlice';
import type { RootModalHandle } from '../core/config/rootModalHandle';
import { configLanguage } from '../core/i18n/Translator';
import type { InitialParams } from '../core/initialParams';
import { useAppDispatch, useAppSelector } from '../core/store/hooks';
import { useTheme } from '../core/theme/ThemeProvider';
import { BuildConfig } from '../platform/BuildConfig';
import { onReachabilityChange } from '../platform/reachability';
import { rootTouches } from '../platform/rootTouches';
import { ToastPlace } from '../ui/messages/ToastPlace';
import { RootModal } from '../ui/sheets/RootModal';
import { RootNavigation } from './RootNavigation';

const styles = StyleSheet.create({ fill: { flex: 1 } });

/**
 * Finds the language whose position is the string '1': { en: '2', es: '1' } gives 'es'. A number 1
 * doesn't match, and without an order the result is undefined.
 */
function defaultLanguage({ languagesOrder }: AppConfig): string | undefined {
  return Object.entries(languagesOrder ?? {}).find(([, position]) => position === '1')?.[0];
}

export function RootContainer({ initialParams }: { initialParams: InitialParams }) {
  const dispatch = useAppDispatch();
  const { colors } = useTheme().theme;
  const { left, right } = useSafeAreaInsets();
  const isSignedIn = useAppSelector((state) => state.user.isLoggedIn);
  const appConfig = useAppSelector((state) => state.config.appConfig);

  // The screens below read texts while they render, so the language is set before they do.
  useMemo(() => {
    // Before the configuration arrives there is nothing to set; the memo runs again once appConfig
    // changes. Only an SDK build passes on the host's language.
    if (!appConfig) return;
    configLanguage(BuildConfig.SDK ? initialParams.LANG : undefined, appConfig.languages, defaultLanguage(appConfig));
  }, [appConfig, initialParams]);

  useEffect(
    () => onReachabilityChange((isReachable) => dispatch(ConfigActions.setInternetConnection(isReachable))),
    [dispatch],
  );

  // The callback must keep its identity: React calls a ref that has changed with null and then
  // with the handle, which would mean two dispatches at each render.
  const keepModalHandle = useCallback(
    (handle: RootModalHandle | null) => {
      // On unmounting the handle is null, so the state then holds an object whose current is null.
      dispatch(ConfigActions.setModalRef({ current: handle }));
    },
    [dispatch],
  );

  // On a phone held sideways its camera lies beside the app, on the colour of the screens or of the sign-in.
  const backgroundColor = BuildConfig.SDK || isSignedIn ? colors.general_background : colors.primary;
  return (
    // Sheets and toasts take their place from the inner view.
    <View {...rootTouches} style={[styles.fill, { paddingLeft: left, paddingRight: right, backgroundColor }]}>
      <StatusBar barStyle="light-content" />
      <View style={styles.fill}>
        <RootNavigation initialParams={initialParams} />
        <RootModal ref={keepModalHandle} />
        <ToastPlace />
      </View>
    </View>
  );
}
