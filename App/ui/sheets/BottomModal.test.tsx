/*
 * Follows `BottomModal` through the real `RootModal` and store, with only `Sheet` mocked. Two
 * screen parts compete for the one app sheet, and their callbacks write to `calls`, so that both
 * the events and their order can be compared. Nothing finishes closing by itself: a sheet is gone
 * only when a test calls `onDismiss`.
 */
import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Platform, Text, TextInput } from 'react-native';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore } from 'redux';
import ConfigActions, { configSlice } from '../../core/config/configSlice';
import type { ModalOptions, RootModalHandle } from '../../core/config/rootModalHandle';
import { BottomModal, type BottomModalHandle } from './BottomModal';
import { RootModal } from './RootModal';
import type { SheetProps } from './SheetContent';

/**
 * Props of the sheet that last rendered with content. Jest lifts `jest.mock` above the imports and
 * lets its factory use an outer variable only when the name begins with `mock`.
 */
let mockSheet: SheetProps;
jest.mock('./Sheet', () => ({
  Sheet: (props: SheetProps) => {
    if (props.options.children) mockSheet = props;
    return props.options.children;
  },
}));

const calls: string[] = [];
const log = (name: string) => () => void calls.push(name);

/**
 * Mounts the app anew for each test. `draw` renders it again with other text or options, and
 * without text it takes the first `BottomModal` away, as when its screen unmounts.
 */
function setUp() {
  const store = legacy_createStore(combineReducers({ config: configSlice.reducer }));
  const first = createRef<BottomModalHandle>();
  const second = createRef<BottomModalHandle>();
  const keepHandle = (current: RootModalHandle | null) => void store.dispatch(ConfigActions.setModalRef({ current }));
  const app = (text?: string, options?: ModalOptions) => (
    <Provider store={store}>
      {text && (
        <BottomModal {...options} ref={first} onModalIsHiding={log('first hiding')} onModalHide={log('first hidden')}>
          <Text>{text}</Text>
          {options?.children}
        </BottomModal>
      )}
      <BottomModal key="second" ref={second} onModalHide={log('second hidden')}>
        <Text>other</Text>
      </BottomModal>
      <RootModal ref={keepHandle} />
    </Provider>
  );
  render(app('one'));
  // The list is shared by all tests, so what an earlier one logged has to go.
  calls.length = 0;
  return {
    modals: { first, second },
    draw: (text?: string, options?: ModalOptions) => screen.rerender(app(text, options)),
    isOpenModal: () => store.getState().config.isOpenModal,
    isScreenCovered: () => store.getState().config.isScreenCovered,
    root: () => store.getState().config.modalRef?.current,
  };
}

const dismiss = () => act(() => mockSheet.onDismiss());

test('the sheet follows its screen from opening to dismissal', () => {
  const { modals, draw, isOpenModal } = setUp();
  act(() => modals.first.current?.close());
  // Closing what was never opened is ignored, so not even the hiding callback runs.
  expect(calls).toEqual([]);

  act(() => modals.first.current?.open());
  expect([mockSheet.isOpen, isOpenModal()]).toEqual([true, true]);
  // While the sheet is open, a new render of its owner reaches it through `updateProps`.
  draw('two');
  screen.getByText('two');

  act(() => modals.first.current?.close());
  expect([mockSheet.isOpen, isOpenModal()]).toEqual([false, false]);
  expect(calls).toEqual(['first hiding']);
  dismiss();
  expect(calls).toEqual(['first hiding', 'first hidden']);
  // After the dismissal the owner no longer holds the sheet, and its renders stop before they
  // reach it.
  draw('three');
  expect(screen.queryByText('three')).toBeNull();
});

test('a sheet that is asked for again at the moment it is gone comes back', () => {
  const { modals } = setUp();
  act(() => modals.first.current?.open());
  act(() => modals.first.current?.close());
  // Both calls share one `act`, so the dismissal arrives before the render that would reopen the
  // sheet. The pending request is then `open`, and `onModalHide` returns early: `first hidden`
  // must not be logged.
  act(() => {
    modals.first.current?.open();
    mockSheet.onDismiss();
  });
  expect(mockSheet.isOpen).toBe(true);
  expect(calls).toEqual(['first hiding']);
});

test('a sheet that was dragged away is gone for its screen and for the store', () => {
  const { modals, isOpenModal } = setUp();
  act(() => modals.first.current?.open());
  // Dismissed without a `close()` before it, as after a drag; the `close()` that follows finds
  // nothing open and logs nothing.
  dismiss();
  act(() => modals.first.current?.close());
  expect(calls).toEqual(['first hidden']);
  expect(isOpenModal()).toBe(false);
});

test('a screen is out of reach under a sheet, but not beside one or under a drop-down', () => {
  const { modals, draw, isScreenCovered } = setUp();
  // Opens again without closing in between, so the flag has to follow the new options each time
  // and not just the first ones.
  const isCoveredBy = (options: ModalOptions) => {
    draw('one', options);
    act(() => modals.first.current?.open());
    return isScreenCovered();
  };
  const dropDown = { fullScreen: true, snapPoints: 40 };
  expect([{}, { fullScreen: true }, { besideScreen: true }, dropDown].map(isCoveredBy)).toEqual([
    true,
    true,
    false,
    false,
  ]);
  // The drop-down left the flag false; covering the screen once more makes sure that it's the
  // closing that clears it.
  isCoveredBy({});
  act(() => modals.first.current?.close());
  expect(isScreenCovered()).toBe(false);
});

test('a second screen part takes the sheet over, even while the first content still hides', () => {
  const { modals, draw } = setUp();
  act(() => modals.first.current?.open());
  act(() => modals.first.current?.close());
  act(() => modals.second.current?.open());
  // No dismissal was sent: the takeover itself tells the first owner that its content is gone.
  expect(calls).toEqual(['first hiding', 'first hidden']);
  // The first owner has lost the sheet, so neither its new text nor its `close()` may touch what
  // the second one shows.
  draw('late');
  act(() => modals.first.current?.close());
  screen.getByText('other');
  expect(mockSheet.isOpen).toBe(true);
});

test('the sheet closes with the screen that filled it', () => {
  const { modals, draw } = setUp();
  act(() => modals.first.current?.open());
  // Unmounting runs the effect's cleanup, which closes a sheet that is still held.
  draw();
  expect(mockSheet.isOpen).toBe(false);
});

test('the back button closes an open sheet that allows it', () => {
  const { modals, draw, root } = setUp();
  jest.replaceProperty(Platform, 'OS', 'android');
  const goBack = () => act(() => void calls.push(String(root()?.goBack())));
  goBack();
  draw('not closable', { disableCloseButton: true, backPressAndroid: log('back press') });
  act(() => modals.first.current?.open());
  goBack();
  draw('closable', { backPressAndroid: log('back press') });
  goBack();
  // The first false is for no sheet, the second for one with `disableCloseButton`, which stays
  // silent. The closable one hides, then runs `backPressAndroid`, and only then does `goBack`
  // return true.
  expect(calls).toEqual(['false', 'false', 'first hiding', 'back press', 'true']);

  // A link or a message that is opened closes it too, and presses nothing.
  calls.length = 0;
  act(() => modals.first.current?.open());
  act(() => expect(root()?.goBack(false)).toBe(true));
  expect(calls).toEqual(['first hiding']);
});

test('a sheet opened inside a sheet lies over it, and the one below stays as it was', () => {
  const { modals, draw, isOpenModal, root } = setUp();
  const inner = createRef<BottomModalHandle>();
  const selector = (
    <>
      <TextInput placeholder="typed here" />
      <BottomModal ref={inner} onModalHide={log('inner hidden')}>
        <Text>options</Text>
      </BottomModal>
    </>
  );
  draw('form', { children: selector });
  act(() => modals.first.current?.open());
  // Kept to compare by identity later: the same element means that the lower sheet wasn't mounted
  // anew, which would lose what was typed.
  const field = screen.getByPlaceholderText('typed here');

  act(() => inner.current?.open());
  screen.getByText('options');
  // The next `draw` may put the lower sheet's props into `mockSheet`, so the upper one's are kept
  // for its dismissal.
  const above = mockSheet;
  draw('form', { children: selector });
  expect(screen.getByPlaceholderText('typed here')).toBe(field);

  // The press goes to the upper sheet only; the form stays, and `isOpenModal` with it.
  act(() => expect(root()?.goBack()).toBe(true));
  act(() => above.onDismiss());
  expect([calls, isOpenModal(), screen.queryByText('options')]).toEqual([['inner hidden'], true, null]);
  expect(screen.getByPlaceholderText('typed here')).toBe(field);

  act(() => inner.current?.open());
  // Closing the lower sheet while the upper one is still open has to clear the store's flag too.
  act(() => modals.first.current?.close());
  expect([calls, isOpenModal(), mockSheet.isOpen]).toEqual([['inner hidden', 'first hiding'], false, false]);
});
