/*
 * Drives the calendar field together with its modal and checks which day is reported, when it is
 * reported and when the sheet closes. The sheet is replaced by a mock that draws its children at
 * once, so the calendar can be reached without an animation. Time is faked and the user's zone
 * set, which fixes what counts as today.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useImperativeHandle as mockHandle, type ReactNode, type Ref } from 'react';
import { AccessibilityInfo } from 'react-native';
import { provideUser } from '../../testing/provideUser';
import { GestureHandlerRootView } from '../screens/gestureSupport';
import type { BottomModalHandle } from '../sheets/BottomModal';
import { CalendarPicker, type CalendarPickerProps } from './CalendarPicker';

/**
 * Jest lifts jest.mock above the imports and lets its factory use outer variables only when their
 * names begin with mock; hence this name and that of mockHandle.
 */
const mockClose = jest.fn();
jest.mock('../sheets/BottomModal', () => ({
  BottomModal: ({ ref, children }: { ref: Ref<BottomModalHandle>; children: ReactNode }) => {
    mockHandle(ref, () => ({ open: jest.fn(), close: mockClose }));
    return children;
  },
}));

beforeEach(() => {
  // The phone's clock still shows the day before.
  jest.useFakeTimers({ now: new Date('2025-05-19T22:30:00Z') });
  // In Madrid's summer time, two hours ahead of UTC, the faked instant is 00:30 on 20 May, so
  // today is the 20th and not the 19th.
  provideUser({ timeZone: 'Europe/Madrid' });
  mockClose.mockClear();
});
afterEach(() => jest.useRealTimers());

/**
 * Opening comes first because it lifts the block that the previous confirmation left, so the
 * helper can be used several times in one test.
 */
const confirm = async () => {
  fireEvent.press(screen.getByLabelText(/^Selector of/));
  // The second half of a double press doesn't count.
  fireEvent.press(screen.getByText('Confirm'));
  fireEvent.press(screen.getByText('Confirm'));
  // Lets the promises after the confirmation settle, so that the sheet has been closed when the
  // test looks.
  await act(async () => undefined);
};

test.each<[string, CalendarPickerProps, string]>([
  ['today without bounds', {}, '2025-05-20'],
  ['the first day that can be chosen', { startDate: '2025-06-02 00:00' }, '2025-06-02'],
  ['the last one', { endDate: '2025/05/03 02:00', inputDatesFormat: 'yyyy/MM/DD hh:mm' }, '2025-05-03'],
  ['the own date', { defaultDate: '2025-05-10', startDate: '2025-05-01', endDate: '2025-05-31' }, '2025-05-10'],
])('an untouched calendar reports %s', async (_day, props, expected) => {
  const onChange = jest.fn();
  render(<CalendarPicker {...props} onChange={onChange} />, { wrapper: GestureHandlerRootView });
  await confirm();
  // The time is part of the check: a day is reported at its start, also when the bound had an hour
  // of its own.
  expect(onChange.mock.calls.map(([date]) => date.format('YYYY-MM-DD HH:mm'))).toEqual([`${expected} 00:00`]);
  expect(mockClose).toHaveBeenCalledTimes(1);
});

test('a chosen day counts when it is confirmed, also while the bounds are built anew at each render', async () => {
  const onChange = jest.fn();
  const draw = () => <CalendarPicker startDate={new Date(2025, 4, 5)} showCancelButton onChange={onChange} />;
  const { rerender } = render(draw(), { wrapper: GestureHandlerRootView });
  fireEvent.press(screen.getByLabelText('Thursday 8 May 2025'));
  // Brings a new Date object for the same day. The modal compares bounds as day texts, so the 8th
  // stays chosen.
  rerender(draw());
  expect(onChange).not.toHaveBeenCalled();
  await confirm();
  expect(screen.getByText('08/05/2025')).toBeTruthy();

  fireEvent.press(screen.getByLabelText('Clean: Select date'));
  expect(onChange).toHaveBeenLastCalledWith(null);
  expect(screen.getByText('Select date')).toBeTruthy();
});

test('a field opens on its own date, and an empty one on the other end of the range', async () => {
  const onChange = jest.fn();
  const field = (props: CalendarPickerProps) => <CalendarPicker {...props} onChange={onChange} />;
  const { rerender } = render(field({}), { wrapper: GestureHandlerRootView });
  // The field is still empty, so the calendar moves from today to the new first day, the 5th.
  rerender(field({ startDate: '2025-05-05' }));
  await confirm();
  fireEvent.press(screen.getByLabelText('Thursday 8 May 2025'));
  await confirm();
  // The field now has its own date, and the 8th lies within the new bound, so it stays.
  rerender(field({ startDate: '2025-05-02' }));
  await confirm();
  // The 8th is now before the first day and is raised to the 12th.
  rerender(field({ startDate: '2025-05-12' }));
  await confirm();
  expect(onChange.mock.calls.map(([date]) => date.date())).toEqual([5, 8, 8, 12]);
});

test('a field whose date its caller holds shows that one, and opens on it', async () => {
  const onChange = jest.fn();
  const field = (value: string | null) => <CalendarPicker value={value} onChange={onChange} />;
  const { rerender } = render(field('2025-03-07'), { wrapper: GestureHandlerRootView });
  screen.getByText('07/03/2025');
  rerender(field('2025-03-09'));
  await confirm();
  screen.getByText('09/03/2025');
  rerender(field(null));
  screen.getByText('Select date');
  // With the date taken away and no bounds, the calendar falls back to today, 20 May.
  await confirm();
  expect(onChange.mock.calls.map(([date]) => date.format('YYYY-MM-DD'))).toEqual(['2025-03-09', '2025-05-20']);
});

test('the calendar stays until the screen reader has named the date', async () => {
  jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValue(true);
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockReturnValue(undefined);
  render(<CalendarPicker />, { wrapper: GestureHandlerRootView });
  await confirm();
  expect(announce).toHaveBeenCalledWith('You have selected 20/05/2025');
  // The sheet waits 2500 ms after an announcement: at 2400 it is still open, at 2600 it has
  // closed.
  await act(async () => jest.advanceTimersByTime(2400));
  expect(mockClose).not.toHaveBeenCalled();
  await act(async () => jest.advanceTimersByTime(200));
  expect(mockClose).toHaveBeenCalledTimes(1);
});
