import { type RouteProp, useRoute } from '@react-navigation/native';
import { EntryHeader } from '../../navigation/menu/EntryHeader';
import type { ScreenEntry } from '../../navigation/menu/webviewSlice';

/** The menu entry through which a screen was opened. Its detail screens are handed the same one. */
export type OpenedEntry = Pick<ScreenEntry, 'id' | 'title'>;

export const useMenuEntry = (): OpenedEntry | undefined =>
  useRoute<RouteProp<{ screen: { webview?: OpenedEntry } | undefined }>>().params?.webview;

/** The header of a screen of the menu: the entry's title and its favourite button. */
export const ServiceHeader = () => <EntryHeader entry={useMenuEntry()} />;
