/*
 * Drives the date and time fields through the real dialog and the native picker's props, with only
 * the sheet around them replaced. Each test presses the field, turns the picker by calling its
 * change handler, then confirms or plays the hiding of the sheet, and checks the exact texts
 * passed to `onChange`.
 */
import RNDateTimePicker from '@react-native-community/datetimepicker';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useImperativeHandle as mockHandle, type ReactNode, type Ref } from 'react';
import type { BottomModalHandle } from '../sheets/BottomModal';
import { DateTimeSelector } from './DateTimeSelector';
import { TimePicker } from './TimePicker';

/**
 * Holds the hide handler from the sheet's latest render, so a test can leave the dialog. Jest lets
 * a mock factory use outer variables only if their names begin with `mock`.
 */
let mockHide: (() => void) | undefined;
jest.mock('../sheets/BottomModal', () => ({
  BottomModal: (props: { ref: Ref<BottomModalHandle>; children: ReactNode; onModalHide?: () => void }) => {
    mockHide = props.onModalHide;
    mockHandle(props.ref, () => ({ open: jest.fn(), close: jest.fn() }));
    return props.children;
  },
}));

const picker = () => screen.UNSAFE_getByType(RNDateTimePicker).props;
/**
 * The async `act` lets pending promises settle, so the question for the time is already up after
 * the day is answered.
 */
const press = (text: string) => act(async () => void fireEvent.press(screen.getByText(text)));
/** The picker works in UTC. */
const turnTo = (instant: string) => act(() => picker().onValueChange({}, new Date(instant)));

test('a day counts when it is chosen and again with its time, whatever the zone of the phone', async () => {
  const onChange = jest.fn();
  render(<DateTimeSelector value="2025-03-01 23:30" onChange={onChange} />);
  await press('01/03/2025 - 23:30');
  // The day travels as midnight UTC, so the 23:30 of the value must not push it to a neighbouring
  // day.
  expect(picker().value).toEqual(new Date('2025-03-01T00:00Z'));
  turnTo('2025-03-09T00:00Z');
  await press('Confirm');
  expect(picker()).toMatchObject({ mode: 'time', value: new Date('2000-01-01T23:30Z') });
  // The phone's clock skips this hour.
  turnTo('2000-01-01T02:30Z');
  await press('Confirm');
  // The first call pairs the new day with the old time, the second the new day with the new time.
  expect(onChange.mock.calls).toEqual([['2025-03-09 23:30'], ['2025-03-09 02:30']]);
});

test('whoever leaves the calendar can still choose another time of the same day', async () => {
  const onChange = jest.fn();
  render(<DateTimeSelector value="2025-03-01 23:30" onChange={onChange} />);
  await press('01/03/2025 - 23:30');
  turnTo('2025-03-09T00:00Z');
  // Leaving answers the first question with nothing, so 9 March is dropped and the time is asked
  // for next.
  await act(async () => mockHide?.());
  turnTo('2000-01-01T08:15Z');
  await press('Confirm');
  expect(onChange.mock.calls).toEqual([['2025-03-01 08:15']]);

  // The `value` prop never changed, so the field still shows the old text. Leaving both questions
  // adds no call.
  await press('01/03/2025 - 23:30');
  await act(async () => mockHide?.());
  await act(async () => mockHide?.());
  expect(onChange).toHaveBeenCalledTimes(1);
});

test('a time picker starts at its default time and shows what its form holds', async () => {
  const onChange = jest.fn();
  const { rerender } = render(<TimePicker onChange={onChange} />);
  await press('Select hour');
  await press('Confirm');
  expect(onChange.mock.calls).toEqual([['00:00']]);
  rerender(<TimePicker value="08:15" onChange={onChange} />);
  // `getByText` throws when nothing matches, so this line is a check in itself.
  screen.getByText('08:15');
});
