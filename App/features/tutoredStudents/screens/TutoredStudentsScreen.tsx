/*
 * Lists the programmes in which the teacher tutors, each as a card that leads to the search among
 * its students. Loading and errors are left to ProgramList, which gets the slice's fields and the
 * request to make.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { ScreenCodes } from '../../../core/screenCodes';
import { useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { useMenuEntry } from '../../shared/menuEntry';
import { ProgramList } from '../../shared/tutoring/ProgramList';
import { ProgramCard } from '../components/ProgramCard';
import TutoredStudentsActions from '../tutoredStudentsSlice';

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({ card: { marginHorizontal: dimensions.margin_m, marginTop: dimensions.margin_m } });

/** The programmes in which a teacher tutors students. */
export function TutoredStudentsScreen() {
  const navigation = useNavigation();
  const styles = useStyles(getStyles);
  // Passed along at each step of the navigation, from here to the search and on to the detail.
  const webview = useMenuEntry();
  // The chosen fields of the slice are spread as props, so their names have to be those that
  // ProgramList takes. The request is handed over as a function and isn't called here.
  return (
    <ProgramList
      {...useSlice('tutoredStudents', 'programs', 'loading', 'isServiceError')}
      request={TutoredStudentsActions.tutoredProgramsRequest}
      renderItem={(program) => (
        <ProgramCard
          data={program}
          onPress={() => navigation.navigate(ScreenCodes.academic.tutoredStudents.search, { program, webview })}
          style={styles.card}
        />
      )}
    />
  );
}
