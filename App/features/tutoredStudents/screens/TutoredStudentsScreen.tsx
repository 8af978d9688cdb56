import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { ScreenCodes } from '../../../core/screenCodes';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import { PublishedList } from '../../shared/lists/PublishedList';
import { useWholeList } from '../../shared/lists/useWholeList';
import { ServiceHeader, useMenuEntry } from '../../shared/menuEntry';
import { ProgramCard } from '../components/ProgramCard';
import TutoredStudentsActions from '../tutoredStudentsSlice';

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({ card: { marginHorizontal: dimensions.margin_m, marginTop: dimensions.margin_m } });

/** The programmes in which a teacher tutors students. */
export function TutoredStudentsScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const styles = useStyles(getStyles);
  const { dimensions } = useTheme().theme;
  const webview = useMenuEntry();
  const { programs, ...list } = useSlice('tutoredStudents', 'programs', 'loading', 'isServiceError');
  const rows = useWholeList('', () => dispatch(TutoredStudentsActions.tutoredProgramsRequest()), {
    newPage: programs,
    ...list,
  });
  return (
    <PublishedList
      {...rows}
      header={<ServiceHeader />}
      renderItem={(program) => (
        <ProgramCard
          data={program}
          onPress={() => navigation.navigate(ScreenCodes.academic.tutoredStudents.search, { program, webview })}
          style={styles.card}
        />
      )}
      emptyMessage={<ErrorMessage />}
      paddingBottom={dimensions.margin_m}
    />
  );
}
