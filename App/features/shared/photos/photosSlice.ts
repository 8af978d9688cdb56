import { defineSlice } from '../../../core/store/defineSlice';

interface PhotosState {
  /** The photos rendered since the start, by person; null where none was to be had. */
  images: Record<string, string | null>;
}

declare module '../../../core/store/StoreState' {
  interface StoreState {
    photos: PhotosState;
  }
}

export const photosSlice = defineSlice(
  'photos',
  { images: {} },
  {
    studentsDownloadPhotoRequest: (idStudent: string) => ({ idStudent }),
    studentsDownloadPhotoSuccess: (idStudent: string, image: string) => ({ idStudent, image }),
    studentsDownloadPhotoFailure: (error: string, idStudent: string) => ({ error, idStudent }),
  },
  {
    studentsDownloadPhotoSuccess: ({ images }, { idStudent, image }) => ({ images: { ...images, [idStudent]: image } }),
    // What another card of the same person has got stays.
    studentsDownloadPhotoFailure: ({ images }, { idStudent }) =>
      idStudent in images ? undefined : { images: { ...images, [idStudent]: null } },
  },
);

export const { Types: PhotosTypes, Actions: PhotosActions } = photosSlice;
export default PhotosActions;
