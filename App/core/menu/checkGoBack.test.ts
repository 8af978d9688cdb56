import { BuildConfig } from '../../platform/BuildConfig';
import { exitApp } from '../../platform/exitApp';
import { GoBackSdk } from '../../platform/hostApp';
import { checkGoBack } from './checkGoBack';

jest.mock('../../platform/exitApp', () => ({ exitApp: jest.fn() }));

const tabs = (...history: string[]) => ({ history });

test.each([
  ['from a second tab', { state: tabs('HOME', 'NEWS') }, 'back'],
  ['from a screen over the tabs', { state: {} }, 'back'],
  ['from the first tab', { state: tabs('HOME'), onRoot: true }, 'root'],
  ['from the first tab without a question', { state: tabs('HOME') }, 'exit'],
  ['from the first tab inside a host app', { state: tabs('HOME'), SDK: true }, 'host'],
  ['straight to the host app', { state: tabs('HOME', 'NEWS'), onRoot: true, toHost: true }, 'host'],
])(
  '%s',
  (_name, {
    state,
    onRoot,
    SDK,
    toHost,
  }: { state: object; onRoot?: boolean; SDK?: boolean; toHost?: boolean }, step) => {
    const done: string[] = [];
    Object.assign(BuildConfig, { SDK: Boolean(SDK) });
    jest.mocked(exitApp).mockImplementation(() => void done.push('exit'));
    jest.spyOn(GoBackSdk, 'goBack').mockImplementation(() => void done.push('host'));

    const navigation = { canGoBack: () => true, goBack: () => void done.push('back') };
    checkGoBack(navigation, state, onRoot ? () => void done.push('root') : null, toHost);

    expect(done).toEqual([step]);
  },
);
