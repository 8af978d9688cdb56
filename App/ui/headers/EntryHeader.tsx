import type { ScreenEntry } from '../../core/menu/webviewSlice';
import { Header, type HeaderProps } from './Header';

interface EntryHeaderProps<Item extends object> extends Omit<HeaderProps<Item>, 'title' | 'screenId'> {
  entry?: Pick<ScreenEntry, 'id' | 'title'> | null;
}

/** The header of a screen that shows an entry of the menu: its title and its favourite button. */
export const EntryHeader = <Item extends object>({ entry, ...header }: EntryHeaderProps<Item>) => (
  <Header
    {...header}
    title={entry?.title ?? undefined}
    screenId={entry?.id === undefined ? undefined : String(entry.id)}
  />
);
