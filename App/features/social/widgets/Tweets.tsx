/*
 * Asks for the tweets through the store and shows them in a row, with a closing card when there
 * are any. The cards and the widget's button lead out of the app, to addresses built from
 * `accountPage`.
 */
import { useImperativeHandle } from 'react';
import { t } from '../../../core/i18n/Translator';
import { useAppDispatch, useAppSelector, useSlice } from '../../../core/store/hooks';
import type { WidgetProps } from '../../../navigation/widgets/widget';
import { openOutside } from '../../../ui/openOutside';
import { useWidgetRequest } from '../../shared/widgets/useWidgetRequest';
import { WidgetRow } from '../../shared/widgets/WidgetRow';
import { MoreTweets } from '../components/MoreTweets';
import { TweetCard } from '../components/TweetCard';
import TwitterActions from '../twitterSlice';

const SITE = 'https://twitter.com';

/** The university's latest tweets. */
export function Tweets({ ref }: WidgetProps) {
  const dispatch = useAppDispatch();
  const { tweetData, loading, isServiceError } = useSlice('twitter', 'tweetData', 'loading', 'isServiceError');
  const configured = useAppSelector((state) => state.config.appConfig?.twitter?.account);
  // The configured account wins, and `||` lets an empty one fall through to the user in the reply.
  // With neither, `accountPage` is the front page of the site.
  const account = configured || tweetData?.user?.username;
  const accountPage = account ? `${SITE}/${account}` : SITE;
  const tweets = tweetData?.tweets ?? [];
  const openAccount = () => openOutside(accountPage);

  useWidgetRequest(() => dispatch(TwitterActions.twitterRequest()));
  // With no dependency list the handle is renewed on each render, so the button opens the present
  // `accountPage` and not the one from before the reply.
  useImperativeHandle(ref, () => ({ onPressButton: openAccount }));

  return (
    <WidgetRow
      items={tweets}
      isLoading={loading}
      emptyText={t(isServiceError ? 'service_error_description' : 'tweets_empty')}
      drawsAll
      dependencies={[tweetData?.user, accountPage]}
      testID="Tweets"
      lastCard={tweets.length > 0 ? <MoreTweets onPress={openAccount} /> : undefined}
      renderCard={(tweet) => (
        <TweetCard
          tweet={tweet}
          user={tweetData?.user}
          onPress={({ id }) => openOutside(`${accountPage}/status/${id}`)}
        />
      )}
    />
  );
}
