/*
 * Lists the mobility places and leads a student through asking for one. Pressing a card remembers
 * the grant and requests the study plans of its type; when loading ends, the form opens or a
 * message says why it cannot. Accepting closes the form, keeps the choice as a draft and sends the
 * request. The store holds the list and the plans, while the pressed grant is local to the screen.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useIsConnected } from '../../../core/config/useIsConnected';
import { t } from '../../../core/i18n/Translator';
import { ScreenCodes } from '../../../core/screenCodes';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import { useChange } from '../../../ui/hooks/useChange';
import { useOnChange } from '../../../ui/hooks/useOnChange';
import { showToast } from '../../../ui/messages/showToast';
import { BottomModal, type BottomModalHandle } from '../../../ui/sheets/BottomModal';
import { useDrafts } from '../../shared/drafts/useDrafts';
import { useMenuEntry } from '../../shared/menuEntry';
import { RequestsList } from '../../shared/requests/RequestsList';
import { REQUESTS_FIELDS } from '../../shared/requests/requestsState';
import { MobilityGrantsCard } from '../components/MobilityGrantsCard';
import { MobilityGrantsModal } from '../components/MobilityGrantsModal';
import type { MobilityGrant } from '../MobilityGrantsApi';
import MobilityGrantsActions, { MobilityGrantsTypes } from '../mobilityGrantsSlice';

/** The places at other universities that a student can ask for. */
export function MobilityGrantsScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isConnected = useIsConnected();
  const title = useMenuEntry()?.title ?? undefined;
  // What remains in list are the shared request fields, such as filters and search; subjects is
  // handed to RequestsList separately, as its newPage.
  const { subjects, studyPlans, loadingStudyPlans, ...list } = useSlice(
    'mobilityGrants',
    'subjects',
    'studyPlans',
    'loadingStudyPlans',
    ...REQUESTS_FIELDS,
  );
  // Keyed by the grant code as text, so 7001 and '7001' find the same choice.
  const choices = useDrafts('grantChoices');
  const modal = useRef<BottomModalHandle>(null);
  // Undefined until a card is pressed, and the form is not rendered before that.
  const [grant, setGrant] = useState<MobilityGrant>();
  // Names the type without a grant code, so it covers a request for any place, unlike the card,
  // which looks for its own.
  const subscription = useChange({
    success: t('job_offers_successfull_message'),
    requests: [{ type: MobilityGrantsTypes.MOBILITY_GRANTS_SUBSCRIBE_REQUEST }],
  });

  // Does not open the form. The grant is set here because the effect of the finished loading needs
  // it, and the form shows it.
  const openModal = (chosen: MobilityGrant) => {
    setGrant(chosen);
    dispatch(MobilityGrantsActions.mobilityGrantsStudyPlansRequest(chosen.tipo_movilidad));
  };
  // Hangs on the loading flag and not on studyPlans, since a failed fetch leaves the plans null
  // from request to end and would go unnoticed.
  useOnChange(loadingStudyPlans, () => {
    // Passes over the start of loading, a load with no pressed grant, and one that ends while
    // another screen is in front, where a form or message would be out of place.
    if (loadingStudyPlans || !grant || !navigation.isFocused()) return;
    // Null means the fetch failed. An empty list is truthy, so the form opens then too, with no
    // plan to pick.
    if (studyPlans) modal.current?.open();
    else showToast({ type: 'error', text2: t(isConnected ? 'update_error' : 'no_internet') });
  });

  return (
    <RequestsList
      list={{ ...list, newPage: subjects }}
      request={MobilityGrantsActions.mobilityGrantsSubjectsRequest}
      setSearch={MobilityGrantsActions.setMobilityGrantsSearch}
      resetFilters={MobilityGrantsActions.resetFilters}
      filterScreen={ScreenCodes.academic.mobility.filters}
      searchPlaceholder={t('mobility_grants_search_placeholder')}
      emptyTitle={t('mobility_grants_empty')}
      isBusy={loadingStudyPlans || subscription.isRunning}
      renderItem={(item) => <MobilityGrantsCard data={item} onPress={() => openModal(item)} />}
    >
      <BottomModal ref={modal} testID="mobilityGrantsModal">
        {grant && (
          <MobilityGrantsModal
            grant={grant}
            studyPlans={studyPlans}
            screenName={title}
            firstChoice={choices.find(String(grant.codigo_detalle_plaza))}
            onAccept={(choice) => {
              // The form goes first, as the request runs on without it and the card shows the
              // waiting.
              modal.current?.close();
              // Kept before the answer is known, so after a refusal the form can start from the
              // same plan and consent.
              choices.keep(String(grant.codigo_detalle_plaza), choice);
              // The API wants the consent as a letter: true becomes 'S', false 'N'.
              subscription.send(
                MobilityGrantsActions.mobilityGrantsSubscribeRequest(
                  choice.plan.codigo_programa,
                  grant.codigo_detalle_plaza,
                  choice.isShared ? 'S' : 'N',
                ),
                grant.nombre_plaza,
              );
            }}
          />
        )}
      </BottomModal>
    </RequestsList>
  );
}
