/*
 * Tries the campus directories, which are emergencies, restaurants, libraries, car parks, apps,
 * guides and contacts, with searches, failures and lost connections. Entries are found through
 * `card` by their heading, and links are checked in the calls that the page records in `qumoCalls`
 * rather than by what they open. Several tests load a screen while connected, cut the connection
 * or set a fault, and open it again, so the first visit is what fills the data shown later.
 * Setting faults replaces the former ones.
 */
import type { Page } from '@playwright/test';
import { expect, openEntry, test } from './support';

/**
 * The title must be a heading inside the card, so a card that merely mentions the name in its text
 * is not taken for it.
 */
const card = (page: Page, title: string) =>
  page
    .getByTestId(/^(contact|utility)$/)
    .filter({ has: page.getByRole('heading', { name: title, exact: true }), visible: true });
const searchField = (page: Page) => page.getByPlaceholder('Advanced search').filter({ visible: true });
const goHome = (page: Page) => page.getByRole('tab', { name: 'Home', exact: true }).click();
/**
 * Holds the links opened since the page was loaded, in order. Comparing with an array of one
 * therefore also proves that nothing else was opened.
 */
const openedLinks = (page: Page) =>
  page.evaluate(() => qumoCalls.filter(({ name }) => name === 'openLink').map(({ args }) => args[0]));

/**
 * Further entries load as the list moves, so it goes on in steps of 2000 until the card is there.
 * The pointer must be over the list for the wheel to reach it.
 */
async function scrollTo(page: Page, title: string) {
  await page.getByTestId('flatList').filter({ visible: true }).hover();
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    await expect(card(page, title)).toBeVisible({ timeout: 300 });
  }).toPass();
}

test('a visitor finds an emergency number, and finds it again without a connection', async ({
  openAs,
  context,
  university,
}) => {
  const page = await openAs('Guests');
  const open = () => openEntry(page, 'Campus life', 'Emergencies');
  await open();
  await expect(card(page, 'Fire station')).toBeVisible();
  // The accent is deliberate: the search has to find 'Campus security' all the same.
  await searchField(page).fill('secúrity');
  await expect(card(page, 'Fire station')).toBeHidden();
  await expect(card(page, 'Campus security')).toBeVisible();
  await searchField(page).fill('nobody');
  await expect(page.getByText('"nobody"')).toBeVisible();
  // Closing the search brings back the whole list, without which the entry further down could not
  // be reached.
  await page.getByRole('button', { name: 'close search' }).click();
  await scrollTo(page, 'Line against harassment');

  await goHome(page);
  await context.setOffline(true);
  await open();
  await expect(card(page, 'Fire station')).toBeVisible();
  // The kept list doesn't answer a new search, so this one brings the offline notice. Emptying the
  // field returns to the entries that were loaded before.
  await searchField(page).fill('lifts');
  await expect(page.getByText(/^You are offline/).filter({ visible: true })).toBeVisible();
  await searchField(page).fill('');
  await expect(card(page, 'Fire station')).toBeVisible();
  await context.setOffline(false);
  await scrollTo(page, 'Line against harassment');

  // A service that fails doesn't take away the numbers that the phone has.
  await university.faults([{ path: '/cms/emergency', kind: 'error' }]);
  await goHome(page);
  await open();
  const failures = async () => (await university.calls()).filter(({ status }) => status === 500).length;
  // Waits until the failing answer has really been given. Otherwise the checks below could pass on
  // the kept list before anything had failed.
  await expect.poll(failures).toBeGreaterThan(0);
  await expect(card(page, 'Fire station')).toBeVisible();
  await expect(page.getByText('Ooops!')).toBeHidden();
  // A browser with windows asks whether to open another program, and takes no further press.
  await card(page, 'Fire station').getByRole('button', { name: 'Call' }).click();
  expect(await openedLinks(page)).toEqual(['tel:000000213']);
});

test('restaurants are there before their menus; one menu opens at once, and several are listed', async ({
  openAs,
  university,
}) => {
  const page = await openAs('laia.serra');
  const menuOf = (name: string) => card(page, name).getByRole('button', { name: 'See menu' });
  // Only the menu of one restaurant hangs. Both cards must be there, El Olmo already with its
  // button, while the café waits for its own.
  await university.faults([{ path: '/cms/restaurant/menu/711', kind: 'hang' }]);
  await openEntry(page, 'Campus life', 'Restaurants');
  await expect(menuOf('El Olmo canteen')).toBeVisible();
  await expect(card(page, 'Sciences café')).toBeVisible();
  await expect(menuOf('Sciences café')).toBeHidden();

  await university.faults([]);
  await goHome(page);
  await openEntry(page, 'Campus life', 'Restaurants');
  await menuOf('Sciences café').click();
  // With a single menu the press opens the file directly; its name is encoded, each space as %20.
  expect(await openedLinks(page)).toEqual([`${university.url}/media/file/Menu%20of%20the%20week.pdf`]);
  // The opened link may have taken the front, so the page is brought back before going on.
  await page.bringToFront();
  await expect(menuOf('Cloister café')).toBeHidden();

  await menuOf('El Olmo canteen').click();
  const download = page.waitForEvent('download');
  await page.getByText('Vegetarian menu').click();
  expect((await download).suggestedFilename()).toContain('Vegetarian');
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(menuOf('El Olmo canteen')).toBeVisible();
});

test('libraries and car parks tell about themselves and list their places, also without a connection', async ({
  openAs,
  context,
  university,
}) => {
  const page = await openAs('laia.serra');
  const tab = (name: string) => page.getByRole('tab', { name, exact: true }).filter({ visible: true });
  const information = page.getByRole('heading', { name: 'During the exams', exact: true });
  await openEntry(page, 'Campus life', 'Libraries');
  await expect(information).toBeVisible();
  await tab('Directory').click();
  await expect(card(page, 'Main library').getByRole('button', { name: 'View on map' })).toBeVisible();
  // A library without a place on the map gets no button for it, while its card is still listed.
  await expect(card(page, 'Digital library').getByRole('button', { name: 'View on map' })).toBeHidden();
  await expect(information).toBeHidden();
  // Both tabs have been opened by now, so each has content to show without a connection.
  await context.setOffline(true);
  await tab('Information').click();
  await expect(information).toBeVisible();
  await tab('Directory').click();
  await expect(card(page, 'Main library')).toBeVisible();
  await context.setOffline(false);

  await university.faults([{ path: '/cms/parkingdirectory', kind: 'garbage' }]);
  await openEntry(page, 'Campus life', 'Car parks');
  await expect(page.getByText('Ooops!')).toBeVisible();
  await tab('Directory').click();
  // The fault is still in force here, so the list of places doesn't depend on the answer that
  // broke the first tab.
  await expect(card(page, 'North car park')).toBeVisible();
});

test('recommended apps are narrowed by category, and are there when the categories fail', async ({
  openAs,
  context,
  university,
}) => {
  await university.faults([{ path: '/cms/utilitycategory', kind: 'error' }]);
  const page = await openAs('laia.serra');
  const category = (name: string) => page.getByRole('button', { name, exact: true });
  const open = async () => {
    await page.getByRole('tab', { name: 'Services', exact: true }).click();
    await page.getByText('Utilities', { exact: true }).filter({ visible: true }).click();
  };
  await open();
  await scrollTo(page, 'Pomodoro');
  // Checked after scrolling far down the apps: the list is complete to that point although its
  // categories failed.
  await expect(category('Health')).toBeHidden();

  await university.faults([]);
  await goHome(page);
  await open();
  await category('Health').click();
  await expect(card(page, 'Respira')).toBeVisible();
  await expect(card(page, 'Apuntario')).toBeHidden();
  await context.setOffline(true);
  // This category has not been opened before, so nothing is kept for it. After reconnecting its
  // apps must come without choosing it again, as the next press relies on them.
  await category('Studying').click();
  await expect(page.getByText(/^You are offline/).filter({ visible: true })).toBeVisible();
  await context.setOffline(false);
  await card(page, 'Apuntario').getByText('Web browsing').click();
  expect(await openedLinks(page)).toEqual([`${university.url}/media/page/Apuntario`]);
});

test('guides for wellbeing are found and opened, and its pages tell a failure from a page still to be written', async ({
  openAs,
  university,
}) => {
  const page = await openAs('laia.serra');
  const open = async (title: string) => {
    await page.getByRole('tab', { name: 'Services', exact: true }).click();
    await page.getByRole('button', { name: title, exact: true }).filter({ visible: true }).click();
  };
  await open('Wellbeing guides');
  await searchField(page).fill('sleep');
  // Once this guide is gone, a single 'Download' button remains, which the click below needs
  // because it accepts no more than one match.
  await expect(page.getByText('Breathing before an exam')).toBeHidden();
  const download = page.waitForEvent('download');
  await page.getByRole('button', { name: 'Download' }).click();
  expect((await download).suggestedFilename()).toContain('Sleeping');

  await open('Against bullying');
  // A page that was answered without content says so, while the refused request below is told as
  // an error. Opening the same page again after the fault asks anew.
  await expect(page.getByText('No data found')).toBeVisible();
  await university.faults([{ path: '/cms/sustainability', kind: 'refuse' }]);
  await open('Sustainability');
  await expect(page.getByText('Ooops!')).toBeVisible();
  await university.faults([]);
  await open('Sustainability');
  await expect(page.getByRole('heading', { name: 'A campus that cares' })).toBeVisible();
});

test('a contact and a restaurant lead to the map and to their place, and back to the list as it was left', async ({
  openAs,
}) => {
  const page = await openAs('laia.serra');
  const sheet = page.getByTestId('MapModal').filter({ visible: true });
  const showOnMap = (title: string) => card(page, title).getByRole('button', { name: 'View on map' }).click();
  await openEntry(page, 'Campus life', 'Directory');
  await searchField(page).fill('solano');
  await showOnMap('Berta Solano');
  await expect(sheet.getByText('Faculty of Sciences')).toBeVisible();
  // Closes the sheet first, so that going back leaves the map and not just the sheet.
  await page.keyboard.press('Escape');
  await page.goBack();
  // The list returns with its search, not in its initial state.
  await expect(searchField(page)).toHaveValue('solano');
  await expect(card(page, 'Berta Solano')).toBeVisible();

  await openEntry(page, 'Campus life', 'Restaurants');
  await showOnMap('Cloister café');
  await expect(sheet.getByText('Cloister café')).toBeVisible();
  await page.keyboard.press('Escape');
  await page.goBack();
  await card(page, 'El Olmo canteen').getByRole('heading').click();
  await page.getByText('See menu').filter({ visible: true }).click();
  await expect(page.getByText('Vegetarian menu')).toBeVisible();
  // The menus were opened from the restaurant's own screen, so it takes two steps back to reach
  // the list.
  await page.goBack();
  await page.goBack();
  await expect(card(page, 'Cloister café')).toBeVisible();
});
