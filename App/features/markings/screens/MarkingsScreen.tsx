/*
 * Puts the editor for a new marking above the list of one day's markings. Both are tied by the
 * chosen day: picking a date in the editor changes which day is listed, and that day is also
 * handed to the summary screen. Saving goes through the store as an add request, while a card
 * leads to the edit screen with its marking.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { DAY_FORMAT } from '../../../core/dayjs';
import { t } from '../../../core/i18n/Translator';
import { ScreenCodes } from '../../../core/screenCodes';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { Button } from '../../../ui/buttons/Button';
import { useChange } from '../../../ui/hooks/useChange';
import { useClock } from '../../../ui/hooks/useClock';
import { BouncesView } from '../../../ui/lists/BouncesView';
import { ConnectionErrorMessage } from '../../../ui/messages/ConnectionErrorMessage';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import { Loading } from '../../../ui/messages/Loading';
import { ServiceErrorMessage } from '../../../ui/messages/ServiceErrorMessage';
import { ScreenView } from '../../../ui/screens/ScreenView';
import { ServiceHeader, useMenuEntry } from '../../shared/menuEntry';
import { MarkingCard } from '../components/MarkingCard';
import { MarkingsEditDay } from '../components/MarkingsEditDay';
import MarkingsActions, { MARKING_CHANGES } from '../markingsSlice';
import { useDailyMarkings } from '../useDailyMarkings';

const { edit, summary } = ScreenCodes.rrhh.markings;

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    editor: { margin: dimensions.margin_m },
    day: {
      borderTopWidth: dimensions.border_s,
      borderTopColor: colors.general_3,
      margin: dimensions.margin_m,
      paddingTop: dimensions.margin_m,
      gap: dimensions.margin_s,
    },
    label: { ...fonts.mediumRegular, color: colors.general_2 },
    summary: { alignSelf: 'center', marginTop: dimensions.margin_m },
  });

/** Clocks the person in, and lists what is recorded of the day. */
export function MarkingsScreen() {
  const navigation = useNavigation();
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  // Handed on as a parameter to the screens opened from here.
  const webview = useMenuEntry();
  // The clock is asked for the day alone, so this text changes when the day does, not with the
  // minutes.
  const today = useClock(DAY_FORMAT);
  // Undefined until a date is picked. Today isn't copied into it, as the list would then stay on
  // the old day after midnight.
  const [chosenDay, setChosenDay] = useState<string>();
  const day = chosenDay ?? today;
  const { markings, isLoading, message } = useDailyMarkings(day);
  // Set by the message for a lost connection, and kept apart from the list's own loading so that
  // either one shows the spinner.
  const [isWaiting, setIsWaiting] = useState(false);
  // Takes in all changes of markings, not just the add request sent from here, so the editor is
  // also busy while a marking is edited, deleted or made by clocking in with a workplace.
  const { send, isRunning: loadingEdit } = useChange({ requests: MARKING_CHANGES });

  // The keys are the values `message` can take; without a message nothing is drawn below the
  // cards.
  const messages = {
    // The list asks by itself when the connection is back.
    offline: <ConnectionErrorMessage showIcon={false} setLoading={setIsWaiting} />,
    failed: <ServiceErrorMessage showIcon={false} />,
    empty: <ErrorMessage showIcon={false} />,
  };
  // `date` may arrive undefined when the person has chosen no time, and is passed on like that,
  // not filled in with the time on show.
  return (
    <ScreenView>
      <ScrollView showsVerticalScrollIndicator={false}>
        <BouncesView />
        <ServiceHeader />
        <MarkingsEditDay
          onPressSave={(date, type) => send(MarkingsActions.markingsAddRequest(date, type))}
          isSaving={loadingEdit}
          onSelectDate={setChosenDay}
          style={styles.editor}
        />
        <View style={styles.day}>
          <Text style={styles.label} accessibilityRole="header">
            {t('markings_daily_label')}
          </Text>
          {markings.map((data, index) => (
            <MarkingCard key={index} data={data} editMarking={() => navigation.navigate(edit, { data, webview })} />
          ))}
          {message && messages[message]}
          <Button
            icon={images.list}
            label={t('markings_view_summary')}
            onPress={() => navigation.navigate(summary, { defaultDate: day, webview })}
            style={styles.summary}
          />
        </View>
      </ScrollView>
      {(isLoading || isWaiting || loadingEdit) && <Loading />}
    </ScreenView>
  );
}
