/*
 * Shows the paged list of enrolment records as cards. The hook is told how to ask for a page; the
 * answer comes back through the slice and is given to the hook as the newest page. What the hook
 * returns goes straight into PublishedList.
 */
import { StyleSheet, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import { PublishedList } from '../../shared/lists/PublishedList';
import { usePagedRequest } from '../../shared/lists/usePagedRequest';
import { ServiceHeader } from '../../shared/menuEntry';
import { EnrollmentCard } from '../components/EnrollmentCard';
import EnrollmentActions from '../enrollmentSlice';

/**
 * Two neighbouring cards stand one margin_s apart, half from each. The header gives up that same
 * half, so its gap to the first card comes to exactly margin_m.
 */
const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    header: { marginBottom: dimensions.margin_m - dimensions.margin_s / 2 },
    card: { marginHorizontal: dimensions.margin_m, marginVertical: dimensions.margin_s / 2 },
  });

/** When the person may enrol in each study plan. */
export function EnrollmentScreen() {
  const dispatch = useAppDispatch();
  const styles = useStyles(getStyles);
  const { enrollment, ...list } = useSlice('enrollment', 'enrollment', 'loading', 'isServiceError', 'hasMorePages');
  // The callback's first argument goes unused, because the request depends on the page alone.
  const pages = usePagedRequest('', (_all, page) => dispatch(EnrollmentActions.enrollmentRequest(page)), {
    newPage: enrollment,
    ...list,
  });
  return (
    <PublishedList
      {...pages}
      header={
        <View style={styles.header}>
          <ServiceHeader />
        </View>
      }
      renderItem={(record) => <EnrollmentCard data={record} style={styles.card} />}
      emptyMessage={
        <ErrorMessage
          title={t('enrollment_appointments_empty_title')}
          description={t('enrollment_appointments_empty_description')}
        />
      }
    />
  );
}
