/*
 * Checks that Sheet survives being closed between its call to present and the moment it begins to
 * rise. The library's modal is replaced by a small state machine whose rise the test triggers by
 * hand, which makes that gap as long as needed. What Sheet reports is collected in order in one
 * list.
 */
import { act, render, screen } from '@testing-library/react-native';
import { type PropsWithChildren, type Ref, useImperativeHandle, useRef } from 'react';
import { Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import { ThemeProvider } from '../../core/theme/ThemeProvider';
import { BuildConfig } from '../../platform/BuildConfig';
import { Sheet } from './Sheet';

/**
 * Given up front, since the provider otherwise waits for a native measurement before it renders
 * its children.
 */
const METRICS = { frame: { x: 0, y: 0, width: 360, height: 800 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } };

interface PlatformSheet {
  ref: Ref<unknown>;
  onAnimate: () => void;
  onChange: (index: number) => void;
  onDismiss: () => void;
}

const mockRise: { current?: () => void } = {};
// Jest moves this call above the imports and lets the factory use outer names only if they begin
// with "mock", in any case. MockModal is a function declaration and so exists by then.
jest.mock('@gorhom/bottom-sheet', () => ({
  ...jest.requireActual('@gorhom/bottom-sheet/mock'),
  BottomSheetModal: MockModal,
}));

/** Like the platform's, it can't come back from a dismissal before it has begun to rise. */
function MockModal({ ref, children, onAnimate, onChange, onDismiss }: PropsWithChildren<PlatformSheet>) {
  const stage = useRef<'gone' | 'coming' | 'up' | 'stuck'>('gone');
  useImperativeHandle(ref, () => ({
    present() {
      if (stage.current === 'gone') stage.current = 'coming';
    },
    dismiss() {
      const isUp = stage.current === 'up';
      // Stuck is final: present() acts only on a sheet that is gone, so one dismissal too early
      // shows up as a sheet that never returns.
      stage.current = isUp ? 'gone' : 'stuck';
      if (isUp) onDismiss();
    },
  }));
  mockRise.current = () => {
    if (stage.current !== 'coming') return;
    stage.current = 'up';
    // Sheet goes from coming to rising on the first call and to shown, or straight into a
    // dismissal, on the second.
    onAnimate();
    onChange(0);
  };
  return children;
}

test('a sheet that is closed before it has risen goes away, and shows again', () => {
  // Its theme is there at once.
  jest.replaceProperty(BuildConfig, 'SDK', true);
  const calls: string[] = [];
  const sheet = (isOpen: boolean) => (
    <Provider store={legacy_createStore(() => ({ config: {} }))}>
      <ThemeProvider initialParams={{}}>
        <SafeAreaProvider initialMetrics={METRICS}>
          <Sheet
            isOpen={isOpen}
            isCovered={false}
            options={{ children: <Text>content</Text>, onModalShow: () => calls.push('shown') }}
            onClose={jest.fn()}
            onBack={jest.fn()}
            onDismiss={() => calls.push('gone')}
          />
        </SafeAreaProvider>
      </ThemeProvider>
    </Provider>
  );
  const rise = () => act(() => mockRise.current?.());
  // Opening presents the modal; closing at once must not dismiss it yet. The first rise lets Sheet
  // catch up and dismiss, giving 'gone', and the second opening and rise give 'shown'. An early
  // dismissal would leave the list empty.
  render(sheet(true));
  screen.rerender(sheet(false));
  rise();
  screen.rerender(sheet(true));
  rise();
  expect(calls).toEqual(['gone', 'shown']);
});
