import type { ReactNode } from 'react';
import { ContentOrMessage } from './ContentOrMessage';
import { shareAddress } from './shareAddress';
import { useDetailRequest } from './useDetailRequest';
import { VerticalCard } from './VerticalCard';

interface PublishedDetailProps<Detail> {
  id: string | number;
  /** Asks for the record with the id. */
  request: () => void;
  detail: Detail | null;
  isLoading: boolean;
  isServiceError: boolean;
  /** What the links to such records begin with. */
  sharePath: string;
  children: (detail: Detail) => ReactNode;
}

/** The screen of one published record: its picture, a button that shares it, and the content. */
export function PublishedDetail<Detail extends { image?: string | null }>({
  id,
  request,
  detail,
  isLoading,
  isServiceError,
  sharePath,
  children,
}: PublishedDetailProps<Detail>) {
  const connection = useDetailRequest(id, { isMissing: !detail && !isLoading, request });
  return (
    <VerticalCard
      image={connection.isOnline ? detail?.image : undefined}
      loading={isLoading || connection.isWaiting}
      shareUrl={shareAddress(sharePath, id)}
    >
      <ContentOrMessage {...connection} isLoading={isLoading} isServiceError={isServiceError}>
        {detail && children(detail)}
      </ContentOrMessage>
    </VerticalCard>
  );
}
