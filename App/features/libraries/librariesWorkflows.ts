/*
 * Fetches the texts and the places of both services and turns the answers into actions of their
 * slices. The texts go through `fetchList` and are cut down by `published`; the places go through
 * `fetchDirectory`, which supplies the campus for the call.
 */
import { fetchList } from '../shared/answerWith';
import { fetchDirectory } from '../shared/directory/fetchDirectory';
import { located } from '../shared/directory/located';
import type { CmsPage } from '../shared/pages/CmsPage';
import type { LibrariesApi, ParkingApi } from './LibrariesApi';
import { LibrariesActions, ParkingActions } from './librariesSlices';

/** Nothing is published while the first page is empty. */
const published = (pages: CmsPage[]) => (pages[0]?.body ? pages.map(({ title, body }) => ({ title, body })) : []);

export const getParkingInformation = (api: typeof ParkingApi) =>
  fetchList(api.getParkingInformation, {
    // An empty array throws, so it ends as a failure. A first page with an empty body passes this
    // check and ends as a success with no texts.
    success(pages) {
      // Unlike the libraries, the car parks always have a page.
      if (pages.length === 0) throw new Error('No page received after parking information api call');
      // Only the title and the body go to the store. An empty body after the first page hides
      // nothing.
      return ParkingActions.parkingInformationSuccess(published(pages));
    },
    failure: ParkingActions.parkingInformationFailure,
    wrongData: 'Wrong data received after parking information api call',
  });

export const getLibraryInformation = (api: typeof LibrariesApi) =>
  fetchList(api.getLibraryInformation, {
    // An empty array has no first page, so it gives an empty list and still succeeds.
    success: (pages) => LibrariesActions.librariesInformationSuccess(published(pages)),
    failure: LibrariesActions.librariesInformationFailure,
    wrongData: 'Wrong data received after libraries information api call',
  });

/**
 * The action carries the page number alone; the campus comes from `fetchDirectory`.
 */
export const getParking = (
  api: typeof ParkingApi,
  { page }: ReturnType<typeof ParkingActions.parkingContactsRequest>,
) =>
  fetchDirectory((campus) => api.getParking(page, campus), {
    success: ParkingActions.parkingContactsSuccess,
    failure: ParkingActions.parkingContactsFailure,
    wrongData: 'Wrong data received after parking contacts api call',
    log: 'Parking OK',
    shape: located('parking'),
  });

/**
 * `located` takes 'library', the content name used by the api, not the slice's 'libraries'.
 */
export const getLibraries = (
  api: typeof LibrariesApi,
  { page }: ReturnType<typeof LibrariesActions.librariesContactsRequest>,
) =>
  fetchDirectory((campus) => api.getLibraries(page, campus), {
    success: LibrariesActions.librariesContactsSuccess,
    failure: LibrariesActions.librariesContactsFailure,
    wrongData: 'Wrong data received after libraries api call',
    log: 'Bibliotecas OK',
    shape: located('library'),
  });
