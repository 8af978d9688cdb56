/*
 * Drives the feature through its request actions against prepared answers, and checks the state
 * that comes out and the query that was sent. Each request runs in a new store that already holds
 * a campus and one feed item, so a test sees both what a request uses and what it must leave
 * alone. The category names are checked directly, without a store.
 */
import ConfigActions from '../../core/config/configSlice';
import type { Action } from '../../core/store/action';
import { openFeatures } from '../../testing/openFeatures';
import { news } from '.';
import { parseCategories } from './newsCategories';
import NewsActions, { newsSlice } from './newsSlice';

/**
 * The data is registered under the path, so a case has to give the path that the API builds for
 * its request.
 */
async function answer(request: Action, path: string, data: unknown) {
  const { ask, calls, store } = await openFeatures([news], { [path]: data });
  store.dispatch(ConfigActions.setCampus([], '2'));
  store.dispatch(NewsActions.newsRSSWidgetSuccess([{ title: 'Earlier' }], 'https://news.example'));
  return { state: (await ask(request)).news, calls };
}

// Ids match across types: 1 finds the tag '1' and '3' finds the tag 3. Anything but a list names
// nothing.
test.each([
  [[1, '3'], 'Research, Sports'],
  [['9'], ''],
  ['', ''],
  [null, ''],
])('an item of the categories %j names "%s"', (categories, names) => {
  const tags = [
    { tid: '1', name: 'Research' },
    { tid: 2, name: 'Culture' },
    { tid: 3, name: 'Sports' },
  ];
  expect(parseCategories(categories, tags)).toBe(names);
});

test('a page is asked for by its categories, and an incomplete record does not fail the others', async () => {
  const record = { nid: '1', title: 'Library', created: '2024-03-05 10:00', categories: ['12'] };
  const { state, calls } = await answer(NewsActions.newsRequest(['12', '7'], 2), '/cms/news/category/12+7', [
    null,
    { nid: '2', created: '' },
    record,
  ]);
  expect(calls[0]?.queryParams).toEqual({ langcode: expect.any(String), page: 2, campus_id: '2' });
  expect(state).toMatchObject({ loadingNews: false, isServiceError: false });
  // The null record is dropped, the others keep their order, and an empty created gives an empty
  // date instead of an error.
  expect(state.news).toEqual([
    { nid: '2', created: '', date: '' },
    { ...record, date: '5 march' },
  ]);
});

// An empty list is a proper answer for an article: it leaves detail null and raises no error,
// unlike the object in the case before it.
test.each([
  ['a page', NewsActions.newsRequest([], 0), '/cms/news/category/', {}, { news: [], isServiceError: true }],
  ['the categories', NewsActions.tagsRequest(), '/cms/newscategory', '<html>', { tags: [] }],
  ['an article', NewsActions.newsDetailRequest(12), '/cms/news/12', {}, { detail: null, isDetailServiceError: true }],
  ['an article that is gone', NewsActions.newsDetailRequest(12), '/cms/news/12', [], { detail: null }],
  ['the widget', NewsActions.newsWidgetRequest(['3']), '/cms/news/category/3', {}, { isWidgetServiceError: true }],
  [
    'the feed',
    NewsActions.newsRSSWidgetRequest(),
    '/ac1/utilities/recentfeed',
    { rss: { channel: { item: { title: 'Only one' } } } },
    { isRSSServiceError: true },
  ],
])(
  '%s: after a wrong answer nothing loads on, and the feed keeps what it had',
  async (_name, request, path, data, changes) => {
    // The whole state is compared, so a loading flag left on fails the case as surely as a wrong
    // list does.
    expect((await answer(request, path, data)).state).toEqual({
      ...newsSlice.INITIAL_STATE,
      newsRSSWidget: [{ title: 'Earlier' }],
      linkRSS: 'https://news.example',
      ...changes,
    });
  },
);
