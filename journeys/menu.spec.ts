/*
 * Drives the Services menu and the pages behind it as a user would, in a browser, and checks what
 * shows on the screen. Each test opens the app through openAs under a profile name, then walks
 * from the menu into an area, a web page or a page of the university and back again. Altered menus
 * and settings are put in place before openAs, so that the first load meets them, while faults can
 * be switched on and off midway. Calls that leave the app are read from qumoCalls, a record kept
 * inside the page.
 */
import type { Page } from '@playwright/test';
import type { MenuReply } from '../App/core/menu/MenuApi';
import { expect, leaveApp, test } from './support';

/**
 * With exact set, the whole name must match, case included. Without it Playwright looks for a part
 * of the name, so 'Map' would also match longer names that contain it.
 */
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
/**
 * Keeps to the buttons inside menu sections, so a button of the same name elsewhere doesn't count.
 * Checks and clicks fail when several elements match, which is why some callers add last().
 */
const card = (page: Page, name: string) => page.getByTestId('menuSection').getByRole('button', { name, exact: true });

/**
 * Waits for the heading, so that callers begin on a drawn menu. This matters for checks with
 * toBeHidden, which would pass at once on an empty screen.
 */
async function openMenu(page: Page) {
  await tab(page, 'Services').click();
  await expect(heading(page, 'Campus life')).toBeVisible();
}

test('a search finds entries of every area and opens the one of the university', async ({ openAs }) => {
  const page = await openAs('tomas.herrero');
  await openMenu(page);
  await expect(card(page, 'News')).toBeHidden();

  await page.getByTestId('menuHeader').getByRole('button', { name: 'search' }).click();
  // Both the accent and the capital must be ignored: "Câl" has to find "cal" in "Academic
  // calendar" and "Cal" in "Calls", while "Map" has neither. The keys go to whatever has the
  // focus, so the search button must have put it in the field.
  await page.keyboard.type('Câl');
  await expect(card(page, 'Academic calendar')).toBeVisible();
  await expect(card(page, 'Calls')).toBeVisible();
  await expect(card(page, 'Map')).toBeHidden();
  // This adds to the text already there, making "Câlzz", which matches no entry.
  await page.keyboard.type('zz');
  await expect(page.getByText('No items found')).toBeVisible();
  // Selects the old text so that "news" replaces it; otherwise the field would read "Câlzznews"
  // and find nothing.
  await page.keyboard.press('ControlOrMeta+A');
  await page.keyboard.type('news');
  await expect(card(page, 'News')).toBeVisible();

  await button(page, 'close search').click();
  await expect(heading(page, 'Campus life')).toBeVisible();
});

test('the only area of a menu is open from the beginning', async ({ page, openAs }) => {
  // The route must stand before openAs, or the first request for the menu would pass it by.
  await page.route(/mainmenu/, async (route) => {
    const answer = await route.fetch();
    const menu: MenuReply = await answer.json();
    // Keeps the rest of the real answer and cuts the areas to the first. A reply without areas
    // stays without them, because of the optional chaining.
    await route.fulfill({ json: { ...menu, areas: menu.areas?.slice(0, 1) } });
  });
  await openAs('laia.serra');
  await tab(page, 'Services').click();
  await expect(card(page, 'News')).toBeVisible();
});

test('a university that lacks a short name, a page in the app shop or a Twitter account leaves no gap', async ({
  openAs,
  university,
  context,
}) => {
  // The outside site is kept out of the test. The route is set on the context, so it also covers a
  // tab that the link may open.
  await context.route('https://twitter.com/**', (route) => route.abort());
  await university.config({ identifiers: { universityShort: null, appleId: null }, twitter: null });
  const page = await openAs('Guests');
  await page
    .getByTestId('Tweets')
    .getByText(/^Sign up for/)
    .click();
  // The callback runs in the browser, where qumoCalls lives. Comparing the full list of arguments
  // proves that there was one call and no second one.
  const opened = await page.evaluate(() => qumoCalls.filter(({ name }) => name === 'openLink').map(({ args }) => args));
  expect(opened).toEqual([['https://twitter.com/montealba_example/status/901']]);
  await page.bringToFront();
  await openMenu(page);
  await button(page, 'About University of Montealba').click();
  await page.goBack();
  // This line must be awaited before the next check: on a screen not yet drawn, "Rate the App"
  // would count as hidden even if it were about to appear.
  await expect(page.getByText('Other social networks')).toBeVisible();
  await expect(page.getByText('Rate the App')).toBeHidden();
});

test('an area shows all its entries, and its search is over when one comes back', async ({ openAs }) => {
  const page = await openAs('laia.serra');
  await openMenu(page);
  await expect(card(page, 'Car parks')).toBeHidden();
  await page.getByTestId('menuSection').filter({ hasText: 'Campus life' }).getByText('See all').click();
  // The screen underneath may still have a search button in the page, so the last match is taken,
  // the one latest in document order.
  await button(page, 'search').last().click();
  await page.keyboard.type('park');
  // "park" is part of "Car parks" but not of "Map", so a hidden "Map" shows that the filter has
  // worked.
  await expect(card(page, 'Map')).toBeHidden();
  await card(page, 'Car parks').click();
  await expect(heading(page, 'Car parks')).toBeVisible();
  await button(page, 'back').last().click();
  await expect(heading(page, 'Campus life')).toBeVisible();
  // "Map" was filtered out by "park" above, so seeing it again proves that the search ended with
  // the return.
  await expect(card(page, 'Map').last()).toBeVisible();
});

test('a web page keeps what is typed, steps back by itself, and closes onto the menu', async ({
  openAs,
  university,
}) => {
  const page = await openAs('tomas.herrero');
  await openMenu(page);
  await page.getByTestId('menuSection').filter({ hasText: 'Campus life' }).getByText('See all').click();
  await card(page, 'Clubs and associations').last().click();
  await button(page, 'Chess club').click();

  const bar = page.getByTestId('WebViewBottomTabs');
  // The web page lives in an iframe and is reached through this locator, while the bar with its
  // buttons belongs to the app around it.
  const web = page.frameLocator('iframe');
  await expect(web.getByRole('heading', { name: 'Chess club' })).toBeVisible();
  await expect(bar.getByRole('button', { name: 'back' })).toBeDisabled();
  // The typed text serves as a mark: if sharing reloaded the frame, the field would be empty when
  // it is read again below.
  await web.getByRole('textbox').fill('Is there a place left?');
  await bar.getByRole('button', { name: 'Share' }).click();
  const shared = await page.evaluate(() =>
    qumoCalls.filter(({ name }) => name === 'shareLink').map(({ args }) => args),
  );
  expect(shared).toEqual([[{ url: `${university.url}/media/page/Chess%20club`, title: 'Share' }]]);
  await expect(web.getByRole('textbox')).toHaveValue('Is there a place left?');

  await web.getByRole('link', { name: 'Montealba' }).click();
  await expect(web.getByRole('heading', { name: 'Montealba' })).toBeVisible();
  // The bar's button moves within the pages seen in the frame. The app's own screen must stay
  // where it is, which the next heading confirms.
  await bar.getByRole('button', { name: 'back' }).click();
  await expect(web.getByRole('heading', { name: 'Chess club' })).toBeVisible();
  await bar.getByRole('button', { name: 'forward' }).click();
  await expect(web.getByRole('heading', { name: 'Montealba' })).toBeVisible();

  await button(page, 'Close').click();
  await expect(heading(page, 'Clubs and associations')).toBeVisible();
  // One step back has to reach the area, so neither the pages visited in the frame nor the closed
  // web page may leave a step of their own in the history.
  await page.goBack();
  await expect(heading(page, 'Campus life')).toBeVisible();
});

test('a script in place of an address does not run', async ({ page, openAs }) => {
  await page.route(/mainmenu/, async (route) => {
    const answer = await route.fetch();
    // The answer is changed as text, before it is parsed. The pattern can't run past a double
    // quote, so it stays inside one JSON string and turns just the address of the chess club into
    // a script that would set a name on the parent window.
    const menu = JSON.parse((await answer.text()).replaceAll(/http[^"]*Chess%20club/g, 'javascript:parent.hacked=1'));
    await route.fulfill({ json: menu });
  });
  await openAs('tomas.herrero');
  await openMenu(page);
  await page.getByTestId('menuSection').filter({ hasText: 'Campus life' }).getByText('See all').click();
  await card(page, 'Clubs and associations').last().click();
  await button(page, 'Chess club').click();
  // Reloading loads the address a second time, by another way than the first opening, so both are
  // covered by the check at the end.
  await page.getByTestId('WebViewBottomTabs').getByRole('button', { name: 'Reload' }).click();
  await button(page, 'Close').click();
  await expect(heading(page, 'Clubs and associations')).toBeVisible();
  // Asks whether the name exists at all, whatever its value. It is asked in the app's own window,
  // the parent that the script would have written to.
  expect(await page.evaluate(() => 'hacked' in globalThis)).toBe(false);
});

test('a favourite opens over another page of the university, and back leads to that one', async ({ openAs }) => {
  const page = await openAs('tomas.herrero');
  await openMenu(page);
  await page.getByRole('button', { name: /^The university/ }).click();
  await page.getByTestId('MenuDropdownSection').getByText('See all').click();
  await card(page, 'Get to know Montealba').last().click();
  await expect(page.getByText(/^A group of teachers/)).toBeVisible();
  await tab(page, 'Sites').click();
  await expect(page.getByText('Three campuses and a harbour.')).toBeVisible();
  await button(page, 'favorites').last().click();

  await button(page, 'back').last().click();
  await card(page, 'Frequent questions').last().click();
  await page.getByRole('button', { name: 'How do I change campus?' }).click();
  await expect(page.getByText(/^In the settings/)).toBeVisible();
  // Opening a second question must close the first, so the answer about the settings has to
  // disappear.
  await page.getByRole('button', { name: 'Where do I see my grades?' }).click();
  await expect(page.getByText(/^In the settings/)).toBeHidden();

  await tab(page, 'Favorites').click();
  const sheet = page.getByTestId('favoritesModal');
  await sheet.getByRole('button', { name: 'Get to know Montealba' }).click();
  await expect(sheet).toBeHidden();
  await expect(page.getByText(/^A group of teachers/)).toBeVisible();
  // The favourite was opened from "Frequent questions", so that page must come back, not the place
  // where the favourite was first marked.
  await page.goBack();
  await expect(heading(page, 'Frequent questions')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Where do I see my grades?' })).toBeVisible();
});

test('the menu, the home screen and the pages of the university say so when their service fails, and come once it is back', async ({
  openAs,
  context,
  university,
}) => {
  await university.faults([{ path: '/cms/customsections', kind: 'error' }]);
  const page = await openAs('laia.serra');
  await openMenu(page);
  await page.getByRole('button', { name: /^The university/ }).click();
  await page.getByTestId('MenuDropdownSection').getByText('See all').click();
  await card(page, 'Frequent questions').last().click();
  await expect(page.getByText('Ooops!')).toBeVisible();
  await university.faults([]);
  // Losing and regaining the connection is what makes the page ask again here, with no press by
  // the user. The fault is lifted first, so that this new request succeeds.
  await context.setOffline(true);
  await context.setOffline(false);
  await expect(page.getByRole('button', { name: 'How do I change campus?' })).toBeVisible();

  await university.faults([{ path: '/cms1/mainmenu', kind: 'error' }]);
  await page.reload();
  await expect(page.getByText('Ooops!')).toBeVisible();
  await tab(page, 'Services').click();
  // The search is limited to the menu list, because the home screen has shown the same words and
  // may still be in the page.
  await expect(page.getByTestId('menuList').getByText('Ooops!')).toBeVisible();

  await university.faults([]);
  // The second way to recover: coming back to a tab must ask again, without a reload.
  await tab(page, 'Home').click();
  await expect(heading(page, 'Timetable')).toBeVisible();
  await tab(page, 'Services').click();
  await expect(card(page, 'Timetable')).toBeVisible();

  await university.faults([{ path: '/cms1/mainmenu', kind: 'error' }]);
  await page.reload();
  await expect(page.getByText('Ooops!')).toBeVisible();
  await university.faults([]);
  // The third way to recover: after leaveApp the timetable has to appear with no reload and no tab
  // pressed.
  await leaveApp(page, 11);
  await expect(heading(page, 'Timetable')).toBeVisible();
});
