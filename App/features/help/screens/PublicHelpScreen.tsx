/*
 * Asks for the university's public contact and shows the help form once its address is known.
 * Until then the visitor sees a title with the loading sign or with what ContentOrMessage has to
 * say.
 */
import { t } from '../../../core/i18n/Translator';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import UserActions from '../../../core/user/userSlice';
import { Header } from '../../../ui/headers/Header';
import { Loading } from '../../../ui/messages/Loading';
import { ScreenView } from '../../../ui/screens/ScreenView';
import { ContentOrMessage } from '../../shared/details/ContentOrMessage';
import { useDetailRequest } from '../../shared/details/useDetailRequest';
import { PublicHelpForm } from '../components/PublicHelpForm';

/** Visitors with a public profile ask the university for help. */
export function PublicHelpScreen() {
  const dispatch = useAppDispatch();
  const { publicContactData, loadingPublicContact } = useSlice('user', 'publicContactData', 'loadingPublicContact');
  // An empty address counts as none, here and in the checks below, since the form needs somewhere
  // to write to.
  const address = publicContactData?.email;
  const { isWaiting, ...connection } = useDetailRequest('', {
    isHere: !!address,
    // The contact is kept in the user slice, so the request is one of the user's actions and not
    // of help's.
    request: () => dispatch(UserActions.publicContactRequest()),
  });
  return (
    <ScreenView fullScreen>
      {!address && <Header title={t('public_help_title')} />}
      <ContentOrMessage {...connection} isLoading={loadingPublicContact} isServiceError>
        {!!address && <PublicHelpForm address={address} />}
      </ContentOrMessage>
      {(loadingPublicContact || isWaiting) && <Loading />}
    </ScreenView>
  );
}
