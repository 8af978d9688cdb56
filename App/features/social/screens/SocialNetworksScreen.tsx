/*
 * Lists the accounts page by page. The slice gives the contacts and the paging state,
 * `usePagedRequest` makes the list's props of them, and the requests it triggers go through the
 * workflow back to the slice.
 */
import { t } from '../../../core/i18n/Translator';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import { useStyles } from '../../../core/theme/useStyles';
import { DirectoryListStyles } from '../../../ui/cards/DirectoryListStyles';
import { Header } from '../../../ui/headers/Header';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import { PublishedList } from '../../shared/lists/PublishedList';
import { usePagedRequest } from '../../shared/lists/usePagedRequest';
import { SocialCard } from '../../shared/social/SocialCard';
import SocialNetworksActions from '../socialSlice';

/** The university's accounts on the social networks. */
export function SocialNetworksScreen() {
  const dispatch = useAppDispatch();
  const styles = useStyles(DirectoryListStyles);
  // `contacts` is taken out because the paging hook gets the rows as `newPage`. The other fields
  // pass on under their own names, so a key dropped from this call would also be missing there.
  const { contacts, ...list } = useSlice(
    'social',
    'contacts',
    'loading',
    'isServiceError',
    'hasMorePages',
    'storedPage',
  );
  const pages = usePagedRequest(
    '',
    (search, page) => dispatch(SocialNetworksActions.contactsSocialRequest(search, page)),
    { newPage: contacts, ...list },
  );

  return (
    <PublishedList
      {...pages}
      header={<Header title={t('social_header_title')} style={styles.header} />}
      renderItem={(account) => <SocialCard data={account} style={styles.card} />}
      emptyMessage={<ErrorMessage title={t('directory_empty')} />}
      paddingBottom={styles.paddingBottomScreen}
    />
  );
}
