/*
 * Puts the feature together for the app: its slice, its two request actions bound to their
 * workflows, and a screen and a widget behind dynamic imports. The bindings hand EnrollmentApi to
 * the workflows, which need only its type and so can run with another object of the same shape.
 */
import { ScreenCodes } from '../../core/screenCodes';
import { latest } from '../../core/store/bindings';
import type { Feature } from '../../navigation/feature';
import { lazyScreen } from '../../navigation/lazyScreen';
import { lazyWidget } from '../../navigation/widgets/lazyWidget';
import { EnrollmentApi } from './EnrollmentApi';
import { EnrollmentTypes, enrollmentSlice } from './enrollmentSlice';
import { getEnrollment, getWidgetEnrollment } from './enrollmentWorkflows';

export const enrollment: Feature = {
  slices: [enrollmentSlice],
  bindings: [
    latest(EnrollmentTypes.ENROLLMENT_REQUEST, getEnrollment, EnrollmentApi),
    latest(EnrollmentTypes.WIDGET_ENROLLMENT_REQUEST, getWidgetEnrollment, EnrollmentApi),
  ],
  routes: {
    [ScreenCodes.academic.enrollment.main]: lazyScreen(() => import('./screens/EnrollmentScreen'), 'EnrollmentScreen'),
  },
  widgets: { enrollment: lazyWidget(() => import('./widgets/EnrollmentAppointments'), 'EnrollmentAppointments') },
};
