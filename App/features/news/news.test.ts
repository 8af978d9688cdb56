import { API } from '../../core/api/API';
import ConfigActions, { configSlice } from '../../core/config/configSlice';
import { createStore } from '../../core/store/createStore';
import { news } from '.';
import NewsActions, { newsSlice } from './newsSlice';

jest.mock('../../core/api/API', () => ({ API: { get: jest.fn() } }));

const get = jest.mocked(API.get);

async function answer(request: Parameters<Awaited<ReturnType<typeof createStore>>['dispatch']>[0], data: unknown) {
  const store = await createStore([news, { slices: [configSlice], bindings: [] }]);
  store.dispatch(ConfigActions.setCampus([], '2'));
  store.dispatch(NewsActions.newsRSSWidgetSuccess([{ title: 'Earlier' }], 'https://news.example'));
  get.mockReset().mockResolvedValue({ data, headers: {} });
  store.dispatch(request);
  await new Promise((resolve) => setTimeout(resolve, 0));
  return store.getState().news;
}

beforeEach(() => jest.spyOn(console, 'log').mockImplementation(() => undefined));

test('a page is asked for by its categories, and an incomplete record does not fail the others', async () => {
  const record = { nid: '1', title: 'Library', created: '2024-03-05 10:00', categories: ['12'] };
  const state = await answer(NewsActions.newsRequest(['12', '7'], 2), [null, { nid: '2', created: '' }, record]);
  expect(get).toHaveBeenCalledWith('/cms/news/category/12+7', {
    queryParams: { langcode: expect.any(String), page: 2, campus_id: '2' },
  });
  expect(state).toMatchObject({ loadingNews: false, isServiceError: false });
  expect(state.news).toEqual([
    { nid: '2', created: '', date: '' },
    { ...record, date: '5 march' },
  ]);
});

test.each([
  ['a page', NewsActions.newsRequest([], 0), {}, { news: [], isServiceError: true }],
  ['the categories', NewsActions.tagsRequest(), '<html>', { tags: [] }],
  ['an article', NewsActions.newsDetailRequest(12), {}, { detail: null, isDetailServiceError: true }],
  ['an article that is gone', NewsActions.newsDetailRequest(12), [], { detail: null }],
  ['the widget', NewsActions.newsWidgetRequest(['3']), {}, {}],
  ['the feed', NewsActions.newsRSSWidgetRequest(), { rss: { channel: { item: { title: 'Only one' } } } }, {}],
])(
  '%s: after a wrong answer nothing loads on, and the feed keeps what it had',
  async (_name, request, data, changes) => {
    expect(await answer(request, data)).toEqual({
      ...newsSlice.INITIAL_STATE,
      newsRSSWidget: [{ title: 'Earlier' }],
      linkRSS: 'https://news.example',
      ...changes,
    });
  },
);
