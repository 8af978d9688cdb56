/*
 * Reads the published content of the libraries and the car parks: the texts in one call, the
 * places page by page in another, for a campus that may be null.
 */
import type { CmsContact } from '../shared/directory/CmsContact';
import { getContent } from '../shared/getContent';
import type { CmsPage } from '../shared/pages/CmsPage';

export const ParkingApi = {
  getParkingInformation: () => getContent<CmsPage>('parkingdirectory'),
  getParking: (page: number, campus_id: string | null) => getContent<CmsContact>('parking', { campus_id, page }),
};

export const LibrariesApi = {
  getLibraryInformation: () => getContent<CmsPage>('librarydirectory'),
  getLibraries: (page: number, campus_id: string | null) => getContent<CmsContact>('library', { campus_id, page }),
};
