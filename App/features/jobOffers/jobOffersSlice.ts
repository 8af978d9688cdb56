import { defineSlice } from '../../core/store/defineSlice';
import { storedFilters } from '../shared/lists/filteredState';
import { type PublishedListState, publishedList } from '../shared/lists/publishedListState';
import { lookupLists } from '../shared/lookups/lookups';
import { REQUESTS_STATE, type RequestsState } from '../shared/requests/requestsState';
import type { Enrolled } from '../shared/requests/requestTabs';
import type { Company, JobOffer, JobOfferDetail, JobOfferFilters, ManagementType, PracticePlace } from './JobOffersApi';

const offers = publishedList<JobOffer>()('offers', 'jobOffersData', (enroll: Enrolled, page = 0) => ({ enroll, page }));

interface Lookups {
  managementTypes: ManagementType;
  practicePlaces: PracticePlace;
  companies: Company;
}

const lookups = lookupLists<Lookups>()({
  managementTypes: ['jobOffersTypes', 'types'],
  practicePlaces: ['jobOffersCountries', 'places'],
  companies: ['jobOffersCompanies'],
});

const narrowing = storedFilters<JobOfferFilters>()('JobOffers');

type JobOffersState = PublishedListState<'offers', JobOffer> &
  typeof lookups.INITIAL_STATE &
  RequestsState<JobOfferFilters> & {
    detail: JobOfferDetail | null;
    /** The offer whose detail was asked for last. */
    detailCode: JobOffer['codigo_oferta'] | null;
    /** The offer that was asked for last. */
    requestCode: JobOffer['codigo_oferta'] | null;
    loadingDetail: boolean;
    isDetailServiceError: boolean;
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
    detail: null,
    detailCode: null,
    requestCode: null,
    loadingDetail: false,
    isDetailServiceError: false,
  },
  {
    ...offers.creators,
    ...lookups.creators,
    ...narrowing.creators,
    jobOffersDetailRequest: (id_offer: JobOffer['codigo_oferta']) => ({ id_offer }),
    jobOffersDetailSuccess: (detail: JobOfferDetail) => ({ detail }),
    jobOffersDetailFailure: (error: string) => ({ error }),
    jobOffersSubscribeRequest: (offerCode: JobOffer['codigo_oferta'], typeCode: JobOffer['tipo_gestion']) => ({
      offerCode,
      typeCode,
    }),
    jobOffersSubscribeSuccess: (subscribeMessage?: string | null) => ({ subscribeMessage }),
    jobOffersSubscribeFailure: (error?: string) => ({ error }),
  },
  {
    ...offers.handlers,
    ...lookups.handlers,
    ...narrowing.handlers,
    jobOffersDetailRequest: (_state, { id_offer = null }) => ({
      detail: null,
      detailCode: id_offer,
      loadingDetail: true,
      isDetailServiceError: false,
    }),
    jobOffersDetailSuccess: (_state, { detail }) => ({ detail, loadingDetail: false }),
    jobOffersDetailFailure: () => ({ loadingDetail: false, isDetailServiceError: true }),
    jobOffersSubscribeRequest: (_state, { offerCode = null }) => ({ requestCode: offerCode }),
    jobOffersSubscribeSuccess: ({ acceptedRequests }) => ({ acceptedRequests: acceptedRequests + 1 }),
  },
);

export const { Types: JobOffersTypes, Actions: JobOffersActions } = jobOffersSlice;
export default JobOffersActions;
