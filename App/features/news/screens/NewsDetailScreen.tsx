import { type RouteProp, useRoute } from '@react-navigation/native';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { ContentOrMessage } from '../../shared/ContentOrMessage';
import { shareAddress } from '../../shared/shareAddress';
import { useDetailRequest } from '../../shared/useDetailRequest';
import { VerticalCard } from '../../shared/VerticalCard';
import { NewsArticle } from '../components/NewsArticle';
import NewsActions from '../newsSlice';

export function NewsDetailScreen() {
  const dispatch = useAppDispatch();
  const { id } = useRoute<RouteProp<{ screen: { id: string | number } }>>().params;
  const { detail, loadingDetail, isDetailServiceError } = useAppSelector((state) => state.news);
  const request = useDetailRequest(id, {
    isMissing: !detail && !loadingDetail,
    request: () => dispatch(NewsActions.newsDetailRequest(id)),
  });
  return (
    <VerticalCard
      image={request.isOnline ? detail?.image : undefined}
      loading={loadingDetail || request.isWaiting}
      shareUrl={shareAddress('news', id)}
    >
      <ContentOrMessage {...request} isLoading={loadingDetail} isServiceError={isDetailServiceError}>
        {detail && <NewsArticle article={detail} />}
      </ContentOrMessage>
    </VerticalCard>
  );
}
