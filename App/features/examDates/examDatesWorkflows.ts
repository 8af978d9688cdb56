/*
 * Does the fetching behind the exam dates requests. The three option workflows share fetchOptions,
 * which puts the stored user name in front of the request and turns the answer into a success or
 * failure action. The list workflow reads filters and user from the store, gathers all pages, and
 * then narrows them by status and profile on the device.
 */
import { call, select } from 'typed-redux-saga';
import type { ApiResponse } from '../../core/api/API';
import { now } from '../../core/clock';
import { infoLog } from '../../core/logs';
import type { Action } from '../../core/store/action';
import type { StoreState } from '../../core/store/StoreState';
import { fromZone, type ZoneName } from '../../core/zoneDates';
import { DevicePreferences } from '../../platform/preferences';
import { findPlaces } from '../shared/additions/places';
import type { ExamEntry } from '../shared/agenda/AgendaEntry';
import { answerWith, fetchAllPages, fetchPage, type PagedResponse } from '../shared/answerWith';
import type { ExamDatesApi, ExamFilters } from './ExamDatesApi';
import ExamDatesActions from './examDatesSlice';
import { filtersInitialValue, fixedProfileOf } from './examFilters';

type Api = typeof ExamDatesApi;

const WRONG_DATA = 'Wrong data received after exam dates api call';

/**
 * Read from the preferences at each request, not once at import; it may be null.
 */
const userName = () => DevicePreferences.getItem('preferred_username');

const fetchOptions = <Option extends object>(
  request: (userName: string | null) => Promise<ApiResponse<PagedResponse<Option>>>,
  success: (options: Option[]) => Action,
  failure: (error: string) => Action,
) => fetchPage(async () => request(await userName()), { success, failure, wrongData: WRONG_DATA });

export const getExamPeriods = (api: Api) =>
  fetchOptions(api.getExamPeriods, ExamDatesActions.examPeriodsSuccess, ExamDatesActions.examPeriodsFailure);

export const getExamPrograms = (api: Api) =>
  fetchOptions(api.getExamPrograms, ExamDatesActions.examProgramsSuccess, ExamDatesActions.examProgramsFailure);

/**
 * The period comes from the action, so the request is wrapped to pass it as the second argument.
 */
export const getExamCalls = (api: Api, { academicPeriod }: ReturnType<typeof ExamDatesActions.examCallsRequest>) =>
  fetchOptions(
    (name) => api.getExamCalls(name, academicPeriod),
    ExamDatesActions.examCallsSuccess,
    ExamDatesActions.examCallsFailure,
  );

/** An exam whose date can't be read is still to come. */
function isPast({ fecha_completa_examen }: ExamEntry, zone: ZoneName): boolean {
  // The text holds no zone, so it is read on the clocks of the person: '10:00' in a zone ten hours
  // behind UTC is past only after 20:00 UTC.
  return fromZone(fecha_completa_examen, zone)?.isBefore(now()) ?? false;
}

/**
 * Only 'S' counts as visible; 'N' or a missing flag hides the exam. With 'all' the flags are not
 * looked at, so an exam without either is shown too.
 */
const isForProfile = ({ visible_alumno, visible_profesor }: ExamEntry, profile: ExamFilters['profile']) =>
  profile === 'all' || (profile === 'student' ? visible_alumno : visible_profesor) === 'S';

/** The back end lists past exams before those to come, so the list is read to its end. */
export const getExamList = (api: Api) =>
  answerWith(ExamDatesActions.examListFailure, function* () {
    const { filterData, subjectSearch } = yield* select(({ examDates }: StoreState) => examDates);
    const { roles, timeZone } = yield* select(({ user }: StoreState) => user);
    // Null filters add nothing to the spread, so a person who has set none gets status 'next' and
    // profile 'all'.
    const filters = { ...filtersInitialValue, ...filterData };
    const name = yield* call(userName);
    // Null or an empty search becomes undefined, so it counts as no search.
    const exams = yield* fetchAllPages<ExamEntry>(
      (page) => api.getExamList(page, name, filters, subjectSearch || undefined),
      WRONG_DATA,
    );
    infoLog('Lista de examenes OK');

    // The roles go before the saved filter: a profile counts only for a person who is both student
    // and teacher.
    const profile = fixedProfileOf(roles) ?? filters.profile;
    // Both sides of the comparison are booleans. With 'defeated' the right side is true and past
    // exams stay; with 'next' it is false and those to come stay.
    const shown = exams.filter(
      (exam) => isPast(exam, timeZone) === (filters.status === 'defeated') && isForProfile(exam, profile),
    );
    // Only the building of the first classroom is looked up, for the exams that are left after
    // filtering; one without classrooms gives undefined.
    yield* findPlaces(shown.map(({ aulas }) => aulas?.[0]?.identificador_edificio));
    return ExamDatesActions.examListSuccess(shown);
  });
