/*
 * Declares what the bookings feature adds to the app: its slice, the workflows that answer its
 * requests, and its screens. A component dispatches a request action, the binding for that type
 * runs a workflow with the API named beside it, and the components read the outcome from the
 * slice. A request type without a binding here would have no workflow of this feature to answer
 * it.
 */
import { ScreenCodes } from '../../core/screenCodes';
import { every, latest } from '../../core/store/bindings';
import type { Feature } from '../../navigation/feature';
import { lazyScreen } from '../../navigation/lazyScreen';
import { TeachersApi } from '../shared/academic/TeachersApi';
import { BookingApi } from './BookingApi';
import { BookingTypes, bookingSlice } from './bookingSlice';
import * as workflows from './bookingWorkflows';

/**
 * The screen codes become the keys of `routes` below, so navigating with the same constants
 * reaches these screens.
 */
const { main, search, searchList, list, cardDetail, spaces } = ScreenCodes.academic.bookings;

/**
 * Sending, deleting and modifying a reservation are bound with `every`; the other requests, which
 * fetch lists, details and search results, with `latest`. Keep that split in mind when adding one.
 * The subjects are the exception among the APIs: their workflow is given `TeachersApi`. Each
 * screen is imported inside a function, so its module isn't loaded together with this one, and the
 * string repeats the name of the screen, as with `BookingCardDetailScreen`, which is an export of
 * its module.
 */
export const bookings: Feature = {
  slices: [bookingSlice],
  bindings: [
    latest(BookingTypes.BOOKING_CAMPUS_REQUEST, workflows.getBookingCampus, BookingApi),
    latest(BookingTypes.BOOKING_BUILD_REQUEST, workflows.getBookingBuild, BookingApi),
    latest(BookingTypes.BOOKING_TYPE_SPACES_REQUEST, workflows.getBookingTypeSpaces, BookingApi),
    latest(BookingTypes.BOOKING_SPACES_REQUEST, workflows.getBookingSpaces, BookingApi),
    latest(BookingTypes.BOOKING_CHARACTERISTICS_REQUEST, workflows.getBookingCharacteristics, BookingApi),
    latest(BookingTypes.BOOKING_ELEMENTS_REQUEST, workflows.getBookingElements, BookingApi),
    latest(BookingTypes.BOOKING_HOURS_REQUEST, workflows.getBookingHours, BookingApi),
    latest(BookingTypes.BOOKING_SEARCH_REQUEST, workflows.searchSpaces, BookingApi),
    latest(BookingTypes.BOOKING_LIST_REQUEST, workflows.getBookingList, BookingApi),
    latest(BookingTypes.BOOKING_DETAIL_REQUEST, workflows.getBookingDetail, BookingApi),
    latest(BookingTypes.BOOKING_CLASS_ROOM_DETAIL_REQUEST, workflows.getBookingClassRoomDetail, BookingApi),
    latest(BookingTypes.BOOKING_ACADEMIC_COURSE_REQUEST, workflows.getBookingAcademicCourses, BookingApi),
    latest(BookingTypes.BOOKING_SUBJECTS_REQUEST, workflows.getBookingSubjects, TeachersApi),
    latest(BookingTypes.BOOKING_ACTIVITIES_REQUEST, workflows.getBookingActivities, BookingApi),
    latest(BookingTypes.BOOKING_GROUPS_REQUEST, workflows.getBookingGroups, BookingApi),
    every(BookingTypes.SEND_BOOKING_REQUEST, workflows.saveBooking, BookingApi),
    every(BookingTypes.BOOKING_DELETE_REQUEST, workflows.deleteSpaces, BookingApi),
    every(BookingTypes.BOOKING_MODIFY_REQUEST, workflows.modifySpaces, BookingApi),
  ],
  routes: {
    [main]: lazyScreen(() => import('./screens/BookingScreen'), 'BookingScreen'),
    [search]: lazyScreen(() => import('./screens/BookingSearchScreen'), 'BookingSearchScreen'),
    [searchList]: lazyScreen(() => import('./screens/BookingSearchList'), 'BookingSearchList'),
    [list]: lazyScreen(() => import('./screens/BookingListScreen'), 'BookingListScreen'),
    [cardDetail]: lazyScreen(() => import('./screens/BookingCardDetailScreen'), 'BookingCardDetailScreen'),
    [spaces]: lazyScreen(() => import('./screens/BookingSpacesScreen'), 'BookingSpacesScreen'),
  },
};
