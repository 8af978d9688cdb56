/*
 * Opens the shared places screen on the libraries slice, with that slice's two requests.
 */
import { PlacesScreen } from '../components/PlacesScreen';
import { LibrariesActions } from '../librariesSlices';

export const LibrariesScreen = () => (
  <PlacesScreen
    slice="libraries"
    requestInformation={LibrariesActions.librariesInformationRequest}
    requestContacts={LibrariesActions.librariesContactsRequest}
  />
);
