/*
 * Answers the slice's request actions by calling the API and returning the success or failure
 * action to store. Plain paged lists go through fetchPage; answers that need the person's zone,
 * another shape or several calls are read inside answerWith, and saving goes through changeWith.
 * In these, an error thrown on the way ends in the failure action given as the first argument. The
 * home screen's workflow also shares the stored collectives with the one that loads them.
 */
import { all, call, put, select } from 'typed-redux-saga';
import { Refusal } from '../../core/api/failure';
import type { StoreState } from '../../core/store/StoreState';
import { DevicePreferences } from '../../platform/preferences';
import { answerWith, fetchPage, personsZone, readItems, readList } from '../shared/answerWith';
import { changeWith } from '../shared/changeWith';
import { type CollectiveRecord, toCollectives } from '../shared/rrhh/collectives';
import type { AbsenceExercise, AbsenceSummaryItem, AbsencesPermissionsApi } from './AbsencesPermissionsApi';
import AbsencesPermissionsActions, { type AbsenceWidgetRow } from './absencesPermissionsSlice';
import type { RrhhApi } from './RrhhApi';

type Api = typeof AbsencesPermissionsApi;
/**
 * Takes the action's type from its creator, so a change to what a creator returns shows up in the
 * workflow that reads it.
 */
type ActionFor<Name extends keyof typeof AbsencesPermissionsActions> = ReturnType<
  (typeof AbsencesPermissionsActions)[Name]
>;

const wrongData = (what: string) => `Wrong data received after absences${what} api call`;

export const getAbsencesPermissions = (api: Api, { page }: ActionFor<'absencesPermissionsRequest'>) =>
  fetchPage(() => api.getSummary(page), {
    success: AbsencesPermissionsActions.absencesPermissionsSuccess,
    failure: AbsencesPermissionsActions.absencesPermissionsFailure,
    wrongData: wrongData(' and permissions'),
    log: 'Ausencias y permisos OK',
  });

export const getCollectives = (api: typeof RrhhApi) =>
  fetchPage<CollectiveRecord>(() => api.getCollectives(), {
    success: (records) => AbsencesPermissionsActions.collectivesSuccess(toCollectives(records)),
    failure: AbsencesPermissionsActions.collectivesFailure,
    wrongData: wrongData(' collectives'),
    log: 'Colectivo de rrhh OK',
  });

export const getAbsenceTypes = (api: Api, { collective, page }: ActionFor<'absenceTypesRequest'>) =>
  fetchPage(() => api.getTypes(page, collective), {
    success: AbsencesPermissionsActions.absenceTypesSuccess,
    failure: AbsencesPermissionsActions.absenceTypesFailure,
    wrongData: wrongData(' and permissions types'),
  });

export const getAbsencesPermissionsFilteredData = (
  api: Api,
  { filters, page }: ActionFor<'absencesPermissionsFilteredDataRequest'>,
) =>
  answerWith(AbsencesPermissionsActions.absencesPermissionsFilteredDataFailure, function* () {
    // The zone turns the two days into instants that take in the whole of the last day: in Madrid,
    // 2025-03-30 alone runs from 2025-03-29T23:00:00Z to 2025-03-30T21:59:59Z.
    const { data } = yield* call(api.getFilteredData, filters, page, yield* personsZone());
    const requests = readList(data?.solicitudes, wrongData(' and permissions filtered data'));
    // A missing or null flag counts as no more pages.
    return AbsencesPermissionsActions.absencesPermissionsFilteredDataSuccess(requests, Boolean(data.hasMorePages));
  });

export const getAbsencePeriods = (api: Api, { collective, absenceType }: ActionFor<'absencePeriodsRequest'>) =>
  fetchPage<AbsenceExercise>(() => api.getPeriods(collective, absenceType), {
    // Rows without a year are dropped. Years may be text or numbers, so they are compared as
    // numbers: "2024" and 2025 give 2025, "2024". The code keeps the type it came with, and the
    // chip's name is text.
    success: (exercises) =>
      AbsencesPermissionsActions.absencePeriodsSuccess(
        exercises
          .flatMap(({ ejercicio }) => (ejercicio ? [{ tid: ejercicio, name: String(ejercicio) }] : []))
          .sort((one, other) => Number(other.tid) - Number(one.tid)),
      ),
    failure: AbsencesPermissionsActions.absencePeriodsFailure,
    wrongData: wrongData(' and permissions periods'),
  });

export const getAbsencesTypeSummary = (api: Api, { collective, absenceType }: ActionFor<'absenceTypeSummaryRequest'>) =>
  answerWith(AbsencesPermissionsActions.absenceTypeSummaryFailure, function* () {
    // Asking for one collective and one type narrows the summary, so the first item and its first
    // collective are the ones read below.
    const { data } = yield* call(api.getSummary, 0, collective, absenceType);
    const [type] = readItems<AbsenceSummaryItem>(data, wrongData(' and permissions type summary'));
    // An answer without a type or a collective leaves undefined for readList to judge, instead of
    // breaking on a property.
    const exercises = type?.colectivos?.[0]?.ejercicios;
    return AbsencesPermissionsActions.absenceTypeSummarySuccess(
      readList(exercises, wrongData(' and permissions type summary')),
    );
  });

/** Free days count as none; without a number the person has to count them. */
export const getAbsenceDurationDays = (api: Api, { days }: ActionFor<'absenceDurationDaysRequest'>) =>
  answerWith(AbsencesPermissionsActions.absenceDurationDaysFailure, function* () {
    const { data } = yield* call(api.getDurationDays, days, yield* personsZone());
    // Checks the type, not whether the value is truthy, because 0 is a valid count that has to
    // pass.
    if (typeof data?.numero !== 'number') throw new Error(wrongData(' and permissions duration days'));
    return AbsencesPermissionsActions.absenceDurationDaysSuccess([String(data.numero)]);
  });

/** One row for each year of each type. */
const toWidgetRows = (items: AbsenceSummaryItem[]): AbsenceWidgetRow[] =>
  items.flatMap(({ id_ausencia, nombre_ausencia, colectivos }) => {
    const [collective] = colectivos ?? [];
    if (!collective) return [];
    // A year without counts still gives a row, as spreading undefined adds nothing. Only the first
    // entry of resumen is used.
    return (collective.ejercicios ?? []).map(({ ejercicio, resumen }) => ({
      ...{ id_ausencia, nombre_ausencia, ejercicio, collective },
      ...resumen?.[0],
    }));
  });

export const getAbsencesWidget = (api: Api, rrhhApi: typeof RrhhApi) =>
  answerWith(AbsencesPermissionsActions.widgetDataFailure, function* () {
    const { newPage: known } = yield* select(({ absencesPermissions }: StoreState) => absencesPermissions.collectives);
    let collectives = known ?? [];
    // An empty stored list is asked for again, just like one that hasn't been loaded.
    if (collectives.length === 0) {
      const { data } = yield* call(rrhhApi.getCollectives);
      collectives = toCollectives(readItems<CollectiveRecord>(data, wrongData(' collectives')));
      // Stored before the summaries are fetched, so the collectives are kept even if one of those
      // calls fails.
      yield* put(AbsencesPermissionsActions.collectivesSuccess(collectives));
    }
    // The summaries are fetched side by side and come back in the order of the collectives. One
    // that fails makes the whole widget fail, so no group goes missing unnoticed.
    const groups = yield* all(
      collectives.map(({ tid, name }) =>
        call(async () => {
          // Only page 0 is read, so the widget shows what the first page of each collective holds.
          const { data } = await api.getSummary(0, tid);
          return { name, absences: toWidgetRows(readItems(data, wrongData(' and permissions'))) };
        }),
      ),
    );
    // If no group is left, this is still a success with an empty list, which tells no leave from a
    // failure.
    return AbsencesPermissionsActions.widgetDataSuccess(groups.filter(({ absences }) => absences.length > 0));
  });

export const requestSaveAbsence = (api: Api, { form }: ActionFor<'absencesPermissionsSaveRequest'>) =>
  changeWith(AbsencesPermissionsActions.absencesPermissionsSaveFailure, function* () {
    // The identity is kept on the device, not in the form; save accepts null for it.
    const person = yield* call(DevicePreferences.getItem, 'user_identity');
    const { data } = yield* call(api.save, person, form, yield* personsZone());
    // Anything but a true success is a refusal, a missing flag included. It is thrown as a Refusal
    // so that it can be told from a lost answer, which raises the change count.
    if (data?.success !== true) throw new Refusal(data);
    return AbsencesPermissionsActions.absencesPermissionsSaveSuccess(data.message);
  });
