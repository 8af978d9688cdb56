/*
 * Draws the home screen's row of enrolment cards. It asks through the slice's widget actions and
 * reads only the widget's own fields, so it does not depend on what the paged screen has loaded.
 */
import { StyleSheet } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { useWidgetRequest } from '../../shared/widgets/useWidgetRequest';
import { WidgetRow } from '../../shared/widgets/WidgetRow';
import { EnrollmentCard } from '../components/EnrollmentCard';
import EnrollmentActions from '../enrollmentSlice';

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({ card: { width: dimensions.size_264, margin: dimensions.margin_s / 2 } });

/** When the person may enrol in each study plan. */
export function EnrollmentAppointments() {
  const dispatch = useAppDispatch();
  const styles = useStyles(getStyles);
  // Two fields tell three cases apart: null without the error flag is still loading, null with it
  // is a failure, and an array, even an empty one, is an answer. Asking again after a failure
  // clears the flag, which brings the loading state back.
  const { widgetEnrollment, isWidgetServiceError } = useSlice('enrollment', 'widgetEnrollment', 'isWidgetServiceError');

  useWidgetRequest(() => dispatch(EnrollmentActions.widgetEnrollmentRequest()));

  return (
    <WidgetRow
      items={widgetEnrollment ?? []}
      isLoading={!widgetEnrollment && !isWidgetServiceError}
      emptyText={t(isWidgetServiceError ? 'service_error_description' : 'enrollment_appointments_empty_title')}
      drawsAll
      testID="EnrollmentAppointments"
      renderCard={(record) => <EnrollmentCard data={record} showWidget style={styles.card} />}
    />
  );
}
