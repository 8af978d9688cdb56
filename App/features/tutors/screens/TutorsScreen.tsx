import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { ScreenCodes } from '../../../core/screenCodes';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import { PublishedList } from '../../shared/lists/PublishedList';
import { useWholeList } from '../../shared/lists/useWholeList';
import { ServiceHeader, useMenuEntry } from '../../shared/menuEntry';
import { TutorCard } from '../../shared/tutoring/TutorCard';
import { NoTutor } from '../components/NoTutor';
import { ProgramName } from '../components/ProgramName';
import TutorsActions from '../tutorsSlice';

const { historic, detail } = ScreenCodes.academic.tutors;

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({ program: { marginHorizontal: dimensions.margin_m, marginTop: dimensions.margin_l } });

/** The programmes of a student, each with its tutor. */
export function TutorsScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const styles = useStyles(getStyles);
  const { dimensions } = useTheme().theme;
  const webview = useMenuEntry();
  const { programs, ...list } = useSlice('tutors', 'programs', 'loading', 'isServiceError');
  const rows = useWholeList('', () => dispatch(TutorsActions.tutorProgramsRequest()), {
    newPage: programs,
    ...list,
  });
  return (
    <PublishedList
      {...rows}
      header={<ServiceHeader />}
      renderItem={(program) => (
        <View style={styles.program}>
          <ProgramName program={program} />
          {program.nombre_tutor ? (
            <TutorCard
              data={program}
              onPress={() => navigation.navigate(detail, { tutor: program, program, webview })}
            />
          ) : (
            <NoTutor onPress={() => navigation.navigate(historic, { program, webview })} />
          )}
        </View>
      )}
      emptyMessage={<ErrorMessage />}
      paddingBottom={dimensions.margin_m}
    />
  );
}
