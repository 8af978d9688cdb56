import type { ReactNode } from 'react';
import { shallowEqual } from 'react-redux';
import type { Action } from '../../../core/store/action';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import type { StoreState } from '../../../core/store/StoreState';
import { ConnectionErrorMessage } from '../../../ui/messages/ConnectionErrorMessage';
import { HtmlScreen } from '../../../ui/screens/HtmlScreen';
import { useDetailRequest } from '../details/useDetailRequest';
import { ServiceHeader } from '../menuEntry';
import type { CmsPage } from './CmsPage';
import { PageTitle } from './PageTitle';

interface PublishedPageProps<Page> {
  /** The page in the store, as it is there, and how its request stands. */
  select: (state: StoreState) => { page: Page | null | undefined; loading: boolean; isServiceError: boolean };
  request: () => Action;
  header?: ReactNode;
  /** Stands over the text in place of the page's title. */
  renderTop?: (page: Page) => ReactNode;
  /** Follows the text. */
  renderEnd?: (page: Page) => ReactNode;
  /** A page of an earlier time isn't shown without a connection. */
  isHiddenOffline?: boolean;
}

/** The screen of one page of the university. It is asked for at each opening, and the stored one is shown meanwhile. */
export function PublishedPage<Page extends CmsPage>({
  select,
  request,
  header = <ServiceHeader />,
  renderTop = ({ title }) => <PageTitle title={title} />,
  renderEnd,
  isHiddenOffline,
}: PublishedPageProps<Page>) {
  const dispatch = useAppDispatch();
  const { page, loading, isServiceError } = useAppSelector(select, shallowEqual);
  const { isOnline, isWaiting, setIsWaiting, reload } = useDetailRequest('', {
    isHere: !!page,
    isRenewed: true,
    isHiddenOffline,
    request: () => dispatch(request()),
  });
  return (
    <HtmlScreen
      header={header}
      message={!isOnline && <ConnectionErrorMessage setLoading={setIsWaiting} onConnectionCheck={reload} />}
      heading={page && renderTop(page)}
      html={page?.body}
      ending={page && renderEnd?.(page)}
      isEmpty={!page}
      loading={loading || isWaiting}
      isServiceError={isServiceError}
    />
  );
}
