/*
 * Turns a request for a person's photo into a success with a drawable image or a failure, and
 * drops everything kept when the person signs out.
 */
import { call, type SagaGenerator, takeEvery } from 'typed-redux-saga';
import { answerWith } from '../answerWith';
import type { DownloadsApi } from '../downloads/DownloadsApi';
import { forgetPhotos, keptFirst } from './keptPhotos';
import PhotosActions from './photosSlice';
import { toPhoto } from './updatePhoto';

type Photographs = Pick<typeof DownloadsApi, 'getPhotography'>;

export const getStudentsPhoto = (
  { getPhotography }: Photographs,
  { idStudent }: ReturnType<typeof PhotosActions.studentsDownloadPhotoRequest>,
) =>
  answerWith(
    (error) => PhotosActions.studentsDownloadPhotoFailure(error, idStudent),
    function* () {
      // Wrapping the fetch anew on each request is fine, because the calls underway are held by
      // the module of `keptFirst`, not by the wrapper.
      const { data } = yield* call(keptFirst(getPhotography), idStudent);
      const image = toPhoto(data);
      return image
        ? PhotosActions.studentsDownloadPhotoSuccess(idStudent, image)
        : PhotosActions.studentsDownloadPhotoFailure('There is no photo', idStudent);
    },
  );

export function* forgetPhotosAtSignOut(): SagaGenerator<void> {
  yield* takeEvery('LOGOUT_SUCCESS', forgetPhotos);
}
