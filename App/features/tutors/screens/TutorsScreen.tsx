/*
 * Lists the student's programmes and lets each lead on to its tutor. `ProgramList` is given the
 * slice's fields and the request to send, and draws one item per programme. A programme with a
 * tutor's name gets a card that opens the detail; one without gets a notice that opens the
 * history.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { ScreenCodes } from '../../../core/screenCodes';
import { useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { ActionSubject } from '../../../ui/buttons/actionSubject';
import { useMenuEntry } from '../../shared/menuEntry';
import { ProgramList } from '../../shared/tutoring/ProgramList';
import { TutorCard } from '../../shared/tutoring/TutorCard';
import { NoTutor } from '../components/NoTutor';
import { ProgramName } from '../components/ProgramName';
import TutorsActions from '../tutorsSlice';

const { historic, detail } = ScreenCodes.academic.tutors;

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({ program: { marginHorizontal: dimensions.margin_m, marginTop: dimensions.margin_l } });

/** The programmes of a student, each with its tutor. */
export function TutorsScreen() {
  // The programme goes to the detail twice, as tutor and as programme, since its record holds the
  // data of both. `historicView` stays unset, so the detail reads the programme's own fields and
  // offers the way to the history.
  const navigation = useNavigation();
  const styles = useStyles(getStyles);
  const webview = useMenuEntry();
  return (
    <ProgramList
      {...useSlice('tutors', 'programs', 'loading', 'isServiceError')}
      request={TutorsActions.tutorProgramsRequest}
      renderItem={(program) => (
        <View style={styles.program}>
          <ProgramName program={program} />
          {program.nombre_tutor ? (
            <TutorCard
              data={program}
              onPress={() => navigation.navigate(detail, { tutor: program, program, webview })}
            />
          ) : (
            <ActionSubject value={program.nombre_programa_lv}>
              <NoTutor onPress={() => navigation.navigate(historic, { program, webview })} />
            </ActionSubject>
          )}
        </View>
      )}
    />
  );
}
