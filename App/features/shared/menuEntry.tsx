import { type RouteProp, useRoute } from '@react-navigation/native';
import type { OpenedEntry } from '../../core/routes';
import { EntryHeader } from '../../ui/headers/EntryHeader';

export const useMenuEntry = (): OpenedEntry | undefined =>
  useRoute<RouteProp<{ screen: { webview?: OpenedEntry } | undefined }>>().params?.webview;

/** The header of a screen of the menu: the entry's title and its favourite button. */
export const ServiceHeader = () => <EntryHeader entry={useMenuEntry()} />;
