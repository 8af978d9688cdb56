/*
 * Registers job offers with the app: the slice, a workflow for each request action, and the list,
 * detail and filter screens, imported when they are needed. The workflows receive JobOffersApi
 * from the bindings.
 */
import { ScreenCodes } from '../../core/screenCodes';
import { every, latest } from '../../core/store/bindings';
import type { Feature } from '../../navigation/feature';
import { lazyScreen } from '../../navigation/lazyScreen';
import { JobOffersApi } from './JobOffersApi';
import { JobOffersTypes, jobOffersSlice } from './jobOffersSlice';
import {
  getJobOffersCompanies,
  getJobOffersCountries,
  getJobOffersData,
  getJobOffersDetail,
  getJobOffersTypes,
  jobOffersSubscribe,
} from './jobOffersWorkflows';

/**
 * The codes serve as keys of the routes below, so they have to differ from one another: of two
 * equal keys the later would win.
 */
const { main, detail, filters } = ScreenCodes.academic.jobOffers;

/**
 * Asking for an offer is bound with every, the reads with latest. A newer read makes the older
 * answer useless, but a request for an offer changes something at the university, and its own
 * outcome has to be reported.
 */
export const jobOffers: Feature = {
  slices: [jobOffersSlice],
  bindings: [
    latest(JobOffersTypes.JOB_OFFERS_DATA_REQUEST, getJobOffersData, JobOffersApi),
    latest(JobOffersTypes.JOB_OFFERS_DETAIL_REQUEST, getJobOffersDetail, JobOffersApi),
    every(JobOffersTypes.JOB_OFFERS_SUBSCRIBE_REQUEST, jobOffersSubscribe, JobOffersApi),
    latest(JobOffersTypes.JOB_OFFERS_TYPES_REQUEST, getJobOffersTypes, JobOffersApi),
    latest(JobOffersTypes.JOB_OFFERS_COUNTRIES_REQUEST, getJobOffersCountries, JobOffersApi),
    latest(JobOffersTypes.JOB_OFFERS_COMPANIES_REQUEST, getJobOffersCompanies, JobOffersApi),
  ],
  routes: {
    [main]: lazyScreen(() => import('./screens/JobOffersScreen'), 'JobOffersScreen'),
    [detail]: lazyScreen(() => import('./screens/JobOffersDetailScreen'), 'JobOffersDetailScreen'),
    [filters]: lazyScreen(() => import('./screens/JobOffersFilterScreen'), 'JobOffersFilterScreen'),
  },
};
