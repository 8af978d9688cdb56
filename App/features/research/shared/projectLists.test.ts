/*
 * Tests the contracts, milestones and funds of projects: what their lists and home widgets ask
 * for, how a change to a milestone file is judged, and which answers count as an economic report.
 * The three features share one store in each test. Calls are recorded there and answers are looked
 * up by path, so a test can swap an answer between two requests.
 */
import { removeEmptyKeys } from '../../../core/api/API';
import { sendChange } from '../../../core/store/changes';
import { openFeatures } from '../../../testing/openFeatures';
import { contracts } from '../contracts';
import ContractsGrantsActions from '../contracts/contractsGrantsSlice';
import { situationFunds } from '../funds';
import SituationFundsActions from '../funds/situationFundsSlice';
import { milestones } from '../milestones';
import MilestonesActions from '../milestones/milestonesSlice';

const features = [contracts, milestones, situationFunds];
const project = { codigo_proyecto: 'P01', nombre_proyecto: 'Meadows' };

// Each row has a path, the request of the list, the request of the widget and the query expected
// from the list. The funds are asked for page 2 like the others, but send just the project code.
test.each([
  [
    '/inv/researchers/contractsscholarships',
    ContractsGrantsActions.contractsGrantsRequest(project, 2),
    ContractsGrantsActions.contractsGrantsWidgetRequest(),
    { project_code: 'P01', page: 2, query_string: 'sea' },
  ],
  [
    '/inv/researchers/projectmilestones',
    MilestonesActions.milestonesRequest(project, 2),
    MilestonesActions.milestonesWidgetRequest(),
    { project_code: 'P01', page: 2, query_string: 'sea' },
  ],
  [
    '/inv/researchers/economicsituation',
    SituationFundsActions.situationFundsRequest(project, 2),
    SituationFundsActions.situationFundsWidgetRequest(),
    { project_code: 'P01' },
  ],
])('%s is narrowed for the list, and not for the home screen', async (path, request, widgetRequest, query) => {
  const { ask, calls } = await openFeatures(features, { [path]: { items: [] } });
  // Both searches are set for every row. They must reach the list they belong to, and neither the
  // funds nor any widget.
  await ask(ContractsGrantsActions.setContractsGrantsSearch('sea'));
  await ask(MilestonesActions.setMilestonesSearch('sea'));
  await ask(request);
  await ask(widgetRequest);
  // The language depends on the surroundings of the test, so any text will do.
  const language = expect.any(String);
  // The list comes first and the widget second. The widget asks for page 0 without project or
  // search, even though a search is set.
  expect(calls.map(({ queryParams }) => removeEmptyKeys(queryParams ?? {}))).toEqual([
    { language, ...query },
    { language, page: 0 },
  ]);
});

test('a file is changed only when the back end says so, and the lists ask anew unless it was turned down', async () => {
  const path = '/inv/researchers/milestonesupload';
  const { answers, calls, store } = await openFeatures(features, { [path]: { success: true, message: 'Closed' } });
  const file = { name: 'a.pdf', type: 'application/pdf', content: 'QQ==', description: 'Report' };
  // Turns the callback of a change into a promise of three values: whether it succeeded, the
  // message or false if the answer has none, and the change count at that moment.
  const send = (request: Parameters<typeof sendChange>[1]) =>
    new Promise((resolve) => {
      sendChange(store.dispatch, request, (answer, hasSucceeded) =>
        resolve([hasSucceeded, 'message' in answer && answer.message, store.getState().milestones.changeCount]),
      );
    });
  const replace = () => send(MilestonesActions.milestonesUploadFileRequest(file, 'P01', 'H1', 'F-1'));
  // The answer says success, but the flag that counts for this path is spelled "sucess". Without
  // it the change is taken as turned down, and the count stays at 0.
  expect(await replace()).toEqual([false, 'Closed', 0]);
  answers[path] = { sucess: true, message: 'Replaced' };
  expect(await replace()).toEqual([true, 'Replaced', 1]);
  answers[path] = new Error('Network error');
  // A failed request is not a refusal, so the count still rises from 1 to 2 and the lists ask
  // anew, although the change is not reported as successful.
  expect(await send(MilestonesActions.milestonesDeleteFileRequest('P01', 'H1', 'F-1'))).toEqual([false, false, 2]);

  // Replacing and deleting name the file by the same three codes and differ in the method.
  const key = { project_code: 'P01', milestone_code: 'H1', file_code: 'F-1' };
  expect(calls.map(({ method, queryParams }) => [method, queryParams])).toMatchObject([
    ['post', key],
    ['post', key],
    ['del', key],
  ]);
  // The file name is sent twice, also as the code of the file, and the description serves as the
  // reason too.
  expect(calls[0]?.body).toEqual({
    nombre_fichero: 'a.pdf',
    codigo_archivo: 'a.pdf',
    descripcion: 'Report',
    motivo: 'Report',
    ficheroB64: 'QQ==',
    content_type: 'application/pdf',
  });
});

// A report needs a list of parameters with at least one entry inside its outer object. An empty
// list, a missing one or plain text leaves null in the store.
test.each([
  [{ parametros: { nombre_archivo: 'Report', parametros: [{ tipo: 'G' }] } }, true],
  [{ parametros: { nombre_archivo: 'Report', parametros: [] } }, false],
  [{ parametros: { nombre_archivo: 'Report' } }, false],
  ['<html>', false],
])('%j is a report on all projects: %s', async (answer, isReport) => {
  const { ask } = await openFeatures(features, { '/inv/researchers/economicreports': answer });
  const { report } = (await ask(SituationFundsActions.situationFundsEconomicReportRequest())).situationFunds;
  expect(report).toEqual(isReport ? answer : null);
});
