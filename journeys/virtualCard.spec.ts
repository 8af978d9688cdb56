/*
 * Checks the student's card by reading its codes from screenshots, as a scanner would, and not by
 * looking at the markup. Further tests cover two card screens that must not be mixed up, a return
 * to the app while the card is being renewed, and people without a card.
 */
import { readFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import { prepareZXingModule, readBarcodes } from 'zxing-wasm/reader';
import { expect, leaveApp, openEntry, test } from './support';

// Has to run before the first `readBarcodes`, which loads the reader.
prepareZXingModule({
  // The reader would fetch it from elsewhere.
  overrides: {
    wasmBinary: new Uint8Array(readFileSync(require.resolve('zxing-wasm/reader/zxing_reader.wasm'))).buffer,
  },
});

/** What a scanner in front of the screen reads. */
const scan = (page: Page) => async () =>
  (await readBarcodes(new Uint8Array(await page.screenshot()))).map(({ text }) => text);

const visible = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true });

async function scanBoth(page: Page, codes: Record<string, string>) {
  for (const [name, code] of Object.entries(codes)) {
    // The tab and the button that enlarges the code share a name and are told apart by their role.
    await page.getByRole('tab', { name, exact: true }).click();
    const enlarge = page.getByRole('button', { name, exact: true });
    // The wheel scrolls what lies under the mouse, so the mouse goes there first. A screenshot
    // holds just the visible part, and the code must be in it.
    await enlarge.hover();
    await page.mouse.wheel(0, 2000);
    // `scan(page)` gives poll a function, so each try takes a new screenshot. The list must hold
    // exactly one code: a second one legible on the screen would fail it.
    await expect.poll(scan(page), `${name} on the card`).toEqual([code]);
    await enlarge.click();
    const close = page.getByRole('button', { name: 'Close', exact: true });
    await expect(close).toBeInViewport();
    await expect.poll(scan(page), `${name} on its own page`).toEqual([code]);
    await close.click();
    // The enlarged code must be gone before the next tab is clicked.
    await expect(close).toBeHidden();
  }
}

test('scanners read both codes in light and dark mode, on the card and on pages of their own', async ({ openAs }) => {
  const page = await openAs('laia.serra');
  await openEntry(page, 'Campus life', 'Virtual card');
  for (const colorScheme of ['dark', 'light'] as const) {
    await page.emulateMedia({ colorScheme });
    await scanBoth(page, { 'QR code': 'MTB-1001-SERRA', Barcode: '202500311001' });
  }
});

test('a step back finds the card of its own screen, also after a lost connection', async ({ openAs, context }) => {
  const page = await openAs('laia.serra');
  await openEntry(page, 'Campus life', 'Virtual card');
  // This card's source knows no languages.
  const ownCard = visible(page, 'Grado en Biología');
  await expect(ownCard).toBeVisible();

  await context.setOffline(true);
  await openEntry(page, 'Campus life', 'Campus card');
  await expect(visible(page, /^You are offline/)).toBeVisible();
  await context.setOffline(false);
  // The degree is in English here and in Spanish on the other card, which is how the two are told
  // apart.
  await expect(visible(page, "Bachelor's Degree in Biology")).toBeVisible();

  // How many steps back are needed isn't fixed, so the step is repeated until the first card
  // shows. The short timeout lets a vain try end soon.
  await expect(async () => {
    await page.goBack();
    await expect(ownCard).toBeVisible({ timeout: 1000 });
  }).toPass();
});

test('a code that is held to a scanner stays on show when the phone was put away for a while', async ({
  openAs,
  university,
}) => {
  const page = await openAs('laia.serra');
  await openEntry(page, 'Campus life', 'Virtual card');
  await page.getByRole('button', { name: 'QR code', exact: true }).click();
  await expect(page.getByRole('button', { name: 'Close', exact: true })).toBeInViewport();
  for (const kind of ['slow', 'error'] as const) {
    await university.faults([{ path: '/ac1/utilities/universitycard', kind }]);
    // Begun before the app is left, so that a quick answer isn't missed. The code is scanned
    // before and after it: neither the wait nor a failure may take it off the screen.
    const answer = page.waitForResponse(/universitycard/);
    await leaveApp(page, 15);
    await expect.poll(scan(page)).toEqual(['MTB-1001-SERRA']);
    await answer;
    await expect.poll(scan(page)).toEqual(['MTB-1001-SERRA']);
  }
});

// Makes one test for each person, with the screen to open and the reason to expect there.
for (const [who, entry, words] of [
  ['hugo.leal', 'Virtual card', /^Your card is not valid/],
  ['nuria.bosch', 'Campus card', /^We have not found any card/],
] as const) {
  test(`${who} reads why there is no card, and what the university tells of it`, async ({ openAs }) => {
    const page = await openAs(who);
    await openEntry(page, 'Campus life', entry);
    await expect(visible(page, words)).toBeVisible();
    // The university's information must be within reach even when there is no card to show.
    await visible(page, 'More info CDU').click();
    await expect(visible(page, 'If you lose it')).toBeVisible();
  });
}
