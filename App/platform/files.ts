import { AppState, Platform } from 'react-native';
import { secureAddress } from './allowedLink';
import { limitTime } from './timers';
import { onNextTouch } from './touches';

export interface PickedFile {
  uri: string;
  name: string;
  type: string;
  /** In bytes, where the phone tells it. */
  size?: number;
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

/** Where a document lies while it is viewed, on phones that have no such folder; backups leave it out. */
export const documentFolder = async (): Promise<string> => `${(await loadFiles()).fs.dirs.CacheDir}/documents`;

export const fileExists = async (path: string): Promise<boolean> => (await loadFiles()).fs.exists(path);

export async function writeBase64(path: string, content: string): Promise<void> {
  await (await loadFiles()).fs.writeFile(path, content, 'base64');
}

const pathOf = (uri: string) => (uri.startsWith('file://') ? decodeURIComponent(uri.slice('file://'.length)) : uri);

/** Removes the app's own copy; what is gone already is fine, and the file of another app is the person's own. */
export async function removeFile(uri: string): Promise<void> {
  if (uri.startsWith('content:')) return;
  await (await loadFiles()).fs.unlink(pathOf(uri)).catch(() => undefined);
}

/** The content of a file that the person has picked. The copy made of it is gone then. */
export async function takeBase64({ uri }: PickedFile): Promise<string> {
  const { File } = await import('expo-file-system');
  let copy = uri;
  try {
    if (uri.startsWith('content:')) {
      const { fs } = await loadFiles();
      copy = `file://${fs.dirs.CacheDir}/picked-${Date.now()}`;
      // It may have to come from a cloud, and what reads files keeps the store of the session waiting meanwhile.
      await fs.cp(uri, pathOf(copy));
    }
    return await new File(copy).base64();
  } finally {
    await removeFile(copy);
  }
}

/** The viewer answers nothing while another app is in front, or the phone asks something. */
const appIsActive = () =>
  new Promise<void>((resolve) => {
    if (AppState.currentState === 'active') return resolve();
    const changes = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      changes.remove();
      resolve();
    });
  });

const LONGEST_OPENING = 10_000;
let lastClosed = Promise.resolve();
const waiting: string[] = [];

/** Shows one document after the other: the viewer tells that one was closed, but not which. */
async function viewDocument(path: string): Promise<void> {
  const isFree = lastClosed;
  let close = () => {};
  const closed = new Promise<void>((resolve) => {
    close = resolve;
  });
  lastClosed = closed;
  waiting.push(path);
  await isFree;
  await appIsActive();
  waiting.splice(waiting.indexOf(path), 1);
  closed.then(() => {
    // The next document may have the same name.
    if (!waiting.includes(path)) removeFile(path);
  });
  try {
    const { open } = await import('react-native-file-viewer-turbo');
    await limitTime(open(path, { onDismiss: close }), LONGEST_OPENING, "The document's viewer doesn't answer");
    // Should it tell of no closing either: the viewer covers the app, so whoever touches a screen has closed it.
    onNextTouch(close);
  } catch (error) {
    close();
    throw error;
  }
}

/** Shows the file in the system's viewer for its type. */
export async function openFile(path: string, type: string): Promise<void> {
  if (Platform.OS === 'android') await (await loadFiles()).android.actionViewIntent(path, type);
  else await viewDocument(path);
}

/** Removes documents that were still open when the app was ended or the person signed out. */
export async function removeDocuments(): Promise<void> {
  if (Platform.OS !== 'android') await removeFile(await documentFolder());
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
    .fetch('GET', secureAddress(url));
  const { status } = response.info();
  if (Platform.OS === 'android' || status < 400) return;
  await files.fs.unlink(path);
  throw new Error(`The download answered with status ${status}`);
}
