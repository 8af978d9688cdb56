/*
 * Requests the polls when the list asks for them, shows them as cards and opens the chosen one in
 * POLLS_DETAIL. A tap on a card and the automatic opening both go through the same function, so
 * the detail gets the same parameters either way. The automatic opening hangs on the change of the
 * stored polls, not on a render.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet, Text } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { useOnChange } from '../../../ui/hooks/useOnChange';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import { PublishedList } from '../../shared/lists/PublishedList';
import { useWholeList } from '../../shared/lists/useWholeList';
import { ServiceHeader, useMenuEntry } from '../../shared/menuEntry';
import { PollsTypeCard } from '../components/PollsTypeCard';
import type { PollSummary } from '../PollsApi';
import PollsActions from '../pollsSlice';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    heading: { ...fonts.title2, color: colors.general_1, textAlign: 'center', margin: dimensions.margin_m },
  });

/** The polls that a student may answer. A single one opens by itself. */
export function PollsScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const styles = useStyles(getStyles);
  const webview = useMenuEntry();
  const { pollTypes, loading } = useSlice('polls', 'pollTypes', 'loading');
  const list = useWholeList('', () => dispatch(PollsActions.pollTypesRequest()), {
    newPage: pollTypes,
    loading,
    isServiceError: !pollTypes,
  });

  const open = ({ codigo_encuesta: id }: PollSummary) => navigation.navigate('POLLS_DETAIL', { id, webview });
  // A ref lasts through renders and doesn't cause one when it is set. It turns true with the first
  // list that comes, even an empty one, so a later reload with one poll doesn't open it.
  const hasAnswer = useRef(false);
  useOnChange(pollTypes, () => {
    const [poll, ...others] = pollTypes ?? [];
    // This is read before the next line sets the flag; in the opposite order no answer would ever
    // count as the first. A null leaves the flag false, so null followed by a list of one still
    // opens that poll.
    const isFirstAnswer = !hasAnswer.current;
    hasAnswer.current ||= !!pollTypes;
    if (!isFirstAnswer || !poll || others.length || !navigation.isFocused()) return;
    // The step back from the poll then leads past this screen, unless it is the first one.
    if (navigation.getState()?.history?.length !== 1) navigation.goBack();
    // This comes after the step back: HOME, POLLS turns into HOME and then HOME, POLLS_DETAIL.
    // Opening first would let the step back close the poll itself.
    open(poll);
  });

  return (
    <PublishedList
      {...list}
      header={
        <>
          <ServiceHeader />
          <Text style={styles.heading} accessibilityRole="header">
            {t('polls_question_choice')}
          </Text>
        </>
      }
      renderItem={(poll) => <PollsTypeCard type={poll} onPressType={open} />}
      emptyMessage={<ErrorMessage />}
    />
  );
}
