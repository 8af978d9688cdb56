import { Platform } from 'react-native';

export interface PickedFile {
  uri: string;
  name: string;
  type: string;
}

export interface SavedDownload {
  path: string;
  title: string;
  description: string;
  type: string;
}

// Loaded when the first file is touched: no start of the app needs it.
const loadFiles = async () => (await import('react-native-blob-util')).default;

/** The folder that the phone shows to the person as their downloads; only Android has one. */
export const downloadFolder = async (): Promise<string> => (await loadFiles()).fs.dirs.LegacyDownloadDir;

/** The app's own folder of documents. */
export const documentFolder = async (): Promise<string> => (await loadFiles()).fs.dirs.DocumentDir;

export const fileExists = async (path: string): Promise<boolean> => (await loadFiles()).fs.exists(path);

export async function writeBase64(path: string, content: string): Promise<void> {
  await (await loadFiles()).fs.writeFile(path, content, 'base64');
}

export async function readBase64({ uri }: PickedFile): Promise<string> {
  const path = uri.startsWith('file://') ? decodeURIComponent(uri.slice('file://'.length)) : uri;
  return (await loadFiles()).fs.readFile(path, 'base64');
}

/** Shows the file in the system's viewer for its type. */
export async function openFile(path: string, type: string): Promise<void> {
  const { android, ios } = await loadFiles();
  await (Platform.OS === 'android' ? android.actionViewIntent(path, type) : ios.openDocument(path));
}

/** Puts a file that the app wrote among the phone's downloads, with the system's notification. */
export async function listDownload({ path, title, description, type }: SavedDownload): Promise<void> {
  const { android } = await loadFiles();
  await android.addCompleteDownload({ path, title, description, mime: type, showNotification: true });
}

/** Fetches the address into the file, on Android by the system's download manager. */
export async function downloadFile(url: string, path: string, type: string): Promise<void> {
  const files = await loadFiles();
  const byManager = { useDownloadManager: true, notification: true, mediaScannable: true, mime: type, path };
  const response = await files
    .config(Platform.OS === 'android' ? { addAndroidDownloads: byManager } : { path, IOSBackgroundTask: true })
    .fetch('GET', url);
  const { status } = response.info();
  if (Platform.OS === 'android' || status < 400) return;
  await files.fs.unlink(path);
  throw new Error(`The download answered with status ${status}`);
}
