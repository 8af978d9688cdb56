/*
 * Turns each request for marks, periods or a review into calls to the back end and then into a
 * success or failure action. The API comes in as an argument, and the helpers around each workflow
 * are given the action for failures, so the code inside just throws when an answer is no good. The
 * screen and the widget read their marks through the same function, and so agree on what counts as
 * a valid answer.
 */
import { call } from 'typed-redux-saga';
import { Refusal } from '../../core/api/failure';
import { infoLog } from '../../core/logs';
import { DevicePreferences } from '../../platform/preferences';
import type { PeriodRecord } from '../shared/academic/AcademicApi';
import { fetchWidgetPlans, toPeriods } from '../shared/academic/academicWorkflows';
import { answerWith, fetchPage, type PagedResponse, readItems } from '../shared/answerWith';
import { changeWith } from '../shared/changeWith';
import type { MarksApi, PeriodMarks } from './MarksApi';
import MarksActions from './marksSlice';

type Api = typeof MarksApi;
/**
 * Derived from the action creators, so a change to the arguments of a request shows up here as a
 * type error.
 */
type ActionFor<Name extends keyof typeof MarksActions> = ReturnType<(typeof MarksActions)[Name]>;

export const getMarksPeriods = (api: Api, { programCode }: ActionFor<'marksPeriodsRequest'>) =>
  fetchPage<PeriodRecord>(() => api.getMarksPeriodsApi(programCode), {
    success: (records) => MarksActions.marksPeriodsSuccess(toPeriods(records)),
    failure: MarksActions.marksPeriodsFailure,
    wrongData: 'Wrong data received after marks periods api call',
  });

/** A period without marks has a record without subjects; no record at all is a failure. */
function readMarks(data: PagedResponse<PeriodMarks>) {
  const wrongData = 'Wrong data received after marks api call';
  // Just the first record is used; further ones are ignored.
  const [marks] = readItems(data, wrongData);
  if (!marks) throw new Error(wrongData);
  return { ...marks, asignaturas: marks.asignaturas ?? [] };
}

export const getMarks = (api: Api, { programCode, academicPeriod, page }: ActionFor<'marksRequest'>) =>
  answerWith(MarksActions.marksFailure, function* () {
    const { data } = yield* call(api.getMarksApi, programCode, academicPeriod, page);
    const marks = readMarks(data);
    infoLog('Notas OK');
    // An answer that doesn't mention further pages is taken as the last one.
    return MarksActions.marksSuccess(marks, Boolean(data.hasMore));
  });

export const getWidgetMarks = (api: Api) =>
  answerWith(MarksActions.widgetMarksFailure, function* () {
    // Called with a plan and the period to show for it. A plan whose marks can't be read is left
    // out as long as another one succeeds.
    const subjects = yield* fetchWidgetPlans(api.getMarksPeriodsApi, async ({ codigo_programa }, period) => {
      const { data } = await api.getMarksApi(codigo_programa, period);
      // The subjects of all plans end up in one list, so each carries its plan's code: a press on
      // its card has to open the right plan.
      return readMarks(data).asignaturas.map((subject) => ({ ...subject, studyPlanCode: codigo_programa }));
    });
    return MarksActions.widgetMarksSuccess(subjects);
  });

export const requestRevision = (api: Api, { recordLineCode }: ActionFor<'requestRevisionRequest'>) =>
  changeWith(MarksActions.requestRevisionFailure, function* () {
    const userName = yield* call(DevicePreferences.getItem, 'preferred_username');
    const { data } = yield* call(api.requestRevision, userName, recordLineCode);
    // The message is the confirmation. An answer without one, or with an empty one, is a refusal,
    // even though the call itself went through.
    if (!data?.mensaje) throw new Refusal(data);
    return MarksActions.requestRevisionSuccess(data.mensaje);
  });
