/*
 * Joins the libraries and the car parks into one feature with separate slices, requests and
 * screens. Each binding ties a request type to its workflow and to the api object that the
 * workflow receives. A screen's module is imported through a function and its component is named
 * by the string beside it, so renaming one means changing both.
 */
import { ScreenCodes } from '../../core/screenCodes';
import { latest } from '../../core/store/bindings';
import type { Feature } from '../../navigation/feature';
import { lazyScreen } from '../../navigation/lazyScreen';
import { LibrariesApi, ParkingApi } from './LibrariesApi';
import { LibrariesTypes, librariesSlice, ParkingTypes, parkingSlice } from './librariesSlices';
import { getLibraries, getLibraryInformation, getParking, getParkingInformation } from './librariesWorkflows';

export const libraries: Feature = {
  slices: [librariesSlice, parkingSlice],
  bindings: [
    latest(ParkingTypes.PARKING_INFORMATION_REQUEST, getParkingInformation, ParkingApi),
    latest(ParkingTypes.PARKING_CONTACTS_REQUEST, getParking, ParkingApi),
    latest(LibrariesTypes.LIBRARIES_INFORMATION_REQUEST, getLibraryInformation, LibrariesApi),
    latest(LibrariesTypes.LIBRARIES_CONTACTS_REQUEST, getLibraries, LibrariesApi),
  ],
  routes: {
    [ScreenCodes.services.libraries]: lazyScreen(() => import('./screens/LibrariesScreen'), 'LibrariesScreen'),
    [ScreenCodes.services.parkings]: lazyScreen(() => import('./screens/ParkingScreen'), 'ParkingScreen'),
  },
};
