import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useImperativeHandle as mockHandle, type ReactNode, type Ref } from 'react';
import * as pickFile from '../../core/pickFile';
import type { BottomModalHandle } from '../sheets/BottomModal';
import { UploadModal } from './UploadModal';

jest.mock('../../core/pickFile');
jest.mock('../sheets/BottomModal', () => ({
  BottomModal: (props: { ref: Ref<BottomModalHandle>; children: ReactNode; onModalHide: () => void }) => {
    mockHandle(props.ref, () => ({ open: jest.fn(), close: props.onModalHide }));
    return props.children;
  },
}));

const photo = { type: 'image/jpeg', name: 'ticket.jpg', content: 'AAAA' };

test('a described file is handed over once; a cancelled camera keeps the description', async () => {
  jest.useFakeTimers();
  const log = jest.spyOn(console, 'log').mockReturnValue(undefined);
  const camera = jest.mocked(pickFile.launchCameraApp).mockRejectedValueOnce('cancelled').mockResolvedValue(photo);
  const onSelect = jest.fn();
  render(<UploadModal onSelect={onSelect} />);
  const press = async () => {
    fireEvent.press(screen.getByLabelText('camera'));
    await act(() => jest.advanceTimersByTimeAsync(300));
  };

  await press();
  expect(camera).not.toHaveBeenCalled();

  const box = screen.getByLabelText('Description (required)');
  fireEvent.changeText(box, 'Train ticket');
  fireEvent(box, 'blur');
  await press();
  expect(log).toHaveBeenCalledWith('Error: ', 'cancelled');
  await press();
  await press();
  expect(onSelect.mock.calls).toEqual([[{ ...photo, description: 'Train ticket' }]]);
  jest.useRealTimers();
});
