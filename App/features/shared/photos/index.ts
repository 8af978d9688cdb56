import { every } from '../../../core/store/bindings';
import type { StoreFeature } from '../../../core/store/feature';
import { DownloadsApi } from '../downloads/DownloadsApi';
import { PhotosTypes, photosSlice } from './photosSlice';
import { forgetPhotosAtSignOut, getStudentsPhoto } from './photosWorkflows';

/** People's photos for all features. They are read when they are rendered, and fetched once until the person signs out. */
export const photos: StoreFeature = {
  slices: [photosSlice],
  bindings: [every(PhotosTypes.STUDENTS_DOWNLOAD_PHOTO_REQUEST, getStudentsPhoto, DownloadsApi)],
  workflows: [forgetPhotosAtSignOut],
};
