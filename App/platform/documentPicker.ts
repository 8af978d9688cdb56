import type { PickedFile } from './files';

/** Lets the person choose a file of any type; nothing when they change their mind. */
export async function chooseDocument(): Promise<PickedFile | null> {
  const { getDocumentAsync } = await import('expo-document-picker');
  const { assets } = await getDocumentAsync({ type: '*/*', copyToCacheDirectory: true });
  const document = assets?.[0];
  if (!document) return null;
  return { uri: document.uri, name: document.name, type: document.mimeType ?? 'application/octet-stream' };
}
