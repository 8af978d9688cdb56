import { parseTextLower } from '../../core/DateUtils';
import type { MenuArea, ScreenEntry } from '../../core/menu/webviewSlice';

/** The entries whose title holds the text; it comes in lower case and without accents, and often with a blank behind. */
export const searchEntries = <Entry extends ScreenEntry>(entries: readonly Entry[], text: string): Entry[] =>
  entries.filter(({ title }) => parseTextLower(title ?? '')?.includes(text.trim()));

export const searchArea = (area: MenuArea, text: string): MenuArea => ({
  ...area,
  menuItems: searchEntries(area.menuItems, text),
});
