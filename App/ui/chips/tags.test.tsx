/*
 * Checks the choice components by pressing them as a user would and comparing what they report and
 * what they announce. The screen reader is mocked as switched on, and its texts land in a list
 * that is emptied before each test. The shared press helper finds buttons by their accessible
 * name.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Translator } from '../../core/i18n/Translator';
import * as accessibility from '../../platform/accessibility';
import { CheckBox, type CheckBoxHandle } from '../fields/CheckBox';
import { SquareTags } from './SquareTags';
import { TagGroup } from './TagGroup';
import { Tags } from './Tags';
import type { SelectionRules } from './tagItem';

const TAGS = [
  { tid: 1, name: 'Arts' },
  { tid: 2, name: 'Sports' },
  { tid: 3, name: 'Closed', disabled: true },
];

let announced: string[];
beforeEach(() => {
  Translator.locale = 'en';
  announced = [];
  jest.spyOn(accessibility, 'isScreenReaderOn').mockResolvedValue(true);
  jest.spyOn(accessibility, 'announce').mockImplementation((text) => void announced.push(text));
});

/**
 * The async act lets the promises behind an announcement settle before the test goes on.
 */
const press = (...names: (string | RegExp)[]) =>
  act(async () => {
    for (const name of names) fireEvent.press(screen.getByRole('button', { name }));
  });

const SINGLE = { allowMultipleSelection: false };

// Sports, Arts and Sports are pressed in turn. With several allowed the keys go [2], [2, 1], [1];
// with a single choice each press replaces the last.
test.each<{ rules: SelectionRules; reported: number[][] }>([
  { rules: {}, reported: [[2], [2, 1], [1]] },
  { rules: SINGLE, reported: [[2], [1], [2]] },
  { rules: { ...SINGLE, allowDeselectAll: false }, reported: [[2], [1], [2]] },
])('chips under $rules report $reported', async ({ rules, reported }) => {
  const onPress = jest.fn();
  render(<Tags {...rules} tags={TAGS} onPress={onPress} />);
  for (const name of ['Sports', 'Arts', 'Sports']) await press(name);
  // Each call holds its list as the one argument; flat takes off the argument level and leaves the
  // lists.
  expect(onPress.mock.calls.flat()).toEqual(reported);

  // Presses the one chip still active: key 1 where several were allowed, otherwise key 2.
  await press(rules.allowMultipleSelection === false ? 'Sports' : 'Arts');
  const isRefused = rules.allowDeselectAll === false;
  expect(onPress).toHaveBeenCalledTimes(isRefused ? 3 : 4);
  // A refused press is announced as a selection, since the chip stays active.
  expect(announced.at(-1)).toMatch(isRefused ? /have selected/ : /deselected/);
});

test('a bar of segments keeps its choice, or gives it up where that is allowed', async () => {
  const onPressTag = jest.fn();
  render(<TagGroup tags={TAGS} defaultTagId={1} onPressTag={onPressTag} />);
  await press(/Arts/);
  expect([onPressTag.mock.calls, announced]).toEqual([[], ['You have selected Arts']]);
  // The rerender keeps the state, so Arts is still selected although defaultTagId is gone, and the
  // next press gives it up.
  screen.rerender(<TagGroup tags={TAGS} allowDeselectAll onPressTag={onPressTag} />);
  await press(/Arts/);
  await press(/Sports/);
  expect(onPressTag.mock.calls).toEqual([[null], [2]]);
  expect(announced[1]).toBe('You have deselected Arts');
});

test('a disabled square ignores presses', async () => {
  const onChangeTags = jest.fn();
  render(<SquareTags tags={TAGS} onChangeTags={onChangeTags} />);
  // Both presses go out, but only Arts is reported.
  await press('Closed', 'Arts');
  expect(onChangeTags.mock.calls).toEqual([[[1]]]);
});

test('a check box follows presses and its form, and leaves its link alone', async () => {
  const [onPress, openPolicy] = [jest.fn(), jest.fn()];
  const ref = createRef<CheckBoxHandle>();
  render(
    <CheckBox ref={ref} label="I accept the " innerLabel="policy" innerLabelOnPress={openPolicy} onPress={onPress} />,
  );
  const pressBox = () => act(async () => void fireEvent.press(screen.getByRole('checkbox')));
  fireEvent.press(screen.getByText('policy'));
  await pressBox();
  // Without an argument this leaves the box unchecked and reports nothing, which is why the next
  // press reports true a second time.
  act(() => ref.current?.select());
  await pressBox();
  // The label's text works like the box itself and unchecks it.
  await act(async () => void fireEvent.press(screen.getByText(/^I accept/)));
  expect(onPress.mock.calls).toEqual([[true], [true], [false]]);
  expect(openPolicy).toHaveBeenCalledTimes(1);
  expect(announced.at(-1)).toBe('You have deselected Checkbox');
});
