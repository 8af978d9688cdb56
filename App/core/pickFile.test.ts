/*
 * Checks how `launchLibraryApp` ends when no photo is chosen, when one can't be read and when all
 * goes well. Camera, files and alerts are mocked.
 */
import { choosePhoto } from '../platform/camera';
import { takeBase64 } from '../platform/files';
import { showAlert } from '../platform/showAlert';
import { t } from './i18n/Translator';
import { launchLibraryApp } from './pickFile';

jest.mock('../platform/camera');
jest.mock('../platform/files');
jest.mock('../platform/showAlert');

const photo = { uri: 'file://photo.jpg', name: 'photo.jpg', type: 'image/jpeg' };

it('tells when a chosen photo cannot be had, and says nothing when none was chosen', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.mocked(choosePhoto).mockResolvedValueOnce(null);
  await expect(launchLibraryApp()).rejects.toBeUndefined();
  expect(showAlert).not.toHaveBeenCalled();

  jest.mocked(choosePhoto).mockRejectedValueOnce(new Error('in a cloud')).mockResolvedValue(photo);
  // The rounds fail in turn: the choice itself, then the reading, then a content that `toPayload`
  // refuses as empty. Each shows one alert and rejects without a reason. The fourth call gets
  // 'QQ==' and succeeds.
  jest.mocked(takeBase64).mockRejectedValueOnce(new Error('gone')).mockResolvedValueOnce('').mockResolvedValue('QQ==');
  for (let times = 1; times <= 3; times += 1) {
    await expect(launchLibraryApp()).rejects.toBeUndefined();
    expect(showAlert).toHaveBeenCalledTimes(times);
  }
  expect(showAlert).toHaveBeenLastCalledWith(t('upload_error'));
  expect(await launchLibraryApp()).toEqual({ name: 'photo.jpg', type: 'image/jpeg', content: 'QQ==' });
});
