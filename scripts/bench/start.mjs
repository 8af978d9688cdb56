import { spawn } from 'node:child_process';
import { require as requireTypeScript } from 'tsx/cjs/api';
import { root } from '../setup.mjs';
import { onSlowPhone, openEntry } from './browser.mjs';

const { storeFirstSteps } = requireTypeScript('../../journeys/firstSteps.ts', import.meta.url);

const PORT = 4280;
const UNIVERSITY = `http://localhost:${PORT}`;
const CALL_TIME = 100;
const RUNS = 5;
/** Sees every feature, and so has every widget. */
const PERSON = 'mantenimiento';

const median = (values) => values.toSorted((one, other) => one - other)[Math.floor(values.length / 2)];

async function openUniversity(appFolder) {
  const server = spawn(process.execPath, ['--import', 'tsx', 'sandbox/main.ts', String(PORT), appFolder], {
    cwd: root,
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  await new Promise((resolve) => server.stdout.once('data', resolve));
  await fetch(`${UNIVERSITY}/_sandbox/faults`, {
    method: 'PUT',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify([{ path: '/', kind: 'slow', ms: CALL_TIME }]),
  });
  return server;
}

/** How many calls had to wait for one another: the longest row of calls that each began after the last had ended. */
function waits(calls) {
  let end = 0;
  let row = 0;
  for (const call of calls.toSorted((one, other) => one.end - other.end)) {
    if (call.start < end) continue;
    end = call.end;
    row += 1;
  }
  return row;
}

/** Runs in the page as it opens: notes when the text is painted. */
function watchFor(text) {
  globalThis.painted = new Promise((resolve) => {
    const observer = new MutationObserver(() => {
      if (!document.body?.textContent.includes(text)) return;
      observer.disconnect();
      requestAnimationFrame(() => setTimeout(() => resolve(performance.now())));
    });
    observer.observe(document, { childList: true, subtree: true });
  });
}

/** Opens the page anew, up to the paint of the text: the time, the calls until then and how many waited for one another. */
async function startOnce(page) {
  const calls = [];
  const note = (request) => {
    if (!['fetch', 'xhr'].includes(request.resourceType()) || request.method() === 'OPTIONS') return;
    const { startTime, responseEnd } = request.timing();
    calls.push({ start: startTime, end: startTime + responseEnd });
  };
  page.on('requestfinished', note);
  await page.reload();
  const [time, opened] = await page.evaluate(async () => [await globalThis.painted, performance.timeOrigin]);
  page.off('requestfinished', note);
  const awaited = calls.filter(({ end }) => end < opened + time);
  return { time, count: awaited.length, row: waits(awaited) };
}

/** Of some starts the one in the middle. */
async function measureStarts(page, text) {
  const watching = await page.addInitScript(watchFor, text);
  const starts = [];
  for (let run = 0; run < RUNS; run += 1) starts.push(await startOnce(page));
  await watching.dispose();
  return starts.toSorted((one, other) => one.time - other.time)[Math.floor(RUNS / 2)];
}

async function printStarts(page, name, text) {
  const { time, count, row } = await measureStarts(page, text);
  console.log(`start to ${name}: ${Math.round(time)} ms, ${count} calls, ${row} one after another`);
  console.log(`  without the waits for the back end ${Math.round(time - row * CALL_TIME)} ms`);
}

async function signIn(page) {
  const people = await (await fetch(`${UNIVERSITY}/_sandbox/users`)).json();
  const { username, password } = people.find((person) => person.username === PERSON);
  await storeFirstSteps(page);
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
  console.log(`changing tabs with ${await widgets.count()} widgets: ${Math.round(median(times))} ms`);
}

/** Start-up to the first screen, beside an empty app of the same runtime. */
export async function benchStart(browserPath, appFolder) {
  const empty = await onSlowPhone(browserPath, async (page) => {
    await openEntry(page, 'emptyEntry.tsx');
    return measureStarts(page, 'Ready');
  });
  console.log(`empty app: ${Math.round(empty.time)} ms`);

  const server = await openUniversity(appFolder);
  try {
    await onSlowPhone(browserPath, async (page) => {
      await page.goto(UNIVERSITY);
      await printStarts(page, 'the sign-in screen', 'Choose your access method');
      await signIn(page);
      await printStarts(page, 'the home screen', 'Customize screen widgets');
      await printTabChanges(page);
    });
  } finally {
    server.kill();
  }
}
