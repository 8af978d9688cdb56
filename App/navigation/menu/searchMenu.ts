import { parseTextLower } from '../../core/DateUtils';
import type { MenuArea, ScreenEntry } from '../../core/menu/webviewSlice';

/** The entries whose title holds the text; it comes in lower case and without accents. */
export const searchEntries = <Entry extends ScreenEntry>(entries: readonly Entry[], text: string): Entry[] =>
  entries.filter(({ title }) => parseTextLower(title ?? '')?.includes(text));

export const searchArea = (area: MenuArea, text: string): MenuArea => ({
  ...area,
  menuItems: searchEntries(area.menuItems, text),
});
