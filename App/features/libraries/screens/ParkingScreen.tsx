/*
 * Opens the shared places screen on the parking slice, with its two requests.
 */
import { PlacesScreen } from '../components/PlacesScreen';
import { ParkingActions } from '../librariesSlices';

export const ParkingScreen = () => (
  <PlacesScreen
    slice="parking"
    requestInformation={ParkingActions.parkingInformationRequest}
    requestContacts={ParkingActions.parkingContactsRequest}
  />
);
