import { Platform } from 'react-native';
import { BuildConfig } from '../platform/BuildConfig';
import {
  documentFolder,
  downloadFile,
  downloadFolder,
  fileExists,
  listDownload,
  openFile,
  writeBase64,
} from '../platform/files';
import { hasPermission, requestPermissions } from '../platform/permissions';
import { decodeName, getFileType, TypeFiles } from './DateUtils';
import { t } from './i18n/Translator';
import { serviceErrorLog } from './logs';

type Text = string | null | undefined;

const ANY_FILE = 'application/octet-stream';

/** A title or an address as a file name: it can't leave its folder, and every file system takes it. */
export function safeFileName(title: string): string {
  const name = title
    .replace(/\p{Cc}/gu, '')
    // Android's downloads take the path for an address, in which "#" and "%" have a meaning.
    .replace(/[\\/:*?"<>|#%]/g, '-')
    .replace(/\.{2,}/g, '')
    .replace(/^[-.\s]+/, '');
  return name.trim() || 'document';
}

const extensionOf = (type: string) => TypeFiles.find(({ mime }) => mime === type)?.key;
const EXTENSION = /\.([a-z]\w{1,4})$/i;
const ownExtension = (title: string) => EXTENSION.exec(title)?.[1];

/** The type that the back end gives, else that of the name; a document that has neither is a PDF. */
function documentType(title: string, type?: Text): string {
  const given = type?.split(';')[0]?.trim().toLowerCase();
  if (given && given !== ANY_FILE) return given;
  return ownExtension(title) ? getFileType(title.toLowerCase()) : 'application/pdf';
}

/** A file of a type that the app doesn't know keeps its extension. */
function extensionFor(title: string, type: string): string {
  if (type === ANY_FILE) return ownExtension(title) ?? 'bin';
  return extensionOf(type) ?? ownExtension(title) ?? 'pdf';
}

/** The first free path for the title in the phone's folder of downloads. */
export async function getAndroidPath(title: string, extension: string): Promise<string> {
  const base = `${await downloadFolder()}/${safeFileName(title.replace(EXTENSION, ''))}`;
  let path = `${base}.${extension}`;
  for (let copy = 1; await fileExists(path); copy += 1) path = `${base}(${copy}).${extension}`;
  return path;
}

const LAST_API_WITH_STORAGE_PERMISSION = 29;

async function manageDownloadPermissions(isBase64: boolean): Promise<{ route: 'android' | 'ios'; isHeld: boolean }> {
  if (Platform.OS !== 'android') return { route: 'ios', isHeld: true };
  if (Platform.Version > LAST_API_WITH_STORAGE_PERMISSION) return { route: 'android', isHeld: true };
  // A host app asks for its permissions itself.
  const check = isBase64 && BuildConfig.SDK ? hasPermission : requestPermissions;
  const isHeld = await check('WRITE_EXTERNAL_STORAGE').catch(() => false);
  return { route: 'android', isHeld };
}

/** A phone that has no app for the document has it among its downloads all the same. */
async function openDownload(path: string, type: string): Promise<void> {
  await openFile(path, type).catch((error: unknown) => {
    if (Platform.OS !== 'android') throw error;
    serviceErrorLog(error);
  });
}

async function downloadBase64Android(title: string, content: string, type: string): Promise<void> {
  const path = await getAndroidPath(title, extensionFor(title, type));
  await writeBase64(path, content);
  await listDownload({ path, title, description: t('download_complete_label'), type }).catch(serviceErrorLog);
  await openDownload(path, type);
}

async function downloadBase64IOS(title: string, content: string, type: string): Promise<void> {
  const extension = extensionFor(title, type);
  const name = safeFileName(title.includes(`.${extension}`) ? title : `${title}.${extension}`);
  const path = `${await documentFolder()}/${name}`;
  await writeBase64(path, content);
  // In a browser the scripts of a page or a drawing would run as the app's own.
  await openFile(path, Platform.OS === 'web' && !extensionOf(type) ? ANY_FILE : type);
}

/**
 * Saves a document and opens it; fails when that can't be done. Without the storage permission `onNoPermission` is
 * called with true instead.
 */
export async function downloadBase64(
  title: string,
  content: string,
  givenType?: Text,
  onNoPermission?: (isShown: boolean) => void,
): Promise<void> {
  const type = documentType(title, givenType);
  const { route, isHeld } = await manageDownloadPermissions(true);
  if (!isHeld) onNoPermission?.(true);
  else if (route === 'android') await downloadBase64Android(title, content, type);
  else await downloadBase64IOS(title, content, type);
}

/** Downloads a web address to a file and opens it; fails when that can't be done. */
export async function fetchDownload(fileName: string, url: string, type: string): Promise<void> {
  if (!/^https?:\/\//i.test(url)) throw new Error('Only web addresses can be downloaded');
  const name = decodeName(fileName);
  const { route, isHeld } = await manageDownloadPermissions(false);
  if (!isHeld) return;
  const path =
    route === 'android'
      ? await getAndroidPath(name, extensionFor(name, type))
      : `${await documentFolder()}/${safeFileName(name)}`;
  await downloadFile(url, path, type);
  await openDownload(path, type);
}
