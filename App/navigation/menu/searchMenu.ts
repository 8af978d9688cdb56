import { parseTextLower } from '../../core/DateUtils';
import type { MenuArea, ScreenEntry } from '../../core/menu/webviewSlice';

/** The entries whose title holds the text; it comes in lower case and without accents. */
export const searchEntries = <Entry extends ScreenEntry>(entries: readonly Entry[], text: string): Entry[] =>
  entries.filter(({ title }) => parseTextLower(title ?? '')?.includes(text));

/** What is found is shown, also where the area leaves it to "See all", which then has the others. */
export function searchArea(area: MenuArea, text: string): MenuArea {
  const menuItems = searchEntries([...area.menuItems, ...area.lowPriorityItems], text);
  return { ...area, menuItems, lowPriorityItems: area.lowPriorityItems.filter((entry) => !menuItems.includes(entry)) };
}
