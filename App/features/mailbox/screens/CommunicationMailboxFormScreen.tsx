/*
 * Shows the form for the topic in the route parameters, or an error message under the same header
 * when there is none.
 */
import { useNavigation } from '@react-navigation/native';
import { ScreenCodes } from '../../../core/screenCodes';
import { useAppSelector } from '../../../core/store/hooks';
import { Header } from '../../../ui/headers/Header';
import { useParameters } from '../../../ui/hooks/useParameters';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import { ScreenView } from '../../../ui/screens/ScreenView';
import { ReleaseForm } from '../components/ReleaseForm';

export function CommunicationMailboxFormScreen() {
  const navigation = useNavigation();
  // Without parameters the empty object keeps the destructuring from throwing, and the missing
  // topic leads to the error message.
  const { data: topic, webview } = useParameters<'COMMUNICATION_MAILBOX_FORM'>() ?? {};
  // False for exactly one topic. A list not yet loaded gives `undefined !== 1`, which is true, so
  // it counts like several topics.
  const hasOtherTopics = useAppSelector(({ communicationMailbox }) => communicationMailbox.topicsMailbox?.length !== 1);
  const title = webview?.title ?? undefined;
  const header = (
    // A list of one topic would only lead back here.
    <Header title={title} goBack={hasOtherTopics ? undefined : () => navigation.navigate(ScreenCodes.core.menu)} />
  );
  return (
    <ScreenView>
      {topic ? (
        <ReleaseForm topic={topic} title={title} header={header} />
      ) : (
        <>
          {header}
          <ErrorMessage />
        </>
      )}
    </ScreenView>
  );
}
