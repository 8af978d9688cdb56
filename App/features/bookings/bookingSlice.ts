/*
 * Keeps the state of the bookings: the search filters, what the selectors offer, the rooms and
 * reservations that were read, and a count of changes. The lookup and list helpers supply their
 * own state, creators and handlers, which are spread in first so that the entries written here add
 * to them or replace them. A change of filters is merged by `changeFilters`, after which
 * `withFilters` empties the offers that belonged to another place. Sending, deleting and modifying
 * have no handler here for their requests; their successes and failures go to the shared change
 * count.
 */
import { defineSlice } from '../../core/store/defineSlice';
import type { TagItem } from '../../ui/chips/tagItem';
import type { AcademicSubject, SubjectGroup } from '../shared/academic/subject';
import { type ChangeCount, countChange, countDoubt } from '../shared/changeCount';
import { storedLists } from '../shared/lists/storedList';
import { lookupLists } from '../shared/lookups/lookups';
import type {
  BookingData,
  ClassRoomDetail,
  Reservation,
  ReservationDetail,
  ReservedTimes,
  RoomCode,
  SpaceSearchResult,
} from './BookingApi';
import {
  type BookingFilters,
  type BookingOption,
  bookingFiltersIninialValue,
  changeFilters,
  countItem,
  type FilterChanges,
  type HourOption,
  type WantedItem,
} from './bookingFilters';

type Code = string | number;

/** What the selectors of the search offer, page by page. */
interface Lookups
  extends Record<'campus' | 'build' | 'typesSpaces' | 'spaces' | 'characteristics' | 'elements', BookingOption> {
  hours: HourOption;
}

/**
 * The empty first call takes the type argument, so that TypeScript can still infer the names given
 * in the second. The first name of an entry is the stem of its actions, as in
 * `bookingCampusSuccess`.
 */
export const lookups = lookupLists<Lookups>()({
  campus: ['bookingCampus', 'loadingCampus', 'hasMoreCampus'],
  build: ['bookingBuild', 'loadingBuild', 'hasMoreBuild'],
  typesSpaces: ['bookingTypeSpaces', 'loadingTypesSpaces', 'hasMoreTypesSpaces'],
  spaces: ['bookingSpaces', 'loadingSpaces', 'hasMoreSpaces'],
  characteristics: ['bookingCharacteristics', 'loadingCharacteristics', 'hasMoreCharacteristics'],
  elements: ['bookingElements', 'loadingElements', 'hasMoreElements'],
  hours: ['bookingHours', 'loadingHours'],
});

interface Lists {
  searchSpaces: SpaceSearchResult;
  bookings: Reservation;
  /** The first record is the one that was asked for, in both details. */
  bookingsDetail: ReservationDetail;
  bookingsClassRoomDetail: ClassRoomDetail;
  academicCourses: TagItem<string>;
  subjects: AcademicSubject;
  activities: SubjectGroup;
  groups: SubjectGroup;
}

/**
 * The function of each entry turns its arguments into the fields of the action. A page left out is
 * page 0, the first.
 */
const lists = storedLists<Lists>()({
  searchSpaces: ['bookingSearch', (page = 0) => ({ page })],
  bookings: ['bookingList', (page = 0) => ({ page })],
  bookingsDetail: ['bookingDetail', (bookingCode: Code) => ({ bookingCode }), true],
  bookingsClassRoomDetail: ['bookingClassRoomDetail', (classRoomCode: Code) => ({ classRoomCode }), true],
  academicCourses: ['bookingAcademicCourse', () => ({})],
  subjects: ['bookingSubjects', (academicCourse: string) => ({ academicCourse }), true],
  activities: ['bookingActivities', (academicCourse: string, subject: Code) => ({ academicCourse, subject }), true],
  groups: [
    'bookingGroups',
    (academicCourse: string, subject: Code, activity: Code) => ({ academicCourse, subject, activity }),
    true,
  ],
});

/** What a room is reserved for. Each choice depends on the one before. */
export interface Teaching {
  course?: string | null;
  subject?: AcademicSubject | null;
  activity?: SubjectGroup | null;
  group?: SubjectGroup | null;
}

/**
 * Derived from the initial states, so an entry added to `lookups` or `lists` reaches this type by
 * itself.
 */
type BookingState = typeof lookups.INITIAL_STATE &
  typeof lists.INITIAL_STATE &
  ChangeCount & {
    /** What the search asks for. Once the campuses are known, one of them is always chosen. */
    bookingFilters: BookingFilters;
  };

declare module '../../core/store/StoreState' {
  interface StoreState {
    booking: BookingState;
  }
}

/**
 * A campus already chosen is kept. Otherwise the first known one is set, or null while there are
 * none.
 */
const withCampus = (filters: BookingFilters, campuses: readonly BookingOption[] | null) =>
  filters.spaces.campus ? filters : changeFilters(filters, { spaces: { campus: campuses?.[0] ?? null } });

/** What a selector offers for another place never stands under this one. */
function withFilters({ bookingFilters: last, campus }: BookingState, next: BookingFilters) {
  // The campus is filled in before the comparison below. Clearing the filters while the second
  // campus is chosen thus ends at the first one, and is seen as a change of campus.
  const bookingFilters = withCampus(next, campus);
  // Unlike in `changeFilters`, a place set to null counts as another one here: giving up a
  // building keeps the chosen room but empties the rooms on offer.
  const isOther = (place: keyof BookingFilters['spaces']) =>
    bookingFilters.spaces[place]?.code !== last.spaces[place]?.code;
  // `build` and `spaces` are here the lists on offer, beside the filters and not inside them.
  // Choosing a room alone empties neither.
  return {
    bookingFilters,
    ...(isOther('campus') && { build: null }),
    ...((isOther('campus') || isOther('build') || isOther('typeOfSpace')) && { spaces: null }),
  };
}

export const bookingSlice = defineSlice(
  'booking',
  {
    ...lookups.INITIAL_STATE,
    ...lists.INITIAL_STATE,
    bookingFilters: bookingFiltersIninialValue,
    changeCount: 0,
  },
  {
    ...lookups.creators,
    ...lists.creators,
    /** Only what changes: the other filters stay as they are by then. */
    saveBookingFilters: (changes: FilterChanges) => ({ changes }),
    // The count in `item` is the new total, not a step to add.
    countBookingItem: (list: 'characteristics' | 'elements', item: WantedItem) => ({ list, item }),
    clearFilters: () => ({}),
    // The person and the zone that `BookingApi.saveBooking` also takes are not carried by this
    // action.
    sendBookingRequest: (spaceData: RoomCode & ReservedTimes, bookingData: BookingData) => ({ spaceData, bookingData }),
    sendBookingSuccess: () => ({}),
    sendBookingFailure: (error?: string) => ({ error }),
    bookingDeleteRequest: (bookingCode: Code) => ({ bookingCode }),
    bookingDeleteSuccess: () => ({}),
    bookingDeleteFailure: (error?: string) => ({ error }),
    bookingModifyRequest: (bookingCode: Code, edit: string) => ({ bookingCode, edit }),
    bookingModifySuccess: () => ({}),
    bookingModifyFailure: (error?: string) => ({ error }),
  },
  {
    ...lookups.handlers,
    ...lists.handlers,
    // This replaces the handler spread in above, so it has to call that one itself or the campuses
    // would not be stored. The options come from the action because `state` still holds the list
    // from before.
    bookingCampusSuccess: (state, action) => ({
      ...lookups.handlers.bookingCampusSuccess(state, action),
      bookingFilters: withCampus(state.bookingFilters, action.options),
    }),
    saveBookingFilters: (state, { changes }) => withFilters(state, changeFilters(state.bookingFilters, changes)),
    // Goes past `withFilters`, as no offer depends on features or equipment.
    countBookingItem: ({ bookingFilters }, { list, item }) => ({
      bookingFilters: { ...bookingFilters, [list]: countItem(bookingFilters[list], item) },
    }),
    // Days, hours, items and order go back to their initial values too, but the campus becomes the
    // first known one instead of null.
    clearFilters: (state) => withFilters(state, bookingFiltersIninialValue),
    sendBookingSuccess: countChange,
    sendBookingFailure: countDoubt,
    bookingDeleteSuccess: countChange,
    bookingDeleteFailure: countDoubt,
    bookingModifySuccess: countChange,
    bookingModifyFailure: countDoubt,
  },
);

export const { Types: BookingTypes, Actions: BookingActions } = bookingSlice;
export default BookingActions;
