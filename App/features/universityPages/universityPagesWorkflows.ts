/*
 * Fetches the university's pages and decides whether what came is a published page, an absent one
 * or a failure. An absent page is a success with null; an error thrown inside `answerWith` ends in
 * the failure action. Simple pages go through `fetchList`, while the calendar and the academic
 * offer first read the page and then its files.
 */
import { call } from 'typed-redux-saga';
import { infoLog } from '../../core/logs';
import { answerWith, fetchList, readList } from '../shared/answerWith';
import { readSinglePage } from '../shared/pages/readSinglePage';
import type {
  AcademicOfferApi,
  AccesibilityApi,
  CalendarApi,
  LegalNoticeApi,
  UniversityApi,
} from './UniversityPagesApi';
import {
  AcademicOfferActions,
  AccesibilityActions,
  CalendarActions,
  LegalNoticeActions,
  UniversityActions,
} from './universityPagesSlices';

export const getUniversity = (api: typeof UniversityApi) =>
  fetchList(api.getUniversityApi, {
    // A video is enough without a body. A page with just an image gives null, and so does an empty
    // list, where `page` is undefined.
    success: ([page]) => UniversityActions.universitySuccess(page?.body || page?.corporate_video_link ? page : null),
    failure: UniversityActions.universityFailure,
    wrongData: 'Wrong data received after university api call',
    log: 'Universidades OK',
  });

export const getUniversityCard = (api: typeof UniversityApi) =>
  fetchList(api.getUniversityCardApi, {
    // Passes the whole list on, as `readSinglePage` chooses the page, unlike the others here that
    // take the first entry.
    success: (pages) => UniversityActions.universityCardSuccess(readSinglePage(pages)),
    failure: UniversityActions.universityCardFailure,
    wrongData: 'Wrong data received after university card api call',
  });

const CALENDAR_WRONG = 'Wrong data received after calendar api call';

/** A calendar is its files: without any there is none. */
export const getCalendar = (api: typeof CalendarApi) =>
  answerWith(CalendarActions.calendarFailure, function* () {
    const answer = yield* call(api.getCalendarData);
    const [page] = readList(answer.data, CALENDAR_WRONG);
    // Without a page the files aren't asked for, so a failing file service can't turn an absent
    // calendar into an error.
    if (!page) return CalendarActions.calendarSuccess(null);
    infoLog('Calendario OK');
    const { data } = yield* call(api.getFiles);
    const files = readList(data, CALENDAR_WRONG);
    // Needs a body or a link, and at least one file. A page with a body and no files gives null,
    // as does one with files but just a title.
    const isPublished = (page.body || page.link) && files.length > 0;
    return CalendarActions.calendarSuccess(isPublished ? { ...page, files } : null);
  });

const OFFER_WRONG = 'Wrong data received after academic offer api call';

export const getAcademicOffer = (api: typeof AcademicOfferApi) =>
  answerWith(AcademicOfferActions.academicOfferFailure, function* () {
    const answer = yield* call(api.getAcademicOfferData);
    const [page] = readList(answer.data, OFFER_WRONG);
    // Here a missing or bare page is a failure, where the calendar would store null. The check
    // comes before the files are requested.
    if (!page?.body && !page?.link) throw new Error(OFFER_WRONG);
    infoLog('Oferta academica OK');
    const { data } = yield* call(api.getFiles);
    // Files are optional for the offer: an answer without data counts as an empty list. A failing
    // request for them still fails the whole page.
    return AcademicOfferActions.academicOfferSuccess({ ...page, files: readList(data ?? [], OFFER_WRONG) });
  });

export const getLegalNotice = (api: typeof LegalNoticeApi) =>
  fetchList(api.getLegalNoticeApi, {
    // A notice without text is stored as null, without an error.
    success: ([page]) => LegalNoticeActions.legalNoticeSuccess(page?.body ? page : null),
    failure: LegalNoticeActions.legalNoticeFailure,
    wrongData: 'Wrong data received after legal notice api call',
    log: 'Legal OK',
  });

const STATEMENT_WRONG = 'Wrong data received after accesibility api call';

export const getAccesibility = (api: typeof AccesibilityApi) =>
  answerWith(AccesibilityActions.accesibilityFailure, function* () {
    const { data } = yield* call(api.getAccesibility);
    // The optional steps cover an empty list and a null entry, so both reach the check below as
    // undefined.
    const body = readList(data, STATEMENT_WRONG)[0]?.body;
    // An empty statement is a failure and not an absent page, so a statement fetched earlier stays
    // in the state.
    if (!body) throw new Error(STATEMENT_WRONG);
    infoLog('Accesibility OK');
    return AccesibilityActions.accesibilitySuccess({ body });
  });
