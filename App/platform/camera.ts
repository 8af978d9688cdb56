import type { ImagePickerAsset } from 'expo-image-picker';
import { Platform } from 'react-native';
import { type PickedFile, removeFile } from './files';

const lastPart = (uri: string) => uri.slice(uri.lastIndexOf('/') + 1);

const toFile = ({ uri, fileName, mimeType }: ImagePickerAsset): PickedFile => ({
  uri,
  name: fileName ?? lastPart(uri),
  type: mimeType ?? 'image/jpeg',
});

/** Opens the camera; nothing when the person takes no photo. */
export async function takePhoto(): Promise<PickedFile | null> {
  const { launchCameraAsync, requestCameraPermissionsAsync } = await import('expo-image-picker');
  if (Platform.OS === 'ios') await requestCameraPermissionsAsync();
  const { assets } = await launchCameraAsync({ mediaTypes: 'images', quality: 0 });
  return assets?.[0] ? toFile(assets[0]) : null;
}

/** Lets the person choose a photo, which is scaled down to fit inside a square of that many pixels. */
export async function choosePhoto(maxSize: number): Promise<PickedFile | null> {
  const { launchImageLibraryAsync } = await import('expo-image-picker');
  const { assets } = await launchImageLibraryAsync({ mediaTypes: 'images' });
  const photo = assets?.[0];
  if (!photo) return null;
  const file = toFile(photo);
  const isLarge = photo.width > maxSize || photo.height > maxSize;
  // Many computers don't open what an iPhone's camera stores. An old Android doesn't either, and finds no width.
  const isUnusual = /^image\/hei[cf]/.test(file.type) && photo.width > 0;
  if (!isLarge && !isUnusual) return file;

  const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator');
  const context = ImageManipulator.manipulate(photo.uri);
  if (isLarge) context.resize(photo.width > photo.height ? { width: maxSize } : { height: maxSize });
  const image = await context.renderAsync();
  const isPng = file.type === 'image/png';
  const { uri } = await image.saveAsync({ format: isPng ? SaveFormat.PNG : SaveFormat.JPEG });
  await removeFile(photo.uri);
  const name = file.name.replace(/\.[^.]*$/, '');
  return isPng ? { ...file, uri } : { uri, name: `${name}.jpg`, type: 'image/jpeg' };
}
