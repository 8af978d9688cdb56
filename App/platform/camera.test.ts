/*
 * Runs choosePhoto against a mocked picker and image manipulator, and checks which file comes back
 * and which resizing was asked for.
 */
import { ImageManipulator } from 'expo-image-manipulator';
import { launchImageLibraryAsync } from 'expo-image-picker';
import { choosePhoto } from './camera';

jest.mock('expo-image-picker', () => ({ launchImageLibraryAsync: jest.fn() }));
jest.mock('expo-image-manipulator', () => ({ ImageManipulator: { manipulate: jest.fn() }, SaveFormat: {} }));
jest.mock('./files', () => ({ removeFile: jest.fn() }));

const asChosen = { uri: 'chosen', name: 'boat.x' };
/**
 * The mocked manipulator gives only the address; the new ending and type come from choosePhoto
 * itself.
 */
const asJpeg = { uri: 'made', name: 'boat.jpg', type: 'image/jpeg' };

// Each row holds the type, the width, the expected file and the expected calls of resize. With a
// height of 900 and a limit of 1500, only the width of 4000 is too large. The width of -1 stands
// for a photo that the phone can't measure, which must come back unconverted.
test.each([
  ['a format that many computers do not open', 'image/heic', 1200, asJpeg, []],
  ['too many pixels', 'image/heif', 4000, asJpeg, [[{ width: 1500 }]]],
  ['neither', 'image/gif', 1200, { ...asChosen, type: 'image/gif' }, []],
  ['a format that this phone does not open either', 'image/heic', -1, { ...asChosen, type: 'image/heic' }, []],
])('a chosen photo with %s', async (_what, mimeType, width, file, sizes) => {
  const photo = { uri: 'chosen', fileName: 'boat.x', mimeType, width, height: 900 };
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: false, assets: [photo] });
  const context = { resize: jest.fn(), renderAsync: async () => ({ saveAsync: async () => ({ uri: 'made' }) }) };
  jest.mocked<(source: string) => unknown>(ImageManipulator.manipulate).mockReturnValue(context);
  expect(await choosePhoto(1500)).toEqual(file);
  expect(context.resize.mock.calls).toEqual(sizes);
});
