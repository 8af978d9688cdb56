/*
 * Wraps a file input that is never added to the page in a promise, which gives the chosen file
 * together with its description, or null.
 */
import type { PickedFile } from './files';

/** The browser's own file dialog; nothing when the person closes it. */
export function chooseFile(accept: string, capture = false): Promise<{ file: File; picked: PickedFile } | null> {
  return new Promise((resolve) => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = accept;
    // Browsers on phones take this as a wish for the rear camera.
    if (capture) input.setAttribute('capture', 'environment');
    input.oncancel = () => resolve(null);
    input.onchange = () => {
      const file = input.files?.[0];
      if (!file) return resolve(null);
      // The browser leaves the type empty when it doesn't know it.
      const type = file.type || 'application/octet-stream';
      // The object address keeps the file's data reachable until it is revoked.
      resolve({ file, picked: { uri: URL.createObjectURL(file), name: file.name, size: file.size, type } });
    };
    input.click();
  });
}
