/*
 * Checks that an answer to the back question closes the sheet first, and that `exitApp` runs only
 * when the sheet reports its dismissal. The store and `RootModal` are real, while `Sheet` is
 * mocked, so the test itself decides when the sheet is gone.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Platform } from 'react-native';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore } from 'redux';
import ConfigActions, { configSlice } from '../../core/config/configSlice';
import { t } from '../../core/i18n/Translator';
import { exitApp } from '../../platform/exitApp';
import { AndroidBackModal } from './AndroidBackModal';
import type { BottomModalHandle } from './BottomModal';
import { RootModal } from './RootModal';
import type { SheetProps } from './SheetContent';

let mockSheet: SheetProps;
jest.mock('./Sheet', () => ({
  Sheet: (props: SheetProps) => {
    // A render without content doesn't replace the props that the test goes on calling.
    if (props.options.children) mockSheet = props;
    return props.options.children;
  },
}));
jest.mock('../../platform/exitApp', () => ({ exitApp: jest.fn() }));

test.each([
  ['button', () => fireEvent.press(screen.getByText(t('logout_access_public')))],
  ['back button', () => act(() => mockSheet.onBack())],
])('the %s leaves the app once the question is gone', (_name, press) => {
  jest.replaceProperty(Platform, 'OS', 'android');
  // Both rows share this mock, and the call from the first would count in the second.
  jest.mocked(exitApp).mockClear();
  const store = legacy_createStore(combineReducers({ config: configSlice.reducer }));
  const question = createRef<Pick<BottomModalHandle, 'open'>>();
  render(
    <Provider store={store}>
      <AndroidBackModal ref={question} />
      <RootModal ref={(current) => void store.dispatch(ConfigActions.setModalRef({ current }))} />
    </Provider>,
  );
  act(() => question.current?.open());
  press();
  // Another press of the back button comes while the sheet is still going.
  act(() => question.current?.open());
  // The sheet is on its way down and stays so despite the second `open`, and nothing has left the
  // app yet.
  expect([mockSheet.isOpen, jest.mocked(exitApp).mock.calls.length]).toEqual([false, 0]);
  act(() => mockSheet.onDismiss());
  expect(exitApp).toHaveBeenCalledTimes(1);

  // Opened again and closed without an answer, it goes on.
  act(() => question.current?.open());
  // The first dismissal reset `isLeaving`, so this one leaves the count at 1.
  act(() => mockSheet.onDismiss());
  expect(exitApp).toHaveBeenCalledTimes(1);
});
