/*
 * Checks where a pressed notification leads, by collecting in one array both the navigations and
 * the links that are opened. The native modules are mocked away, while the menu lookup and the
 * navigation helper are the real ones.
 */
import type { ScreenOpener } from '../../core/menu/navigateWebview';
import type { MenuEntry } from '../../core/menu/webviewSlice';
import { openLink } from '../../platform/links';
import { onNotificationPress } from './pushNotifications';

// The config has no modalRef, so the step that closes an open sheet is passed over.
jest.mock('../../core/store/storeAccess', () => ({ currentState: () => ({ config: {} }) }));
jest.mock('../../platform/push', () => ({}));
jest.mock('../../platform/preferences', () => ({}));
jest.mock('../../platform/links', () => ({ openLink: jest.fn(async () => undefined) }));

const news: MenuEntry = { id: 10, key: 'NEWS', title: 'Campus news', highPriority: false, featuredLink: false };

// A path wins over an address even if no screen matches it, so the third case opens nothing. In
// the fourth, data is used as a whole and the path in control isn't looked at.
test.each([
  ['a menu entry', { data: { path: 'NEWS' } }, ['NEWS', { title: 'Campus news', id: 10 }]],
  ["one of the app's own screens", { control: { path: 'SETTINGS' } }, ['SETTINGS', { title: 'Settings' }]],
  ['no screen of this user', { data: { path: 'MARKINGS', url: 'campus.example' } }, []],
  ['an address', { data: { url: 'campus.example' }, control: { path: 'NEWS' } }, ['campus.example']],
  ['nothing', {}, []],
])('a pressed notification opens %s', (_name, pressed, target) => {
  const opened: unknown[] = [];
  jest.mocked(openLink).mockImplementation(async (link) => void opened.push(link));
  const navigate: ScreenOpener['navigate'] = (screen, ...[params]) => {
    opened.push(screen, params?.webview);
  };
  onNotificationPress(pressed, { navigate }, [news]);
  expect(opened).toEqual(target);
});
