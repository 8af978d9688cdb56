/*
 * Answers the requests of the attendance slice: each workflow calls the API, checks the shape of
 * the answer and returns the success action, while whatever is thrown on the way ends in the
 * failure action. Reading goes through fetchPage and answerWith, saving through changeWith. The
 * slice has already handled the request when a workflow runs, so a failure only has to report
 * itself.
 */
import { call } from 'typed-redux-saga';
import type { ApiResponse } from '../../core/api/API';
import { Refusal } from '../../core/api/failure';
import { t } from '../../core/i18n/Translator';
import {
  answerWith,
  fetchAllPages,
  fetchPage,
  type PagedResponse,
  personsZone,
  readItems,
  readPage,
} from '../shared/answerWith';
import { changeWith, isEmptyAnswer } from '../shared/changeWith';
import type { AssistControlApi, AttendanceDateRange, AttendanceGroup } from './AssistControlApi';
import AssistControlActions from './assistControlSlice';

type Api = typeof AssistControlApi;
/**
 * Takes the type of an action from its creator, so a changed payload shows up here as a type
 * error.
 */
type ActionFor<Name extends keyof typeof AssistControlActions> = ReturnType<(typeof AssistControlActions)[Name]>;

const WRONG_GROUP = 'Wrong data received after assist control groups api call';
const WRONG_DATES = 'Wrong data received after assist control dates api call';

export const getAssistControlSubjects = (api: Api, { periodId, page }: ActionFor<'assistControlSubjectsRequest'>) =>
  fetchPage(() => api.getSubjects(periodId, page), {
    success: AssistControlActions.assistControlSubjectsSuccess,
    failure: AssistControlActions.assistControlSubjectsFailure,
    wrongData: 'Wrong data received after assist control subjects api call',
    log: 'Control de asistencia OK',
  });

/** Only the first record of a page is about the group: whoever is in another one would be saved with it. */
const withoutOthers = ({ data, headers }: ApiResponse<PagedResponse<AttendanceGroup>>) => ({
  data: { ...data, items: Array.isArray(data?.items) ? data.items.slice(0, 1) : null },
  headers,
});

/** Each page is the group with some of its students. */
const joinPages = (pages: readonly AttendanceGroup[]): AttendanceGroup => ({
  ...pages[0],
  alumnos: pages.flatMap(({ alumnos }) => alumnos ?? []),
});

/**
 * With a page, that page alone is loaded; without one, all pages are joined into the whole group.
 */
export const getAssistControlGroups = (api: Api, { question, page }: ActionFor<'assistControlGroupRequest'>) =>
  answerWith(AssistControlActions.assistControlGroupFailure, function* () {
    const zone = yield* personsZone();
    // Compared with undefined because 0 is a valid page.
    if (page !== undefined) {
      const { data } = yield* call(api.getGroupData, question, page, zone);
      const { list, hasMorePages } = readPage<AttendanceGroup>(data, WRONG_GROUP);
      // As in withoutOthers, only the first record counts; a page without one is a failure.
      if (!list[0]) throw new Error(WRONG_GROUP);
      return AssistControlActions.assistControlGroupSuccess(list[0], hasMorePages);
    }
    // Other records are cut off before the pages are joined, and the first pages are passed on as
    // a part so that students can show before the rest has come.
    const pages = yield* fetchAllPages<AttendanceGroup>(
      (next) => api.getGroupData(question, next, zone).then(withoutOthers),
      WRONG_GROUP,
      (first) => AssistControlActions.assistControlGroupPart(joinPages(first)),
    );
    // Nobody is called as was sought; without a search a group always has its record.
    if (pages.length === 0 && !question.search) throw new Error(WRONG_GROUP);
    // When a search finds nobody this is just an empty alumnos; the slice lays it over the group
    // it holds, so name and closing state stay.
    return AssistControlActions.assistControlGroupSuccess(joinPages(pages), false);
  });

export const getAssistControlDates = (api: Api, { group }: ActionFor<'assistControlDatesRequest'>) =>
  answerWith(AssistControlActions.assistControlDatesFailure, function* () {
    const { data } = yield* call(api.getAvailableDates, group);
    const [dates] = readItems<AttendanceDateRange>(data, WRONG_DATES);
    // An empty list of dates is an error too, since the slice would otherwise have no range to
    // store.
    if (!dates) throw new Error(WRONG_DATES);
    return AssistControlActions.assistControlDatesSuccess(dates);
  });

export const updateAssistControlAssistance = (
  api: Api,
  { students, question, isOutdated }: ActionFor<'assistControlUpdateStudentsRequest'>,
) =>
  changeWith(
    (words) => AssistControlActions.assistControlUpdateStudentsFailure(question, words),
    function* () {
      // Thrown before the call, so nothing is posted. The slice has moved the marks to sent by
      // then and keeps them there after the failure.
      if (isOutdated) throw new Refusal({ message: t('service_error_description') });
      const { data } = yield* call(api.updateAssistance, students, question, yield* personsZone());
      // An answer with content counts as a failed save, even if the call itself went through.
      if (!isEmptyAnswer(data)) throw new Error('Error received in assistance update api call');
      return AssistControlActions.assistControlUpdateStudentsSuccess(students, question);
    },
  );
