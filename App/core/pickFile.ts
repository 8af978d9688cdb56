import { choosePhoto, takePhoto } from '../platform/camera';
import { chooseDocument } from '../platform/documentPicker';
import { type PickedFile, takeBase64 } from '../platform/files';
import { requestPermissions } from '../platform/permissions';

export interface FilePayload {
  type: string;
  name: string;
  /** The whole file as base64 text. */
  content: string;
}

const MAX_PHOTO_SIZE = 1500;

const toPayload = async (file: PickedFile): Promise<FilePayload> => ({
  type: file.type,
  name: file.name,
  content: await takeBase64(file),
});

export async function pickDocument(): Promise<FilePayload> {
  const document = await chooseDocument();
  if (!document) throw new Error('No document was chosen');
  return toPayload(document);
}

export async function checkCameraPermission(): Promise<void> {
  if (!(await requestPermissions('CAMERA'))) throw 'Permission denied';
}

/** A photo the person didn't take or choose fails without a reason, and so does one that the phone couldn't give. */
async function photoPayload(ask: () => Promise<PickedFile | null>, failure: string): Promise<FilePayload> {
  const photo = await ask().catch((error: unknown) => {
    console.log(failure, error);
    return null;
  });
  return photo ? toPayload(photo) : Promise.reject();
}

export async function launchCameraApp(): Promise<FilePayload> {
  try {
    await checkCameraPermission();
  } catch (reason) {
    console.log('Error camera. ', reason);
    throw reason;
  }
  return photoPayload(takePhoto, 'LaunchCamera Error: ');
}

export const launchLibraryApp = (): Promise<FilePayload> =>
  photoPayload(() => choosePhoto(MAX_PHOTO_SIZE), 'LaunchImageLibrary Error: ');
