import { t } from '../../../core/i18n/Translator';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import { useStyles } from '../../../core/theme/useStyles';
import { DirectoryListStyles } from '../../../ui/cards/DirectoryListStyles';
import { Header } from '../../../ui/headers/Header';
import { useFocus } from '../../../ui/hooks/useFocus';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import { PublishedList } from '../../shared/lists/PublishedList';
import { usePagedRequest } from '../../shared/lists/usePagedRequest';
import { SocialCard } from '../../shared/social/SocialCard';
import SocialNetworksActions from '../socialSlice';

/** The university's accounts on the social networks. */
export function SocialNetworksScreen() {
  const dispatch = useAppDispatch();
  const styles = useStyles(DirectoryListStyles);
  const { contacts, loading, isServiceError } = useSlice('social', 'contacts', 'loading', 'isServiceError');
  const pages = usePagedRequest(
    '',
    (search, page) => dispatch(SocialNetworksActions.contactsSocialRequest(search, page)),
    { keepsStoredPage: true },
  );
  useFocus(pages.reload);

  return (
    <PublishedList
      {...pages}
      newPage={contacts}
      isLoading={loading}
      isServiceError={isServiceError}
      header={<Header title={t('social_header_title')} style={styles.header} />}
      renderItem={(account) => <SocialCard data={account} style={styles.card} />}
      emptyMessage={<ErrorMessage title={t('directory_empty')} />}
      paddingBottom={styles.paddingBottomScreen}
    />
  );
}
