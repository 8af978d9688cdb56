/*
 * Shows the tutors that one programme has had. The answer is split by status: the active tutor
 * goes into the header under the programme's name, and the others become the rows below the second
 * title. Pressing either kind of card opens the same detail screen, marked as opened from the
 * history.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { ScreenCodes } from '../../../core/screenCodes';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { useParameters } from '../../../ui/hooks/useParameters';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import { PublishedList } from '../../shared/lists/PublishedList';
import { useWholeList } from '../../shared/lists/useWholeList';
import { ServiceHeader } from '../../shared/menuEntry';
import { TutorCard } from '../../shared/tutoring/TutorCard';
import { ACTIVE_STUDENT } from '../../shared/tutoring/tutoring';
import { ProgramName } from '../components/ProgramName';
import type { Tutorship } from '../TutorsApi';
import TutorsActions from '../tutorsSlice';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    ground: { backgroundColor: colors.general_3 },
    now: { backgroundColor: colors.base, paddingBottom: dimensions.margin_m },
    program: { marginHorizontal: dimensions.margin_m, marginTop: dimensions.margin_l },
    old: {
      ...fonts.medium,
      color: colors.general_1,
      marginHorizontal: dimensions.margin_m,
      marginVertical: dimensions.margin_m,
    },
    card: { marginHorizontal: dimensions.margin_m, marginBottom: dimensions.margin_m },
  });

/** All the tutors that a programme has had. */
export function TutorsHistoricScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const styles = useStyles(getStyles);
  const { dimensions } = useTheme().theme;
  // `webview` is not used here; it is passed on to the detail screen.
  const { program, webview } = useParameters<'TUTORS_HISTORIC'>() ?? {};
  const { historic, historicOf, loadingHistoric, isHistoricServiceError } = useSlice(
    'tutors',
    'historic',
    'historicOf',
    'loadingHistoric',
    'isHistoricServiceError',
  );
  // Null stands for a missing programme or one without a code, and goes to `useWholeList` as the
  // question.
  const code = program?.codigo_programa ?? null;
  // The code is a plain value, so `===` is enough to tell whether the stored list belongs to it,
  // provided the type matches too: 5 and '5' differ. `newPage` is taken out under another name
  // because the rows need a filtered version of it.
  const { newPage: tutors, ...rows } = useWholeList(code, (id) => dispatch(TutorsActions.tutorHistoricRequest(id)), {
    newPage: historic,
    isOwn: historicOf === code,
    loading: loadingHistoric,
    isServiceError: isHistoricServiceError,
  });
  // Undefined while nothing has come or if no tutor is active; the header then shows the
  // programme's name without a card.
  const active = tutors.find(({ estado_tutoria }) => estado_tutoria === ACTIVE_STUDENT);
  // `historicView` must be set, as the detail reads its centre and department from the history
  // fields and leaves out the link back to this list.
  const open = (tutor: Tutorship) =>
    navigation.navigate(ScreenCodes.academic.tutors.detail, { tutor, program, historicView: true, webview });
  // The filter mirrors the search for the active tutor, so the one in the header is not repeated
  // below. With one active and two former tutors, the header has one card and the list two rows.
  return (
    <PublishedList
      {...rows}
      newPage={tutors.filter(({ estado_tutoria }) => estado_tutoria !== ACTIVE_STUDENT)}
      header={
        <>
          <View style={styles.now}>
            <ServiceHeader />
            <View style={styles.program}>
              {program && <ProgramName program={program} />}
              {active && <TutorCard data={active} showStatus onPress={() => open(active)} />}
            </View>
          </View>
          <Text style={styles.old} accessibilityRole="header">
            {t('tutors_historic_old')}
          </Text>
        </>
      }
      renderItem={(tutor) => <TutorCard data={tutor} showStatus onPress={() => open(tutor)} style={styles.card} />}
      emptyMessage={<ErrorMessage />}
      listStyle={styles.ground}
      paddingBottom={dimensions.margin_s}
    />
  );
}
