/*
 * Follows one user from the tweets on the home screen to the list of university accounts, and
 * checks which links leave the app and what can still be read without a connection. The accounts
 * have to be loaded once online before the connection is cut. Call counts taken around the cut
 * then tell kept content from newly requested content.
 */
import { expect, test } from './support';

test('the tweets and the accounts lead out of the app, and the accounts stay readable offline', async ({
  openAs,
  university,
  context,
}) => {
  await context.route('https://twitter.com/**', (route) => route.abort());
  const page = await openAs('laia.serra');
  const tweets = page.getByTestId('Tweets');
  const account = (name: string) => page.getByTestId('socialCard').filter({ hasText: name, visible: true });
  // Goes in through the handler for pressed notifications. With no handler set, the optional call
  // does nothing, and the next expectation fails instead.
  const openScreen = (path: string) => page.evaluate((name) => qumoPush.pressed?.({ data: { path: name } }), path);
  const goHome = () => page.getByRole('tab', { name: 'Home', exact: true }).click();
  const callsOf = async (wanted: string) => (await university.calls()).filter(({ path }) => path === wanted).length;
  const accountCalls = () => callsOf('/cms/socialnetworks');
  const tweetCalls = () => callsOf('/ac1/utilities/recenttweets');

  await tweets.getByText(/^Sign up for this month's workshops/).click();
  await page.getByText('Go to twitter').click();
  // Behind the opened pages the browser would slow the app down.
  await page.bringToFront();
  await openScreen('SOCIAL');
  await account('Library').getByLabel('Email').click();
  const opened = await page.evaluate(() =>
    qumoCalls.filter(({ name }) => name === 'openLink').map(({ args }) => args[0]),
  );
  expect(opened).toEqual([
    'https://twitter.com/montealba_example/status/901',
    'https://twitter.com/montealba_example',
    'mailto:biblioteca@montealba.example',
  ]);

  await account('Library').hover();
  // One turn of the wheel may not reach the far card, so scrolling repeats until it shows. The
  // short timeout keeps each failed look brief.
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    await expect(account('University garden')).toBeVisible({ timeout: 300 });
  }).toPass();

  await goHome();
  await expect(tweets.getByText('Retweet')).toBeVisible();
  await context.setOffline(true);
  const callsBefore = await accountCalls();
  // The same list on its other route, which opens for the first time.
  await openScreen('TWITTER');
  await expect(account('Library')).toBeVisible();
  // An unchanged count proves that the second route showed its cards without a new request.
  expect(await accountCalls()).toBe(callsBefore);
  await goHome();
  await expect(tweets.getByText('Retweet')).toBeVisible();

  // Taken while still offline, so that whatever the reconnection sets off counts as new.
  const tweetCallsBefore = await tweetCalls();
  await context.setOffline(false);
  await expect.poll(tweetCalls).toBeGreaterThan(tweetCallsBefore);
  await openScreen('SOCIAL');
  await expect.poll(accountCalls).toBeGreaterThan(callsBefore);
  await expect(account('Library')).toBeVisible();
  await goHome();
  await expect(tweets.getByText('Retweet')).toBeVisible();
});
