/*
 * Sends the same answers through the libraries and the car parks and compares which texts reach
 * the state. They differ in the last case alone, where no page arrives.
 */
import { openFeatures } from '../../testing/openFeatures';
import { libraries } from '.';
import { LibrariesActions, ParkingActions } from './librariesSlices';

const page = { title: 'Borrowing', body: '<p>Ten books</p>' };

test.each([
  ['all pages', [page, { title: 'Later' }], [page, { title: 'Later' }], [page, { title: 'Later' }]],
  ['nothing while the first is empty', [{ title: 'Later', body: '' }, page], [], []],
  // The car parks always have a page.
  ['no page at all', [], [], null],
])('the information shows %s', async (_case, pages, ofLibraries, ofCarParks) => {
  const { ask } = await openFeatures([libraries], { '/cms/librarydirectory': pages, '/cms/parkingdirectory': pages });
  await ask(LibrariesActions.librariesInformationRequest());
  const state = await ask(ParkingActions.parkingInformationRequest());
  expect(state.libraries.information).toEqual(ofLibraries);
  // The error flag follows from the expected texts: null means a failure, while an empty array is
  // still a success.
  expect(state.parking).toMatchObject({ information: ofCarParks, isInformationServiceError: !ofCarParks });
});
