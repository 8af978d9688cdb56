import { type RouteProp, useRoute } from '@react-navigation/native';
import type { ScreenEntry } from '../../navigation/menu/webviewSlice';
import { Header } from '../../ui/Header';

/** The menu entry through which a screen was opened. Its detail screens are handed the same one. */
export type OpenedEntry = Pick<ScreenEntry, 'id' | 'title'>;

export const useMenuEntry = (): OpenedEntry | undefined =>
  useRoute<RouteProp<{ screen: { webview?: OpenedEntry } | undefined }>>().params?.webview;

/** The header of a screen of the menu: the entry's title and its favourite button. */
export function MenuHeader() {
  const { id, title } = useMenuEntry() ?? {};
  return <Header title={title ?? undefined} screenId={id === undefined ? undefined : String(id)} />;
}
