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

async function toPayload(file: PickedFile): Promise<FilePayload> {
  const content = await takeBase64(file);
  // A form would be sent without it, and said to be saved.
  if (!content) throw new Error('The file is empty');
  return { type: file.type, name: file.name, content };
}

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
    return await toPayload(document);
  } catch (error) {
    // What lies in a cloud can't always be had.
    showAlert(t('upload_error'));
    throw error;
  }
}

export async function checkCameraPermission(): Promise<void> {
  if (!(await requestPermissions('CAMERA'))) throw 'Permission denied';
}

export async function launchCameraApp(): Promise<FilePayload> {
  try {
    await checkCameraPermission();
  } catch (reason) {
    console.log('Error camera. ', reason);
    throw reason;
  }
  const photo = await takePhoto().catch((error: unknown) => {
    console.log('LaunchCamera Error: ', error);
    return null;
  });
  // A photo that wasn't taken fails without a reason.
  return photo ? toPayload(photo) : Promise.reject();
}

export async function launchLibraryApp(): Promise<FilePayload> {
  try {
    const photo = await choosePhoto(MAX_PHOTO_SIZE);
    if (photo) return await toPayload(photo);
  } catch (error) {
    console.log('LaunchImageLibrary Error: ', error);
    showAlert(t('upload_error'));
  }
  return Promise.reject();
}
