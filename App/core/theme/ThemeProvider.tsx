/*
 * Holds the light or dark mode and hands the theme built for it to the components below. The mode
 * comes from the preferences or, in an embedded build, from the start parameters, and is written
 * back whenever it changes. Mode, configured colours and width ratio together decide when the
 * theme is rebuilt. Components get it through useTheme or withTheme, which fall back to a plain
 * light theme where no provider is above them.
 */
import {
  type ComponentType,
  createContext,
  type PropsWithChildren,
  useContext,
  useEffect,
  useMemo,
  useState,
} from 'react';
import { Appearance } from 'react-native';
import { shallowEqual } from 'react-redux';
import { BuildConfig } from '../../platform/BuildConfig';
import { DevicePreferences } from '../../platform/preferences';
import type { InitialParams } from '../initialParams';
import { errorLog } from '../logs';
import { useAppSelector } from '../store/hooks';
import { useWidthRatio } from './scaleSize';
import { getTheme, type Theme } from './Theme';

export interface ThemeContext {
  isDark: boolean;
  theme: Theme;
  /** For surfaces that stay light in dark mode; absent outside the provider. */
  lightTheme?: Theme;
  setDarkTheme: (isDark: boolean) => void;
  /** Texts on the secondary colour are dark instead of white. */
  secondaryLight: boolean;
}

const THEME = 'THEME';
const Context = createContext<ThemeContext | undefined>(undefined);

/**
 * Shared by everything outside a provider and built once, so it follows neither the configured
 * colours nor a later change of width.
 */
let outside: ThemeContext | undefined;

/** Built only when something renders without the provider. */
function outsideContext(): ThemeContext {
  outside ??= { isDark: false, theme: getTheme(false), setDarkTheme: () => undefined, secondaryLight: false };
  return outside;
}

export const useTheme = (): ThemeContext => useContext(Context) ?? outsideContext();

/** The person's choice, and at the first start the phone's. */
async function wasDark(): Promise<boolean> {
  const system = Appearance.getColorScheme();
  const stored = await DevicePreferences.getItem(THEME).catch((error: unknown) => {
    errorLog('Theme', error);
    return null;
  });
  // A missing or empty stored text gives way to the phone's mode; a stored text other than 'dark'
  // means light.
  return (stored || system) === 'dark';
}

export function ThemeProvider({ initialParams, children }: PropsWithChildren<{ initialParams: InitialParams }>) {
  // The shallow comparison keeps the same object while the single colours are equal, which spares
  // the memo below a rebuild.
  const configured = useAppSelector((state) => state.config.colors, shallowEqual);
  // Undefined means not known yet. An embedded build knows the mode at once and skips the stored
  // choice; the parameter counts only when the provider mounts.
  const [isDark, setDarkTheme] = useState(BuildConfig.SDK ? Boolean(initialParams.MODO_OSCURO) : undefined);

  useEffect(() => {
    if (isDark === undefined) wasDark().then(setDarkTheme);
  }, []);

  useEffect(() => {
    // Nothing is written while the mode is unknown, or the stored choice could be overwritten
    // before it is read. The first known value is written too, so the phone's mode at the first
    // start becomes the choice for later starts.
    if (isDark === undefined) return;
    console.log('isDarkTheme', isDark);
    DevicePreferences.setItem(THEME, isDark ? 'dark' : 'light').catch((error: unknown) => errorLog('Theme', error));
  }, [isDark]);

  const widthRatio = useWidthRatio();
  // The width ratio is not used inside but must stay a dependency: getTheme scales sizes when it
  // is called, so only a rebuild brings new ones. In light mode both theme fields hold the same
  // object.
  const context = useMemo((): ThemeContext | undefined => {
    if (isDark === undefined) return undefined;
    const lightTheme = getTheme(false, configured);
    return {
      isDark,
      theme: isDark ? getTheme(true, configured) : lightTheme,
      lightTheme,
      setDarkTheme,
      secondaryLight: Boolean(configured?.secondaryLight),
    };
  }, [isDark, configured, widthRatio]);

  // The children mount only once the mode is known, so no screen is drawn first in the wrong one.
  return context && <Context.Provider value={context}>{children}</Context.Provider>;
}

type ThemeProps = Pick<ThemeContext, 'theme' | 'isDark' | 'setDarkTheme'>;

/** For components that take the theme as properties. */
export function withTheme<Props extends object>(Component: ComponentType<Props & ThemeProps>) {
  return function WithTheme(props: Props) {
    const { theme, isDark, setDarkTheme } = useTheme();
    // The theme properties follow the spread, so they win over properties of the same name from
    // the parent.
    return <Component {...props} theme={theme} isDark={isDark} setDarkTheme={setDarkTheme} />;
  };
}
