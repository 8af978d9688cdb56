/*
 * Reads the news as a user does: choosing categories, scrolling to later pages, opening and
 * sharing articles, and coming back after faults or a lost connection. The tests start from the
 * home screen through openNews and recognise the unfiltered list by one known title. What the app
 * asked for is read from the calls recorded by the university fixture, what it handed to the
 * device from qumoCalls in the page.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './support';

/**
 * Matches part of a text anywhere in the list, so it also finds a message such as "Ooops!" that is
 * drawn in place of the cards.
 */
const card = (page: Page, title: string) => page.getByTestId('flatList').getByText(title);
const chip = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });

/**
 * Stands in the list of all news but not in the one for "Sports", so its presence tells whether a
 * category is applied.
 */
const FIRST = 'The Cerro Alto library will open at night during the exams';

async function openNews(page: Page) {
  await page.getByRole('button', { name: 'News' }).first().click();
  await expect(page.getByTestId('flatList')).toBeVisible();
}

test('news are narrowed by category and followed to the last page', async ({ openAs, university }) => {
  const page = await openAs('laia.serra');
  await openNews(page);
  await expect(card(page, FIRST)).toBeVisible();

  await chip(page, 'Sports').click();
  await expect(card(page, FIRST)).toBeHidden();
  // The second category is added to the first instead of replacing it, as the joined "4+3" in the
  // paths below shows.
  await chip(page, 'Culture').click();
  await expect(card(page, 'Open-air cinema returns to the Ribera courtyard')).toBeVisible();

  await page.getByTestId('flatList').hover();
  const last = card(page, 'A reading club for the tram');
  // The wheel is turned again until the last title shows, because the later page is loaded only as
  // the list is scrolled.
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    await expect(last).toBeVisible({ timeout: 300 });
  }).toPass();
  const paths = (await university.calls()).map(({ path }) => path).filter((path) => path.includes('/category/'));
  // The last two calls have the same path, so the later page was asked for with the same two
  // categories as the first.
  expect(paths.slice(-2)).toEqual(['/cms/news/category/4+3', '/cms/news/category/4+3']);

  // Categories change their names, also those that the app remembers.
  await tab(page, 'Home').click();
  await openNews(page);
  const categoryCalls = async () =>
    (await university.calls()).filter(({ path }) => path === '/cms/newscategory').length;
  // Two calls stand for the two openings of the screen. The number is polled because the second
  // request may go out after the list is already visible.
  await expect.poll(categoryCalls).toBe(2);
});

test('an article is shared by the link that opens it', async ({ openAs, university }) => {
  const page = await openAs('laia.serra');
  await openNews(page);
  await card(page, 'A sensor made in Montealba detects when city trees are thirsty').click();
  await expect(page.getByText('Research, Sustainability').last()).toBeVisible();
  await page.getByRole('button', { name: 'Share' }).click();
  const shared = await page.evaluate(() =>
    qumoCalls.filter(({ name }) => name === 'shareLink').map(({ args }) => args),
  );
  // The shared address has the university's own host, while the test opens the same path,
  // /news/2002, on the fixture's address.
  expect(shared).toEqual([[{ url: 'https://montealba/news/2002', title: 'Share' }]]);

  await page.goto(`${university.url}/news/2002`);
  await expect(page.getByRole('heading', { name: /^A sensor made in Montealba/ })).toBeVisible();
  await page.getByText("university's website").click();
  const opened = await page.evaluate(() => qumoCalls.filter(({ name }) => name === 'openLink').map(({ args }) => args));
  expect(opened).toEqual([[`${university.url}/media/page/Montealba`]]);
});

// The const assertion keeps the four kinds as literal types instead of plain strings. The kind is
// part of the title, since Playwright wants titles to differ within a file.
for (const kind of ['error', 'refuse', 'garbage', 'shape'] as const) {
  test(`the screens say so when the news service fails (${kind})`, async ({ openAs, university }) => {
    // The faults must hit the opened article and the categories but leave the list of news alone,
    // or there would be no card to press.
    await university.faults([
      { path: '/cms/news/2', kind },
      { path: '/cms/newscategory', kind },
    ]);
    const page = await openAs('laia.serra');
    await openNews(page);
    // Without categories there are still all the news.
    await card(page, FIRST).click();
    await expect(page.getByText('Ooops!')).toBeVisible();

    // This replaces the former faults, so the categories can load again on the way back and
    // "Campus" can be pressed, while the news of a category now fail.
    await university.faults([{ path: '/cms/news/category', kind }]);
    await page.getByRole('button', { name: 'Back' }).click();
    await chip(page, 'Campus').click();
    await expect(card(page, 'Ooops!')).toBeVisible();
    await university.faults([]);
    await tab(page, 'Home').click();
    await page.goBack();
    await expect(card(page, FIRST)).toBeVisible();
  });
}

test('a later page that fails is asked for again at the end of the list', async ({ openAs, university }) => {
  const page = await openAs('laia.serra');
  await openNews(page);
  await expect(card(page, FIRST)).toBeVisible();
  await university.faults([{ path: '/cms/news/category', kind: 'error' }]);
  // Counts the recorded answers with status 500, the mark that the fault of kind "error" leaves in
  // the list of calls.
  const failures = async () => (await university.calls()).filter(({ status }) => status === 500).length;
  const last = card(page, 'The university choir will sing in eight languages at its winter concert');

  await page.getByTestId('flatList').hover();
  // Scrolls until a failed request is on record. Lifting the fault sooner would let the later page
  // load at the first try, and nothing would be asked for again.
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    expect(await failures()).toBeGreaterThan(0);
  }).toPass();
  await expect(last).toBeInViewport();
  await university.faults([]);
  // The end of the list has to be left before it can be reached anew. Scrolling up 1000 pixels
  // takes the last card out of view, and going down 2000 brings the end back and with it the next
  // request.
  await expect(async () => {
    await page.mouse.wheel(0, -1000);
    await expect(last).not.toBeInViewport({ timeout: 300 });
    await page.mouse.wheel(0, 2000);
    await expect(card(page, 'Travel aid for those who live more than thirty kilometres away')).toBeVisible({
      timeout: 1000,
    });
  }).toPass();
});

test('without a connection the news say so, and what was chosen comes when it is back', async ({ openAs, context }) => {
  const page = await openAs('laia.serra');
  const reconnect = async () => {
    await context.setOffline(false);
    // The page may learn of the connection a little later than the context, so this waits until
    // the browser itself reports being online.
    await page.waitForFunction(() => navigator.onLine);
  };
  await context.setOffline(true);
  // The first time even the screen itself has to come over the network.
  await page.getByRole('button', { name: 'News' }).first().click();
  await expect(page.getByText(/^You are offline/).filter({ visible: true })).toBeVisible();
  await reconnect();
  await expect(card(page, FIRST)).toBeVisible();

  await context.setOffline(true);
  await chip(page, 'Sports').click();
  await expect(page.getByText(/^You are offline/).filter({ visible: true })).toBeVisible();
  await expect(card(page, FIRST)).toBeHidden();
  await tab(page, 'Home').click();
  // The connection returns while the home screen is open, so the news must ask again when they are
  // shown, and for "Sports", not for all.
  await reconnect();
  await page.goBack();
  const regatta = 'The rowing team wins the university regatta on the estuary';
  await expect(card(page, regatta)).toBeVisible();
  await expect(card(page, FIRST)).toBeHidden();

  // An article, after another one was read.
  const heading = (name: string) => page.getByRole('heading', { name }).filter({ visible: true });
  await card(page, regatta).click();
  // The first article is fully read, so that its heading or text could linger if the next one
  // failed to replace it.
  await expect(page.getByText('What changes')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await context.setOffline(true);
  await card(page, 'The climbing wall can now be booked from the app').click();
  await expect(page.getByText(/^You are offline/).filter({ visible: true })).toBeVisible();
  await tab(page, 'Home').click();
  await reconnect();
  await page.goBack();
  await expect(heading('The climbing wall can now be booked from the app')).toBeVisible();
});

test('the first home screen tells of nothing that it has not asked for yet', async ({ openAs, page }) => {
  // Runs in the page before its own scripts, so it has to be added before openAs. The message
  // could come and go between two checks of the test, and the observer catches even a short
  // showing.
  await page.addInitScript(() => {
    const look = () => {
      // The body doesn't exist yet when this script starts, hence the optional chaining and an
      // observer placed on the document itself.
      if (document.body?.textContent?.includes('No news found')) sessionStorage.setItem('told', 'yes');
    };
    new MutationObserver(look).observe(document, { childList: true, subtree: true, characterData: true });
  });
  await openAs('laia.serra');
  await expect(page.getByText(FIRST)).toBeVisible();
  // getItem gives null for a key that was never set. The wait for the first title above ensures
  // that the whole loading has been watched by now.
  expect(await page.evaluate(() => sessionStorage.getItem('told'))).toBe(null);
});
