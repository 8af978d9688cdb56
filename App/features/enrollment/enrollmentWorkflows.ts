/*
 * Fetches enrolment records and hands the outcome to the actions of whoever asked, the paged
 * screen or the home screen's widget. Both go through the same call and differ in the page and in
 * those actions.
 */
import { fetchPage } from '../shared/answerWith';
import type { EnrollmentApi } from './EnrollmentApi';
import EnrollmentActions from './enrollmentSlice';

type Api = typeof EnrollmentApi;

const answer = { wrongData: 'Wrong data received after enrollment api call', log: 'Matricula OK' };

export const getEnrollment = (api: Api, { page }: ReturnType<typeof EnrollmentActions.enrollmentRequest>) =>
  fetchPage(() => api.getEnrollmentApi(page), {
    ...answer,
    success: EnrollmentActions.enrollmentSuccess,
    failure: EnrollmentActions.enrollmentFailure,
  });

/**
 * Passes no page, so the call's own default decides.
 */
export const getWidgetEnrollment = (api: Api) =>
  fetchPage(() => api.getEnrollmentApi(), {
    ...answer,
    success: EnrollmentActions.widgetEnrollmentSuccess,
    failure: EnrollmentActions.widgetEnrollmentFailure,
  });
