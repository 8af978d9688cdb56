import { defineSlice } from '../../core/store/defineSlice';
import type { VirtualCardData } from './readCard';

interface VCardState {
  data: VirtualCardData | null;
  /** Whether the last request was for the content service's card: two screens share this slice. */
  useCardCMS: boolean;
  loading: boolean;
  isSuccess: boolean;
  /** Why there is no card; none when the service failed. */
  error: string | null;
}

declare module '../../core/store/StoreState' {
  interface StoreState {
    vCard: VCardState;
  }
}

export const vCardSlice = defineSlice(
  'vCard',
  { data: null, useCardCMS: false, loading: false, isSuccess: false, error: null },
  {
    vCardRequest: (useCardCMS?: boolean) => ({ useCardCMS }),
    vCardSuccess: (data: VirtualCardData) => ({ data }),
    vCardFailure: (error: string | null) => ({ error }),
  },
  {
    vCardRequest: (_state, { useCardCMS = false }) => ({ useCardCMS, loading: true }),
    vCardSuccess: (_state, { data }) => ({ data, loading: false, isSuccess: true }),
    vCardFailure: (_state, { error }) => ({ error, loading: false, isSuccess: false }),
  },
);

export const { Types: VCardTypes, Actions: VCardActions } = vCardSlice;
