/*
 * Shows the students of one programme, narrowed by a status chip and a search text. Both choices
 * are local state and form a question together with the programme code; a change in either makes
 * useWholeList ask again and show the answer from the slice. The chips get their counts from the
 * programme passed by the previous screen, not from the students found, so searching doesn't alter
 * them. Pressing a student leads to the detail, with the programme that it needs for its own
 * question.
 */
import { useNavigation } from '@react-navigation/native';
import isEqual from 'fast-deep-equal';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { ScreenCodes } from '../../../core/screenCodes';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { BasicTags } from '../../../ui/chips/BasicTags';
import type { TagItem } from '../../../ui/chips/tagItem';
import { ShadowSearchBar } from '../../../ui/headers/ShadowSearchBar';
import { useParameters } from '../../../ui/hooks/useParameters';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import { BrandLineIcon } from '../../../ui/pictures/BrandLineIcon';
import { PublishedList } from '../../shared/lists/PublishedList';
import { useWholeList } from '../../shared/lists/useWholeList';
import { ServiceHeader } from '../../shared/menuEntry';
import { TutorCard } from '../../shared/tutoring/TutorCard';
import type { TutoredProgram } from '../TutoredStudentsApi';
import TutoredStudentsActions from '../tutoredStudentsSlice';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    program: { marginHorizontal: dimensions.margin_m, marginTop: dimensions.margin_m },
    name: { ...fonts.medium, color: colors.general_1 },
    search: { marginVertical: dimensions.margin_m },
    card: { marginHorizontal: dimensions.margin_m, marginBottom: dimensions.margin_m },
  });

/** A chip for all students, and one for each status that the programme has students of. */
function getStatusMapping(program: TutoredProgram): TagItem<string | null>[] {
  // A missing count is taken as 0. The tid of the chosen chip is what the request later sends as
  // status.
  const statuses = [
    { tid: 'A', text: t('tutors_active_plural'), count: program.estudiantes_activos ?? 0 },
    { tid: 'B', text: t('tutors_blocked_plural'), count: program.estudiantes_bloqueados ?? 0 },
    { tid: 'C', text: t('tutors_closed_plural'), count: program.estudiantes_cerrados ?? 0 },
  ];
  const total = statuses.reduce((sum, { count }) => sum + count, 0);
  // With 5 active, none blocked and 2 closed, the total is 7 and the chips show (7), (5) and (2);
  // blocked gets none. The chip for all stays even when the total is 0, so there is always one to
  // select.
  return [
    { tid: null, name: `${t('degrees_all_types')} (${total})` },
    ...statuses.filter(({ count }) => count !== 0).map(({ tid, text, count }) => ({ tid, name: `${text} (${count})` })),
  ];
}

/** The students whom a teacher tutors in one programme. */
export function TutoredStudentsSearchScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const styles = useStyles(getStyles);
  const { program, webview } = useParameters<'TUTORED_STUDENTS_SRCH'>() ?? {};
  const { students, studentsOf, loadingSearch, isStudentsServiceError } = useSlice(
    'tutoredStudents',
    'students',
    'studentsOf',
    'loadingSearch',
    'isStudentsServiceError',
  );
  // Null is the tid of the chip for all students, so that chip is the active one at first.
  const [status, setStatus] = useState<string | null>(null);
  const [search, setSearch] = useState<string>();

  // The null of the chip for all becomes undefined, so no status is sent. Without a programme code
  // nothing is asked.
  const question = program?.codigo_programa
    ? { id: program.codigo_programa, search, status: status ?? undefined }
    : null;
  // The asked values arrive as an argument and are renamed, so they can't be mixed up with the
  // state outside. For isOwn, isEqual counts keys even when their value is undefined, so
  // studentsOf has to carry search and status too, or a fitting answer would be taken for that of
  // another question.
  const rows = useWholeList(
    question,
    ({ id, search: name, status: code }) => dispatch(TutoredStudentsActions.tutoredStudentsRequest(id, name, code)),
    {
      newPage: students,
      isOwn: isEqual(studentsOf, question),
      loading: loadingSearch,
      isServiceError: isStudentsServiceError,
      // The observations on the student whom one comes back from may have changed.
      isRenewedOnReturn: true,
    },
  );
  // An empty selection gives undefined, which the default turns into null, and null itself passes
  // unchanged; both mean all students. The search text is set when typing ends and not at each
  // letter, which spares a request for every key. The title, chips and search bar need the
  // programme and are left out without it. ErrorMessage stands in the empty list, whether nothing
  // was found or nothing could be asked.
  return (
    <PublishedList
      {...rows}
      header={
        <>
          <ServiceHeader />
          {program && (
            <>
              <View style={styles.program}>
                <Text style={styles.name} accessibilityRole="header">
                  {program.nombre_programa_usuario}
                </Text>
                <BrandLineIcon />
              </View>
              <BasicTags
                tags={getStatusMapping(program)}
                activeTags={[status]}
                onPressTag={([chosen = null]) => setStatus(chosen)}
                allowMultipleSelection={false}
                allowDeselectAll={false}
              />
              <ShadowSearchBar
                placeHolder={t('tutored_students_search_placeholder')}
                searchText={search}
                onEndEditing={setSearch}
                style={styles.search}
              />
            </>
          )}
        </>
      }
      renderItem={(student) => (
        <TutorCard
          student
          showStatus
          data={student}
          onPress={() =>
            navigation.navigate(ScreenCodes.academic.tutoredStudents.detail, { student, program, webview })
          }
          style={styles.card}
        />
      )}
      emptyMessage={<ErrorMessage />}
    />
  );
}
