import { BuildConfig } from '../../platform/BuildConfig';
import { canExitApp, exitApp } from '../../platform/exitApp';
import { GoBackSdk } from '../../platform/hostApp';
import { checkGoBack } from './checkGoBack';

jest.mock('../../platform/exitApp', () => ({ canExitApp: jest.fn(), exitApp: jest.fn() }));
// With this first screen, "MENU" in a result proves that the name came from the store and not from
// the home screen that is the default.
jest.mock('../store/storeAccess', () => ({ currentState: () => ({ config: { initialScreen: 'MENU' } }) }));

const tabs = (...history: string[]) => ({ history });

interface Step {
  state: object;
  onRoot?: boolean;
  isFirst?: boolean;
  SDK?: boolean;
  toHost?: boolean;
  stays?: boolean;
}

// A history of one tab means there is no tab to go back to, even though canGoBack() is true; a
// state without a history belongs to a screen outside the tabs.
test.each<[string, Step, string]>([
  ['from a second tab', { state: tabs('HOME', 'NEWS') }, 'back'],
  ['from a screen over the tabs', { state: {} }, 'back'],
  ['from the first tab', { state: tabs('HOME'), onRoot: true }, 'root'],
  ["from a link's screen", { state: tabs('MAP') }, 'only MENU, exit'],
  ['from the first screen before the sign-in', { state: {}, isFirst: true }, 'exit'],
  ["from a link's screen, in an app that can't close itself", { state: tabs('MAP'), stays: true }, 'MENU'],
  ['from the first tab inside a host app', { state: tabs('HOME'), SDK: true }, 'host'],
  ['straight to the host app', { state: tabs('HOME', 'NEWS'), onRoot: true, toHost: true }, 'host'],
])('%s', (_name, { state, onRoot, isFirst, SDK, toHost, stays }, step) => {
  const done: string[] = [];
  // Set anew for each row, because BuildConfig is shared and the SDK flag of one row would reach
  // the next.
  Object.assign(BuildConfig, { SDK: Boolean(SDK) });
  jest.mocked(canExitApp).mockReturnValue(!stays);
  jest.mocked(exitApp).mockImplementation(() => void done.push('exit'));
  jest.spyOn(GoBackSdk, 'goBack').mockImplementation(() => void done.push('host'));

  const navigation = {
    canGoBack: () => !isFirst,
    goBack: () => void done.push('back'),
    navigate: (screen: string) => void done.push(screen),
    reset: ({ routes }: { routes: { name: string }[] }) => void done.push(`only ${routes.map(({ name }) => name)}`),
  };
  checkGoBack(navigation, state, onRoot ? () => void done.push('root') : null, toHost);

  // Joining keeps the order: "only MENU, exit" fails if the app is left before the reset.
  expect(done.join(', ')).toBe(step);
});
