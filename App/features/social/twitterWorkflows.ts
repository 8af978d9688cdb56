/*
 * Fetches the recent tweets and turns the reply into the slice's `TweetData`. The conversion runs
 * inside the generator given to `answerWith`, so a list that `readList` refuses ends in
 * `twitterFailure`.
 */
import { call } from 'typed-redux-saga';
import { infoLog } from '../../core/logs';
import { answerWith, readList } from '../shared/answerWith';
import type { TweetRecord, TweetsReply, TwitterApi } from './TwitterApi';
import TwitterActions, { type TweetData } from './twitterSlice';

/** The reply keeps authors, referenced tweets and media apart from the tweets; here each tweet gets its own. */
function toTweetData({ data, includes }: TweetsReply): TweetData {
  const tweets = readList<TweetRecord>(data ?? [], 'Wrong data received after recent tweets api call');
  return {
    user: includes?.users?.[0],
    tweets: tweets.map(({ id, text, created_at, referenced_tweets, attachments }) => {
      // The first reference alone counts, and its presence makes the tweet a retweet. The text
      // then comes from the referenced tweet and is undefined if `includes` lacks that one; the
      // tweet's own text doesn't step in.
      const referenced = referenced_tweets?.[0]?.id;
      return {
        id,
        date: created_at,
        description: referenced ? includes?.tweets?.find((tweet) => tweet.id === referenced)?.text : text,
        attachments: attachments?.media_keys?.map((key) => includes?.media?.find(({ media_key }) => media_key === key)),
        isRetweet: !!referenced,
      };
    }),
  };
}

export const getTweets = (api: typeof TwitterApi) =>
  answerWith(TwitterActions.twitterFailure, function* () {
    const { data } = yield* call(api.getTweets);
    const tweetData = toTweetData(data);
    infoLog('Twitter OK');
    return TwitterActions.twitterSuccess(tweetData);
  });
