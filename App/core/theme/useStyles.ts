import type { Theme } from './Theme';
import { useTheme } from './ThemeProvider';

const computed = new WeakMap<Theme, Map<unknown, unknown>>();

function stylesOf<Styles>(theme: Theme, getStyles: (theme: Theme) => Styles): Styles {
  const byTheme = computed.get(theme) ?? new Map<unknown, unknown>();
  computed.set(theme, byTheme);
  if (!byTheme.has(getStyles)) byTheme.set(getStyles, getStyles(theme));
  return byTheme.get(getStyles) as Styles;
}

/** The styles for the current theme, shared by every component that passes the same function of a module. */
export function useStyles<Styles>(getStyles: (theme: Theme) => Styles): Styles {
  return stylesOf(useTheme().theme, getStyles);
}
