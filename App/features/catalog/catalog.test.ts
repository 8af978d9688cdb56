/*
 * Checks the catalogue through its store: how filters become a query, how a search moves through
 * pages, and how answers are tidied before they are kept. Each test opens the features with canned
 * answers by path, dispatches or asks, and then looks at the resulting state or the recorded
 * calls. Some replace an answer halfway, to see what a failure leaves behind.
 */
import { openFeatures } from '../../testing/openFeatures';
import { additions } from '../shared/additions';
import { catalog } from '.';
import SubjectsCatalogActions, { type CatalogFilters } from './catalogSlice';

const {
  catalogDetailRequest,
  filtersCatalogRequest,
  setLevelsFilters,
  setSubjectsCatalogFilters,
  setSubjectsCatalogSearch,
  studyPlansRequest,
  subjectsSearchRequest,
} = SubjectsCatalogActions;

const SEARCH = '/catalog/searchcatalog';
const DEGREE = { name: 'GRADO' };
const MASTER = { name: 'POSGRADO' };
const SCIENCES = { name: 'Ciencias' };

/**
 * Leaves out the language, which is no part of what is tested. The trip through JSON drops keys
 * whose value is undefined, so the comparison sees only the parameters that have a value.
 */
const sentWith = (call?: { queryParams?: object }) => {
  const { language, ...query } = { language: '', ...call?.queryParams };
  return JSON.parse(JSON.stringify(query));
};

// Each row has a name, the filters, the searched text and the expected query. The same subtype
// goes out as `study_branch` below GRADO and as `study_subtype` below POSGRADO. The last row shows
// that options are reduced to their name or number, that '6 ' and 'Soto ' lose their space, and
// that the chosen days keep their order.
test.each<[string, CatalogFilters | null, string | undefined, object]>([
  ['nothing', null, '', {}],
  [
    'a branch of the degrees',
    { studyLevel: DEGREE, subtype: SCIENCES },
    undefined,
    { study_level: 'GRADO', study_branch: 'Ciencias' },
  ],
  [
    'a subtype elsewhere',
    { studyLevel: MASTER, subtype: SCIENCES },
    undefined,
    { study_level: 'POSGRADO', study_subtype: 'Ciencias' },
  ],
  [
    'all the rest',
    {
      subjectCourse: { number: 2 },
      credits: '6 ',
      subjectType: { name: 'Optativa' },
      studyCenter: { name: 'Facultad' },
      department: { name: 'Biología' },
      professor: 'Soto ',
      teachingMode: 'Virtual',
      turn: 'Tarde',
      schedule: ['MIÉRCOLES', 'LUNES'],
    },
    'gen',
    {
      subject_name: 'gen',
      subject_course: 2,
      credits: '6',
      subject_type: 'Optativa',
      study_center: 'Facultad',
      department_name: 'Biología',
      teacher_name: 'Soto',
      course_modality: 'Virtual',
      course_shift: 'Tarde',
      week_day: ['MIÉRCOLES', 'LUNES'],
    },
  ],
])('a search by %s', async (_name, filters, search, query) => {
  // The request is given no filters and takes them from the store, so both dispatches have to come
  // before `ask`.
  const { ask, calls, store } = await openFeatures([catalog], { [SEARCH]: { Items: [] } });
  store.dispatch(setSubjectsCatalogFilters(filters));
  store.dispatch(setSubjectsCatalogSearch(search));
  await ask(subjectsSearchRequest());
  expect(sentWith(calls[0])).toEqual(query);
});

test('a search goes on from its key, over pages on which nothing was found, to the page without one', async () => {
  // The pages are found by the key as JSON text, just as it is sent. Key 1 leads to an empty page
  // that points to key 2, where a subject is found and the search ends. Key 9 gives an empty page
  // that points to itself.
  const pages: Record<string, object> = {
    '{"after":1}': { Items: [], LastEvaluatedKey: { after: 2 } },
    '{"after":2}': { Items: [{ subjectId: 3 }], LastEvaluatedKey: null },
    '{"after":9}': { Items: [], LastEvaluatedKey: { after: 9 } },
  };
  const { ask, answers } = await openFeatures([catalog], {
    [SEARCH]: ({ queryParams }: { queryParams: { start_key: string } }) => pages[queryParams.start_key],
  });
  const found = async (after: number) => (await ask(subjectsSearchRequest({ after }))).catalog;
  // One request has to pass over the empty page by itself: it starts at 1 and ends with subject 3
  // from the page after it.
  expect(await found(1)).toMatchObject({ subjects: [{ subjectId: 3 }], lastEvaluatedKey: null, loading: false });
  // A key that repeats must end the search, or it would ask for the same page forever. Finding
  // nothing in this way is not an error.
  expect(await found(9)).toMatchObject({ subjects: [], isSubjectsServiceError: false, loading: false });
  // Text in place of a list counts as a failed answer: the error flag is set, and the subject
  // found before is gone.
  answers[SEARCH] = { Items: 'none' };
  expect(await found(1)).toMatchObject({ subjects: [], isSubjectsServiceError: true, loading: false });
});

test('the filters offer what there is, and a later failure takes nothing away', async () => {
  const path = '/catalog/reportcatalog';
  const { ask, answers } = await openFeatures([catalog], {
    [path]: {
      Item: {
        filters: { study_levels: ['GRADO', null], subject_courses: [1], week_days: ['SÁBADO', 'SABBATH', 'LUNES'] },
      },
    },
  });
  // The null level and the unknown day 'SABBATH' are dropped, and the days are put in the order of
  // the week although Saturday came first. Lists that the answer lacks become empty, and the
  // missing modalities and shifts become false.
  const offered = {
    study_levels: [DEGREE],
    subject_types: [],
    department_names: [],
    study_centers: [],
    subject_courses: [{ number: 1 }],
    hasModalities: false,
    hasShifts: false,
    week_days: ['LUNES', 'SÁBADO'],
  };
  expect((await ask(filtersCatalogRequest())).catalog.filtersCatalog).toEqual(offered);
  // An answer without filters is a failure, yet the ones offered before have to remain beside the
  // error flag.
  answers[path] = { Item: {} };
  expect((await ask(filtersCatalogRequest())).catalog).toMatchObject({
    filtersCatalog: offered,
    isLevelsServiceError: true,
    loadingFilters: false,
  });
});

test('the levels are chosen together, and other filters stay', async () => {
  // The path is written as it is sent: the slash in 'TITULO/PROPIO' has to arrive as %2F, or it
  // would split the path in two.
  const { ask, calls, store } = await openFeatures([catalog], {
    '/catalog/filtercatalog/TITULO%2FPROPIO': { Items: ['Guía'], hasMore: true },
  });
  const filtersAfter = (...levels: Parameters<typeof setLevelsFilters>) => {
    store.dispatch(setLevelsFilters(...levels));
    return store.getState().catalog.filters;
  };
  store.dispatch(setSubjectsCatalogFilters({ credits: '6', studyLevel: DEGREE, subtype: SCIENCES }));
  // A new level without a subtype also removes the old subtype, which belonged to the former
  // level. The credits are untouched.
  expect(filtersAfter({ studyLevel: MASTER })).toEqual({ credits: '6', studyLevel: MASTER });
  store.dispatch(setSubjectsCatalogFilters({ studyLevel: DEGREE }));
  // When the levels were the only filters, taking them away leaves null and not an empty object.
  expect(filtersAfter()).toBeNull();

  const plans = (await ask(studyPlansRequest({ name: 'TITULO/PROPIO' }, SCIENCES, 1))).catalog;
  // Looks at the values alone, so the test does not depend on the key under which the plans are
  // stored.
  expect(Object.values(plans.studyPlans)).toEqual([[{ name: 'Guía' }]]);
  expect(plans).toMatchObject({ studyPlansHasMorePages: true });
  expect(sentWith(calls[0])).toEqual({ page: 1, study_subtype: 'Ciencias' });
});

test('a subject is there after two calls, with the rooms that the map shows and without what it lacks', async () => {
  // A building as a number, one as text with a null among its teachers, and a slot with neither
  // building nor teachers.
  const slots = [
    { identificador_edificio: 7, aula: '4' },
    { identificador_edificio: '12', teachers: [null, { nombre_profesor: 'Soto' }] },
    { hora_inicio: '09:00' },
  ];
  // The second path joins the buildings 7 and 12 with a plus sign, and the slot without a building
  // adds nothing to it. The code in the first path is encoded, and its answer names a different
  // `subjectId` on purpose.
  const { ask, answers, calls } = await openFeatures([additions, catalog], {
    '/catalog/subjectcatalog/26040%2FP': {
      Item: {
        subjectId: 'another',
        informe_plan_docente: { asignatura: 1 },
        activities: [
          { groups: [{ periods: [{ timezones: slots }, null] }, { periods: null }] },
          { nombre_actividad: 'T' },
        ],
      },
    },
    '/cms/classroom/7+12': [{ field_id: '7', entity_father: 'installation', entity_father_id: 602 }],
  });
  const found = await ask(catalogDetailRequest('26040/P'));
  // The number 7 and the text '7' meet under the same object key. Building 12 was asked for but
  // not answered, so it is kept as null.
  expect(found.additions.places).toEqual({ 7: { entity: 'installation', id: 602 }, 12: null });
  const { detailCatalog } = found.catalog;
  // The code that was asked for replaces the one in the answer, while the data for the teaching
  // plan passes through unchanged.
  expect(detailCatalog).toMatchObject({ subjectId: '26040/P', informe_plan_docente: { asignatura: 1 } });
  // Null periods and teachers are gone and missing lists are empty, so screens can go through each
  // level without checking. The other fields of a slot stay as they were.
  expect(detailCatalog?.activities).toEqual([
    {
      groups: [
        {
          periods: [
            {
              timezones: [
                { ...slots[0], teachers: [] },
                { ...slots[1], teachers: [{ nombre_profesor: 'Soto' }] },
                { ...slots[2], teachers: [] },
              ],
            },
          ],
        },
        { periods: [] },
      ],
    },
    { nombre_actividad: 'T', groups: [] },
  ]);
  // One call for the subject and one for both buildings together, not one for each building.
  expect(calls).toHaveLength(2);

  // An answer without a subject also clears the one shown before, unlike the filters, which
  // outlive a failure.
  answers['/catalog/subjectcatalog/1'] = { Item: null };
  expect((await ask(catalogDetailRequest(1))).catalog).toMatchObject({
    detailCatalog: null,
    isDetailServiceError: true,
    loadingDetail: false,
  });
});
