/*
 * Checks which mode the provider starts in, what it writes back to the preferences and how sizes
 * follow the window. Screen prints the mode with the current and the light primary colour as one
 * text, so a single lookup covers all three, and a press flips the mode. Margin prints one scaled
 * size.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Appearance, Dimensions, Text } from 'react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import { BuildConfig } from '../../platform/BuildConfig';
import { DevicePreferences } from '../../platform/preferences';
import { ThemeProvider, useTheme } from './ThemeProvider';

function Screen() {
  const { isDark, theme, lightTheme, setDarkTheme } = useTheme();
  return (
    <Text onPress={() => setDarkTheme(!isDark)}>
      {[isDark ? 'dark' : 'light', theme.colors.primary, lightTheme?.colors.primary].join(' ')}
    </Text>
  );
}

const Margin = () => <Text>{useTheme().theme.dimensions.margin_m.toFixed(1)}</Text>;

/**
 * The primary colour comes out in lower case with a hash, though the store below holds '2B2F34'.
 * The last colour is that of the light theme and is the same in both modes.
 */
const DARK = 'dark #2b2f34 #006fa2';
const LIGHT = 'light #006fa2 #006fa2';

// A stored choice beats the phone's mode, and a failed read counts as no choice. In a host build
// MODO_OSCURO decides: the last row draws dark though the preference and the phone both say light.
test.each([
  { stored: null, system: 'dark', drawn: DARK },
  { stored: 'light', system: 'dark', drawn: LIGHT },
  { stored: new Error('No storage'), system: 'dark', drawn: DARK },
  { stored: 'light', system: 'light', host: true, drawn: DARK },
] as const)('stored $stored, phone $system, host $host: $drawn', async ({ stored, system, drawn, ...embedded }) => {
  jest.spyOn(console, 'log').mockReturnValue(undefined);
  jest.spyOn(Appearance, 'getColorScheme').mockReturnValue(system);
  jest.spyOn(DevicePreferences, 'getItem').mockImplementation(async () => {
    if (stored instanceof Error) throw stored;
    return stored;
  });
  const write = jest.spyOn(DevicePreferences, 'setItem').mockResolvedValue(undefined);
  jest.replaceProperty(BuildConfig, 'SDK', 'host' in embedded);

  const store = legacy_createStore(() => ({ config: { colors: { primary: '006fa2', primaryDark: '2B2F34' } } }));
  render(
    <Provider store={store}>
      <ThemeProvider initialParams={{ MODO_OSCURO: 'host' in embedded }}>
        <Screen />
      </ThemeProvider>
    </Provider>,
  );
  // Waits, since outside a host build the provider draws nothing until the preference has been
  // read.
  const text = await screen.findByText(drawn);
  expect(write).toHaveBeenLastCalledWith('THEME', drawn === DARK ? 'dark' : 'light');

  act(() => text.props.onPress());
  expect(screen.getByText(drawn === DARK ? LIGHT : DARK)).toBeTruthy();
  expect(write).toHaveBeenLastCalledWith('THEME', drawn === DARK ? 'light' : 'dark');
  jest.restoreAllMocks();
});

test('sizes follow the part of the screen that an iPad gives the app', () => {
  const screenSize = { width: 1024, height: 1366, scale: 2, fontScale: 1 };
  Dimensions.set({ window: screenSize, screen: screenSize });
  jest.replaceProperty(BuildConfig, 'SDK', true);
  render(
    <Provider store={legacy_createStore(() => ({ config: {} }))}>
      <ThemeProvider initialParams={{}}>
        <Margin />
      </ThemeProvider>
    </Provider>,
  );
  // With the build flag set the mode is known at the first render, so no waiting is needed. The
  // expected sizes fit 16 * width / 400: 40.96 at 1024, shown as 41.0, and 14.4 at 360.
  screen.getByText('41.0');
  act(() => Dimensions.set({ window: { ...screenSize, width: 360 }, screen: screenSize }));
  screen.getByText('14.4');
  jest.restoreAllMocks();
});
