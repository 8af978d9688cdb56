/*
 * Joins the news feature into one object: the slice with its state, a workflow for each of the
 * five request actions, and the screens and widgets. Each workflow is bound together with NewsApi,
 * which is also the first parameter that the workflows declare. Screens and widgets stand inside
 * import functions, so that loading this module doesn't load them too.
 */
import { ScreenCodes } from '../../core/screenCodes';
import { latest } from '../../core/store/bindings';
import type { Feature } from '../../navigation/feature';
import { lazyScreen } from '../../navigation/lazyScreen';
import { lazyWidget } from '../../navigation/widgets/lazyWidget';
import { NewsApi } from './NewsApi';
import { NewsTypes, newsSlice } from './newsSlice';
import { getNews, getNewsDetail, getNewsRSSWidget, getNewsWidget, getTags } from './newsWorkflows';

const { main, detail } = ScreenCodes.services.news;

export const news: Feature = {
  slices: [newsSlice],
  bindings: [
    latest(NewsTypes.NEWS_REQUEST, getNews, NewsApi),
    latest(NewsTypes.TAGS_REQUEST, getTags, NewsApi),
    latest(NewsTypes.NEWS_DETAIL_REQUEST, getNewsDetail, NewsApi),
    latest(NewsTypes.NEWS_WIDGET_REQUEST, getNewsWidget, NewsApi),
    latest(NewsTypes.NEWS_RSS_WIDGET_REQUEST, getNewsRSSWidget, NewsApi),
  ],
  routes: {
    [main]: lazyScreen(() => import('./screens/NewsScreen'), 'NewsScreen'),
    [detail]: lazyScreen(() => import('./screens/NewsDetailScreen'), 'NewsDetailScreen'),
  },
  widgets: {
    news: lazyWidget(() => import('./widgets/News'), 'News'),
    newsRSS: lazyWidget(() => import('./widgets/NewsRSS'), 'NewsRSS'),
  },
};
