/*
 * Sagas that carry booking requests to the back end and turn the answers into actions of the
 * booking slice. Reads check the shape of the answer first, and hand their failure action to
 * answerWith or fetchPage, which run them; changes go through changeWith instead. The person's
 * identity comes from the device, while filters and time zone come from the store. A search needs
 * two calls in order, since the first gives the code that the second sends. Saving a reservation
 * may also read the person's own list, to learn whether a request without an answer was stored
 * after all.
 */
import isEqual from 'fast-deep-equal';
import { call, type SagaGenerator, select } from 'typed-redux-saga';
import type { ApiResponse } from '../../core/api/API';
import { failureWords, isRefused, Refusal } from '../../core/api/failure';
import { infoLog } from '../../core/logs';
import type { Action } from '../../core/store/action';
import type { StoreState } from '../../core/store/StoreState';
import { DevicePreferences } from '../../platform/preferences';
import type { TeachersApi } from '../shared/academic/TeachersApi';
import { findPlaces } from '../shared/additions/places';
import {
  answerWith,
  fetchAllPages,
  fetchPage,
  type PagedResponse,
  personsZone,
  readItems,
  readPage,
} from '../shared/answerWith';
import { changeWith, refusePage } from '../shared/changeWith';
import { toTags } from '../shared/toTags';
import { type BookingApi, type ReservedTimes, roomCodeOf, timeOf } from './BookingApi';
import { BookingDates } from './BookingDates';
import type { BookingFilters, BookingOption } from './bookingFilters';
import { isActive } from './bookingRecord';
import BookingActions from './bookingSlice';

type Api = typeof BookingApi;
type ActionFor<Name extends keyof typeof BookingActions> = ReturnType<(typeof BookingActions)[Name]>;

/**
 * Shared by the list itself and by the check after a lost save, which read the same pages.
 */
const WRONG_LIST = 'Wrong data received after bookings list api call';

/**
 * Read from the device whenever a workflow needs it, so a change of person takes effect with the
 * next request.
 */
const identity = () => DevicePreferences.getItem('user_identity');

interface LookupQuery {
  person: string | null;
  /** Buildings and rooms are those of the chosen place. */
  spaces: BookingFilters['spaces'];
  /**
   * Left undefined when the search box is empty.
   */
  search?: string;
  page: number;
}

/**
 * Builds the saga for one paged list of options. Name is inferred from the success action, so a
 * saga whose success is X_SUCCESS accepts only X_REQUEST actions, and a mismatched pair fails to
 * compile.
 */
const lookup = <Item extends object, Name extends string>(
  request: (api: Api, query: LookupQuery) => Promise<ApiResponse<PagedResponse<Item>>>,
  toOption: (item: Item) => BookingOption,
  success: (options: BookingOption[], hasMorePages: boolean) => Action<`${Name}_SUCCESS`>,
  failure: (error: string) => Action,
  name: string,
) =>
  function* (api: Api, { search, page }: Action<`${Name}_REQUEST`> & { search?: string; page: number }) {
    // A function, because the place is selected twice: before the request and again once the
    // answer is there.
    const chosenPlace = () => select(({ booking }: StoreState) => booking.bookingFilters.spaces);
    yield* answerWith(failure, function* () {
      // Kept for the comparison below. If campus C1 was chosen here and C2 is chosen when the
      // answer comes, the options are dropped through the failure action.
      const spaces = yield* chosenPlace();
      const person = yield* call(identity);
      // An empty search text becomes undefined, so it is passed on as no search at all.
      const { data } = yield* call(request, api, { person, spaces, search: search || undefined, page });
      const options = readPage<Item>(data, `Wrong data received after bookings ${name} api call`);
      // They would stand under the place that was chosen meanwhile.
      if (!isEqual(yield* chosenPlace(), spaces)) throw new Error(`The bookings ${name} are those of another place`);
      return success(options.list.map(toOption), options.hasMorePages);
    });
  };

/**
 * Buildings depend on the campus alone; without a chosen campus its code is passed as undefined.
 */
export const getBookingBuild = lookup(
  (api, { person, spaces, search, page }) => api.getBookingBuild(person, spaces.campus?.code, search, page),
  ({ codigo, descripcion }) => ({ code: codigo, name: descripcion }),
  BookingActions.bookingBuildSuccess,
  BookingActions.bookingBuildFailure,
  'build',
);
/**
 * The place isn't part of this request, yet the check in lookup still applies: a place changed
 * meanwhile discards these options too.
 */
export const getBookingTypeSpaces = lookup(
  (api, { person, search, page }) => api.getBookingTypeSpaces(person, search, page),
  ({ codigo_tipo_espacio, nombre_tipo_espacio }) => ({ code: codigo_tipo_espacio, name: nombre_tipo_espacio }),
  BookingActions.bookingTypeSpacesSuccess,
  BookingActions.bookingTypeSpacesFailure,
  'type space',
);
/**
 * Passes the whole chosen place, so campus, building and room are at hand for the request.
 */
export const getBookingSpaces = lookup(
  (api, { person, spaces, search, page }) => api.getBookingSpaces(person, spaces, search, page),
  ({ codigo_espacio, nombre_espacio }) => ({ code: codigo_espacio, name: nombre_espacio }),
  BookingActions.bookingSpacesSuccess,
  BookingActions.bookingSpacesFailure,
  'spaces',
);
/**
 * Neither person nor place narrows this list; only the search text and the page are sent.
 */
export const getBookingCharacteristics = lookup(
  (api, { search, page }) => api.getBookingCharacteristics(search, page),
  ({ codnum, destpc }) => ({ code: codnum, name: destpc }),
  BookingActions.bookingCharacteristicsSuccess,
  BookingActions.bookingCharacteristicsFailure,
  'characteristics',
);
export const getBookingElements = lookup(
  (api, { search, page }) => api.getBookingElements(search, page),
  ({ codnum, destpe }) => ({ code: codnum, name: destpe }),
  BookingActions.bookingElementsSuccess,
  BookingActions.bookingElementsFailure,
  'elementos',
);

/**
 * The campuses are what the other places hang on, so this request has no place to compare and
 * doesn't go through lookup.
 */
export const getBookingCampus = (api: Api) =>
  fetchPage(api.getBookingCampus, {
    success: (campuses, hasMorePages) =>
      BookingActions.bookingCampusSuccess(
        campuses.map(({ codalf, nomcpu }) => ({ code: codalf, name: nomcpu })),
        hasMorePages,
      ),
    failure: BookingActions.bookingCampusFailure,
    wrongData: 'Wrong data received after bookings campus api call',
    log: 'Mis reservas campus OK',
  });

/**
 * Combines two lists into the times on offer, hour by hour. Hours 9 and 10 with minutes 00 and 30
 * give 9:00, 9:30, 10:00 and 10:30. If either call fails there are no options, as hours without
 * minutes make no time.
 */
export const getBookingHours = (api: Api) =>
  answerWith(BookingActions.bookingHoursFailure, function* () {
    const wrongData = 'Wrong data received after bookings hours api call';
    const hours = readItems((yield* call(api.getBookingHours)).data, wrongData);
    const minutes = readItems((yield* call(api.getBookingMinuts)).data, wrongData);
    infoLog('Mis reservas horas OK');
    return BookingActions.bookingHoursSuccess(
      hours.flatMap(({ horas }) => minutes.map(({ minutos }) => ({ name: `${horas}:${minutos}` }))),
    );
  });

/** Each page searches anew: the code of one page isn't valid for the next. */
export const searchSpaces = (api: Api, { page }: ActionFor<'bookingSearchRequest'>) =>
  answerWith(BookingActions.bookingSearchFailure, function* () {
    const wrongData = 'Wrong data received after booking search api call';
    // One snapshot serves both calls, so the results are asked with the same filters that were
    // stored, even if the person changes them in between.
    const { booking, user } = yield* select((state: StoreState) => state);
    const { bookingFilters } = booking;
    const stored = yield* call(api.getSearchCode, yield* call(identity), bookingFilters, user.timeZone);
    // Without a code there is nothing to ask results for, so the search fails before the second
    // call.
    const code = stored.data?.codigo_busqueda;
    if (!code) throw new Error(wrongData);
    const { list, hasMorePages } = readPage(
      (yield* call(api.getSearchData, code, page, bookingFilters)).data,
      wrongData,
    );
    infoLog('Mis reservas Busqueda OK');
    // Runs to its end before the success action is returned, so the rooms reach the store after
    // their buildings have been looked up.
    yield* findPlaces(list.map(({ id_edificio }) => id_edificio));
    return BookingActions.bookingSearchSuccess(list, hasMorePages);
  });

/**
 * One page of the person's own reservations. As in the search, the buildings are looked up before
 * the list is handed over.
 */
export const getBookingList = (api: Api, { page }: ActionFor<'bookingListRequest'>) =>
  answerWith(BookingActions.bookingListFailure, function* () {
    const { data } = yield* call(api.getBookingList, yield* call(identity), page);
    const { list, hasMorePages } = readPage(data, WRONG_LIST);
    infoLog('Mis reservas Lista OK');
    yield* findPlaces(list.map(({ id_edificio }) => id_edificio));
    return BookingActions.bookingListSuccess(list, hasMorePages);
  });

/** Of a code that the back end doesn't know there is nothing to show, which is no fault of the service. */
const orNothing = <Item>(request: Promise<ApiResponse<PagedResponse<Item>>>) =>
  request.catch((error: unknown): ApiResponse<PagedResponse<Item>> => {
    // Only a refusal counts as an empty result. Any other error, such as a lost connection, is
    // thrown on and ends in the failure action.
    if (!isRefused(error)) throw error;
    // Shaped like a page without items, so the callers can treat it as an ordinary answer.
    return { data: { items: [] }, headers: {} };
  });

/**
 * The request is wrapped in a function so that it starts when fetchPage calls it, not when the
 * saga is created.
 */
export const getBookingDetail = (api: Api, { bookingCode }: ActionFor<'bookingDetailRequest'>) =>
  fetchPage(() => orNothing(api.getBookingDetail(bookingCode)), {
    success: BookingActions.bookingDetailSuccess,
    failure: BookingActions.bookingDetailFailure,
    wrongData: 'Wrong data received after bookings detail api call',
    log: 'Mis reservas Detalle OK',
  });

export const getBookingClassRoomDetail = (api: Api, { classRoomCode }: ActionFor<'bookingClassRoomDetailRequest'>) =>
  fetchPage(() => orNothing(api.getDetailClassroom(classRoomCode)), {
    success: BookingActions.bookingClassRoomDetailSuccess,
    failure: BookingActions.bookingClassRoomDetailFailure,
    wrongData: 'Wrong data received after bookings detailClassRoom api call',
  });

export const getBookingAcademicCourses = (api: Api) =>
  answerWith(BookingActions.bookingAcademicCourseFailure, function* () {
    const wrongData = 'Wrong data received after bookings academic courses api call';
    const { data } = yield* call(api.getAcademicCourses, yield* call(identity));
    const periods = toTags(readItems(data, wrongData).map(({ periodo_academico }) => periodo_academico));
    // Checked after toTags, so it covers both an empty list and one that yields no usable period.
    // Unlike a detail, a missing course is an error here.
    if (periods.length === 0) throw new Error(wrongData);
    return BookingActions.bookingAcademicCourseSuccess(periods);
  });

/**
 * Takes the teachers' API instead of the booking one. Subjects, activities and groups narrow step
 * by step: subjects need the course, activities also the subject, and groups also the activity.
 */
export const getBookingSubjects = (
  { getTeacherSubjectsApi }: typeof TeachersApi,
  { academicCourse }: ActionFor<'bookingSubjectsRequest'>,
) =>
  fetchPage(() => getTeacherSubjectsApi(academicCourse, 0), {
    success: BookingActions.bookingSubjectsSuccess,
    failure: BookingActions.bookingSubjectsFailure,
    wrongData: 'Wrong data received after bookings subjects api call',
  });

export const getBookingActivities = (api: Api, { academicCourse, subject }: ActionFor<'bookingActivitiesRequest'>) =>
  fetchPage(() => api.getActivities(academicCourse, subject), {
    success: BookingActions.bookingActivitiesSuccess,
    failure: BookingActions.bookingActivitiesFailure,
    wrongData: 'Wrong data received after bookings activities api call',
  });

export const getBookingGroups = (api: Api, { academicCourse, subject, activity }: ActionFor<'bookingGroupsRequest'>) =>
  fetchPage(() => api.getGroups(academicCourse, subject, activity), {
    success: BookingActions.bookingGroupsSuccess,
    failure: BookingActions.bookingGroupsFailure,
    wrongData: 'Wrong data received after bookings groups api call',
  });

/** Whether the person has the reservation that the request asks for. */
function* isReserved(api: Api, { spaceData, bookingData }: ActionFor<'sendBookingRequest'>) {
  const person = yield* call(identity);
  const zone = yield* personsZone();
  // Reduces a reservation to two timestamps, so that isEqual compares plain numbers and not how
  // the dates were written.
  const periodOf = (times: ReservedTimes) => {
    const { initialDate, finalDate } = BookingDates(times, zone);
    return [initialDate?.valueOf(), finalDate?.valueOf()];
  };
  const { startDate, endDate, startHour, endHour } = bookingData;
  const [horini, minini] = timeOf(startHour);
  const [horfin, minfin] = timeOf(endHour);
  // The request is put into the fields of a stored reservation, so both go through the same
  // conversion. In Madrid, 2025-03-04 at 9:30 then equals a stored 2025-03-03T23:00:00Z with hour
  // 9 and minute 30.
  const period = periodOf({ fecha_inicio: startDate, fecha_fin: endDate, horini, minini, horfin, minfin });
  // Reads the whole list, since the reservation may stand on any page.
  const reservations = yield* fetchAllPages((page) => api.getBookingList(person, page), WRONG_LIST);
  // A match must be active, in the same room and at the same period. Room codes are compared as
  // text because one side may hold 4001 and the other '4001'.
  return reservations.some(
    (one) =>
      isActive(one) && String(roomCodeOf(one)) === String(roomCodeOf(spaceData)) && isEqual(periodOf(one), period),
  );
}

/**
 * Succeeds if the back end returns a reservation code, or if the person's list shows the
 * reservation after an unclear failure.
 */
export const saveBooking = (api: Api, request: ActionFor<'sendBookingRequest'>) =>
  changeWith(BookingActions.sendBookingFailure, function* () {
    const { spaceData, bookingData } = request;
    // Read outside the try block: an error here comes before anything was sent, so there is no
    // reservation to look for.
    const zone = yield* personsZone();
    try {
      const { data } = yield* call(api.saveBooking, yield* call(identity), spaceData, bookingData, zone);
      // Thrown inside the try block on purpose of the catch below: a refusal with words of its own
      // is passed on at once, without reading the list.
      if (!data?.codigo_reserva) throw new Refusal(data);
    } catch (error) {
      // Its answer may be lost. Who asked again would hear that somebody has the room.
      if (failureWords(error) || !(yield* isReserved(api, request))) throw error;
    }
    // Reached in two ways, with a code in the answer or with the reservation found in the list.
    infoLog('Reserva de espacio OK');
    return BookingActions.sendBookingSuccess();
  });

/**
 * Success is returned only once refusePage has let the answer through, so the order of the two
 * lines matters.
 */
export const deleteSpaces = (api: Api, { bookingCode }: ActionFor<'bookingDeleteRequest'>) =>
  changeWith(BookingActions.bookingDeleteFailure, function* (): SagaGenerator<Action> {
    refusePage((yield* call(api.deleteSpace, bookingCode)).data);
    return BookingActions.bookingDeleteSuccess();
  });

/**
 * Follows the same path as a cancellation, with the edited values sent along with the code.
 */
export const modifySpaces = (api: Api, { bookingCode, edit }: ActionFor<'bookingModifyRequest'>) =>
  changeWith(BookingActions.bookingModifyFailure, function* (): SagaGenerator<Action> {
    refusePage((yield* call(api.modifySpace, bookingCode, edit)).data);
    return BookingActions.bookingModifySuccess();
  });
