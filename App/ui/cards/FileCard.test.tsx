/*
 * Checks which lines, heading and buttons a file card shows for different props, and that each
 * button calls its own handler.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { provideUser } from '../../testing/provideUser';
import { FileCard, type FileCardProps } from './FileCard';

// The expected hour depends on this zone: 08:05 is shown as 9:05, one hour ahead, as Madrid is of
// UTC in March.
provideUser({ timeZone: 'Europe/Madrid', timeZoneOld: 2 });

test.each<[string, FileCardProps, string[], string | undefined]>([
  [
    'everything',
    { title: 'Report', reasonText: 'Late', fileText: 'report.pdf', fileSize: 120, dateText: '2025-03-07T08:05:00' },
    ['Report', 'Reason: Late', 'report.pdf - 120 kb', '07/03/2025 - 9:05'],
    'Report',
  ],
  ['a reason', { reasonText: 'Late', dateText: '', fileSize: 3 }, ['Reason: Late'], 'Reason: Late'],
  ['a file and a written day', { fileText: 'a.png', onlyDate: '7/3' }, ['a.png', '7/3'], undefined],
])('a file with %s has no empty lines', (_case, props, lines, heading) => {
  render(<FileCard {...props} />);
  expect(screen.getAllByText(/./).map(({ props: { children } }) => children)).toEqual(lines);
  expect(screen.queryByRole('header')?.props.children).toBe(heading);
  expect(screen.queryAllByRole('button')).toEqual([]);
});

test('each button does its own', () => {
  const press = { onPressDelete: jest.fn(), onPressUpload: jest.fn(), onPressDownload: jest.fn() };
  render(<FileCard fileText="a.pdf" showDelete showUpload showDownload {...press} />);
  // Buttons are found by position, so the handlers must stand in the order in which the card draws
  // them: delete, upload, download.
  for (const [index, action] of Object.values(press).entries()) {
    fireEvent.press(screen.getAllByRole('button')[index] ?? screen.root);
    expect(action).toHaveBeenCalledTimes(1);
  }
});
