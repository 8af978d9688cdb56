/*
 * Runs the feature's real slices and workflows against canned answers, and checks the state that
 * is left. The tables pin down where the pages differ: what counts as published, and whether an
 * unpublished page is null or an error. The last test covers a second request on a store that
 * already holds pages.
 */
import type { Action } from '../../core/store/action';
import { openFeatures } from '../../testing/openFeatures';
import { universityPages } from '.';
import {
  AcademicOfferActions,
  AccesibilityActions,
  CalendarActions,
  LegalNoticeActions,
  UniversityActions,
} from './universityPagesSlices';

const body = '<p>Hello</p>';
const link = 'https://campus.example';
const files = [{ name: 'Exams', file_pdf: 'https://campus.example/exams.pdf' }];

/**
 * Opens the feature anew for each request, so no case sees the state of another.
 */
const ask = async (request: Action, answers: Record<string, unknown>) =>
  (await openFeatures([universityPages], answers)).ask(request);

const isNone = { loading: false, isServiceError: false };
const hasFailed = { loading: false, isServiceError: true };

// A picture doesn't make a page: without body or video the result is null, and no error. An answer
// that isn't a list is an error.
test.each([
  ['with a video alone', [{ corporate_video_link: link }], { university: { corporate_video_link: link } }],
  ['with a picture alone', [{ image: link }], { university: null, ...isNone }],
  ['that is missing', [], { university: null, ...isNone }],
  ['in a wrong answer', '<html>', hasFailed],
])('my university: a page %s', async (_name, page, changes) => {
  const { university } = await ask(UniversityActions.universityRequest(), { '/cms/myuniversity': page });
  expect(university).toMatchObject(changes);
});

// The last two columns are the expected calendar and academic offer. The same answers part them:
// without files the calendar is null while the offer stays with an empty list, and a page with
// nothing but a title is null for the calendar but a failure for the offer.
test.each([
  ['with files', [{ link }], files, { calendar: { link, files } }, { academicOffer: { link, files } }],
  ['without files', [{ body }], [], { calendar: null, ...isNone }, { academicOffer: { body, files: [] } }],
  ['that is empty', [{ title: 'Soon' }], files, { calendar: null, ...isNone }, hasFailed],
  ['that is missing', [], undefined, { calendar: null, ...isNone }, hasFailed],
  ['whose files fail', [{ body }], new Error('No answer'), hasFailed, hasFailed],
])('calendar and academic offer: a page %s', async (_name, page, pageFiles, calendar, academicOffer) => {
  // Spreading undefined adds nothing, so the case of the missing page has no answer for the files
  // at all.
  const answers = {
    '/cms/calendar': page,
    '/cms/academicoffer': page,
    ...(pageFiles && { '/cms/calendar/file': pageFiles, '/cms/academicoffer/file': pageFiles }),
  };
  expect((await ask(CalendarActions.calendarRequest(), answers)).calendar).toMatchObject(calendar);
  const state = await ask(AcademicOfferActions.academicOfferRequest(), answers);
  expect(state.academicOffer).toMatchObject(academicOffer);
});

test('a page stays while the next answer is on its way, and when it fails', async () => {
  const {
    ask: request,
    answers,
    store,
  } = await openFeatures([universityPages], {
    '/cms/legal': [{ body }],
    '/cms/accessibility/cms': [{ title: 'Statement', body }],
  });
  await request(LegalNoticeActions.legalNoticeRequest());
  await request(AccesibilityActions.accesibilityRequest());
  // Changes the answers of the store that is already open, so the second round of requests meets a
  // failure and an empty statement.
  answers['/cms/legal'] = new Error('No answer');
  answers['/cms/accessibility/cms'] = [{ body: '' }];
  // Dispatched without waiting, to look at the state between request and answer: the old page is
  // still there with `loading` true.
  store.dispatch(LegalNoticeActions.legalNoticeRequest());
  expect(store.getState().legalNotice).toEqual({ legalNotice: { body }, loading: true, isServiceError: false });
  const { accesibility, legalNotice } = await request(AccesibilityActions.accesibilityRequest());
  expect(legalNotice).toEqual({ legalNotice: { body }, ...hasFailed });
  // The title 'Statement' is gone because the workflow stores the body alone. The empty second
  // statement counts as a failure and leaves the first in place.
  expect(accesibility).toEqual({ accesibilityData: { body }, ...hasFailed });
});
