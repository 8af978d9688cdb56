/*
 * Browser tests of what surrounds the single screens: tabs and steps back, links, push messages,
 * the favourites sheet, the frame of a wide window, the terms, the chat button and the rating
 * card. They act on the app through its controls, through addresses and through the handlers in
 * `qumoPush`, which receive messages as if from the phone. What the app asked of the phone is read
 * back from `qumoCalls`, which starts empty again with each load of the page.
 */
import type { Page } from '@playwright/test';
import { storeFirstSteps } from './firstSteps';
import { expect, test } from './support';

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

test('the tabs keep what was opened, and back leads through it to the start', async ({ openAs }) => {
  const page = await openAs('laia.serra');
  await expect(tab(page, 'Home')).toHaveAttribute('aria-selected', 'true');
  await tab(page, 'Notifications').click();
  await expect(heading(page, 'New')).toBeVisible();
  await page.getByText('The library opens longer').click();
  await expect(heading(page, 'Libraries')).toBeVisible();

  await page.goBack();
  await expect(heading(page, 'Previous')).toBeVisible();
  // The list was seen once, so on the return its messages have all moved under Previous.
  await expect(heading(page, 'New')).toBeHidden();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(tab(page, 'Home')).toHaveAttribute('aria-selected', 'true');
});

test('messages stay new until their list has come', async ({ openAs, university }) => {
  await university.faults([{ path: '/notif/messages', kind: 'error' }]);
  const page = await openAs('laia.serra');
  await tab(page, 'Notifications').click();
  await expect(page.getByText('Ooops!')).toBeVisible();
  // The fault ends before the tab is left and opened again. Had the failed visit counted as seen,
  // the messages would now stand under Previous and no heading New would appear.
  await university.faults([]);
  await tab(page, 'Home').click();
  await tab(page, 'Notifications').click();
  await expect(heading(page, 'New')).toBeVisible();
});

test('a pressed push message opens its screen and is counted until the app starts again', async ({ openAs }) => {
  const page = await openAs('elena.rios');
  // Gives the first argument of each call with this name, in the order of the calls. The name is
  // passed in because the function runs inside the page.
  const calls = (name: string) =>
    page.evaluate((wanted) => qumoCalls.filter((call) => call.name === wanted).map(({ args }) => args[0]), name);
  const message = { data: { title: 'New course', body: 'Places are left', path: 'NOTIFICATIONS' } };

  await page.evaluate((received) => qumoPush.foreground?.(received), message);
  await page.evaluate((received) => qumoPush.foreground?.(received), message);
  // The start sets the badge to 0 and each of the two messages adds one. The calls may follow a
  // little after the handler returns, hence the poll.
  await expect.poll(() => calls('push.setBadge')).toEqual([0, 1, 2]);
  expect(await calls('push.showNotification')).toHaveLength(2);

  // Pressed while a screen lies over the tabs, it leads back into them.
  await page.getByText('Customize screen widgets').click();
  await expect(tab(page, 'Home')).toBeHidden();
  // Hands back what the app itself gave to `showNotification`, not the message it received, so the
  // path has to survive that way round.
  await page.evaluate((shown) => qumoPush.pressed?.(shown as object), (await calls('push.showNotification'))[0]);
  await expect(heading(page, 'Notifications')).toBeVisible();
  await page.reload();
  // The reload emptied the record of calls, so the one 0 comes from the new start, and the earlier
  // count of 2 is gone.
  await expect.poll(() => calls('push.setBadge')).toEqual([0]);
});

test('a link opens its screen once, and the arrow there leads to the start', async ({ openAs, university }) => {
  const page = await openAs('laia.serra');
  await page.goto(`${university.url}/universitycard`);
  await expect(heading(page, 'University card')).toBeVisible();
  // A second load must not open the link again, so the app starts on Home.
  await page.reload();
  await expect(tab(page, 'Home')).toHaveAttribute('aria-selected', 'true');
  await page.goto(`${university.url}/map`);
  // The link was the first thing opened, so no earlier screen lies beneath; the arrow has to lead
  // to Home all the same.
  await page.getByRole('button', { name: 'back' }).click();
  await expect(tab(page, 'Home')).toHaveAttribute('aria-selected', 'true');
});

test('a message that leads away from a new choice of areas opens its screen with the new menu', async ({ openAs }) => {
  const page = await openAs('laia.serra');
  await page.evaluate(() => qumoPush.pressed?.({ data: { path: 'ROLES_CONFIG' } }));
  await page.getByRole('button', { name: 'Add: Alumni' }).click();
  // The message comes straight after the area was added, with no step back between, so the change
  // of menu and the opening of the screen meet.
  await page.evaluate(() => qumoPush.pressed?.({ data: { path: 'EVENTS' } }));
  await expect(heading(page, 'Events')).toBeVisible();
  await page.getByRole('button', { name: 'back', exact: true }).click();
  await expect(tab(page, 'Home')).toHaveAttribute('aria-selected', 'true');
});

test('the favourites sheet says when it cannot be loaded, and the back button is for the sheet', async ({
  openAs,
  context,
}) => {
  const page = await openAs('elena.rios');
  const sheet = page.getByTestId('favoritesModal');
  await context.setOffline(true);
  await tab(page, 'Favorites').click();
  await expect(sheet.getByText(/^You are offline/).filter({ visible: true })).toBeVisible();
  await context.setOffline(false);
  // The sheet was not closed and opened again: after the reconnection it has to fill itself.
  await sheet.getByText('Add to favourites').click();
  await expect(sheet).toBeHidden();
  await expect(heading(page, 'Your favourites')).toBeVisible();

  await page.goBack();
  await expect(sheet.getByText('Add to favourites')).toBeVisible();
  // Sends the event to the tab itself. An ordinary click would first wait until nothing covers the
  // tab, and the sheet is about to rise.
  await tab(page, 'Services').dispatchEvent('click');
  // No person steps back before the sheet has risen.
  await page.waitForTimeout(500);
  // This step may close the sheet only; if it also went through the history, Services would not
  // stay selected.
  await page.goBack();
  await expect(sheet).toBeHidden();
  await expect(tab(page, 'Services')).toHaveAttribute('aria-selected', 'true');
});

test('a wide window shows the app and no other site in its frame', async ({ page, university }) => {
  await page.setViewportSize({ width: 1000, height: 900 });
  // A path that begins with two slashes is read by browsers as the address of another host. The
  // frame must therefore get the full address with the university's origin in front, and the query
  // still encoded.
  await page.goto(`${university.url}//other.example/signin?next=caf%C3%A9`);
  await expect(page.locator('iframe')).toHaveAttribute('src', `${university.url}//other.example/signin?next=caf%C3%A9`);
  await expect(page.frameLocator('iframe').getByRole('button', { name: 'Skip' })).toBeVisible();
});

test('neither a link nor a push message leads past the terms', async ({ openAs, university }) => {
  const page = await openAs('pau.nuevo');
  await page.goto(`${university.url}/map`);
  const accept = page.getByText(/^I read and accept/);
  await expect(accept).toBeVisible();
  // The message is pressed while the terms are on the screen. Accepting them then leads to Home,
  // neither to the map nor to the screen of the message.
  await page.evaluate(() => qumoPush.pressed?.({ data: { path: 'CAMPUS_CONFIG' } }));
  await accept.click();
  await expect(tab(page, 'Home')).toHaveAttribute('aria-selected', 'true');
});

test('one can leave a page that doesn’t come', async ({ openAs, university }) => {
  const page = await openAs('laia.serra');
  await tab(page, 'Services').click();
  await page.getByRole('button', { name: 'settings', exact: true }).click();
  // Set only after the settings are open, so that the page of the policy is what hangs.
  await university.faults([{ path: '/cms', kind: 'hang' }]);
  await page.getByText('Privacy policy').click();
  await expect(page.getByRole('progressbar')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(heading(page, 'Settings')).toBeVisible();
});

test('the chat button asks which chat to open, or opens the only one', async ({ openAs, university }) => {
  const page = await openAs('laia.serra');
  const openedLinks = () =>
    page.evaluate(() => qumoCalls.filter(({ name }) => name === 'openLink').map(({ args }) => args[0]));
  const chat = page.getByRole('button', { name: 'Chatbot' });
  await chat.dblclick(); // the second press doesn't close what the first one opens
  await page.getByTestId('chatModal').getByText('WhatsApp').click();
  await expect.poll(openedLinks).toEqual([expect.stringMatching(/\?text=Hello/)]);
  await expect(page.getByTestId('chatModal')).toBeHidden();

  // With one chat left, a single press opens it without asking. The record of calls is new after
  // the reload, so exactly one link is expected, now without a prepared text.
  await university.config({ homePage: { webViewUrl: null, whatsappMessage: null } });
  await page.reload();
  await chat.click();
  await expect.poll(openedLinks).toEqual([expect.not.stringContaining('?text=')]);

  await university.config({ homePage: { webViewUrlActive: null, whatsappUrl: null } });
  await page.reload();
  // Before the page is drawn there is no chat button either, so its absence counts only once the
  // widgets are there.
  await expect(page.getByTestId('homeWidgets').first()).toBeVisible();
  await expect(chat).toBeHidden();
});

test('the tenth visit asks for a rating, until one has closed the card', async ({ openAs }) => {
  const page = await openAs('laia.serra');
  const rating = page.getByTestId('ratingCard');
  const visitAgain = async () => {
    // The stored counter is 9, so the start that follows is the tenth visit. Only the given keys
    // are written; whatever else the app has stored stays, and so the second round can show that
    // closing the card is remembered.
    await storeFirstSteps(page, { visits_counter: '9' });
    await page.reload();
    await expect(page.getByTestId('homeWidgets').first()).toBeVisible();
  };
  await visitAgain();
  await rating.getByRole('button', { name: 'Close' }).click();
  await expect(rating).toBeHidden();
  await visitAgain();
  await expect(rating).toBeHidden();
});
