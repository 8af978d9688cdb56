/*
 * Walks one field through its whole life with a mocked file picker: choose, cancel, replace,
 * refuse to replace, clear.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import * as pickFile from '../../core/pickFile';
import { FileField } from './FileField';

jest.mock('../../core/pickFile');

const letter = { type: 'application/pdf', name: 'letter.pdf', content: 'AAAA' };
const form = { type: 'application/pdf', name: 'form.pdf', content: 'BBBB' };

/**
 * Holds the value as a form would, since the field itself only reports changes.
 */
function Field({ isKept }: { isKept?: boolean }) {
  const [file, setFile] = useState<pickFile.FilePayload | null>(null);
  return <FileField value={file} onChange={setFile} isKept={isKept} />;
}

test('a file is chosen, survives a cancelled choice, gives way to another one, and is taken back', async () => {
  const log = jest.spyOn(console, 'log').mockReturnValue(undefined);
  const picker = jest.mocked(pickFile.pickDocument);
  const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));
  // One answer for each press that reaches the picker, in order: a file, a cancelled choice,
  // another file.
  picker.mockResolvedValueOnce(letter).mockRejectedValueOnce('cancelled').mockResolvedValueOnce(form);
  const { rerender } = render(<Field />);
  await press('Add file');
  await press('letter.pdf');
  expect(log).toHaveBeenCalledWith('Error: ', 'cancelled');
  await press('letter.pdf');

  rerender(<Field isKept />);
  await press('form.pdf');
  // Still three: with `isKept` the fourth press returns before it asks for a file.
  expect(picker).toHaveBeenCalledTimes(3);
  fireEvent.press(screen.getByLabelText('Clean: form.pdf'));
  expect(screen.getByText('Add file')).toBeTruthy();
});
