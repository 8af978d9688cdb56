/*
 * Carries out the requests of the feature against the API and turns each result into a success or
 * failure action for the slice. Loading takes the person's zone where days matter, fetches one
 * page or all of them, and checks the shape of the data. Adding, editing and deleting share one
 * path, which accepts nothing but an explicit success from the back end.
 */
import { call, type SagaGenerator } from 'typed-redux-saga';
import type { ApiResponse } from '../../core/api/API';
import { isRecord, Refusal } from '../../core/api/failure';
import { DAY_FORMAT } from '../../core/dayjs';
import type { Action } from '../../core/store/action';
import { inZone, type ZoneName } from '../../core/zoneDates';
import { answerWith, fetchAllPages, fetchPage, personsZone } from '../shared/answerWith';
import { changeWith } from '../shared/changeWith';
import type { Marking, MarkingsApi, MarkingType } from './MarkingsApi';
import MarkingsActions, { type MarkingDay } from './markingsSlice';

type Api = typeof MarkingsApi;
type ActionFor<Name extends keyof typeof MarkingsActions> = ReturnType<(typeof MarkingsActions)[Name]>;

/** The days in the order of their first marking. */
export function parseSummaryMarkings(markings: readonly Marking[], zone: ZoneName): MarkingDay[] {
  // A Map keeps its keys in the order they were first set, so the days come out in that order, and
  // markings of one day join even when they aren't next to each other.
  const days = new Map<string, Marking[]>();
  for (const marking of markings) {
    // A marking whose instant yields no date isn't lost but goes under the day ''.
    const date = inZone(marking.fecha_marcaje, zone)?.format(DAY_FORMAT) ?? '';
    days.set(date, [...(days.get(date) ?? []), marking]);
  }
  return Array.from(days, ([date, ofDay]) => ({ date, markings: ofDay }));
}

/**
 * `request` itself must go into the answer, never a copy: the slice compares it by identity with
 * the last one sent, and would drop the answer to a copy.
 */
export function* getMarkings(api: Api, request: ActionFor<'markingsRequest'>) {
  const { startDate, endDate, page } = request;
  const zone = yield* personsZone();
  yield* fetchPage<Marking>(() => api.getMarkings(page, startDate, endDate, zone), {
    success: (markings, hasMorePages) =>
      MarkingsActions.markingsSuccess(request, parseSummaryMarkings(markings, zone), hasMorePages),
    failure: (error) => MarkingsActions.markingsFailure(request, error),
    wrongData: 'Wrong data received after markings api call',
    log: 'Marcajes OK',
  });
}

export const getMarkingsSummary = (api: Api, { startDate, endDate }: ActionFor<'markingsSummaryRequest'>) =>
  answerWith(MarkingsActions.markingsSummaryFailure, function* () {
    const zone = yield* personsZone();
    const { data } = yield* call(api.getSummary, startDate, endDate, zone);
    if (!isRecord(data)) throw new Error('Wrong data received after markings summary api call');
    // The rows are wrapped in a single record. No rows give an empty array, which the state tells
    // apart from null, a summary that hasn't come.
    const summary = data.items ?? [];
    return MarkingsActions.markingsSummarySuccess(summary.length > 0 ? [{ summary }] : []);
  });

export const getMarkingTypes = (api: Api) =>
  answerWith(MarkingsActions.markingTypesFailure, function* () {
    return MarkingsActions.markingTypesSuccess(
      yield* fetchAllPages<MarkingType>(api.getMarkingTypes, 'Wrong data received after marking types api call'),
    );
  });

/**
 * The common path of the three changes. A failure with words is a refusal, while the slice treats
 * one without words as a change that may have been recorded.
 */
const change = (
  request: () => ReturnType<Api['addMarking']>,
  success: () => Action,
  failure: (words?: string) => Action,
): SagaGenerator<void> =>
  changeWith(failure, function* () {
    const { data }: ApiResponse<unknown> = yield* call(request);
    // A body without `success: true` is a refusal, even if the call itself went through.
    if (!isRecord(data) || data.success !== true) throw new Refusal(data);
    return success();
  });

export const addMarking = (api: Api, { date, markingType }: ActionFor<'markingsAddRequest'>) =>
  change(
    () => api.addMarking(date, markingType),
    MarkingsActions.markingsAddSuccess,
    MarkingsActions.markingsAddFailure,
  );

/**
 * `originalDate` is the instant before the edit and tells which marking is meant.
 */
export const editMarking = (api: Api, { originalDate, editDate, editType }: ActionFor<'markingsEditRequest'>) =>
  change(
    () => api.editMarking(originalDate, editDate, editType),
    MarkingsActions.markingsEditSuccess,
    MarkingsActions.markingsEditFailure,
  );

export const deleteMarking = (api: Api, { date }: ActionFor<'markingsDeleteRequest'>) =>
  change(() => api.deleteMarking(date), MarkingsActions.markingsDeleteSuccess, MarkingsActions.markingsDeleteFailure);
