/*
 * Gets photos through the browser's file dialog. A chosen photo that is too large is redrawn on a
 * canvas and returned under a new object address.
 */
import { chooseFile } from './chooseFile.web';
import type { PickedFile } from './files';

export async function takePhoto(): Promise<PickedFile | null> {
  const taken = await chooseFile('image/*', true);
  return taken?.picked ?? null;
}

export async function choosePhoto(maxSize: number): Promise<PickedFile | null> {
  const chosen = await chooseFile('image/*');
  if (!chosen) return null;
  const { file, picked } = chosen;
  // A format that this browser can't draw, like that of many phones, goes as it is.
  const photo = await createImageBitmap(file).catch(() => null);
  if (!photo) return picked;
  const scale = maxSize / Math.max(photo.width, photo.height);
  // A photo of 4000 by 3000 with a limit of 1000 has a scale of 0.25 and becomes 1000 by 750. From
  // 1 upwards it fits already, and drawing it would only enlarge it.
  if (scale >= 1) return picked;

  const canvas = new OffscreenCanvas(Math.round(photo.width * scale), Math.round(photo.height * scale));
  canvas.getContext('2d')?.drawImage(photo, 0, 0, canvas.width, canvas.height);
  // PNG can hold transparency, which JPEG would lose. Other types become JPEG, so "boat.webp" is
  // renamed "boat.jpg".
  const isPng = picked.type === 'image/png';
  const type = isPng ? picked.type : 'image/jpeg';
  const name = isPng ? picked.name : `${picked.name.replace(/\.[^.]*$/, '')}.jpg`;
  return { uri: URL.createObjectURL(await canvas.convertToBlob({ type })), name, type };
}
