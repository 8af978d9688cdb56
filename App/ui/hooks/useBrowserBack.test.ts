/** @jest-environment jsdom */
import { renderHook, waitFor } from '@testing-library/react-native';
import { useBrowserBack } from './useBrowserBack.web';

/**
 * The hook's module replaces only `history.go`, so `back` passes for a person's press and `go(-1)`
 * for the app's own step.
 */
const STEPS = { person: () => history.back(), app: () => history.go(-1) };

// With a sheet open, a person's step lands on '/menu' and is taken back to '/map', heard by the
// last sheet alone. The app's own step passes the sheet by and reaches the navigation.
test.each<[keyof typeof STEPS, string[], string, string[]]>([
  ['person', ['sheet'], '/map', ['sheet']],
  ['person', ['sheet', 'sheet above'], '/map', ['sheet above']],
  ['person', [], '/menu', ['navigation']],
  ['app', ['sheet'], '/menu', ['navigation']],
])('a step back by the %s beside %j leads to %s', async (who, sheets, address, heardBy) => {
  for (const path of ['/menu', '/map']) history.pushState(null, '', path);
  const heard: string[] = [];
  const hear = () => void heard.push('navigation');
  window.addEventListener('popstate', hear);
  const hooks = sheets.map((name) => renderHook(() => useBrowserBack(true, () => void heard.push(name))));

  STEPS[who]();
  await waitFor(() => expect([location.pathname, heard]).toEqual([address, heardBy]));

  window.removeEventListener('popstate', hear);
  for (const { unmount } of hooks) unmount();
});
