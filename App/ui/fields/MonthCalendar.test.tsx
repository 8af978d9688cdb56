/*
 * Two behaviours of the calendar are checked through what a screen reader would find: the labels
 * of its days and arrows. The first test follows the reported months and the week band, the second
 * the single week of a folded calendar.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { provideUser } from '../../testing/provideUser';
import { GestureHandlerRootView } from '../screens/gestureSupport';
import { MonthCalendar } from './MonthCalendar';

provideUser({ timeZone: 'Europe/Madrid' });

test('the month on show is told once each time it changes, and a Sunday ends its week', () => {
  const onMonthShown = jest.fn();
  // A new `onDayPress` at each draw, while `onMonthShown` stays the same mock, so that its calls
  // add up over the rerenders.
  const draw = (selectedDay: string) => (
    <MonthCalendar selectedDay={selectedDay} onDayPress={jest.fn()} onMonthShown={onMonthShown} showWeek />
  );
  const { rerender } = render(draw('2025-06-15'), { wrapper: GestureHandlerRootView });
  const isInBand = (date: string) =>
    Boolean(StyleSheet.flatten(screen.getByLabelText(date).props.style).backgroundColor);
  // 15 June 2025 is a Sunday, so its week runs from the 9th to the 15th and both neighbours stay
  // uncoloured.
  expect(
    ['Sunday 8 June 2025', 'Monday 9 June 2025', 'Sunday 15 June 2025', 'Monday 16 June 2025'].map(isInBand),
  ).toEqual([false, true, true, false]);

  fireEvent.press(screen.getByLabelText('July 2025'));
  rerender(draw('2025-06-16'));
  rerender(draw('2025-06-17'));
  rerender(draw('2025-12-30'));
  // The arrow turns to July without a new selected day. Selecting 16 June brings June back, and
  // the 17th adds no call because the month is the same.
  expect(onMonthShown.mock.calls).toEqual([['2025-06'], ['2025-07'], ['2025-06'], ['2025-12']]);
});

test('a folded calendar shows one week, also over the end of a month, and its arrows choose a day of the next', () => {
  const onDayPress = jest.fn();
  render(<MonthCalendar selectedDay="2025-07-01" onDayPress={onDayPress} isFolded />, {
    wrapper: GestureHandlerRootView,
  });
  const days = screen.getAllByLabelText(/day \d/).map(({ props }) => props.accessibilityLabel);
  // The first two matches are the arrows, whose labels are also days when the calendar is folded:
  // 24 June and 8 July.
  expect(days.slice(2)).toEqual([
    'Monday 30 June 2025',
    'Tuesday 1 July 2025',
    'Wednesday 2 July 2025',
    'Thursday 3 July 2025',
    'Friday 4 July 2025',
    'Saturday 5 July 2025',
    'Sunday 6 July 2025',
  ]);
  fireEvent.press(screen.getByLabelText('Tuesday 24 June 2025'));
  expect(onDayPress).toHaveBeenCalledWith('2025-06-24');
});
