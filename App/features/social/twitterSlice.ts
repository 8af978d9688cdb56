/*
 * Holds the tweets in the form the widget draws, along with the state of their request. A new
 * request clears an earlier error but leaves the old tweets in place while it loads; a success
 * replaces them and a failure drops them.
 */
import { defineSlice } from '../../core/store/defineSlice';
import type { TweetMedia, TweetUser } from './TwitterApi';

export interface Tweet {
  id: string;
  date?: string;
  description?: string;
  /** Those that the reply doesn't describe keep their place. */
  attachments?: (TweetMedia | undefined)[];
  isRetweet: boolean;
}

export interface TweetData {
  user?: TweetUser;
  tweets: Tweet[];
}

export interface TwitterState {
  /**
   * Null at the start and after a failure. A success without tweets is an object with an empty
   * `tweets` instead.
   */
  tweetData: TweetData | null;
  loading: boolean;
  isServiceError: boolean;
}

declare module '../../core/store/StoreState' {
  interface StoreState {
    twitter: TwitterState;
  }
}

const INITIAL_STATE: TwitterState = { tweetData: null, loading: false, isServiceError: false };

export const twitterSlice = defineSlice(
  'twitter',
  INITIAL_STATE,
  {
    twitterRequest: () => ({}),
    twitterSuccess: (tweetData: TweetData) => ({ tweetData }),
    twitterFailure: (error: string) => ({ error }),
  },
  {
    twitterRequest: () => ({ loading: true, isServiceError: false }),
    twitterSuccess: (_state, { tweetData }) => ({ tweetData, loading: false }),
    twitterFailure: () => ({ tweetData: null, loading: false, isServiceError: true }),
  },
  ['tweetData'],
);

export const { Types: TwitterTypes, Actions: TwitterActions } = twitterSlice;
export default TwitterActions;
