/*
 * Fetches exercises and spending centres, downloads documents, and lets home widgets wait for the
 * exercises. Records of the back end are given the names that the lists show, and those without an
 * id are dropped on the way. The download and widget sagas also read the store, to find out what
 * other requests are under way.
 */
import { put, type SagaGenerator, select, take } from 'typed-redux-saga';
import type { StoreState } from '../../../core/store/StoreState';
import { fetchPage } from '../../shared/answerWith';
import { fetchDocument } from '../../shared/downloads/downloadsWorkflows';
import type { EconomicApi, ExerciseRecord, SpendingCenter } from './EconomicApi';
import ConfigEconomicActions, { ConfigEconomicTypes, type EconomicExercise } from './economicSlice';

type Api = typeof EconomicApi;
type ActionFor<Name extends keyof typeof ConfigEconomicActions> = ReturnType<(typeof ConfigEconomicActions)[Name]>;

const WRONG_EXERCISES = 'Wrong data received after periods economic api call';

/**
 * Missing fields become empty strings, which the filter in getPeriodsEconomic then drops. Going
 * through String keeps a numeric 0, as "0" is truthy.
 */
const toExercise = ({ id_ejercicio, codigo_ejercicio }: ExerciseRecord): EconomicExercise => ({
  tid: String(id_ejercicio ?? ''),
  name: String(codigo_ejercicio ?? ''),
});

export const getPeriodsEconomic = (api: Api) =>
  fetchPage(api.getPeriodsEconomic, {
    success: (records) =>
      ConfigEconomicActions.availableExercisesSuccess(records.map(toExercise).filter(({ tid, name }) => tid && name)),
    failure: ConfigEconomicActions.availableExercisesFailure,
    wrongData: WRONG_EXERCISES,
    log: 'Periodos economicos OK',
  });

/**
 * "Library" with code 18.02 gives "Library  [18.02]" with two spaces; if one part is missing the
 * other stands alone, without spaces.
 */
const centerName = ({ nombre_centro_gasto: name, codigo_centro_gasto: code }: SpendingCenter) =>
  [name, code && `[${code}]`].filter(Boolean).join('  ');

export const getSpendingCenters = (api: Api, { search, page, periodId }: ActionFor<'spendingCentersRequest'>) =>
  fetchPage(() => api.getSpendingCenters(search, page, periodId), {
    success: (centers, hasMorePages) =>
      ConfigEconomicActions.spendingCentersSuccess(
        // Without its id nothing can be asked about a centre.
        centers
          .filter(({ id_centro_gasto }) => id_centro_gasto)
          .map((center) => ({ ...center, name: centerName(center) })),
        hasMorePages,
      ),
    failure: ConfigEconomicActions.spendingCentersFailure,
    wrongData: 'Wrong data received after spending centers api call',
  });

export function* economicDownload(api: Api, action: ActionFor<'economicDownloadRequest'>): SagaGenerator<void> {
  const { file } = action;
  // Any fileType other than "attachment", a missing one included, goes to the documents call.
  const download = file.fileType === 'attachment' ? api.downloadAttachments : api.downloadDocuments;
  yield* fetchDocument(action, file, () => download(file.id_archivo));
  // Has to be read after fetchDocument has finished: this download must be out of the asked list
  // by then, or it would count itself among the others.
  const { asked } = yield* select(({ downloads }: StoreState) => downloads);
  const hasOthers = asked.some(({ request }) => request.type === action.type);
  // With two downloads running, the first to end puts true and the second false, so the flag
  // doesn't drop too early.
  yield* put(ConfigEconomicActions.economicDownloadEnd(hasOthers));
}

/** The exercises for a home widget. Several widgets want them at once, and one request serves all. */
export function* getWidgetPeriods(): SagaGenerator<EconomicExercise[]> {
  const { periodsEconomic, loading } = yield* select(({ economic }: StoreState) => economic);
  // An empty list doesn't count as loaded, so the next widget asks again.
  if (periodsEconomic?.length) return periodsEconomic;
  // A widget that finds a request under way skips its own and waits for that answer with the rest.
  if (!loading) yield* put(ConfigEconomicActions.availableExercisesRequest());
  // Failure is awaited as well, or a widget would hang when the call goes wrong.
  yield* take([ConfigEconomicTypes.AVAILABLE_EXERCISES_SUCCESS, ConfigEconomicTypes.AVAILABLE_EXERCISES_FAILURE]);
  // The state is read again because either action may have ended the wait. After a failure it
  // holds null, which becomes an error for the caller, while an empty list is returned as it is.
  const exercises = yield* select(({ economic }: StoreState) => economic.periodsEconomic);
  if (!exercises) throw new Error(WRONG_EXERCISES);
  return exercises;
}
