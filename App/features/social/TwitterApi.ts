/*
 * Asks the service for the recent tweets in the current language and types its reply, in which
 * tweets name their media and the tweets they refer to by key or id, while those records lie apart
 * under `includes`.
 */
import { API } from '../../core/api/API';
import { getCurrentLanguage } from '../../core/i18n/Translator';

export interface TweetUser {
  name?: string;
  username?: string;
}

export interface TweetMedia {
  media_key: string;
  type?: string;
  url?: string;
  /** The still of a video. */
  preview_image_url?: string;
}

export interface TweetRecord {
  id: string;
  text?: string;
  created_at?: string;
  referenced_tweets?: { id?: string }[];
  attachments?: { media_keys?: string[] };
}

export interface TweetsReply {
  data?: TweetRecord[];
  includes?: { users?: TweetUser[]; tweets?: TweetRecord[]; media?: TweetMedia[] };
}

export const TwitterApi = {
  getTweets: () =>
    API.get<TweetsReply>('/ac1/utilities/recenttweets', { queryParams: { langcode: getCurrentLanguage() } }),
};
