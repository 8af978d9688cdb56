/*
 * Opens the store entry on the slowed page, awaits the promise in `globalThis.measured` and prints
 * its result.
 */
import { onSlowPhone, openEntry } from './browser.mjs';

export const benchStore = (browserPath) =>
  onSlowPhone(browserPath, async (page) => {
    await openEntry(page, 'storeEntry.ts');
    const { cost, written } = await page.evaluate(() => globalThis.measured);
    console.log(`an action with 5 MB of state: ${cost.toFixed(2)} ms, writes ${written.join(', ')}`);
  });
