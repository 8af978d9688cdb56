/*
 * Defines the state and actions for budget exercises, spending centres and document downloads.
 * Handlers return just the fields that they change: a request raises its loading flag and an
 * answer lowers it. The success and failure actions of the centres come from lookupLists, while
 * their request is defined here because it has to remember which exercise the centres belong to.
 */
import { defineSlice } from '../../../core/store/defineSlice';
import type { TagItem } from '../../../ui/chips/tagItem';
import { lookupLists } from '../../shared/lookups/lookups';
import type { EconomicDocument, SpendingCenter } from './EconomicApi';

/** A year of the budget. */
export type EconomicExercise = TagItem<string>;

/**
 * The three names are the state fields for the list, its loading flag and whether more pages
 * follow.
 */
const lookups = lookupLists<{ spendingCenters: SpendingCenter }>()({
  spendingCenters: ['spendingCenters', 'loadingCenters', 'centersHasMorePages'],
});

type Lookups = typeof lookups.INITIAL_STATE;

export interface EconomicState extends Lookups {
  /** The exercises are loading. */
  loading: boolean;
  /** Null until they have come, the latest first. */
  periodsEconomic: EconomicExercise[] | null;
  /**
   * Lowered by the next request, so an old error isn't shown during a new try.
   */
  isExercisesServiceError: boolean;
  /** The exercise that the spending centres are of. */
  centersPeriod: EconomicExercise['tid'] | null;
  /**
   * Covers all economic downloads together, and stays true until the last of them has ended.
   */
  loadingDownload: boolean;
}

/**
 * Adds the slice to the shared store type, so that selectors elsewhere know its fields. It has no
 * effect at run time.
 */
declare module '../../../core/store/StoreState' {
  interface StoreState {
    economic: EconomicState;
  }
}

const INITIAL_STATE: EconomicState = {
  ...lookups.INITIAL_STATE,
  loading: false,
  periodsEconomic: null,
  isExercisesServiceError: false,
  centersPeriod: null,
  loadingDownload: false,
};

export const economicSlice = defineSlice(
  'economic',
  INITIAL_STATE,
  {
    ...lookups.creators,
    availableExercisesRequest: () => ({}),
    availableExercisesSuccess: (periodsEconomic: EconomicExercise[]) => ({ periodsEconomic }),
    // The error travels with the action, but the handler below keeps only the fact that there was
    // one.
    availableExercisesFailure: (error: string) => ({ error }),
    spendingCentersRequest: (search: string | undefined, periodId: EconomicExercise['tid'], page = 0) => ({
      search,
      periodId,
      page,
    }),
    /** The document opens, or tells why it doesn't, wherever the person is by then. */
    economicDownloadRequest: (file: EconomicDocument) => ({ file }),
    // The value tells whether other downloads are still running, so an end can leave the flag
    // true.
    economicDownloadEnd: (loadingDownload: boolean) => ({ loadingDownload }),
  },
  {
    ...lookups.handlers,
    availableExercisesRequest: () => ({ loading: true, isExercisesServiceError: false }),
    availableExercisesSuccess: (_state, { periodsEconomic }) => ({ periodsEconomic, loading: false }),
    availableExercisesFailure: () => ({ periodsEconomic: null, loading: false, isExercisesServiceError: true }),
    // With centres of exercise 7 in the state, a search or next page for 7 keeps them on show
    // while it loads, but a request for 6 sets the list to null at once. The first request finds
    // centersPeriod null, which equals no id.
    spendingCentersRequest: (state, { periodId }) => ({
      spendingCenters: state.centersPeriod === periodId ? state.spendingCenters : null,
      centersPeriod: periodId,
      loadingCenters: true,
    }),
    economicDownloadRequest: () => ({ loadingDownload: true }),
    economicDownloadEnd: (_state, { loadingDownload }) => ({ loadingDownload }),
  },
);

export const { Types: ConfigEconomicTypes, Actions: ConfigEconomicActions } = economicSlice;
export default ConfigEconomicActions;
