import { choosePhoto, takePhoto } from '../platform/camera';
import { chooseDocument } from '../platform/documentPicker';
import { type PickedFile, removeFile, takeBase64 } from '../platform/files';
import { requestPermissions } from '../platform/permissions';
import { showAlert } from '../platform/showAlert';
import { t } from './i18n/Translator';

export interface FilePayload {
  type: string;
  name: string;
  /** The whole file as base64 text. */
  content: string;
}

const MAX_PHOTO_SIZE = 1500;
/** In MB. The back end's gateway takes calls of ten, and as base64 a file grows by a third. */
const MAX_DOCUMENT_SIZE = 7;

const toPayload = async (file: PickedFile): Promise<FilePayload> => ({
  type: file.type,
  name: file.name,
  content: await takeBase64(file),
});

export async function pickDocument(): Promise<FilePayload> {
  const document = await chooseDocument();
  if (!document) throw new Error('No document was chosen');
  // Reading a film could end the app, and what was typed in the form would be lost.
  if (document.size && document.size > MAX_DOCUMENT_SIZE * 1024 * 1024) {
    await removeFile(document.uri);
    showAlert(t('file_too_large', { size: MAX_DOCUMENT_SIZE }));
    throw new Error('The document is too large');
  }
  try {
    const file = await toPayload(document);
    // A form would be sent without it, and said to be saved.
    if (!file.content) throw new Error('The document is empty');
    return file;
  } catch (error) {
    // What lies in a cloud can't always be had.
    showAlert(t('upload_error'));
    throw error;
  }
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
