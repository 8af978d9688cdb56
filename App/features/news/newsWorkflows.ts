/*
 * Answers the request actions of the news slice: each workflow calls the API and ends in the
 * success or failure action of its kind. Those for lists of news first read the chosen campus, and
 * add a readable date to each record before it reaches the state. The feed takes a way of its own,
 * because its list lies deeper in the response.
 */
import { call } from 'typed-redux-saga';
import { parseDate } from '../../core/DateUtils';
import { answerWith, chosenCampus, fetchList, readList } from '../shared/answerWith';
import type { CmsNewsRecord, NewsApi, RssNewsItem } from './NewsApi';
import NewsActions, { type CmsNewsItem } from './newsSlice';

type Api = typeof NewsApi;

/**
 * The date is worked out once here, so that the cards just show it: '2024-03-05 10:00' becomes '5
 * march'.
 */
const withDate = (record: CmsNewsRecord): CmsNewsItem => ({ ...record, date: parseDate(record.created) });

export function* getNews(api: Api, { categories, page }: ReturnType<typeof NewsActions.newsRequest>) {
  // The campus isn't part of the action; it is read from the store when the request is handled.
  const campus = yield* chosenCampus();
  yield* fetchList(() => api.getNewsApi(categories, page, campus), {
    success: (news) => NewsActions.newsSuccess(news.map(withDate)),
    failure: NewsActions.newsFailure,
    wrongData: 'Wrong data received after news api call',
    log: 'Noticias OK',
  });
}

export const getTags = (api: Api) =>
  fetchList(api.getTagsApi, {
    success: NewsActions.tagsSuccess,
    failure: NewsActions.tagsFailure,
    wrongData: 'Wrong data received after news category api call',
  });

/**
 * The article comes as the first entry of a list. An empty list leaves detail undefined, and the
 * slice stores that as null.
 */
export const getNewsDetail = (api: Api, { id }: ReturnType<typeof NewsActions.newsDetailRequest>) =>
  fetchList(() => api.getNewsDetailApi(id), {
    // Whatever the record says of itself, it answers for this id.
    success: ([detail]) => NewsActions.newsDetailSuccess(detail && { ...detail, nid: id }),
    failure: NewsActions.newsDetailFailure,
    wrongData: 'Wrong data received after news detail api call',
  });

export function* getNewsWidget(api: Api, { categories }: ReturnType<typeof NewsActions.newsWidgetRequest>) {
  const campus = yield* chosenCampus();
  yield* fetchList(() => api.getNewsWidgetApi(categories, campus), {
    success: (news) => NewsActions.newsWidgetSuccess(news.map(withDate)),
    failure: NewsActions.newsWidgetFailure,
    wrongData: 'Error in news widget api response',
  });
}

export const getNewsRSSWidget = (api: Api) =>
  answerWith(NewsActions.newsRSSWidgetFailure, function* () {
    const { data } = yield* call(api.getNewsRSSWidgetApi);
    // A response without rss or channel doesn't throw on this line. An item that is a single
    // object instead of a list ends in the failure action.
    const { item, link } = data.rss?.channel ?? {};
    return NewsActions.newsRSSWidgetSuccess(readList<RssNewsItem>(item, 'Error in news RSS widget api response'), link);
  });
