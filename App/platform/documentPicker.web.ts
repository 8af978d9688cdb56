/*
 * Lets the shared browser dialog do the work and gives only the file's description.
 */
import { chooseFile } from './chooseFile.web';
import type { PickedFile } from './files';

export async function chooseDocument(): Promise<PickedFile | null> {
  const chosen = await chooseFile('');
  return chosen?.picked ?? null;
}
