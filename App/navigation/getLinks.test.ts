/*
 * Checks which screen a path leads to at each stage of the sign-in, and that an open sheet is
 * closed before a link is handed on.
 */
import { findFocusedRoute, getStateFromPath } from '@react-navigation/native';
import { Linking } from 'react-native';
import { BuildConfig } from '../platform/BuildConfig';
import { getLinks } from './getLinks';

/**
 * Records the order of events. The name must begin with "mock", or Jest refuses it inside the
 * factory below.
 */
const mockSteps: string[] = [];
jest.mock('../core/store/storeAccess', () => ({
  currentState: () => ({ config: { modalRef: { current: { goBack: () => mockSteps.push('sheet closed') } } } }),
}));

/**
 * Runs the path through the library's own parser with just the `config` part, then reads the
 * innermost route.
 */
const opened = (path: string, ...session: Parameters<typeof getLinks>) => {
  const state = getStateFromPath(path, getLinks(...session).config);
  const route = state && findFocusedRoute(state);
  return [route?.name, route?.params];
};

// "news/latest" fails the digits-only rule and "news/12/comments" has a part too many, so both
// fall to the catch-all. The id arrives as the number 12, not as text.
test.each([
  ['map', 'MAP', undefined],
  ['news/12', 'NEWS_DTL', { id: 12 }],
  ['events/7', 'EVENTS_DTL', { id: 7 }],
  ['universitycard', 'UNIVERSITY_CARD', undefined],
  ['news/latest', 'HOME', undefined],
  ['news/12/comments', 'HOME', undefined],
  ['settings', 'HOME', undefined],
  ['', 'HOME', undefined],
])('the link "%s" opens %s', (path, screen, params) => {
  expect(opened(path, true)).toEqual([screen, params]);
  expect(opened(path, true, false)).toEqual(['TERMS', undefined]);
  expect(opened(path, false)).toEqual(['LOGIN', undefined]);
});

test('a build without the map opens the home screen instead', () => {
  // This works after the import because `getLinks` reads the flag anew on each call.
  jest.replaceProperty(BuildConfig, 'HUAWEI', true);
  expect(opened('map', true)).toEqual(['HOME', undefined]);
});

test('a link that comes while a sheet is open closes it first', () => {
  const listening = jest.spyOn(Linking, 'addEventListener');
  getLinks(true).subscribe?.((link) => mockSteps.push(link));
  // Calls the listener that was registered last, as the system would when a link comes in.
  listening.mock.lastCall?.[1]({ url: 'https://campus.example/map' });
  expect(mockSteps).toEqual(['sheet closed', 'https://campus.example/map']);
});
