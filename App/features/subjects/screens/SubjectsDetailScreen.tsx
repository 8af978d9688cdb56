/*
 * Shows the subject named by the route parameters as a heading card over a virtual list of its
 * groups. The parameters are turned into a request action, which serves three ends: it is
 * dispatched to load the detail, it is the key of the loading hook, and it is compared with the
 * stored request to tell whether the stored detail belongs to this screen. Messages take the place
 * of the groups when there are none.
 */
import isEqual from 'fast-deep-equal';
import { StyleSheet, Text } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { useAppDispatch, useAppSelector, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { Header } from '../../../ui/headers/Header';
import { useParameters } from '../../../ui/hooks/useParameters';
import { VirtualList } from '../../../ui/lists/VirtualList';
import { Loading } from '../../../ui/messages/Loading';
import { ScreenView } from '../../../ui/screens/ScreenView';
import { TeachingPlanButton } from '../../shared/academic/TeachingPlanButton';
import { ContentOrMessage } from '../../shared/details/ContentOrMessage';
import { useDetailRequest } from '../../shared/details/useDetailRequest';
import { GroupCard } from '../components/GroupCard';
import { SubjectCard } from '../components/SubjectCard';
import SubjectsActions from '../subjectsSlice';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    caption: {
      ...fonts.bold,
      color: colors.general_1,
      marginHorizontal: dimensions.margin_m,
      marginVertical: dimensions.margin_s,
    },
  });

/** One subject of a student or a teacher, with its groups. */
export function SubjectsDetailScreen() {
  const dispatch = useAppDispatch();
  const styles = useStyles(getStyles);
  const { dimensions } = useTheme().theme;
  const { id, studyPlan, academicPeriod, isTeacher, webview } = useParameters<'SUBJECTS_DTL'>();
  const { detail, detailRequest, loadingDetail, isDetailServiceError } = useSlice(
    'subjects',
    'detail',
    'detailRequest',
    'loadingDetail',
    'isDetailServiceError',
  );
  // A new object on each render, which is why it is compared by content and turned into a string
  // below instead of being used by reference.
  const request = SubjectsActions.subjectsDetailRequest(id, studyPlan, academicPeriod, isTeacher);
  // The store holds one detail at a time. If it was loaded for '2023-24' and this screen asks for
  // '2024-25', the requests differ and the subject is null, so the other period's groups are not
  // shown under this heading.
  const subject = isEqual(detailRequest, request) ? detail : null;
  // The string stays equal between renders as long as the parameters do, so a mere render does not
  // look like a new question.
  const connection = useDetailRequest(JSON.stringify(request), {
    isHere: !!subject,
    // The reducer keeps the detail when an equal request comes again, so the subject stays on
    // screen during a renewal.
    request: () => dispatch(request),
    isRenewed: true,
  });
  // Opening the teaching plan from the card reports its progress in the downloads slice, not in
  // this one, so it is read separately to show the loading sign.
  const isOpeningPlan = useAppSelector((state) => state.downloads.loading);
  return (
    <ScreenView>
      <VirtualList
        rows={subject?.grupos ?? []}
        renderItem={(group) => (
          <GroupCard
            group={group}
            subjectCode={id}
            subjectName={subject?.nombre_asignatura || subject?.ass_nomid}
            period={academicPeriod}
            isTeacher={isTeacher}
          />
        )}
        renderHeader={() => (
          <>
            <Header title={webview?.title ?? undefined} />
            {subject && (
              <SubjectCard subject={subject}>
                <TeachingPlanButton plan={subject.informe_pda} subjectCode={subject.identificador_asignatura} />
              </SubjectCard>
            )}
            {subject && (
              <Text style={styles.caption} accessibilityRole="header">
                {t('groups_subjects_tag')}
              </Text>
            )}
          </>
        )}
        renderEmptyMessage={
          <ContentOrMessage {...connection} isLoading={loadingDetail} isServiceError={isDetailServiceError}>
            {null}
          </ContentOrMessage>
        }
        paddingBottom={dimensions.margin_m}
      />
      {(loadingDetail || connection.isWaiting || isOpeningPlan) && <Loading />}
    </ScreenView>
  );
}
