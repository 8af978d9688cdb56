/*
 * Checks which text an input card shows and which changes it reports, while the caller's text,
 * typing and a reset compete for the field.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { FloatingLabelInputCard, type FloatingLabelInputCardHandle } from './FloatingLabelInputCard';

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

  // An empty controlled text gives way to what was typed underneath it.
  rerender(draw(''));
  expect(input.props.value).toBe('Typed');
  // onChange waits until the field loses focus, while onChangeInput has already been told.
  fireEvent(input, 'blur');
  expect(onChange.mock.calls).toEqual([['Typed']]);

  act(() => field.current?.resetValue());
  expect(input.props.value).toBe('');
  // Still the one call from typing: the reset added none.
  expect(onChangeInput.mock.calls).toEqual([['Typed']]);
});
