/*
 * Opens the store and then renders the providers and the root container around it. On mounting,
 * one layout effect resets the features, begins the launch and creates the store from the frame's
 * features, handing over runFeatures for the others. The configuration is requested before the
 * store goes into state, so that request precedes the first render of the screens. Until then App
 * renders nothing.
 */
import { useLayoutEffect, useState } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import type { InitialParams } from '../core/initialParams';
import { type AppStore, createStore } from '../core/store/createStore';
import { ThemeProvider } from '../core/theme/ThemeProvider';
import { frameFeatures } from '../navigation/frameFeatures';
import { forgetFeatures, runFeatures } from '../navigation/useFeatures';
import { beginLaunch } from '../platform/links';
import { GestureHandlerRootView } from '../ui/screens/gestureSupport';
import { KeyboardArea } from '../ui/screens/KeyboardArea';
import { RootContainer } from './RootContainer';
import { requestConfiguration } from './requestConfiguration';

const fill = { flex: 1 };
/**
 * Stands in when the library has no metrics from launch; with initial metrics the provider renders
 * its children at once instead of waiting for a measurement.
 */
const NO_INSETS = { insets: { top: 0, bottom: 0, left: 0, right: 0 }, frame: { x: 0, y: 0, width: 0, height: 0 } };

export function App({ initialParams }: { initialParams: InitialParams }) {
  const [store, setStore] = useState<AppStore>();
  useLayoutEffect(() => {
    // Comes before createStore, which is given runFeatures: what an earlier opening left in the
    // module must be gone by then.
    forgetFeatures();
    beginLaunch();
    createStore(frameFeatures, runFeatures).then((opened) => {
      requestConfiguration(opened.dispatch, initialParams);
      setStore(opened);
    });
  }, []);

  if (!store) return null;
  return (
    <GestureHandlerRootView style={fill}>
      <Provider store={store}>
        <ThemeProvider initialParams={initialParams}>
          <SafeAreaProvider initialMetrics={initialWindowMetrics ?? NO_INSETS}>
            <KeyboardArea>
              <RootContainer initialParams={initialParams} />
            </KeyboardArea>
          </SafeAreaProvider>
        </ThemeProvider>
      </Provider>
    </GestureHandlerRootView>
  );
}
