import { fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore } from 'redux';
import ConfigActions, { configSlice } from '../../core/config/configSlice';
import { ThemeProvider } from '../../core/theme/ThemeProvider';
import type { Notice } from '../../core/user/userSlice';
import { DevicePreferences } from '../../platform/preferences';
import { RootModal } from '../../ui/sheets/RootModal';
import type { SheetProps } from '../../ui/sheets/SheetContent';
import { NoticeModal } from './NoticeModal';

// Without the sheet's animation and gestures, its content is in the tree as soon as it is open and
// gone as soon as it is closed.
jest.mock('../../ui/sheets/Sheet', () => ({ Sheet: ({ isOpen, options }: SheetProps) => isOpen && options.children }));

const onPress = jest.fn();
const metrics = { frame: { x: 0, y: 0, width: 360, height: 800 }, insets: { top: 0, right: 0, bottom: 0, left: 0 } };

function show(notice: Notice[]) {
  const store = legacy_createStore(combineReducers({ config: configSlice.reducer }));
  store.dispatch(ConfigActions.setColors());
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <Provider store={store}>
        <ThemeProvider initialParams={{}}>
          <RootModal ref={(current) => void store.dispatch(ConfigActions.setModalRef({ current }))} />
          <NoticeModal isVisible showButtonClose notice={notice} onPress={onPress} />
        </ThemeProvider>
      </Provider>
    </SafeAreaProvider>,
  );
}

test('answered notices are remembered, skipped ones come again', async () => {
  // The first press is measured against 0, so the clock has to start at 300 or more for it to
  // count.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(1000);
  await DevicePreferences.setItem('checked_notices', '[12]');
  show([
    { nid: 7, title: 'Library', text: 'Read' },
    { nid: 8, title: 'Canteen', text: 'Read' },
    { nid: 9, title: 'Sports', text: 'Open', text_clave: 'SPORTS' },
    { nid: 10, title: 'Never seen' },
  ]);
  fireEvent.press(await screen.findByText('Read'));
  // The second half of a double press.
  fireEvent.press(screen.getByText('Read'));
  // Both presses happened at 1000, so the second was 0 ms after the first and left the Canteen
  // notice unanswered.
  screen.getByText('Canteen');
  fireEvent.press(screen.getByText('Skip'));
  // Exactly 300 ms after the last press is enough, because only a shorter time is ignored.
  clock.mockReturnValue(1300);
  fireEvent.press(screen.getByText('Open'));
  // The SPORTS key closes the whole modal, so the fourth notice isn't reached.
  expect(screen.queryByText('Never seen')).toBeNull();
  expect(onPress.mock.calls).toEqual([[0], [2]]);
  clock.mockRestore();
  // 12 was there before, 7 and 9 were answered, and the skipped 8 is missing.
  expect(await DevicePreferences.getItem('checked_notices')).toBe('[12,7,9]');
});
