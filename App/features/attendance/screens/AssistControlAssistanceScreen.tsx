/*
 * Lists the students of one group with their attendance figures, page by page. The group comes
 * from the route's parameters and serves as the question: it is dispatched with a page number, and
 * the slice brings back the page along with the question it belongs to. Only an answer to this
 * very group is used for the list and the header.
 */
import { useNavigation } from '@react-navigation/native';
import isEqual from 'fast-deep-equal';
import { StyleSheet } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { StudentCard } from '../../../ui/cards/StudentCard';
import { Header } from '../../../ui/headers/Header';
import { useLastKnown } from '../../../ui/hooks/useLastKnown';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import { PublishedList } from '../../shared/lists/PublishedList';
import { usePagedRequest } from '../../shared/lists/usePagedRequest';
import AssistControlActions from '../assistControlSlice';
import { AssistControlSubHeader } from '../components/AssistControlSubHeader';
import { useAttendedGroup } from '../useAttendedGroup';

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({ student: { marginHorizontal: dimensions.margin_m, marginVertical: dimensions.margin_s / 2 } });

/** How often each student of a group was there until now. */
export function AssistControlAssistanceScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const styles = useStyles(getStyles);
  const { images } = useTheme().theme;
  // `group` is null when the route has no group code; the empty message then gets no title, as
  // nothing can be said about its students.
  const { group, title } = useAttendedGroup();
  const { groupData, groupQuestion, ...list } = useSlice(
    'assistControl',
    'groupData',
    'groupQuestion',
    'detailHasMorePages',
    'loadingGroup',
    'isDetailServiceError',
  );
  // The roll call screen fills the same `groupData`, but its question also has a day and a search,
  // so its answers don't pass for this one. The comparison is deep because `group` is a new object
  // on each render.
  const isOwn = isEqual(groupQuestion, group);
  // `newPage` is just what the store holds now; the hook's result, not the store, is what the list
  // below shows.
  const pages = usePagedRequest(
    group,
    (question, page) => dispatch(AssistControlActions.assistControlGroupRequest(question, page)),
    {
      newPage: groupData?.alumnos,
      isOwn,
      loading: list.loadingGroup,
      hasMorePages: list.detailHasMorePages,
      isServiceError: list.isDetailServiceError,
    },
  );
  // `useLastKnown` is a hook although it stands within the JSX, so it has to run on each render
  // and must not be moved behind a condition. It gets null while the stored data belongs to
  // another question.
  return (
    <PublishedList
      {...pages}
      header={
        <>
          <Header title={title} />
          <AssistControlSubHeader group={useLastKnown(isOwn ? groupData : null)} icon={images.barChart} />
        </>
      }
      renderItem={(student) => (
        <StudentCard
          data={student}
          assistanceData={student}
          navigation={navigation}
          transparent
          style={styles.student}
        />
      )}
      emptyMessage={<ErrorMessage title={group ? t('assist_control_no_students') : undefined} />}
    />
  );
}
