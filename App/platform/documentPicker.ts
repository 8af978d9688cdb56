import { Platform } from 'react-native';
import type { PickedFile } from './files';

/** Lets the person choose a file of any type; nothing when they change their mind. */
export async function chooseDocument(): Promise<PickedFile | null> {
  const { getDocumentAsync } = await import('expo-document-picker');
  // Android would stand still while it fetches the copy of a file from a cloud.
  const { assets } = await getDocumentAsync({ type: '*/*', copyToCacheDirectory: Platform.OS !== 'android' });
  const document = assets?.[0];
  if (!document) return null;
  const { uri, name, size, mimeType } = document;
  return { uri, name, size, type: mimeType ?? 'application/octet-stream' };
}
