import { defineSlice } from '../../core/store/defineSlice';
import { type ChangeCount, countChange, countDoubt } from '../shared/changeCount';
import { type PublishedListState, publishedList } from '../shared/lists/publishedListState';
import type { TrainingItem, TrainingRequest } from './TrainingApi';

/** The lists of courses, each a tab of its own. */
export type TrainingStatus = 'Available' | 'Requested' | 'Completed';

/** All that chooses the courses of a list. */
interface TrainingQuestion {
  /** Without one the list has the completed courses. */
  status?: TrainingStatus;
  /** The year of completed courses. */
  periodId?: string;
  search?: string;
}

export interface TrainingState extends PublishedListState<'trainings', TrainingItem>, ChangeCount {
  /** The years with completed courses, the newest first; null until they have come. */
  periods: string[] | null;
  isPeriodsServiceError: boolean;
  trainingDetail: TrainingItem | null;
  /** Tells which course that is: it stays on show while it is asked for anew. */
  detailKey: string | null;
  loadingDetail: boolean;
  isDetailServiceError: boolean;
}

declare module '../../core/store/StoreState' {
  interface StoreState {
    training: TrainingState;
  }
}

const list = publishedList<TrainingItem>()('trainings', 'training', (question: TrainingQuestion, page = 0) => ({
  ...question,
  page,
}));

const INITIAL_STATE: TrainingState = {
  ...list.INITIAL_STATE,
  periods: null,
  isPeriodsServiceError: false,
  trainingDetail: null,
  detailKey: null,
  loadingDetail: false,
  isDetailServiceError: false,
  changeCount: 0,
};

/** A course and a request may have the same code. */
export const detailKeyOf = (status: TrainingStatus, trainingId: string | number) => `${status} ${trainingId}`;

export const trainingSlice = defineSlice(
  'training',
  INITIAL_STATE,
  {
    ...list.creators,
    trainingPeriodsRequest: () => ({}),
    trainingPeriodsSuccess: (periods: string[]) => ({ periods }),
    trainingPeriodsFailure: (error: string) => ({ error }),
    trainingDetailRequest: (status: TrainingStatus, trainingId: string | number) => ({ status, trainingId }),
    trainingDetailSuccess: (trainingDetail: TrainingItem) => ({ trainingDetail }),
    trainingDetailFailure: (error: string) => ({ error }),
    trainingRequestRequest: (request: TrainingRequest) => ({ request }),
    trainingRequestSuccess: (message?: string | null) => ({ message }),
    trainingRequestFailure: (error?: string) => ({ error }),
  },
  {
    ...list.handlers,
    trainingPeriodsRequest: () => ({ isPeriodsServiceError: false }),
    trainingPeriodsSuccess: (_state, { periods }) => ({ periods }),
    trainingPeriodsFailure: () => ({ isPeriodsServiceError: true }),
    trainingDetailRequest: (state, { status, trainingId }) => {
      const detailKey = detailKeyOf(status, trainingId);
      return {
        detailKey,
        trainingDetail: detailKey === state.detailKey ? state.trainingDetail : null,
        loadingDetail: true,
        isDetailServiceError: false,
      };
    },
    trainingDetailSuccess: (_state, { trainingDetail }) => ({ trainingDetail, loadingDetail: false }),
    trainingDetailFailure: () => ({ loadingDetail: false, isDetailServiceError: true }),
    trainingRequestSuccess: countChange,
    trainingRequestFailure: countDoubt,
  },
);

export const { Types: TrainingTypes, Actions: TrainingActions } = trainingSlice;
export default TrainingActions;
