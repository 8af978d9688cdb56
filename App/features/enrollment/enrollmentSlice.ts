/*
 * Holds two lists of enrolment records side by side: the paged one, whose state, creators and
 * handlers come from publishedList, and the one of the home screen with its own error flag. Their
 * fields are separate, so the widget's actions leave the paged list as it is.
 */
import { defineSlice } from '../../core/store/defineSlice';
import { type PublishedListState, publishedList } from '../shared/lists/publishedListState';
import type { EnrollmentRecord } from './EnrollmentApi';

interface EnrollmentState extends PublishedListState<'enrollment', EnrollmentRecord> {
  /** What the home screen shows; null until it has come. */
  widgetEnrollment: EnrollmentRecord[] | null;
  isWidgetServiceError: boolean;
}

declare module '../../core/store/StoreState' {
  interface StoreState {
    enrollment: EnrollmentState;
  }
}

/**
 * A request without a page asks for page 0.
 */
const list = publishedList<EnrollmentRecord>()('enrollment', 'enrollment', (page = 0) => ({ page }));

export const enrollmentSlice = defineSlice(
  'enrollment',
  { ...list.INITIAL_STATE, widgetEnrollment: null, isWidgetServiceError: false },
  {
    ...list.creators,
    widgetEnrollmentRequest: () => ({}),
    widgetEnrollmentSuccess: (enrollment: EnrollmentRecord[]) => ({ enrollment }),
    widgetEnrollmentFailure: (error: string) => ({ error }),
  },
  {
    ...list.handlers,
    // Rows of an earlier answer are not cleared here, so they stay on show while new ones are on
    // their way.
    widgetEnrollmentRequest: () => ({ isWidgetServiceError: false }),
    widgetEnrollmentSuccess: (_state, { enrollment }) => ({ widgetEnrollment: enrollment }),
    widgetEnrollmentFailure: () => ({ widgetEnrollment: null, isWidgetServiceError: true }),
  },
);

export const { Types: EnrollmentTypes, Actions: EnrollmentActions } = enrollmentSlice;
export default EnrollmentActions;
