/*
 * Tests the feature through its store: a case dispatches one request action with canned replies
 * and checks the state that results. Workflows and handlers thus run together, on broken records
 * as well as good ones.
 */
import type { Action } from '../../core/store/action';
import { openFeatures } from '../../testing/openFeatures';
import { social } from '.';
import SocialNetworksActions from './socialSlice';
import TwitterActions from './twitterSlice';

/**
 * `answers` maps a path to the reply for it. The result is the state of the store, from which a
 * test picks its slice.
 */
const answer = async (request: Action, answers: Record<string, unknown>) =>
  (await openFeatures([social], answers)).ask(request);

const LIST = '/cms/socialnetworks';
const own = { nid: '1', name: 'University' };
const choir = { nid: '2', name: 'Choir' };
const web = { nid: '9', name: 'Web' };
const mail = { nid: '10', name: 'Email' };

// Both accounts have `web`, so it stays with `own`, which comes first, and `choir` keeps `mail`
// alone. The `null` account drops out, while the one without an id stays with no links.
test('a link shows under the first account that has it, and an incomplete account does not fail the others', async () => {
  const state = await answer(SocialNetworksActions.contactsSocialRequest('', 0), {
    [LIST]: [null, { name: 'Without id' }, own, choir],
    [`${LIST}/links/1`]: [web, null, web],
    [`${LIST}/links/2`]: [web, mail],
  });
  expect(state.social).toMatchObject({ loading: false, isServiceError: false });
  expect(state.social.contacts).toEqual([
    { name: 'Without id', socialNetworks: [] },
    { ...own, socialNetworks: [web] },
    { ...choir, socialNetworks: [mail] },
  ]);
});

// The first row gives no reply for the links of `choir`, as the menu asks for those of the first
// account alone.
test.each([
  ['the first account has the links', { [LIST]: [own, choir], [`${LIST}/links/1`]: [web, mail] }, [web, mail]],
  ['there is no account', { [LIST]: [] }, []],
  ['the answer is no list', { [LIST]: {} }, []],
])('the menu when %s', async (_case, answers, socialNetworksMenu) => {
  const { social: state } = await answer(SocialNetworksActions.socialNetworksMenuRequest(), answers);
  expect(state).toMatchObject({ socialNetworksMenu, loadingMenu: false, isServiceError: false });
});

// Tweet 1 refers to 7 and takes its text instead of its own 'RT'. Tweet 3 refers to one that isn't
// there, so it's a retweet without a description.
test('each tweet gets the text and the media that the reply keeps apart', async () => {
  const photo = { media_key: 'a', type: 'photo', url: 'https://pictures.example/a' };
  const { twitter } = await answer(TwitterActions.twitterRequest(), {
    '/ac1/utilities/recenttweets': {
      data: [
        { id: '1', text: 'RT', created_at: '2024-03-05T10:00:00.000Z', referenced_tweets: [{ id: '7' }] },
        null,
        { id: '2', text: 'Hello', attachments: { media_keys: ['gone', 'a'] } },
        { id: '3', text: 'RT', referenced_tweets: [{ id: 'gone' }] },
      ],
      includes: { users: [{ name: 'Montealba' }], tweets: [{ id: '7', text: 'Good luck!' }], media: [photo] },
    },
  });
  expect(twitter).toMatchObject({ loading: false, isServiceError: false });
  // `toEqual` passes over undefined properties, so `date`, `description` and `attachments` are
  // left out where a tweet has none.
  expect(twitter.tweetData).toEqual({
    user: { name: 'Montealba' },
    tweets: [
      { id: '1', date: '2024-03-05T10:00:00.000Z', description: 'Good luck!', isRetweet: true },
      { id: '2', description: 'Hello', attachments: [undefined, photo], isRetweet: false },
      { id: '3', isRetweet: true },
    ],
  });
});

// A text has no `data` field, which counts as an empty list and succeeds; an object under `data`
// is refused by `readList` and fails.
test.each([
  ['a text', '<html>', { tweetData: { tweets: [] }, isServiceError: false }],
  ['tweets that are no list', { data: {} }, { tweetData: null, isServiceError: true }],
])('after %s in place of the tweets nothing loads on', async (_case, data, changes) => {
  const { twitter } = await answer(TwitterActions.twitterRequest(), { '/ac1/utilities/recenttweets': data });
  expect(twitter).toEqual({ loading: false, ...changes });
});
