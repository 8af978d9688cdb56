/*
 * Replaces the phone's disk with a map in memory. writeBase64 puts bytes under a path and
 * downloadFile an address; openFile takes the entry out and hands it to the browser. Picked files
 * don't pass through the map: they are object addresses, which takeBase64 reads and then revokes.
 */
import type { PickedFile, SavedDownload } from './files';
import { handOver } from './handOver.web';
import { record } from './recorder.web';

// A page can't write to the disk: what is saved waits here until it is opened, which hands it to the browser.
const saved = new Map<string, Uint8Array<ArrayBuffer> | string>();

export const downloadFolder = async (): Promise<string> => '';
export const documentFolder = async (): Promise<string> => '';
export const fileExists = async (_path: string): Promise<boolean> => false;

export async function writeBase64(path: string, content: string): Promise<void> {
  // atob gives one character for each byte, so the character codes are the bytes: "AAAA" becomes
  // three zeros.
  saved.set(
    path,
    Uint8Array.from(atob(content), (character) => character.charCodeAt(0)),
  );
}

export const removeFile = async (uri: string): Promise<void> => URL.revokeObjectURL(uri);

export async function takeBase64({ uri }: PickedFile): Promise<string> {
  const file = await (await fetch(uri)).blob();
  // The blob holds the content by now, so the address can go before the reader starts.
  await removeFile(uri);
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    // The reader gives a text like "data:image/png;base64,AAAA"; all up to the first comma is cut
    // off.
    reader.onload = () => resolve(String(reader.result).replace(/^.*?,/, ''));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(file);
  });
}

export async function openFile(path: string, type: string): Promise<void> {
  const content = saved.get(path);
  if (content === undefined) throw new Error('There is no such file');
  // An entry can be opened once; a second call with the same path throws until it is saved again.
  saved.delete(path);
  handOver(
    path.slice(path.lastIndexOf('/') + 1),
    typeof content === 'string' ? content : new Blob([content], { type }),
  );
}

export const removeDocuments = async (): Promise<void> => saved.clear();

export const listDownload = async (download: SavedDownload): Promise<void> => record('listDownload', download);

export async function downloadFile(url: string, path: string, _type: string): Promise<void> {
  // Nothing is fetched here: the address waits as a text, which openFile passes on as it is.
  saved.set(path, url);
}
