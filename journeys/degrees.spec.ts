/*
 * Follows a holder's degrees from the list to the certificate, its QR code and its blockchain
 * data, and then through failing services and lost connections. `scan` reads the code from a
 * screenshot, so what is checked is the picture on the screen and not a value behind it.
 * `watchFor` has to be started before the steps it observes and asked after them. Settings and
 * faults belong to `university` and are set before the screen that should meet them is opened.
 */
import type { Page } from '@playwright/test';
import decodeQR from 'qr/decode.js';
import { expect, openEntry, test } from './support';

const HOLDER = 'clara.soler@correo.example';
const UNAVAILABLE = 'This service is not available at this time';
const CHECK_PAGE = '/media/page/';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const degree = (page: Page, name: string) => page.getByTestId('DegreeCard').filter({ hasText: name });
const certificate = (page: Page) => page.getByRole('img', { name: 'Title', exact: true });
const unavailable = (page: Page) => page.getByText(UNAVAILABLE).filter({ visible: true });

async function openList(page: Page) {
  await page.getByRole('tab', { name: 'Services' }).click();
  await button(page, 'Degrees').click();
}

/** What a camera would read from the screen. */
async function scan(page: Page) {
  const shot = await page.getByRole('img', { name: 'QR code', exact: true }).screenshot();
  const { width, height, pixels } = await page.evaluate(async (base64) => {
    // The browser decodes the PNG, and its canvas gives four numbers for each pixel, so 2 by 1
    // pixels make 8. They travel back to Node as a plain array and become bytes again for the
    // decoder.
    const image = new Image();
    image.src = `data:image/png;base64,${base64}`;
    await image.decode();
    const canvas = new OffscreenCanvas(image.width, image.height).getContext('2d');
    if (!canvas) throw new Error('This browser has no canvas');
    canvas.drawImage(image, 0, 0);
    const { data } = canvas.getImageData(0, 0, image.width, image.height);
    return { width: image.width, height: image.height, pixels: [...data] };
  }, shot.toString('base64'));
  return decodeQR({ width, height, data: Uint8Array.from(pixels) });
}

/** Whether the page has said one of the texts since, however short. */
async function watchFor(page: Page, ...texts: string[]) {
  // The handle points to an array that lives in the page and goes on filling. It is bound to the
  // current document, so a reload would end the watch.
  const seen = await page.evaluateHandle((awaited) => {
    const found: string[] = [];
    new MutationObserver(() => {
      found.push(...awaited.filter((text) => document.body.textContent?.includes(text)));
    }).observe(document.body, { subtree: true, childList: true });
    return found;
  }, texts);
  // Copies what has been found up to the moment of the call. A text may be in it several times,
  // once for each batch of changes during which it was there.
  return () => seen.jsonValue();
}

test('a degree opens after the token has expired, and its QR code leads to where it is checked', async ({
  openAs,
  page,
  university,
}) => {
  const expireToken = () => fetch(`${university.url}/_sandbox/expire`, { method: 'POST' });
  // The QR code is scanned under the dark scheme, where it has to be readable too.
  await page.emulateMedia({ colorScheme: 'dark' });
  // The clipboard is read further down to check the copied hash, which the browser allows only
  // with this permission.
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await openAs(HOLDER);
  await expect(page.getByTestId('Degrees')).toContainText('Scientific Diving');

  await expireToken();
  const errors = await watchFor(page, UNAVAILABLE, 'No data found');
  await openList(page);
  await expect(page.getByTestId('DegreeCard')).toHaveCount(4);
  await button(page, 'Official degree').click();
  await expect(page.getByTestId('DegreeCard')).toHaveCount(2);
  await expireToken();
  await degree(page, 'Biology').click();
  await expect(certificate(page)).toBeVisible();
  expect(await errors()).toEqual([]);
  const refused = (await university.calls()).filter(({ status }) => status === 401).map(({ path }) => path);
  // The token expires twice, before the list and before the certificate, and each time exactly one
  // request is refused. Both screens still fill without showing an error in between.
  expect(refused).toEqual(['/dk/titles/usertitles', '/dk/titles/imagetitle']);

  await button(page, 'QR code').click();
  // A picture caught while the sheet is still moving may not decode. `catch(String)` turns that
  // error into a text that doesn't equal the address, so polling goes on.
  await expect.poll(() => scan(page).catch(String)).toBe(`${university.url}${CHECK_PAGE}MTB-2019-8101`);
  await page.keyboard.press('Escape');
  await button(page, 'Blockchain information').click();
  await button(page, 'Id block. See more').click();
  await expect(page.getByText('8160001')).toBeVisible();
  await button(page, 'Document hash').click();
  await expect.poll(() => page.evaluate(() => navigator.clipboard.readText())).toMatch(/^ab5ab5/);
  await page.keyboard.press('Escape');

  await page.goBack();
  await expect(page.getByTestId('DegreeCard')).toHaveCount(2);
  await button(page, 'All').click();
  await degree(page, 'Aquarium').click();
  await button(page, 'QR code').click();
  // This degree has no identifier to add, so the code holds the bare address of the check page,
  // and there is nothing to share.
  await expect.poll(() => scan(page).catch(String)).toBe(`${university.url}${CHECK_PAGE}`);
  await expect(button(page, 'Share')).toHaveCount(0);
});

test('failures are told as such, and without a connection no former certificate is shown', async ({
  openAs,
  page,
  university,
}) => {
  // Without an address for validation the certificate's details still appear, but the three
  // buttons checked below must be missing.
  await university.config({ dk: { degreeValidationUrl: null } });
  await university.faults([{ path: '/dk/titles', kind: 'error' }]);
  await openAs(HOLDER);
  await expect(page.getByTestId('Degrees')).toContainText(UNAVAILABLE);
  await openList(page);
  await expect(unavailable(page)).toBeVisible();

  await university.faults([{ path: '/dk/titles/imagetitle', kind: 'garbage' }]);
  await page.goBack();
  await button(page, 'Degrees').click();
  await degree(page, 'Biology').click();
  await expect(unavailable(page)).toBeVisible();
  await expect(page.getByText('MTB-2019-8101')).toBeVisible();
  for (const name of ['QR code', 'Online validation', 'Share']) await expect(button(page, name)).toHaveCount(0);

  await page.goBack();
  await university.faults([{ path: '/dk/titles/imagetitle', kind: 'hang' }]);
  await degree(page, 'Marine').click();
  await expect(page.getByRole('progressbar')).toBeVisible();
  await university.faults([]);
  // Leaving the screen and returning asks for the certificate again, so a request that hangs
  // doesn't block it for good.
  await page.getByRole('tab', { name: 'Home' }).click();
  await page.goBack();
  await expect(certificate(page)).toBeVisible();
  await page.goBack();
  await page.context().setOffline(true);
  await degree(page, 'Marine').click();
  await expect(button(page, 'Ok')).toBeVisible();
  // The same certificate was on the screen a moment ago; offline it must not come from memory. It
  // appears by itself once the connection is back.
  await expect(certificate(page)).toHaveCount(0);
  await page.context().setOffline(false);
  await expect(certificate(page)).toBeVisible();
});

test('a university whose token service fails can be entered, and the degrees come once it is back', async ({
  openAs,
  university,
}) => {
  await university.config({ login: { loginType: 'montealba_dk' } });
  await university.faults([{ path: '/auth/dokaro/gettoken', kind: 'error' }]);
  const page = await openAs('marc.vidal');
  await openEntry(page, 'Academic', 'Degrees');
  await expect(unavailable(page)).toBeVisible();
  await university.faults([]);
  await page.goBack();
  await button(page, 'Degrees').click();
  // Passes as soon as there is one card, whatever their number.
  await expect(page.getByTestId('DegreeCard')).not.toHaveCount(0);
});
