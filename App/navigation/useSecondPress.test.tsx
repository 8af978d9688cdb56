/*
 * Checks that a press counts as a second one only when it comes soon after the first and on
 * another screen; each row changes the current route and the time between two calls of the same
 * hook.
 */
import {
  createNavigationContainerRef,
  NavigationContainerRefContext,
  type ParamListBase,
} from '@react-navigation/native';
import { renderHook } from '@testing-library/react-native';
import { useSecondPress } from './useSecondPress';

test.each([
  ['on a screen that the first one has opened', 'detail', 200, true],
  ['on the same screen, which may have other parameters by then', 'list', 200, false],
  ['later', 'detail', 400, false],
])('a press %s', (_what, key, at, isSecond) => {
  const navigation = createNavigationContainerRef<ParamListBase>();
  const current = jest.spyOn(navigation, 'getCurrentRoute').mockReturnValue({ key: 'list', name: 'LIST' });
  const { result } = renderHook(useSecondPress, {
    wrapper: ({ children }) => (
      <NavigationContainerRefContext value={navigation}>{children}</NavigationContainerRefContext>
    ),
  });
  // This call stores time 0 and `list`, so 200 is within the limit of 300 and 400 isn't.
  expect(result.current(0)).toBe(false);
  current.mockReturnValue({ key, name: 'ANY', params: {} });
  expect(result.current(at)).toBe(isSecond);
});
