/*
 * Drives the feature through its actions with prepared API answers, and checks the resulting state
 * and the queries sent. `openFeatures` gets the answers by path; `ask` dispatches a request and
 * gives the state once it is answered, whereas a plain dispatch shows what the reducer alone does.
 * Replacing an entry of `answers` changes what later requests to that path receive.
 */
import { openFeatures } from '../../testing/openFeatures';
import { occupancy } from '.';
import GroupOccupancyActions, { type GroupOccupancyFilters } from './groupOccupancySlice';

const GROUPS = '/ac/planning/groupoccupations';
const PERIODS = '/ac/planning/occupationsacademicperiods';
const SUMMARY = '/ac/planning/groupoccupationssummary';
const PLANS = '/ac/programs/accessibleprogram';

const CENTRE = { codigo_centro: '10', name: 'Sciences' };

/**
 * The language is left out of the comparison, and the trip through JSON drops keys whose value is
 * undefined, so that only conditions really set are compared.
 */
const sentWith = (call?: { queryParams?: object }) => {
  const { language, ...query } = { language: '', ...call?.queryParams };
  return JSON.parse(JSON.stringify(query));
};

// Each row has the filters before, the range as max and min, the filters expected after and the
// query expected from them. A max of 100 or a min of 0 isn't stored, yet the query names both:
// [100, 100] stores just minOccupancy and still sends max_percent 100.
test.each<[string, GroupOccupancyFilters | null, [max: number, min: number], GroupOccupancyFilters | null, object]>([
  ['all groups', { minOccupancy: 90 }, [100, 0], null, { min_percent: 0, max_percent: 100 }],
  ['the full ones', null, [100, 100], { minOccupancy: 100 }, { min_percent: 100, max_percent: 100 }],
  ['nearly empty ones', { minOccupancy: 90 }, [10, 0], { maxOccupancy: 10 }, { min_percent: 0, max_percent: 10 }],
  ['empty ones', null, [0, 0], { maxOccupancy: 0 }, { min_percent: 0, max_percent: 0 }],
  [
    'those of a centre',
    { university: CENTRE, maxOccupancy: 0 },
    [100, 0],
    { university: CENTRE },
    { min_percent: 0, max_percent: 100, center_code: '10' },
  ],
])('a range with %s', async (_name, before, [max, min], after, query) => {
  const { ask, calls, store } = await openFeatures([occupancy], { [GROUPS]: { items: [] } });
  store.dispatch(GroupOccupancyActions.setGroupOccupancyFilters(before));
  store.dispatch(GroupOccupancyActions.setOccupancyPercent(max, min));
  expect(store.getState().groupOccupancy.filters).toEqual(after);
  await ask(GroupOccupancyActions.groupOccupancyDetailRequest(0));
  expect(sentWith(calls[0])).toEqual({ ...query, page: 0 });
});

test('the latest period is the active one, and no summary stands for another period', async () => {
  // The record without a period must drop out, and the other two, given oldest first, must change
  // places.
  const { ask, answers, store } = await openFeatures([occupancy], {
    [PERIODS]: { items: [{ periodo_academico: '2024-25' }, { periodo_academico: '2026-27' }, {}] },
    [SUMMARY]: { ocupacion100: 3 },
  });
  const { groupOccupancyPeriods, groupOccupancyActivePeriod } = (
    await ask(GroupOccupancyActions.groupOccupancyPeriodsRequest())
  ).groupOccupancy;
  expect(groupOccupancyPeriods?.map(({ tid }) => tid)).toEqual(['2026-27', '2024-25']);
  expect(groupOccupancyActivePeriod).toBe('2026-27');

  // Dispatches without waiting, so it reads the state as the request leaves it: the same period
  // keeps its summary, another one loses it.
  const summaryOf = (period: string) => {
    store.dispatch(GroupOccupancyActions.groupOccupancySummaryRequest(period));
    return store.getState().groupOccupancy.groupOccupancySummary;
  };
  await ask(GroupOccupancyActions.groupOccupancySummaryRequest('2026-27'));
  expect(summaryOf('2026-27')).toEqual({ ocupacion100: 3 });
  expect(summaryOf('2024-25')).toBeNull();
  // Neither a string nor a list is a summary record, so both must count as service errors and end
  // the loading.
  for (const answer of ['out of order', [{ ocupacion100: 3 }]]) {
    answers[SUMMARY] = answer;
    expect((await ask(GroupOccupancyActions.groupOccupancySummaryRequest('2024-25'))).groupOccupancy).toMatchObject({
      groupOccupancySummary: null,
      isSummaryServiceError: true,
      loading: false,
    });
  }
});

test('the plans are those of the centre and the kind of studies, and a failed page of groups takes nothing away', async () => {
  const { ask, answers, calls } = await openFeatures([occupancy], {
    [PLANS]: { items: [{ codigo_programa: '501', nombre_programa: 'Biology' }], hasMore: true },
    [GROUPS]: { items: [{ porcentaje: 130 }], hasMore: true },
  });
  const question = { university: '10', subtype: 'G' };
  expect((await ask(GroupOccupancyActions.groupOccupancyStudyPlansRequest(question, 1))).groupOccupancy).toMatchObject({
    studyPlans: [{ codigo_programa: '501', name: 'Biology' }],
    studyPlansHasMorePages: true,
    studyPlansQuestion: question,
  });
  expect(sentWith(calls[0])).toEqual({ center_code: '10', study_subtype_code: 'G', page: 1 });

  await ask(GroupOccupancyActions.groupOccupancyDetailRequest(0));
  // `items` is no list here, so the request for page 1 fails, and the group from page 0 must still
  // be there. Its 130 per cent also shows that values above 100 are kept as they came.
  answers[GROUPS] = { items: 'none' };
  expect((await ask(GroupOccupancyActions.groupOccupancyDetailRequest(1))).groupOccupancy).toMatchObject({
    details: [{ porcentaje: 130 }],
    isDetailServiceError: true,
    loadingDetail: false,
  });
});
