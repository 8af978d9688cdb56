/*
 * Runs UploadModal through one life of a file with a mocked picker and fake timers: refused
 * without a description, cancelled once, handed over, then begun anew. Each press goes through the
 * sheet's closing and the 300 ms camera delay, so the steps build on one another and their order
 * matters.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, useImperativeHandle as mockHandle, type ReactNode, type Ref } from 'react';
import * as pickFile from '../../core/pickFile';
import type { BottomModalHandle } from '../sheets/BottomModal';
import { UploadModal, type UploadModalHandle } from './UploadModal';

jest.mock('../../core/pickFile');
// Closing calls onModalHide at once, which carries a camera press on without an animation. The
// factory may use mockHandle because Jest lets hoisted mocks reach outside names that begin with
// "mock".
jest.mock('../sheets/BottomModal', () => ({
  BottomModal: (props: { ref: Ref<BottomModalHandle>; children: ReactNode; onModalHide: () => void }) => {
    mockHandle(props.ref, () => ({ open: jest.fn(), close: props.onModalHide }));
    return props.children;
  },
}));

const photo = { type: 'image/jpeg', name: 'ticket.jpg', content: 'AAAA' };

test('a described file is handed over once; the next one begins with the description that is given', async () => {
  jest.useFakeTimers();
  const log = jest.spyOn(console, 'log').mockReturnValue(undefined);
  const camera = jest.mocked(pickFile.launchCameraApp).mockRejectedValueOnce('cancelled').mockResolvedValue(photo);
  const onSelect = jest.fn();
  const sheet = createRef<UploadModalHandle>();
  render(<UploadModal ref={sheet} onSelect={onSelect} />);
  const press = async () => {
    fireEvent.press(screen.getByLabelText('camera'));
    await act(() => jest.advanceTimersByTimeAsync(300));
  };

  await press();
  expect(camera).not.toHaveBeenCalled();

  fireEvent.changeText(screen.getByLabelText('Description (required)'), 'Train ticket');
  await press();
  expect(log).toHaveBeenCalledWith('Error: ', 'cancelled');
  await press();
  // The handover emptied the description, so this press stops before the picker.
  await press();
  const call = [{ ...photo, description: 'Train ticket' }];
  expect(onSelect.mock.calls).toEqual([call]);

  act(() => sheet.current?.open('Train ticket'));
  await press();
  expect(onSelect.mock.calls).toEqual([call, call]);
  act(() => sheet.current?.open());
  await press();
  expect(onSelect).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});
