import dayjs from 'dayjs';
import { require as requireTypeScript } from 'tsx/cjs/api';
import { onSlowPhone, openEntry } from './browser.mjs';
import { openUniversity, UNIVERSITY } from './university.mjs';

const { storeFirstSteps } = requireTypeScript('../../journeys/firstSteps.ts', import.meta.url);
const { WebviewWidgets, StaticWidgets } = requireTypeScript(
  '../../App/navigation/widgets/widgetEntries.ts',
  import.meta.url,
);

const CALL_TIME = 100;
const RUNS = 5;
const REST = 400;
/** Sees every feature, and so may have every widget. */
const PERSON = 'mantenimiento';

const median = (values) => values.toSorted((one, other) => one - other)[Math.floor(values.length / 2)];

const inMilliseconds = (times) => `${Math.round(times.fastest)} ms (median ${Math.round(times.median)} ms)`;

const setCallTime = (ms) =>
  fetch(`${UNIVERSITY}/_sandbox/faults`, {
    method: 'PUT',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify([{ path: '/', kind: 'slow', ms }]),
  });

/** Runs in the page as it opens: notes when the text is painted. */
function watchFor(text) {
  const elements = () => document.evaluate(`//*[text()="${text}"]`, document, null, XPathResult.ANY_TYPE);
  new MutationObserver((_changes, observer) => {
    const element = elements().iterateNext();
    if (!element) return;
    element.setAttribute('elementtiming', text);
    observer.disconnect();
  }).observe(document, { childList: true, subtree: true });
  new PerformanceObserver((list) => console.log(`painted ${list.getEntries()[0].renderTime}`)).observe({
    type: 'element',
  });
}

/**
 * From the start of the page to the paint of the text: the fastest start, which met the least other work of this machine,
 * and the median. The page tells the time by itself: a question would take its own share of the slowed processor.
 */
async function timeStart(page, text) {
  const watching = await page.addInitScript(watchFor, text);
  const address = page.url();
  const times = [];
  for (let run = 0; run < RUNS; run += 1) {
    // A start would also pay for taking the open page down.
    await page.goto('about:blank');
    await page.waitForTimeout(REST);
    const told = page.waitForEvent('console', (message) => message.text().startsWith('painted '));
    await page.goto(address, { waitUntil: 'commit' });
    times.push(Number((await told).text().split(' ')[1]));
  }
  await watching.dispose();
  return { fastest: Math.min(...times), median: median(times) };
}

/** The start also with slower calls: it takes longer by as many calls as wait for one another. */
async function printStart(page, name, text) {
  await setCallTime(5 * CALL_TIME);
  const slow = await timeStart(page, text);
  await setCallTime(CALL_TIME);
  const times = await timeStart(page, text);
  const calls = Math.round((slow.fastest - times.fastest) / (4 * CALL_TIME));
  console.log(`start to ${name}: ${inMilliseconds(times)}, waits for ${calls} calls one after another`);
  const working = { fastest: times.fastest - calls * CALL_TIME, median: times.median - calls * CALL_TIME };
  console.log(`  without these waits ${inMilliseconds(working)}`);
}

async function signIn(page) {
  const people = await (await fetch(`${UNIVERSITY}/_sandbox/users`)).json();
  const { username, password } = people.find((person) => person.username === PERSON);
  const widgets = [...WebviewWidgets, ...StaticWidgets].map(({ widgetKey }) => widgetKey);
  await storeFirstSteps(page, { FAVORITE_WIDGETS: JSON.stringify(widgets) });
  await page.reload();
  await page.getByText(/^Username and password/).click();
  await page.getByLabel('Username', { exact: true }).fill(username);
  await page.getByLabel('Password', { exact: true }).fill(password);
  await page.keyboard.press('Enter');
  await page.getByRole('tab').first().waitFor();
}

/** Runs in the page: presses a tab and waits until its screen is painted. */
async function changeTab(tab) {
  const frame = () => new Promise(requestAnimationFrame);
  const start = performance.now();
  tab.click();
  await frame();
  await frame();
  return performance.now() - start;
}

async function printTabChanges(page) {
  const widgets = page.getByTestId('homeWidgets');
  const times = [];
  for (let run = 0; run <= RUNS; run += 1) {
    for (const tab of [page.getByRole('tab').last(), page.getByRole('tab').first()]) {
      const time = await tab.evaluate(changeTab);
      await page.waitForTimeout(1000);
      // The first visit also loads and builds the screen.
      if (run > 0) times.push(time);
    }
  }
  console.log(`changing tabs with all ${await widgets.count()} widgets: ${Math.round(median(times))} ms`);
}

/** Runs in the page: turns the calendar, and counts the frames that come late while it is drawn and its month arrives. */
async function turnMonth(arrow) {
  const frame = () => new Promise(requestAnimationFrame);
  const FRAME = 1000 / 60;
  const start = await frame();
  let last = start;
  let longest = 0;
  arrow.click();
  while (last - start < 1000) {
    const now = await frame();
    longest = Math.max(longest, now - last);
    last = now;
  }
  return longest - FRAME;
}

/** The timetable of a full term, whose next month is asked for at each turn. */
async function printMonthChanges(page) {
  await page.getByRole('tab', { name: 'Services' }).click();
  await page.getByTestId('menuSection').getByRole('button', { name: 'Timetable', exact: true }).click();
  await page.getByTestId('agendaKnob').click();
  const delays = [];
  for (let months = 1; months <= RUNS; months += 1) {
    const name = dayjs().add(months, 'month').format('MMMM YYYY');
    delays.push(await page.getByRole('button', { name }).evaluate(turnMonth));
  }
  console.log(`turning a month of the timetable: holds up the screen for ${Math.round(median(delays))} ms`);
}

/** Start-up to the first screen, beside an empty app of the same runtime. */
export async function benchStart(browserPath, appFolder = 'dist') {
  const empty = await onSlowPhone(browserPath, async (page) => {
    await openEntry(page, 'emptyEntry.tsx');
    return timeStart(page, 'Ready');
  });
  console.log(`empty app: ${inMilliseconds(empty)}`);

  const server = await openUniversity(appFolder);
  try {
    await onSlowPhone(browserPath, async (page) => {
      await page.goto(UNIVERSITY);
      await printStart(page, 'the sign-in screen', 'Choose your access method');
      await signIn(page);
      await printStart(page, 'the home screen', 'News');
      await printTabChanges(page);
      await printMonthChanges(page);
    });
  } finally {
    server.kill();
  }
}
