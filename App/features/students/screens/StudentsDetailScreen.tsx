/*
 * Shows one group's students under a heading with the subject, the group and the number of
 * students, and lets them be searched by name. The route's parameters and the search text form a
 * question; the question is sent as a request, and the answer comes back through the slice. What
 * is shown is the first group of the first subject found, since the question names a single group.
 */
import { useNavigation } from '@react-navigation/native';
import isEqual from 'fast-deep-equal';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { StudentCard } from '../../../ui/cards/StudentCard';
import { Header } from '../../../ui/headers/Header';
import { ShadowSearchBar } from '../../../ui/headers/ShadowSearchBar';
import { useLastKnown } from '../../../ui/hooks/useLastKnown';
import { useParameters } from '../../../ui/hooks/useParameters';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import { SearchErrorMessage } from '../../../ui/messages/SearchErrorMessage';
import { SubjectTitle } from '../../shared/academic/SubjectTitle';
import { describeGroup } from '../../shared/academic/subject';
import { PublishedList } from '../../shared/lists/PublishedList';
import { useWholeList } from '../../shared/lists/useWholeList';
import StudentsActions from '../studentsSlice';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    search: { marginTop: dimensions.margin_m, marginBottom: dimensions.margin_s },
    heading: {
      marginHorizontal: dimensions.margin_m,
      marginVertical: dimensions.margin_s,
      gap: dimensions.margin_s / 2,
    },
    line: { ...fonts.regular, color: colors.general_2 },
    student: { marginHorizontal: dimensions.margin_m, marginVertical: dimensions.margin_s / 2 },
  });

/** The students of one group. */
export function StudentsDetailScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const styles = useStyles(getStyles);
  // Without parameters all four are undefined, and the screen stays empty instead of breaking.
  const { periodId, subjectCode, groupCode, webview } = useParameters<'STUDENTS_DTL'>() ?? {};
  // Undefined until a search is entered. It is set when editing ends, not at each letter, so
  // typing alone doesn't change the question.
  const [search, setSearch] = useState<string>();
  // Null if the subject or the group is missing: the search field is then left out, and the empty
  // list has a message without a title. The period may be missing.
  const question = subjectCode && groupCode ? { periodId, subjectCode, groupCode, search } : null;
  const { students, studentsQuestion, loadingSearch, isDetailServiceError } = useSlice(
    'students',
    'students',
    'studentsQuestion',
    'loadingSearch',
    'isDetailServiceError',
  );
  // The search screen stores its students in the same fields, so `isOwn` checks that the stored
  // answer belongs to this question. The question is a new object at each render, which is why it
  // is compared by content and not by identity.
  const { newPage: found, ...list } = useWholeList(
    question,
    (asked) => dispatch(StudentsActions.studentsRequest(asked)),
    {
      newPage: students,
      isOwn: isEqual(studentsQuestion, question),
      loading: loadingSearch,
      isServiceError: isDetailServiceError,
    },
  );
  // The heading takes the subject from here and not from `found`, so it stays when a search finds
  // nobody, and the search field doesn't jump.
  const subject = useLastKnown(found[0]);
  // What was found before says nothing of this search.
  const count = found[0]?.numero_alumnos;
  // From the kept subject too, so the group's name stays with the heading, while the count
  // disappears when nothing is found.
  const group = subject?.grupos?.[0];
  // An empty list has three messages: one that names the search, one for a group without students,
  // and one without a title when there was no question.
  return (
    <PublishedList
      {...list}
      newPage={found[0]?.grupos?.[0]?.alumnos ?? []}
      header={
        <>
          <Header title={webview?.title ?? undefined} />
          {question && (
            <ShadowSearchBar
              onEndEditing={setSearch}
              placeHolder={t('searchbar_students_placeholder')}
              style={styles.search}
            />
          )}
          {subject && (
            <View style={styles.heading}>
              <SubjectTitle subject={subject} />
              {!!group?.nombre_actividad && <Text style={styles.line}>{group.nombre_actividad}</Text>}
              {!!group?.nombre_grupo && <Text style={styles.line}>{describeGroup(group)}</Text>}
              {!!count && <Text style={styles.line}>{`${count} ${t('students_group_tag')}`}</Text>}
            </View>
          )}
        </>
      }
      renderItem={(student) => (
        <StudentCard data={student} navigation={navigation} transparent style={styles.student} />
      )}
      emptyMessage={
        search ? (
          <SearchErrorMessage search={search} />
        ) : (
          <ErrorMessage title={question ? t('students_empty_tag') : undefined} />
        )
      }
    />
  );
}
