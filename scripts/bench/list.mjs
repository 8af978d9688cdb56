import { onSlowPhone, openEntry } from './browser.mjs';

const SECONDS = 6;
const SPEED = 2000; // points a second, a quick flick

/** Runs in the page: scrolls for a while, and counts the frames that came late and the rows that are mounted. */
async function scroll({ seconds, speed }) {
  const list = [...document.querySelectorAll('div')].find((element) => element.scrollHeight > 10 * innerHeight);
  const frame = () => new Promise(requestAnimationFrame);
  const FRAME = 1000 / 60;
  let mounted = 0;
  let dropped = 0;
  const start = await frame();
  let last = start;
  while (last - start < seconds * 1000) {
    const now = await frame();
    dropped += Math.max(0, Math.round((now - last) / FRAME) - 1);
    list.scrollTop += (speed * (now - last)) / 1000;
    mounted = Math.max(mounted, document.querySelectorAll('[data-testid=row]').length);
    last = now;
  }
  return { mounted, dropped, frames: Math.round((last - start) / FRAME) };
}

/** How the app's list of 5,000 uneven rows scrolls. */
export const benchList = (browserPath) =>
  onSlowPhone(browserPath, async (page) => {
    await openEntry(page, 'listEntry.tsx');
    await page.getByTestId('row').first().waitFor();
    const { mounted, dropped, frames } = await page.evaluate(scroll, { seconds: SECONDS, speed: SPEED });
    console.log(`list of 5,000 rows: ${dropped} of ${frames} frames dropped, at most ${mounted} rows mounted`);
  });
