/*
 * Runs the economic feature through openFeatures with canned answers per path and checks the state
 * and the calls that result. The answers object can be changed between two requests, which is how
 * a failure or a pending call follows a success within one test.
 */
import * as files from '../../../platform/files';
import { openFeatures } from '../../../testing/openFeatures';
import { downloads } from '../../shared/downloads';
import ConfigEconomicActions from './economicSlice';
import { economic } from './index';

// Jest lifts this above the imports, so the feature gets the mocked file functions too.
jest.mock('../../../platform/files');

const EXERCISES = '/ec/budgets/availableexercises';
const CENTERS = '/ec/budgets/expensecenters';
const ATTACHMENT = '/ec/utilities/attachmentutility';
const DOCUMENT = '/ec/utilities/documentutility';

const { availableExercisesRequest, spendingCentersRequest, economicDownloadRequest } = ConfigEconomicActions;

test('exercises are known by their texts, and none is left after a failure', async () => {
  // Only the first record has both an id and a code. The empty one and the one without an id must
  // be dropped, and the numbers must come out as strings.
  const { ask, answers } = await openFeatures([economic], {
    [EXERCISES]: { items: [{ codigo_ejercicio: 22, id_ejercicio: 7 }, {}, { codigo_ejercicio: 21 }] },
  });
  expect((await ask(availableExercisesRequest())).economic.periodsEconomic).toEqual([{ name: '22', tid: '7' }]);
  // A bare string is no page of items, so it stands for a failed answer. The exercises loaded
  // before have to give way to null.
  answers[EXERCISES] = 'busy';
  expect((await ask(availableExercisesRequest())).economic).toMatchObject({
    periodsEconomic: null,
    loading: false,
    isExercisesServiceError: true,
  });
});

test('the centres of another exercise never stand for those that are asked for', async () => {
  // The empty centre has no id and must not reach the list.
  const { ask, answers, calls } = await openFeatures([economic], {
    [CENTERS]: { items: [{ id_centro_gasto: 3, nombre_centro_gasto: 'Library', codigo_centro_gasto: '18.02' }, {}] },
  });
  const { spendingCenters } = (await ask(spendingCentersRequest('', '7'))).economic;
  expect(spendingCenters?.map(({ name }) => name)).toEqual(['Library  [18.02]']);
  // The page was left out and becomes 0, and the blank search is sent as undefined rather than as
  // an empty text.
  expect(calls[0]?.queryParams).toEqual({ language: 'en', exercise_id: '[7]', query_string: undefined, page: 0 });

  // This promise never settles, so the state seen next is the one that the request alone has left.
  answers[CENTERS] = () => new Promise(() => undefined);
  // The same exercise keeps the very same array while a search is pending; another exercise clears
  // it at once.
  expect((await ask(spendingCentersRequest('lib', '7', 1))).economic.spendingCenters).toBe(spendingCenters);
  expect((await ask(spendingCentersRequest(undefined, '6'))).economic.spendingCenters).toBeNull();
});

test('a document comes from where its kind is kept, and opens or is told as missing', async () => {
  jest.mocked(files.downloadFolder).mockResolvedValue('/downloads');
  jest.mocked(files.fileExists).mockResolvedValue(false);
  const { ask, calls } = await openFeatures([economic, downloads], { [DOCUMENT]: 'JVBERi0x', [ATTACHMENT]: '' });
  const file = { id_archivo: 5, nombre: 'Ticket', content_type: 'application/pdf' };
  // Without a fileType the file is taken for one made by the back end.
  let state = await ask(economicDownloadRequest(file));
  expect(calls[0]).toMatchObject({ path: DOCUMENT, queryParams: { file_id: 5 } });
  expect(files.openFile).toHaveBeenCalledWith(expect.stringMatching(/Ticket\.pdf$/), 'application/pdf');
  expect([state.economic.loadingDownload, state.downloads.isFileServiceError]).toEqual([false, false]);

  // Only the fileType differs, so the changed path can come from nothing else.
  state = await ask(economicDownloadRequest({ ...file, fileType: 'attachment' }));
  expect(calls[1]?.path).toBe(ATTACHMENT);
  expect([state.economic.loadingDownload, state.downloads.isFileServiceError]).toEqual([false, true]);
});
