/*
 * Checks how the buttons of this folder and the toggle switch answer presses: when a press counts,
 * which of several targets it opens, and what assistive technology is told. Downloads, links and
 * the store are replaced by mocks, so the tests assert on calls instead of real files or browsers.
 * Most tests draw a component, press it, then rerender it with other props, so the counts of calls
 * build up within a test.
 */
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { fetchDownload } from '../../core/saveFile';
import { openLink } from '../../platform/links';
import { ToggleSwitch, type ToggleSwitchHandle } from '../fields/ToggleSwitch';
import { DownloadButton } from './DownloadButton';
import { FullButton } from './FullButton';
import { MenuButton } from './MenuButton';

jest.mock('../../core/saveFile', () => ({ fetchDownload: jest.fn() }));
jest.mock('../../platform/links', () => ({ openLink: jest.fn(() => Promise.resolve()) }));
/**
 * The name has to begin with "mock", or Jest refuses the variable in a hoisted factory. It is read
 * at every call of currentState, so a test can cut the connection between two presses.
 */
let mockConnection = true;
jest.mock('../../core/store/storeAccess', () => ({
  currentState: () => ({ config: { internetConnection: mockConnection } }),
}));

// Clears the recorded calls but keeps the implementations, so openLink still returns its resolved
// promise in each test.
beforeEach(() => jest.clearAllMocks());

test('an inactive button is announced as one, and a press does nothing', async () => {
  const onPress = jest.fn();
  render(<FullButton title="Save" isActive={false} onPress={onPress} />);
  await userEvent.press(screen.getByRole('button', { name: 'Save', disabled: true }));
  expect(onPress).not.toHaveBeenCalled();
  screen.rerender(<FullButton title="Save" onPress={onPress} />);
  await userEvent.press(screen.getByRole('button'));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a download button prefers the press handler, then the file with a connection, then the link', () => {
  const onPress = jest.fn();
  const file = 'https://files.example/My%20payslip.pdf';
  const press = () => fireEvent.press(screen.getByRole('button'));

  render(<DownloadButton downloadData={file} link="files.example" onPress={onPress} />);
  press();
  expect(onPress).toHaveBeenCalledTimes(1);

  screen.rerender(<DownloadButton downloadData={file} link="files.example" />);
  // Without a connection the press must not fall through to the link either: the openLink
  // assertion further down covers this press too.
  mockConnection = false;
  press();
  expect(fetchDownload).not.toHaveBeenCalled();
  mockConnection = true;
  press();
  expect(fetchDownload).toHaveBeenCalledWith('My payslip.pdf', file, 'application/pdf');
  expect(openLink).not.toHaveBeenCalled();

  screen.rerender(<DownloadButton link="files.example" />);
  press();
  expect(openLink).toHaveBeenCalledWith('files.example');
});

test('a document opens once for all presses while it is on its way, and at the next one after a failure', async () => {
  jest.useFakeTimers();
  const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
  const download = jest.mocked(fetchDownload);
  render(<DownloadButton downloadData="https://files.example/Menu.pdf" />);
  const press = () => fireEvent.press(screen.getByRole('button'));
  const pressAfter = async (time: number) => {
    await pass(time);
    press();
  };
  // This promise never settles, so only the passing of time can free the button: a press at 19 s
  // is still ignored, one at 20 s counts.
  download.mockReturnValue(new Promise(() => undefined));
  press();
  await pressAfter(19_000);
  expect(download).toHaveBeenCalledTimes(1);
  // The press at 20 s makes the second call, which fails. The next press comes at once and makes
  // the third, which succeeds. After that success a press 500 ms later is swallowed, and one at
  // 1000 ms makes the fourth.
  download.mockRejectedValueOnce(new Error('No answer')).mockResolvedValue();
  await pressAfter(1000);
  await pressAfter(0);
  expect(download).toHaveBeenCalledTimes(3);
  await pressAfter(500);
  expect(download).toHaveBeenCalledTimes(3);
  await pressAfter(500);
  expect(download).toHaveBeenCalledTimes(4);
  jest.useRealTimers();
});

test('one menu opens at once and once, several are listed', () => {
  const navigate = jest.fn();
  // Two menus are passed in both renders, so it is the count, as text or as a number, that decides
  // between opening the first and going to the list.
  const menus = [{ file_pdf: '', link_menu: 'menu.example' }, { file_pdf: 'menu.example/2.pdf' }];
  render(<MenuButton data={{ count: '1', menus }} screen="RES_MENU" navigation={{ navigate }} />);
  fireEvent.press(screen.getByRole('button'));
  fireEvent.press(screen.getByRole('button'));
  expect(jest.mocked(openLink).mock.calls).toEqual([['menu.example']]);
  screen.rerender(<MenuButton data={{ count: 2, menus }} screen="RES_MENU" navigation={{ navigate }} />);
  fireEvent.press(screen.getByRole('button'));
  expect(navigate).toHaveBeenCalledWith('RES_MENU', { menus });
});

test('a switch reports presses, and not what its handle sets', () => {
  const onChange = jest.fn();
  let handle: ToggleSwitchHandle | null = null;
  const ref = (value: ToggleSwitchHandle | null) => {
    handle = value;
  };
  // Hands on what resetSwitch returns, which is whether the value changed: after the press the
  // switch is on, so true gives false and false gives true.
  const reset = (value: boolean) => {
    let changed: boolean | undefined;
    act(() => {
      changed = handle?.resetSwitch(value);
    });
    return changed;
  };
  render(<ToggleSwitch ref={ref} onChange={onChange} />);
  fireEvent.press(screen.getByRole('switch', { checked: false }));
  expect(onChange).toHaveBeenCalledWith(true);
  expect(screen.getByRole('switch', { checked: true })).toBeTruthy();
  expect(reset(true)).toBe(false);
  expect(reset(false)).toBe(true);
  expect(onChange).toHaveBeenCalledTimes(1);

  screen.rerender(<ToggleSwitch ref={ref} onChange={onChange} isEnabled={false} />);
  fireEvent.press(screen.getByRole('switch', { checked: false }));
  expect(onChange).toHaveBeenCalledTimes(1);
});
