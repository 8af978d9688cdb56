/*
 * Puts together the state of job offers from shared parts: the paged list, three lookups, the
 * filters with the search, and the open offer. Each part brings its initial state, and its
 * creators and handlers are spread in under names made from the texts given to it. What is written
 * out by hand is the request for an offer, with a flag that is up while the answer is awaited.
 */
import { defineSlice } from '../../core/store/defineSlice';
import { countChange, countDoubt } from '../shared/changeCount';
import { type DetailState, storedDetail } from '../shared/details/storedDetail';
import { storedFilters } from '../shared/lists/filteredState';
import { type PublishedListState, publishedList } from '../shared/lists/publishedListState';
import { lookupLists } from '../shared/lookups/lookups';
import { REQUESTS_STATE, type RequestsState } from '../shared/requests/requestsState';
import type { Enrolled } from '../shared/requests/requestTabs';
import type { Company, JobOffer, JobOfferDetail, JobOfferFilters, ManagementType, PracticePlace } from './JobOffersApi';

/**
 * Without a page the request is for page 0. Filters and search aren't part of the action: the
 * workflow reads them from the state.
 */
const offers = publishedList<JobOffer>()('offers', 'jobOffersData', (enroll: Enrolled, page = 0) => ({ enroll, page }));

interface Lookups {
  managementTypes: ManagementType;
  practicePlaces: PracticePlace;
  companies: Company;
}

/**
 * The key is the list's name in the state; the three texts are the start of its action names, its
 * loading flag and its flag for more pages. So managementTypes is filled through
 * jobOffersTypesRequest, with loadingTypes and typesHasMorePages beside it. A text changed here
 * renames what the workflows and screens use.
 */
export const lookups = lookupLists<Lookups>()({
  managementTypes: ['jobOffersTypes', 'loadingTypes', 'typesHasMorePages'],
  practicePlaces: ['jobOffersCountries', 'loadingPlaces', 'placesHasMorePages'],
  companies: ['jobOffersCompanies', 'loadingCompanies', 'companiesHasMorePages'],
});

const narrowing = storedFilters<JobOfferFilters>()('JobOffers');

const record = storedDetail<JobOfferDetail>()('jobOffers');

type JobOffersState = PublishedListState<'offers', JobOffer> &
  typeof lookups.INITIAL_STATE &
  RequestsState<JobOfferFilters> &
  DetailState<JobOfferDetail> & {
    /** An offer is being asked for: the next one has to wait. */
    loadingSubscribe: boolean;
  };

declare module '../../core/store/StoreState' {
  interface StoreState {
    jobOffers: JobOffersState;
  }
}

export const jobOffersSlice = defineSlice(
  'jobOffers',
  {
    ...offers.INITIAL_STATE,
    ...lookups.INITIAL_STATE,
    ...REQUESTS_STATE,
    ...record.INITIAL_STATE,
    loadingSubscribe: false,
  },
  {
    ...offers.creators,
    ...lookups.creators,
    ...narrowing.creators,
    ...record.creators,
    // The type goes along with the offer because the server wants both in the body.
    jobOffersSubscribeRequest: (offerCode: JobOffer['codigo_oferta'], typeCode: JobOffer['tipo_gestion']) => ({
      offerCode,
      typeCode,
    }),
    // The message travels in the action for whoever sent the change; the handler doesn't keep it.
    jobOffersSubscribeSuccess: (subscribeMessage?: string | null) => ({ subscribeMessage }),
    jobOffersSubscribeFailure: (error?: string) => ({ error }),
  },
  {
    ...offers.handlers,
    ...lookups.handlers,
    ...narrowing.handlers,
    ...record.handlers,
    // Raised here and lowered by both outcomes below. If either left it up, the next offer would
    // wait for good.
    jobOffersSubscribeRequest: () => ({ loadingSubscribe: true }),
    jobOffersSubscribeSuccess: (state) => ({ ...countChange(state), loadingSubscribe: false }),
    // The answer is handed to countDoubt as well as the state, since a failure alone doesn't tell
    // whether the request reached the server. The flag comes last, so nothing spread before it can
    // keep it up.
    jobOffersSubscribeFailure: (state, answer) => ({ ...countDoubt(state, answer), loadingSubscribe: false }),
  },
);

export const { Types: JobOffersTypes, Actions: JobOffersActions } = jobOffersSlice;
export default JobOffersActions;
