import { spawn } from 'node:child_process';
import { root } from '../setup.mjs';
import { onSlowPhone, openEntry } from './browser.mjs';

const PORT = 4280;
const UNIVERSITY = `http://localhost:${PORT}`;
const CALL_TIME = 100;
const RUNS = 5;

const median = (values) => values.toSorted((one, other) => one - other)[Math.floor(values.length / 2)];

async function openUniversity() {
  const server = spawn(process.execPath, ['--import', 'tsx', 'sandbox/main.ts', String(PORT), 'dist'], {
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

const timeToText = (page, text) =>
  page
    .getByText(text)
    .first()
    .waitFor()
    .then(() => page.evaluate(() => performance.now()));

async function startOnce(page, text) {
  const calls = [];
  page.removeAllListeners('requestfinished');
  page.on('requestfinished', (request) => {
    if (!['fetch', 'xhr'].includes(request.resourceType()) || request.method() === 'OPTIONS') return;
    const { startTime, responseEnd } = request.timing();
    calls.push({ start: startTime, end: startTime + responseEnd });
  });
  await page.goto(UNIVERSITY);
  const time = await timeToText(page, text);
  return { time, row: waits(calls), count: calls.length };
}

/** Start-up to the first screen, beside an empty app of the same runtime. */
export async function benchStart(browserPath) {
  const empty = await onSlowPhone(browserPath, async (page) => {
    await openEntry(page, 'emptyEntry.tsx');
    const times = [];
    for (let run = 0; run < RUNS; run += 1) {
      await page.reload();
      times.push(await timeToText(page, 'Ready'));
    }
    return median(times);
  });
  console.log(`empty app: ${Math.round(empty)} ms`);

  const server = await openUniversity();
  try {
    await onSlowPhone(browserPath, async (page) => {
      const runs = [];
      for (let run = 0; run < RUNS; run += 1) runs.push(await startOnce(page, 'Choose your access method'));
      const time = median(runs.map((run) => run.time));
      const { row, count } = runs[0];
      console.log(`start to the sign-in screen: ${Math.round(time)} ms, ${count} calls, ${row} one after another`);
      console.log(`  without the waits for the back end ${Math.round(time - row * CALL_TIME)} ms`);
    });
  } finally {
    server.kill();
  }
}
