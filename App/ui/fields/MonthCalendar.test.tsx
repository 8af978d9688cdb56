import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { MonthCalendar } from './MonthCalendar';

test('the month on show is told once each time it changes, and a Sunday ends its week', () => {
  const onMonthShown = jest.fn();
  const draw = (selectedDay: string) => (
    <MonthCalendar selectedDay={selectedDay} onDayPress={jest.fn()} onMonthShown={onMonthShown} showWeek />
  );
  const { rerender } = render(draw('2025-06-15'));
  const isInBand = (date: string) =>
    Boolean(StyleSheet.flatten(screen.getByLabelText(date).props.style).backgroundColor);
  expect(
    ['Sunday 8 June 2025', 'Monday 9 June 2025', 'Sunday 15 June 2025', 'Monday 16 June 2025'].map(isInBand),
  ).toEqual([false, true, true, false]);

  fireEvent.press(screen.getByLabelText('July 2025'));
  rerender(draw('2025-06-16'));
  rerender(draw('2025-06-17'));
  rerender(draw('2025-12-30'));
  expect(onMonthShown.mock.calls).toEqual([['2025-06'], ['2025-07'], ['2025-06'], ['2025-12']]);
});
