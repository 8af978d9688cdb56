/*
 * Holds the state of the news list, one article, the categories and the two widgets, with the
 * actions that change it. Each of these has a request, a success and a failure: the request raises
 * a loading flag, and either outcome lowers it. A reducer returns just the fields that change and
 * the rest stay as they were. The list and the categories share one loading flag, while the others
 * have their own.
 */
import { sameValue } from '../../core/sameValue';
import { defineSlice } from '../../core/store/defineSlice';
import type { CmsCategory } from '../shared/CmsCategory';
import type { CmsNewsDetail, CmsNewsRecord, RssNewsItem } from './NewsApi';

export interface CmsNewsItem extends CmsNewsRecord {
  /** Day and month; empty when the record has no date. */
  date: string;
}

export interface NewsState {
  /**
   * Null until the first answer; a failure makes it an empty list, which ends the waiting of those
   * who test for null.
   */
  tags: CmsCategory[] | null;
  /** The page received last; the screen gathers the pages. */
  news: CmsNewsItem[] | null;
  newsWidget: CmsNewsItem[];
  newsRSSWidget: RssNewsItem[];
  linkRSS: string | null;
  detail: CmsNewsDetail | null;
  /** A page or the categories are loading. */
  loadingNews: boolean;
  loadingWidgetNews: boolean;
  loadingWidgetNewsRSS: boolean;
  loadingDetail: boolean;
  /**
   * Concerns the pages of news; a failure of the categories doesn't set it.
   */
  isServiceError: boolean;
  isDetailServiceError: boolean;
  isWidgetServiceError: boolean;
  isRSSServiceError: boolean;
}

/**
 * Merges the slice into the store's type, so that state.news is typed wherever the state is read.
 */
declare module '../../core/store/StoreState' {
  interface StoreState {
    news: NewsState;
  }
}

const INITIAL_STATE: NewsState = {
  tags: null,
  news: null,
  newsWidget: [],
  newsRSSWidget: [],
  linkRSS: null,
  detail: null,
  loadingNews: false,
  loadingWidgetNews: false,
  loadingWidgetNewsRSS: false,
  loadingDetail: false,
  isServiceError: false,
  isDetailServiceError: false,
  isWidgetServiceError: false,
  isRSSServiceError: false,
};

export const newsSlice = defineSlice(
  'news',
  INITIAL_STATE,
  {
    newsRequest: (categories: readonly string[], page: number) => ({ categories, page }),
    newsSuccess: (news: CmsNewsItem[]) => ({ news }),
    newsFailure: (error: string) => ({ error }),
    newsDetailRequest: (id: string | number) => ({ id }),
    // Without a detail it reports that the article wasn't found, which is not a failure.
    newsDetailSuccess: (detail?: CmsNewsDetail) => ({ detail }),
    newsDetailFailure: (error: string) => ({ error }),
    tagsRequest: () => ({}),
    tagsSuccess: (tags: CmsCategory[]) => ({ tags }),
    tagsFailure: (error: string) => ({ error }),
    newsWidgetRequest: (categories: readonly string[]) => ({ categories }),
    newsWidgetSuccess: (news: CmsNewsItem[]) => ({ news }),
    newsWidgetFailure: (error: string) => ({ error }),
    newsRSSWidgetRequest: () => ({}),
    newsRSSWidgetSuccess: (news: RssNewsItem[], link?: string) => ({ news, link }),
    newsRSSWidgetFailure: (error: string) => ({ error }),
  },
  {
    newsRequest: () => ({ loadingNews: true, isServiceError: false }),
    newsSuccess: (_state, { news }) => ({ news, loadingNews: false }),
    // The empty list replaces null here, so that a first page that fails no longer counts as
    // awaited.
    newsFailure: () => ({ news: [], loadingNews: false, isServiceError: true }),
    // Asking for 12 while the article '12' is held keeps it in view; asking for 13 clears it at
    // once.
    newsDetailRequest: ({ detail }, { id }) => ({
      // What is known of it stays while it is renewed.
      detail: detail && sameValue(detail.nid, id) ? detail : null,
      loadingDetail: true,
      isDetailServiceError: false,
    }),
    // The default turns an absent detail into null, the value that the state uses for no article.
    newsDetailSuccess: (_state, { detail = null }) => ({ detail, loadingDetail: false }),
    newsDetailFailure: () => ({ loadingDetail: false, isDetailServiceError: true }),
    tagsRequest: () => ({ loadingNews: true }),
    tagsSuccess: (_state, { tags }) => ({ tags, loadingNews: false }),
    tagsFailure: () => ({ tags: [], loadingNews: false }),
    newsWidgetRequest: () => ({ loadingWidgetNews: true, isWidgetServiceError: false }),
    newsWidgetSuccess: (_state, { news }) => ({ newsWidget: news, loadingWidgetNews: false }),
    // The items received earlier stay, as they do when the feed fails.
    newsWidgetFailure: () => ({ loadingWidgetNews: false, isWidgetServiceError: true }),
    newsRSSWidgetRequest: () => ({ loadingWidgetNewsRSS: true, isRSSServiceError: false }),
    // News and link are replaced together: a feed without a link sets linkRSS to null even if an
    // earlier one had it.
    newsRSSWidgetSuccess: (_state, { news, link = null }) => ({
      newsRSSWidget: news,
      linkRSS: link,
      loadingWidgetNewsRSS: false,
    }),
    newsRSSWidgetFailure: () => ({ loadingWidgetNewsRSS: false, isRSSServiceError: true }),
  },
  ['tags', 'newsWidget', 'newsRSSWidget', 'linkRSS'],
);

export const { Types: NewsTypes, Actions: NewsActions } = newsSlice;
export default NewsActions;
