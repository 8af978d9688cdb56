import type { ReactNode } from 'react';
import { sameValue } from '../../../core/sameValue';
import { ContentOrMessage } from './ContentOrMessage';
import { getShareUrl } from './getShareUrl';
import { useDetailRequest } from './useDetailRequest';
import { VerticalCard } from './VerticalCard';

interface PublishedDetailProps<Detail> {
  id: string | number;
  /** Asks for the record with the id. */
  request: () => void;
  /** The record that the slice holds, which may be another one. */
  detail: Detail | null;
  isLoading: boolean;
  isServiceError: boolean;
  /** What the links to such records begin with. */
  sharePath: string;
  children: (detail: Detail) => ReactNode;
}

/** The screen of one published record: its picture, a button that shares it, and the content. */
export function PublishedDetail<Detail extends { nid: string | number; image?: string | null }>({
  id,
  request,
  detail,
  isLoading,
  isServiceError,
  sharePath,
  children,
}: PublishedDetailProps<Detail>) {
  const record = detail && sameValue(detail.nid, id) ? detail : null;
  const connection = useDetailRequest(id, { isHere: !!record, request, isRenewed: true });
  return (
    <VerticalCard
      image={record?.image}
      loading={isLoading || connection.isWaiting}
      shareUrl={getShareUrl(sharePath, id)}
    >
      <ContentOrMessage {...connection} isLoading={isLoading} isServiceError={isServiceError}>
        {record && children(record)}
      </ContentOrMessage>
    </VerticalCard>
  );
}
