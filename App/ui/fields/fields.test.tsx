/*
 * Drives the text field, the range slider and the counter as a user would, and checks two things
 * side by side: what is shown and what is reported to the owner. Changes made through a handle or
 * a new prop must show without a report, while typing, drags and presses report. The mocks gather
 * calls over a whole test, so each expected list also proves that nothing else was reported.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { View } from 'react-native';
import { getDimensions } from '../../core/theme/dimensions';
import { CounterBox, type CounterBoxHandle } from './CounterBox';
import { FloatingLabelInputCard, type FloatingLabelInputCardHandle } from './FloatingLabelInputCard';
import { Slider, type SliderHandle } from './Slider';

test('a field keeps what is typed, shows a controlled text instead, and is emptied without a report', () => {
  const field = createRef<FloatingLabelInputCardHandle>();
  const onChangeInput = jest.fn();
  const onChange = jest.fn();
  const draw = (controlledValue?: string) => (
    <FloatingLabelInputCard
      ref={field}
      label="Reason"
      controlledValue={controlledValue}
      onChangeInput={onChangeInput}
      onChange={onChange}
    />
  );
  const { rerender } = render(draw('Fixed'));
  const input = screen.getByLabelText('Reason');
  fireEvent.changeText(input, 'Typed');
  expect(input.props.value).toBe('Fixed');

  // An empty controlled text counts as none, so the text typed under "Fixed" comes to light.
  rerender(draw(''));
  expect(input.props.value).toBe('Typed');
  fireEvent(input, 'blur');
  expect(onChange.mock.calls).toEqual([['Typed']]);

  // The list of input calls still holds only "Typed" afterwards, so the reset told the owner
  // nothing.
  act(() => field.current?.resetValue());
  expect(input.props.value).toBe('');
  expect(onChangeInput.mock.calls).toEqual([['Typed']]);
});

test('a number that was typed with a comma is reported with a point', () => {
  const onChangeInput = jest.fn();
  render(<FloatingLabelInputCard label="Days" isNumeric onChangeInput={onChangeInput} />);
  const input = screen.getByLabelText('Days');
  fireEvent.changeText(input, '0,5');
  expect(onChangeInput).toHaveBeenCalledWith('0.5');
  // Only the report is converted; the field keeps the comma, so the text doesn't change under the
  // typist.
  expect(input.props.value).toBe('0,5');
});

test('a range reports values of both ends, which may meet, and only when a drag changed them', () => {
  const slider = createRef<SliderHandle>();
  const onChange = jest.fn();
  render(
    <Slider max={200} stop={150} sliderRef={slider} onChange={onChange} getSubtitle={(from, to) => `${from}-${to}`} />,
  );
  const [track] = screen.UNSAFE_getAllByType(View).filter(({ props }) => props.onLayout);
  // The slider takes a margin off at both ends, which leaves 100 points of track for the values 0
  // to 200: one point is worth 2.
  if (track) fireEvent(track, 'layout', { nativeEvent: { layout: { width: 100 + 2 * getDimensions().margin_l } } });

  const drag = (name: string, distance: number) => {
    const end = screen.getByLabelText(name);
    fireEvent(end, 'responderGrant', { nativeEvent: { pageX: 500 } });
    fireEvent(end, 'responderRelease', { nativeEvent: { pageX: 500 + distance } });
  };
  // No distance means no change, and this drag is missing from the calls below. The next moves the
  // minimum by 30 points to 60. The last would take the maximum from 150 to -30, but it stops at
  // the minimum, 60.
  drag('Minimum', 0);
  drag('Minimum', 30);
  drag('Maximum', -90);
  expect(onChange.mock.calls).toEqual([
    [60, 150],
    [60, 60],
  ]);
  act(() => slider.current?.forceReset(0, 0));
  expect(screen.getByText('0-0')).toBeTruthy();
  // Without arguments the range spans everything up to max, 200, and not up to the initial stop,
  // 150.
  act(() => slider.current?.forceReset());
  expect(screen.getByText('0-200')).toBeTruthy();
});

test('a counter tells each step, never falls below 0 and shows parts of an hour as minutes', () => {
  const counter = createRef<CounterBoxHandle>();
  const onPressCount = jest.fn();
  const draw = (factor?: number) => (
    <CounterBox ref={counter} factor={factor} onPressCount={onPressCount} typeTask="extra" codeTask={7} />
  );
  const { rerender } = render(draw());
  const press = (name: string) => fireEvent.press(screen.getByLabelText(name));
  // The first and the last press meet a counter at 0 and report nothing, so eight presses give six
  // calls. Without a factor the step is 0.5.
  for (const name of ['−', '+', '+', '+', '−', '−', '−', '−']) press(name);
  expect(onPressCount.mock.calls.map(([value, , , isUp]) => [value, isUp])).toEqual([
    ...[0.5, 1, 1.5].map((value) => [value, true]),
    ...[1, 0.5, 0].map((value) => [value, false]),
  ]);
  act(() => counter.current?.resetValue(2.5));
  expect(screen.getByText('2:30')).toBeTruthy();
  act(() => counter.current?.resetValue(0.25));
  expect(screen.getByText('0:15')).toBeTruthy();
  // A whole step down from 0.25 would give -0.25; the counter stops at 0 and still reports, as the
  // value did change.
  press('−');
  expect(onPressCount).toHaveBeenLastCalledWith(0, 'extra', 7, false);
  rerender(draw(1));
  act(() => counter.current?.resetValue());
  press('+');
  // With factor 1 the number is shown plainly, not as hours and minutes.
  expect(screen.getByText('1')).toBeTruthy();
  expect(onPressCount).toHaveBeenLastCalledWith(1, 'extra', 7, true);
});

test('a counter follows the number that its screen holds, and counts on from there', () => {
  const draw = (value: number) => <CounterBox factor={1} value={value} />;
  const { rerender } = render(draw(2));
  const count = () => fireEvent.press(screen.getByLabelText('+'));
  count();
  count();
  // Only a different value replaces the count, so a redraw doesn't undo the two presses.
  rerender(draw(2)); // the same as before
  expect(screen.getByText('4')).toBeTruthy();
  rerender(draw(7));
  count();
  expect(screen.getByText('8')).toBeTruthy();
});
