/*
 * Tests the requests that the project and call lists, their details and their lookups send, and
 * what the store keeps of the answers. Each test opens a store with the same four features and
 * canned answers by path, dispatches actions, and then looks at the recorded queries or at the
 * state. The user's time zone is set first, because the day filters are converted with it.
 */
import { removeEmptyKeys } from '../../../core/api/API';
import { userSlice } from '../../../core/user/userSlice';
import { openFeatures } from '../../../testing/openFeatures';
import { researchCalls } from '../calls';
import ResearchAnnouncementsActions from '../calls/researchAnnouncementsSlice';
import { researchLookups } from '../lookups';
import ConfigInvestigationActions from '../lookups/investigationSlice';
import { researchProjects } from '../projects';
import ResearchProjectsActions from '../projects/researchProjectsSlice';

const PROJECTS = '/inv/researchers/researchprojects';
const CALLS = '/inv/utilities/researchcalls';

async function open(answers: Record<string, unknown>) {
  const opened = await openFeatures(
    [{ slices: [userSlice], bindings: [] }, researchLookups, researchProjects, researchCalls],
    answers,
  );
  // The expected times below depend on this zone.
  opened.store.dispatch({ type: 'USER_SUCCESS', timeZone: 'Europe/Madrid' });
  // Language and empty keys are dropped, so that the exact comparisons below deal with the filters
  // and pages alone. A call without query parameters gives an empty object.
  const queries = () => opened.calls.map(({ queryParams: { language, ...query } = {} }) => removeEmptyKeys(query));
  return { ...opened, queries };
}

// The filters are set before anything is asked for, since the requests carry no filters
// themselves: they are taken from the store.
test('projects and calls are asked for with the codes of their filters, and with days of the person’s zone', async () => {
  const { ask, queries, store } = await open({ [PROJECTS]: { items: [] }, [CALLS]: { items: [] } });
  const { setResearchProjectsFilters, setResearchProjectsSearch, researchProjectsRequest } = ResearchProjectsActions;
  const { setResearchAnnouncementsFilters, researchAnnouncementsRequest } = ResearchAnnouncementsActions;

  store.dispatch(setResearchProjectsSearch('sea'));
  store.dispatch(
    setResearchProjectsFilters({
      type: { codigo_tipo_proyecto: 'NAC' },
      entity: { codigo_entidadfinanciadora: 'F1' },
      status: 'ABI',
      fromStartDate: '2025-03-10',
      toStartDate: '2025-03-10',
      toEndDate: '2025-07-01',
    }),
  );
  store.dispatch(
    setResearchAnnouncementsFilters({
      type: { codigo_tipoconv: 'AYU' },
      status: { codigo_estadoconv: '1' },
      startDate: '2025-03-10',
      endDate: '2025-03-10',
      closeToCompletion: true,
    }),
  );
  // The page is given here and left out in the next request, which then asks for page 0.
  await ask(researchProjectsRequest(1));
  await ask(researchAnnouncementsRequest());
  // Whichever list begins anew, the filters of all do.
  store.dispatch(ResearchProjectsActions.resetFilters());
  // The reset was dispatched by the projects slice, yet this request for calls goes out with its
  // page and no filter.
  await ask(researchAnnouncementsRequest());

  // The queries are compared in the order in which they were sent. Madrid is one hour ahead of UTC
  // in March, so the single day 2025-03-10 runs from 23:00:00Z on the 9th to 22:59:59Z on the
  // 10th. In July it is two hours ahead, so the first of that month ends at 21:59:59Z.
  expect(queries()).toEqual([
    {
      page: 1,
      query_string: 'sea',
      project_type: 'NAC',
      financing_entity: 'F1',
      project_status: 'ABI',
      start_date_from: '2025-03-09T23:00:00Z',
      start_date_to: '2025-03-10T22:59:59Z',
      end_date_to: '2025-07-01T21:59:59Z',
    },
    {
      page: 0,
      close_to_completion: 'S',
      call_status_code: '1',
      call_type_code: 'AYU',
      start_date_from: '2025-03-09T23:00:00Z',
      end_date_from: '2025-03-10T22:59:59Z',
    },
    { page: 0 },
  ]);
});

test('a detail has to be a record, and the one before is never shown for it', async () => {
  // C1 is loaded first, so that there is an earlier record which could wrongly remain when C2
  // fails.
  const { ask, answers } = await open({ [`${CALLS}/C1`]: { titulo_convocatoria: 'Seas' } });
  const { researchAnnouncementsDetailRequest: request } = ResearchAnnouncementsActions;
  expect((await ask(request('C1'))).researchAnnouncements).toMatchObject({
    detail: { titulo_convocatoria: 'Seas' },
    detailId: 'C1',
    loadingDetail: false,
  });
  // None of these is a record: plain text, a list and a failed request all have to end as a
  // service error with no detail. The answer is replaced before each request, and the same store
  // is used throughout.
  for (const answer of ['', '<html>Bad gateway', ['Seas'], new Error('down')]) {
    answers[`${CALLS}/C2`] = answer;
    expect((await ask(request('C2'))).researchAnnouncements).toMatchObject({
      detail: null,
      loadingDetail: false,
      isDetailServiceError: true,
    });
  }
});

test('only the lookups that can be searched are, and the statuses of projects come all at once', async () => {
  const items = [{ codigo_estado: 'ABI', descripcion_estado: 'Open' }];
  const { ask, queries } = await open({
    '/inv/utilities/projectstatus': { items },
    '/inv/utilities/callsstatus': { items: [] },
    '/inv/utilities/reducedproject': { items: [] },
  });
  const { getProjectStatusesRequest, getAnnouncementStatusesRequest, getProjectsReducedRequest } =
    ConfigInvestigationActions;
  // Each status is kept with an added name, taken from its description.
  expect((await ask(getProjectStatusesRequest())).investigation.projectStatuses).toEqual([
    { ...items[0], name: 'Open' },
  ]);
  await ask(getAnnouncementStatusesRequest('open', 1));
  await ask(getProjectsReducedRequest('sea', 1));
  // The project statuses go out without a page, as they come in one piece. The text "open" is not
  // sent for the call statuses, which can't be searched, whereas "sea" is sent for the reduced
  // projects.
  expect(queries()).toEqual([{}, { page: 1 }, { page: 1, query_string: 'sea' }]);
});
