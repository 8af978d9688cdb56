/*
 * Types the news records and reads them from two sources: the CMS, with its categories, pages and
 * single articles, and an RSS feed passed on as JSON. Every call sends the current language.
 * Nearly all fields may be missing or null, so whoever turns these records into items has to allow
 * for gaps.
 */
import { API } from '../../core/api/API';
import { getCurrentLanguage } from '../../core/i18n/Translator';
import type { CmsCategory } from '../shared/CmsCategory';

export interface CmsNewsRecord {
  nid: string | number;
  title?: string | null;
  image?: string | null;
  /** "YYYY-MM-DD HH:mm" */
  created?: string | null;
  /** The ids of its categories; a text when there are none. */
  categories?: CmsCategory['tid'][] | string | null;
}

/**
 * Omit is needed because categories changes its meaning: ids in a list record, finished text here.
 */
export interface CmsNewsDetail extends Omit<CmsNewsRecord, 'categories'> {
  /** The names, as they are shown. */
  categories?: string | null;
  body?: string | null;
  /** Addresses of further pictures, separated by commas. */
  photography?: string | null;
}

export interface RssNewsItem {
  title?: string | null;
  link?: string | null;
  pubDate?: string | null;
  description?: string | null;
  'media:content'?: { '@url'?: string | null } | null;
  'content:encoded'?: string | null;
}

/**
 * Each level is optional, so a reader has to step down to the items with care.
 */
export interface RssReply {
  rss?: { channel?: { item?: RssNewsItem[]; link?: string } };
}

/**
 * Several categories go into one path: ['3', '8'] gives '/cms/news/category/3+8'. With an empty
 * list the path ends in the slash.
 */
const getNewsPage = (categories: readonly string[], page: number, campus_id: string | null) =>
  API.get<CmsNewsRecord[]>(`/cms/news/category/${categories.join('+')}`, {
    queryParams: { langcode: getCurrentLanguage(), page, campus_id },
  });

export const NewsApi = {
  getNewsApi: getNewsPage,

  // Pages count from 0, so the widget gets the first one.
  getNewsWidgetApi: (categories: readonly string[], campus_id: string | null) => getNewsPage(categories, 0, campus_id),

  getTagsApi: () => API.get<CmsCategory[]>('/cms/newscategory', { queryParams: { langcode: getCurrentLanguage() } }),

  // The answer is a list even for a single id, so the caller has to take the article out of it.
  getNewsDetailApi: (id: string | number) =>
    API.get<CmsNewsDetail[]>(`/cms/news/${id}`, { queryParams: { langcode: getCurrentLanguage() } }),

  getNewsRSSWidgetApi: () =>
    API.get<RssReply>('/ac1/utilities/recentfeed', { queryParams: { langcode: getCurrentLanguage() } }),
};
