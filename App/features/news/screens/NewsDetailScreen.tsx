/*
 * Shows one news article, whose id comes with the navigation parameters. PublishedDetail gets the
 * request to dispatch and the state it leads to, and hands the article to NewsArticle for drawing.
 */
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import { useParameters } from '../../../ui/hooks/useParameters';
import { PublishedDetail } from '../../shared/details/PublishedDetail';
import { NewsArticle } from '../components/NewsArticle';
import NewsActions from '../newsSlice';

export function NewsDetailScreen() {
  const dispatch = useAppDispatch();
  const { id } = useParameters<'NEWS_DTL'>();
  // Until the request has been dispatched, detail may still be the article opened before.
  const { detail, loadingDetail, isDetailServiceError } = useSlice(
    'news',
    'detail',
    'loadingDetail',
    'isDetailServiceError',
  );
  return (
    <PublishedDetail
      id={id}
      request={() => dispatch(NewsActions.newsDetailRequest(id))}
      detail={detail}
      isLoading={loadingDetail}
      isServiceError={isDetailServiceError}
      sharePath="news"
    >
      {(article) => <NewsArticle article={article} />}
    </PublishedDetail>
  );
}
