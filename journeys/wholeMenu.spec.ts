/*
 * Playwright journeys that go through a person's menu area by area, open the cards and their tabs,
 * and come back. The work is done in walk: it opens the menu, takes the areas from its caller or
 * from the screen, and gathers failure texts in a list checked only at the end, so that one bad
 * screen doesn't hide the next. Its waiting rests on watchCalls, which has to listen before the
 * menu is opened. One loop makes a test for each row of PEOPLE; the last test takes the same walk
 * with the launch parameters of a host app.
 */
import type { Locator, Page } from '@playwright/test';
import { settings } from '../sandbox/settings';
import { storeFirstSteps } from './firstSteps';
import { expect, test } from './support';

const UNIVERSITY = 'The university';

/** Whose menu is long has a journey for each part of it; of a menu much like another's, only the part that differs. */
const PEOPLE: readonly { who: string; areas?: readonly string[] }[] = [
  { who: 'mantenimiento', areas: ['Academic'] },
  { who: 'mantenimiento', areas: [UNIVERSITY, 'Campus life', 'Wellbeing'] },
  { who: 'mantenimiento', areas: ['Research', 'Financial management', 'Staff'] },
  { who: 'joana.mas' },
  { who: 'nuria.bosch' },
  { who: 'oscar.prado' },
  { who: 'tomas.herrero' },
  { who: 'elena.rios' },
  { who: 'laia.serra' },
  { who: 'irene.campos' },
  { who: 'hugo.leal' },
  { who: 'nil.costa' },
  { who: 'marc.vidal', areas: ['Campus life'] },
  { who: 'pau.nuevo', areas: ['Wellbeing'] },
  { who: 'Guests', areas: [UNIVERSITY, 'Academic'] },
  { who: 'Applicants and familiars', areas: ['Academic'] },
];

/** What only a phone can open, and the cards of those who have none: there the app tells of a failure. */
const WITHOUT_SCREEN =
  /^(.*\/(Attendance|Attendance control|CDU card)|(hugo\.leal|nuria\.bosch)\/(Virtual card|Campus card))$/;

/** The university answers that there is no such card, which the journeys take for an unknown call. */
const NOT_OPENED = new Set(['nuria.bosch/Virtual card']);

/**
 * Searched in the text of the whole body with case respected; "[object" is how an object begins
 * that was turned into a string by mistake.
 */
const FAILURE = /Ooops!|undefined|NaN|Invalid Date|\[object/;
/**
 * A progress bar with aria-valuenow shows a known amount, not a wait, so it doesn't count as
 * loading.
 */
const LOADERS = '[role=progressbar]:not([aria-valuenow]), [data-testid$=Placeholder]';

/** Waits until the screen has got all that it asked for. */
function watchCalls(page: Page) {
  // Holds the request objects, not their addresses, so two calls to one address count separately.
  // Only http and https ones enter, whereas data: and blob: are left out.
  const open = new Set<object>();
  page.on('request', (request) => void (request.url().startsWith('http') && open.add(request)));
  page.on('requestfinished', (request) => void open.delete(request));
  page.on('requestfailed', (request) => void open.delete(request));
  return async (name: string) => {
    const loaders = page.locator(LOADERS).filter({ visible: true });
    // Counts the quiet checks in a row: quiet, busy, quiet, quiet gives 1, 0, 1, 2, and only the 2
    // passes. The 50 ms between them let a screen send the call that follows from an answer.
    // toPass doesn't follow the configured expect timeout, so endless loading ends with the test's
    // own 90 seconds.
    let calm = 0;
    await expect(async () => {
      calm = open.size || (await loaders.count()) ? 0 : calm + 1;
      expect(calm, `${name} still loads`).toBeGreaterThan(1);
    }).toPass({ intervals: [50] });
  };
}

async function walk(page: Page, who: string, chosen?: readonly string[]) {
  const settle = watchCalls(page);
  const sections = page.getByTestId('menuSection').filter({ visible: true });
  const dropdown = page.getByTestId('MenuDropdownSection');
  const failures: string[] = [];

  const openMenu = async () => {
    await page.evaluate(() => qumoPush.pressed?.({ data: { path: 'MENU' } }));
    // Inside a host app no push message reaches this one.
    const list = page.getByRole('tab', { name: 'List', exact: true });
    if (await list.count()) await list.click();
    await expect(page.getByTestId('menuList')).toBeVisible();
  };
  const read = async (name: string) => {
    await settle(name);
    await expect(page.getByRole('main'), `what screen readers find as the content of ${name}`).toHaveCount(1);
    const [failure] = FAILURE.exec(await page.locator('body').innerText()) ?? [];
    // The names end where the pattern ends, so only a card's first view is excused: "CDU card,
    // Something" for a tab would still be reported.
    if (failure && !WITHOUT_SCREEN.test(`${who}/${name}`)) failures.push(`${name}: ${failure}`);
  };
  const visit = async (name: string, showAll: Locator) => {
    // A form that opened in place of a list leads back to the menu itself.
    if (await showAll.isVisible()) await showAll.click();
    const entry = sections.getByRole('button', { name, exact: true });
    await entry.first().click();
    await read(name);
    const tabs = page.locator('[role=tab]:not([data-testid$=BottomTabs] *)').filter({ visible: true });
    // The first tab is skipped, as it was read with the screen itself. The bottom bar's tabs are
    // left out above, since pressing one would leave the card.
    for (const tab of (await tabs.allInnerTexts()).slice(1)) {
      await tabs.getByText(tab, { exact: true }).click();
      await read(`${name}, ${tab}`);
    }
    await page.getByRole('button', { name: 'back', exact: true }).filter({ visible: true }).last().click();
    // The way back may end at the list of cards or at the menu with its "See all"; the next visit
    // presses that one first.
    await expect(entry.or(showAll).filter({ visible: true }).first(), `the way back from ${name}`).toBeVisible();
  };

  await openMenu();
  await settle('the menu');
  const titles = await page
    .locator('[data-testid=menuSection] [role=heading]:not([role=button] *, button *)')
    .allInnerTexts();
  // The dropdown is named apart, because the titles come from the other sections, and headings
  // inside buttons are cards' names.
  const areas = [...((await dropdown.count()) ? [UNIVERSITY] : []), ...titles.filter(Boolean)];
  for (const area of chosen ?? areas) {
    const place =
      area === UNIVERSITY && (await dropdown.count())
        ? dropdown
        : sections.filter({ has: page.getByRole('heading', { name: area, exact: true }) });
    const head = place.getByRole('button', { expanded: false });
    if (await head.count()) await head.click();
    const all = place.getByText('See all');
    const hasPage = (await all.count()) > 0;
    if (hasPage) await all.click();
    const cards = (hasPage ? sections : place).getByRole('button').filter({ has: page.getByRole('heading') });
    await expect(cards.first()).toBeVisible();
    // allInnerTexts doesn't wait, hence the check for a visible card before it. The names are
    // taken up front because each visit leaves this screen.
    const names = await cards.allInnerTexts();
    for (const name of names) if (!NOT_OPENED.has(`${who}/${name}`)) await visit(name, all);
    await openMenu();
  }
  expect(failures).toEqual([]);
}

for (const { who, areas } of PEOPLE) {
  test(`everything in the menu of ${who} opens and leads back${areas ? `: ${areas.join(', ')}` : ''}`, async ({
    openAs,
  }) => {
    const page = await openAs(who);
    const terms = page.getByText(/^I read and accept/);
    if (await terms.isVisible()) await terms.click();
    await expect(page.getByTestId(/BottomTabs$/)).toBeVisible();
    await walk(page, who, areas);
  });
}

test('what the menu holds opens and leads back inside a host app', async ({ open, university }) => {
  const { APP_CONFIG_KEY, APP_CONFIG_SECRET_KEY } = settings(university.url);
  const who = 'clara.soler@correo.example';
  const host = (await university.users()).find(({ username }) => username === who);
  const page = await open('/_sandbox/users', { SDK: true });
  // An init script runs before the page's own ones at later loads, so it has to be added before
  // the goto below.
  await page.addInitScript((launchParams) => Object.assign(globalThis, { qumoDevice: { launchParams } }), {
    SIGNIN_KEY: APP_CONFIG_KEY,
    SIGNIN_SECRET: APP_CONFIG_SECRET_KEY,
    MODULO: 'QUMO',
    LANG: 'en-GB',
    USER_JWE: host?.hostToken,
  });
  await storeFirstSteps(page);
  await page.goto(university.url);
  await expect(page.getByTestId(/BottomTabs$/)).toBeVisible();
  await walk(page, who, [UNIVERSITY, 'Academic']);
});
