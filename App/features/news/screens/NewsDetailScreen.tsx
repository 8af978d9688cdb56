import { type RouteProp, useRoute } from '@react-navigation/native';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import { PublishedDetail } from '../../shared/PublishedDetail';
import { NewsArticle } from '../components/NewsArticle';
import NewsActions from '../newsSlice';

export function NewsDetailScreen() {
  const dispatch = useAppDispatch();
  const { id } = useRoute<RouteProp<{ screen: { id: string | number } }>>().params;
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
