/*
 * Opens the store once after the first mount, then draws the root container inside the providers
 * for gestures, store, theme, safe area and keyboard. The initial parameters go to both the theme
 * and the root container.
 */
import { useEffect, useState } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { features } from '../../features';
import { GestureHandlerRootView } from '../../ui/gestureSupport';
import { KeyboardArea } from '../../ui/KeyboardArea';
import { type AppStore, createStore } from '../store/createStore';
import { ThemeProvider } from '../theme/ThemeProvider';
import type { InitialParams } from './initialParams';
import { RootContainer } from './RootContainer';

const fill = { flex: 1 };

export function App({ initialParams }: { initialParams: InitialParams }) {
  const [store, setStore] = useState<AppStore>();
  useEffect(() => {
    createStore(features).then(setStore);
  }, []);

  // The store comes only after the stored state is read, so the first render has none, and
  // `Provider` can't be mounted without it.
  if (!store) return null;
  return (
    <GestureHandlerRootView style={fill}>
      <Provider store={store}>
        <ThemeProvider initialParams={initialParams}>
          <SafeAreaProvider>
            <KeyboardArea>
              <RootContainer initialParams={initialParams} />
            </KeyboardArea>
          </SafeAreaProvider>
        </ThemeProvider>
      </Provider>
    </GestureHandlerRootView>
  );
}
