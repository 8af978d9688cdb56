/*
 * Fetches degrees and certificate pictures and turns each outcome into an action of the slice. The
 * list of the screen and that of the widget both go through fetchDegrees, which sorts them and
 * renews the push topics. Errors thrown inside answerWith end as the failure action passed to it,
 * while a refusal with 401 travels on as undefined and ends as an empty success.
 */
import type { SagaGenerator } from 'typed-redux-saga';
import type { ApiResponse } from '../../core/api/API';
import { failureStatus } from '../../core/api/failure';
import { infoLog, serviceErrorLog } from '../../core/logs';
import { TopicPrefixes } from '../../core/notifications/NotificationsApi';
import { renewTopics } from '../../core/notifications/renewTopics';
import { withDokaroToken } from '../../core/user/withDokaroToken';
import type { TagItem } from '../../ui/chips/tagItem';
import { answerWith, readList } from '../shared/answerWith';
import type { DegreeRecord, DegreesApi } from './DegreesApi';
import DegreesActions from './degreesSlice';

type Api = typeof DegreesApi;

const { dk } = TopicPrefixes;

/** The answer of the Dokaro service. Whom it refuses with a new token as well has nothing there, and that is no failure. */
function* askDokaro<Data>(
  send: (token: string | null | undefined) => Promise<ApiResponse<Data>>,
): SagaGenerator<ApiResponse<Data> | undefined> {
  try {
    // The yield* has to stay inside the try: if the generator were returned unrun, its errors
    // would pass by the catch.
    return yield* withDokaroToken(send);
  } catch (error) {
    // Anything but 401 goes on to answerWith, which reports it as a failure.
    if (failureStatus(error) !== 401) throw error;
    serviceErrorLog(error);
    return undefined;
  }
}

/**
 * An empty string sorts before any date, so degrees without one end up last.
 */
const issueDate = ({ fecha_expedicion }: DegreeRecord) => fecha_expedicion ?? '';
/**
 * Compares the dates as text, which works while they begin with the year. For '2019-07-15' against
 * '2022-03-08' it gives 1 - 0 = 1, so the later one moves ahead; equal dates give 0 and keep their
 * order.
 */
const newestFirst = (one: DegreeRecord, other: DegreeRecord) =>
  Number(issueDate(one) < issueDate(other)) - Number(issueDate(one) > issueDate(other));

/** The person's degrees, for which the push topics are made anew. */
function* fetchDegrees(api: Api, wrongData: string): SagaGenerator<DegreeRecord[] | undefined> {
  const answer = yield* askDokaro(api.getDegrees);
  if (!answer) return undefined;
  const degrees = readList<DegreeRecord>(answer.data.titulos, wrongData).sort(newestFirst);
  // A refused person has returned by now, so their topics are left alone. A code that is not a
  // string is passed as undefined and yields no topic.
  yield* renewTopics(
    [dk],
    degrees.map(({ cod_titulacion: code }) => [dk, typeof code === 'string' ? code : undefined]),
  );
  return degrees;
}

function getDegreeTypes(degrees: readonly DegreeRecord[]): TagItem<string>[] {
  // The set drops repeats and keeps the order of first appearance, so the chips follow the sorted
  // degrees.
  const types = new Set(degrees.map(({ tipo_documento }) => tipo_documento ?? '').filter(Boolean));
  return [...types].map((type) => ({ tid: type, name: type }));
}

export const getDegrees = (api: Api) =>
  answerWith(DegreesActions.degreesFailure, function* () {
    const degrees = yield* fetchDegrees(api, 'Wrong data received after degrees api call');
    // Null rather than [] for the types lets the screen ask again at its next focus.
    if (!degrees) return DegreesActions.degreesSuccess([], null);
    infoLog('Grados OK');
    return DegreesActions.degreesSuccess(degrees, getDegreeTypes(degrees));
  });

export const getWidgetDegrees = (api: Api) =>
  answerWith(DegreesActions.widgetDegreesFailure, function* () {
    const degrees = yield* fetchDegrees(api, 'Wrong data received after degrees widget api call');
    return DegreesActions.widgetDegreesSuccess(degrees ?? []);
  });

export const getTitleImage = (api: Api, { id }: ReturnType<typeof DegreesActions.titleImageRequest>) =>
  answerWith(DegreesActions.titleImageFailure, function* () {
    const answer = yield* askDokaro((token) => api.getTitleImage(token, id));
    if (!answer) return DegreesActions.titleImageSuccess(null);
    // An empty string is refused as well, so a success holds either a non-empty string or the null
    // of a refusal.
    if (!answer.data || typeof answer.data !== 'string') {
      throw new Error('Wrong data received after degrees signed title api call');
    }
    return DegreesActions.titleImageSuccess(answer.data);
  });
