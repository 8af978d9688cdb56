/*
 * Lists the topics one can write about and opens the form for the chosen one. The request goes out
 * through the store, and `useWholeList` turns its progress and result into what `PublishedList`
 * shows. If the answer holds a single topic, a focus effect opens its form straight away, and
 * `hasLedOn` remembers that this has happened.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { ScreenCodes } from '../../../core/screenCodes';
import { useAppDispatch, useAppSelector, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { PublishedList } from '../../shared/lists/PublishedList';
import { useWholeList } from '../../shared/lists/useWholeList';
import { ServiceHeader, useMenuEntry } from '../../shared/menuEntry';
import type { MailboxTopic } from '../CommunicationMailboxApi';
import { CommunicationMailboxActions } from '../communicationMailboxSlice';
import { TopicCard } from '../components/TopicCard';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    introduction: {
      ...fonts.mediumBold,
      color: colors.general_1,
      textAlign: 'center',
      marginHorizontal: dimensions.margin_m,
      marginVertical: dimensions.margin_m,
    },
  });

/** What one can write to the university about. */
export function CommunicationMailboxScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const styles = useStyles(getStyles);
  const webview = useMenuEntry();
  const roles = useAppSelector(({ user }) => user.roles);
  const { topicsMailbox, ...progress } = useSlice('communicationMailbox', 'topicsMailbox', 'loading', 'isServiceError');
  const list = useWholeList({ roles }, () => dispatch(CommunicationMailboxActions.topicsMailboxRequest()), {
    ...progress,
    newPage: topicsMailbox,
  });

  // The menu entry travels with the topic because the form screen takes its title from it.
  const navigateForm = (data: MailboxTopic) =>
    navigation.navigate(ScreenCodes.services.communicationMailbox.form, { data, webview });

  // There is nothing to choose: the form opens by itself, and the list is seen only by those who step back to it.
  const [hasLedOn, setHasLedOn] = useState(false);
  // Waits for an answer with no load running, so a list still being refreshed opens nothing. One
  // topic gives that topic; none or two give undefined.
  const onlyTopic = list.isAnswered && !list.isLoading && list.newPage.length === 1 ? list.newPage[0] : undefined;
  const leadsOn = !hasLedOn && !!onlyTopic;
  // Runs on focus, and again when `leadsOn` changes while focused. Setting the flag makes
  // `leadsOn` false, so returning from the form ends at the first line; without it, stepping back
  // would open the form again.
  useFocusEffect(
    useCallback(() => {
      if (!leadsOn) return;
      setHasLedOn(true);
      navigateForm(onlyTopic);
    }, [leadsOn]),
  );

  // Until the flag is set, a single topic passes for a list still loading, which keeps its card
  // and the introduction from showing before the form opens.
  const isShown = list.isAnswered && !leadsOn;
  return (
    <PublishedList
      {...list}
      isAnswered={isShown}
      isLoading={list.isLoading || leadsOn}
      header={
        <>
          <ServiceHeader />
          {isShown && <Text style={styles.introduction}>{t('communication_mailbox_introduction')}</Text>}
        </>
      }
      renderItem={(topic) => <TopicCard topic={topic} onPress={() => navigateForm(topic)} />}
      emptyMessage={null}
    />
  );
}
