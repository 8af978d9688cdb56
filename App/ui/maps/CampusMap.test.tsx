import { act, render, screen } from '@testing-library/react-native';
import { createRef, type PropsWithChildren, type Ref, useImperativeHandle, useRef } from 'react';
import { Platform, View } from 'react-native';
import { CampusMap } from './CampusMap';
import type { CampusMapHandle } from './CampusMapProps';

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
  Marker: ({ accessibilityLabel }: { accessibilityLabel: string }) => <MockFeature name={accessibilityLabel} />,
  Circle: () => <MockFeature name="zone" />,
}));

function MockFeature({ name }: { name: string }) {
  const id = useRef(++mockCount);
  return <View testID="feature" nativeID={`${name} ${id.current}`} />;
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

const mapOf = (names: string, ref?: Ref<CampusMapHandle>) => (
  <CampusMap
    ref={ref}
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

test("the map shows the pins of the filter, although Android's list of them overwrites where it should insert", () => {
  const features: (string | undefined)[] = [];
  const shown = new Set<string>();
  let drawn: string[] = [];
  const show = (names: string) => {
    screen.rerender(mapOf(names));
    const next = screen.queryAllByTestId('feature').map(({ props }) => String(props.nativeID));
    for (const [index, feature] of [...drawn.entries()].reverse()) {
      if (next.includes(feature) || features[index] !== feature) continue;
      features.splice(index, 1);
      shown.delete(feature);
    }
    for (const [index, feature] of next.entries()) {
      if (drawn.includes(feature)) continue;
      features[index] = feature;
      shown.add(feature);
    }
    drawn = next;
    return [...shown].map((feature) => feature.split(' ')[0]).join(' ');
  };
  render(mapOf(''));
  expect(['abcd', 'ac', 'abcd', 'bd'].map(show)).toEqual(['a b c d zone', 'a c zone', 'a b c d zone', 'b d zone']);
});

test('a view that is asked for before the map is ready is shown then, and again where Android needs a new map', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const map = createRef<CampusMapHandle>();
  render(mapOf('a', map));
  map.current?.flyTo({ latitude: 1, longitude: 1 }, 15);
  expect(mockMoves).toEqual([]);
  act(() => mockReady?.());
  expect(mockMoves).toEqual(['jump']);
  map.current?.flyTo({ latitude: 2, longitude: 2 }, 15);
  act(() => mockFocus(false));
  act(() => mockReady?.());
  expect(mockMoves).toEqual(['jump', 'fly', 'jump']);
});
