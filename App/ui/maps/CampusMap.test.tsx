/*
 * Checks how the phone's `CampusMap` orders its pins and when it moves the camera, with the map
 * library and the focus hook replaced by mocks. The mocks leave what they get in module variables:
 * camera moves in `mockMoves`, and the latest ready and focus callbacks in `mockReady` and
 * `mockFocus`, which the second test calls by hand. `mockMoves` isn't emptied between the tests,
 * which works because the first one doesn't make its map ready.
 */
import { act, render, screen } from '@testing-library/react-native';
import { createRef, type PropsWithChildren, type Ref, useImperativeHandle, useRef } from 'react';
import { Platform, View } from 'react-native';
import { CampusMap } from './CampusMap';
import type { CampusMapHandle } from './CampusMapProps';

/**
 * Jest lifts `jest.mock` above the imports and lets its factories use outer variables only if
 * their names begin with `mock`, in upper or lower case.
 */
const mockMoves: string[] = [];
let mockReady: (() => void) | undefined;
let mockFocus: (isOpening: boolean) => void = () => undefined;
let mockCount = 0;

jest.mock('../hooks/useFocus', () => ({
  useFocus: (onFocus: typeof mockFocus) => {
    mockFocus = onFocus;
  },
}));
jest.mock('react-native-maps', () => ({
  __esModule: true,
  default: MockMap,
  Marker: MockFeature,
  Circle: () => <MockFeature accessibilityLabel="zone" />,
}));

function MockFeature({ accessibilityLabel, zIndex = 0 }: { accessibilityLabel: string; zIndex?: number }) {
  // `useRef` keeps the number of the first render, so a feature has the same id until it is
  // mounted anew, though the count rises at each render.
  const id = useRef(++mockCount);
  return <View testID="feature" nativeID={`${accessibilityLabel} ${id.current}`} style={{ zIndex }} />;
}

/** It ignores each move until it is ready. */
function MockMap({ ref, onMapReady, children }: PropsWithChildren<{ ref: Ref<unknown>; onMapReady: () => void }>) {
  const isReady = useRef(false);
  mockReady = () => {
    isReady.current = true;
    onMapReady();
  };
  const move = (name: string) => () => isReady.current && mockMoves.push(name);
  useImperativeHandle(ref, () => ({ setCamera: move('jump'), animateCamera: move('fly') }));
  return children;
}

const mapOf = (names: string, { ref, frontPin }: { ref?: Ref<CampusMapHandle>; frontPin?: string } = {}) => (
  <CampusMap
    ref={ref}
    frontPin={frontPin}
    pins={[...names].map((key) => ({
      key,
      title: key,
      latitude: 1,
      longitude: 1,
      size: 1,
      drawing: <View />,
      onPress: jest.fn(),
    }))}
    circles={[{ key: 'zone', latitude: 1, longitude: 1, radius: 1, color: '#000000' }]}
    showsUser={false}
    onUserMove={jest.fn()}
    onPress={jest.fn()}
  />
);

test('one pin lies in front, and nothing that stays on the map changes its place among the others', () => {
  let shown: string[] = [];
  const show = (names: string, frontPin?: string) => {
    screen.rerender(mapOf(names, { frontPin }));
    const features = screen.queryAllByTestId('feature').map(({ props }) => props);
    // Phones put them on the map in this order.
    const next = features.sort((one, other) => one.style.zIndex - other.style.zIndex).map(({ nativeID }) => nativeID);
    // Of the features that were there before, those still there must keep their order. For 'cad'
    // the whole set is mounted anew with new ids, so both sides are empty.
    expect(next.filter((id) => shown.includes(id))).toEqual(shown.filter((id) => next.includes(id)));
    shown = next;
    return next.map((id) => id.split(' ')[0]).join(' ');
  };
  render(mapOf(''));
  expect(show('abc')).toBe('a b c zone');
  expect(show('abc', 'a')).toBe('a b c zone a');
  expect(show('abc', 'b')).toBe('a b c zone b');
  expect(show('abc')).toBe('a b c zone');
  expect(show('cad', 'a')).toBe('c a d zone a');
});

test('a view that is asked for before the map is ready is shown then, and again where Android needs a new map', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const map = createRef<CampusMapHandle>();
  render(mapOf('a', { ref: map }));
  map.current?.flyTo({ latitude: 1, longitude: 1 }, 15);
  expect(mockMoves).toEqual([]);
  act(() => mockReady?.());
  expect(mockMoves).toEqual(['jump']);
  map.current?.flyTo({ latitude: 2, longitude: 2 }, 15);
  // Losing the focus changes the map's key on Android. The new map isn't ready yet, so the last
  // view is shown by a jump once it is.
  act(() => mockFocus(false));
  act(() => mockReady?.());
  expect(mockMoves).toEqual(['jump', 'fly', 'jump']);
});
