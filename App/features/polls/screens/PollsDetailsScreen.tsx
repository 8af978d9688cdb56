/*
 * Shows the questions of one poll and lets the person answer and save them. Choices go through
 * chooseAnswer into unsaved in the slice, not into local state, so they survive a reload of the
 * poll. answerOf lays them over the stored answers, and save sends only them, for savePoll to
 * merge with the rest. While there are changes, going back opens PollsExitModal first, and leaving
 * from there drops them.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useIsConnected } from '../../../core/config/useIsConnected';
import { t } from '../../../core/i18n/Translator';
import { checkGoBack } from '../../../core/menu/checkGoBack';
import { sameValue } from '../../../core/sameValue';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { FullButton } from '../../../ui/buttons/FullButton';
import { EntryHeader } from '../../../ui/headers/EntryHeader';
import { useBrowserBack } from '../../../ui/hooks/useBrowserBack';
import { useChange } from '../../../ui/hooks/useChange';
import { useParameters } from '../../../ui/hooks/useParameters';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import type { BottomModalHandle } from '../../../ui/sheets/BottomModal';
import { showResponse } from '../../../ui/sheets/ResponseModal';
import { PublishedList } from '../../shared/lists/PublishedList';
import { useWholeList } from '../../shared/lists/useWholeList';
import { useMenuEntry } from '../../shared/menuEntry';
import { useOnlineFocus } from '../../shared/useOnlineFocus';
import { PollHeading } from '../components/PollHeading';
import { PollsCard } from '../components/PollsCard';
import { PollsExitModal } from '../components/PollsExitModal';
import type { PollSummary } from '../PollsApi';
import { isAnswered, isEditable } from '../pollRules';
import PollsActions, { type PollQuestion, PollsTypes } from '../pollsSlice';

const getStyles = ({ dimensions }: Theme) => StyleSheet.create({ save: { margin: dimensions.margin_m } });

/** The poll's record in the list. While the list can't be had, the last one counts. */
function usePollRecord(id: PollSummary['codigo_encuesta'], pollTypes: readonly PollSummary[] | null) {
  const found = pollTypes?.find(({ codigo_encuesta }) => sameValue(codigo_encuesta, id));
  const [poll, setPoll] = useState(found);
  // Setting state during rendering makes React render again at once with the new record. It
  // settles because found then equals poll. A list that has come without the poll sets undefined;
  // a null list leaves the last record.
  if (pollTypes && found !== poll) setPoll(found);
  return poll;
}

/** The questions of a poll, to be answered and saved together. */
export function PollsDetailsScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const styles = useStyles(getStyles);
  const { id } = useParameters<'POLLS_DETAIL'>();
  const webview = useMenuEntry();
  const { pollTypes, loading, polls, answers, pollCode, loadingPoll, unsaved } = useSlice(
    'polls',
    'pollTypes',
    'loading',
    'polls',
    'answers',
    'pollCode',
    'loadingPoll',
    'unsaved',
  );
  const poll = usePollRecord(id, pollTypes);
  const isOwn = sameValue(pollCode, id);
  // The slice holds one poll at a time, so right after opening its questions may still be those of
  // another.
  const questions = isOwn ? polls : null;
  const list = useWholeList(
    id,
    () => {
      // The list is asked for only when it is missing, as the poll's record is looked up in it;
      // the questions are asked for each time.
      if (!pollTypes) dispatch(PollsActions.pollTypesRequest());
      dispatch(PollsActions.pollsRequest(id));
    },
    { newPage: polls, loading: loading || loadingPoll, isServiceError: !polls, isOwn },
  );

  // pollsRequest clears the answers, so null means a failure only once the loading is over.
  const lacksAnswers = !!questions && !answers && !loadingPoll;
  const renewMissing = () => {
    // Null choices come from a failed call. An empty list is a proper reply and causes no reload.
    if (lacksAnswers || questions?.some(({ choices }) => !choices)) list.reload();
  };
  useOnlineFocus(renewMissing);

  // For a poll that isn't editable, or whose record isn't known, the stored answers are shown and
  // leaving asks nothing. The choices themselves stay in the slice.
  const changes = isEditable(poll) ? unsaved[id] : undefined;
  // Undefined is untouched and null is taken back, so ?? won't do: with a stored 7 and a change to
  // null it would show the 7 again.
  const answerOf = ({ name, answer }: PollQuestion) => (changes?.[name] === undefined ? answer : changes[name]);

  const isConnected = useIsConnected();
  // While the stored answers are unknown nothing counts as incomplete, since a required question
  // may have been answered before. This doesn't stop a save; it only picks the message after a
  // failed one.
  const isIncomplete =
    !!answers && !!questions?.some((question) => question.isRequired && !isAnswered(answerOf(question)));
  const { send, isRunning } = useChange({
    success: t('polls_subtitle_modal_success'),
    // Missing required answers are given as the reason only when the device is online; otherwise
    // the text that came with the failure is shown.
    tell({ type, text2 }) {
      const isFailure = type === 'error';
      showResponse({
        title: t(isFailure ? 'error_message' : 'polls_title_modal_success'),
        subtitle: isFailure && isIncomplete && isConnected ? t('polls_title_modal_error') : text2,
        isFailure,
        buttonText: t('polls_title_modal_button'),
      });
      // A mandatory question may lack its choices.
      if (isFailure) renewMissing();
    },
    onSuccess: list.reload,
    requests: [{ type: PollsTypes.SAVE_REQUEST, id }],
  });
  // Without changes this still posts the stored answers as they are.
  const save = () => send(PollsActions.saveRequest(id, changes ?? {}), poll?.nombre_encuesta);

  const exitModal = useRef<BottomModalHandle>(null);
  const ask = () => exitModal.current?.open();
  const isFocused = useIsFocused();
  // Bound to the focus too, so that a step back on another screen above this one doesn't open the
  // question here.
  useBrowserBack(!!changes && isFocused, ask);
  const exit = () => {
    // Dropped before leaving, as the choices would otherwise be there again when the poll is next
    // opened.
    dispatch(PollsActions.dropAnswers(id));
    checkGoBack(navigation, navigation.getState());
  };

  // Undefined while there is nothing to lose, so that the question comes up only with changes.
  const goBack = changes ? ask : undefined;
  return (
    <PublishedList
      {...list}
      isLoading={list.isLoading || isRunning}
      goBack={goBack}
      header={
        <>
          <EntryHeader entry={webview} goBack={goBack} />
          {(poll || pollTypes) && <PollHeading poll={poll} lacksAnswers={lacksAnswers} />}
        </>
      }
      renderItem={(question, index) => (
        <PollsCard
          question={question}
          answer={answerOf(question)}
          onSelect={(answer) => dispatch(PollsActions.chooseAnswer(id, question.name, answer))}
          index={index}
          isEditable={isEditable(poll)}
          screenName={webview?.title ?? undefined}
        />
      )}
      emptyMessage={<ErrorMessage />}
      footer={
        isEditable(poll) &&
        !!questions?.length && (
          <FullButton title={t('save_button')} isActive={!isRunning} onPress={save} style={styles.save} />
        )
      }
    >
      <PollsExitModal ref={exitModal} exit={exit} />
    </PublishedList>
  );
}
