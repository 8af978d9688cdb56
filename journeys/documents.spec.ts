/*
 * Takes students, researchers and staff through the lists of documents they can download. Each
 * test signs in with openAs, reaches a list with openEntry and works on its cards through the
 * helpers below, which press, save or search. A document comes in one of two ways: at once, as a
 * browser download that save waits for, or later, announced by a push message whose press opens a
 * link. Faults and lost connections are set on the sandbox before the step that has to meet them.
 */
import type { Page } from '@playwright/test';
import { expect, openEntry, test } from './support';

const CERTIFICATES = '/ac/reports/studentreports';
const DOCUMENT = '/ac2/reports/reportdownload';
const UNAVAILABLE = /^This service is not available/;

/**
 * The filter leaves out hidden matches, which would otherwise make a strict Playwright locator
 * fail on two elements.
 */
const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true });
const card = (page: Page, name: string) => page.getByTestId('card').filter({ hasText: name, visible: true });

async function search(page: Page, text: string) {
  await page.getByPlaceholder('Search...').filter({ visible: true }).fill(text);
  await page.keyboard.press('Enter');
}

async function download(page: Page, name: string) {
  // More than one card may carry the name, and a click on several matches would throw, so the
  // first is taken.
  await card(page, name).first().getByRole('button', { name: 'Download' }).click();
}

/** Presses the button of a document that comes at once, and gives the name of the file. */
async function save(page: Page, name: string) {
  // The wait starts before the press, since a download that begins earlier than the wait would be
  // missed.
  const file = page.waitForEvent('download');
  await download(page, name);
  return (await file).suggestedFilename();
}

test('a student finds a certificate of the second page, and opens it from the push message', async ({
  openAs,
  university,
}) => {
  const page = await openAs('laia.serra');
  await openEntry(page, 'Academic', 'Certificates');
  await expect(card(page, 'Academic record')).toBeVisible();
  // Capitals and a missing accent still have to find "Málaga".
  await search(page, 'MALAGA');
  await expect(card(page, 'Certificate of the stay in Málaga')).toBeVisible();
  await expect(card(page, 'Academic record')).toHaveCount(0);
  // No download event is awaited here, because this certificate is announced by a message.
  await download(page, 'Málaga');
  await shown(page, 'We will send you a notification when the document is generated!').waitFor();
  await page.getByText('Ok', { exact: true }).click();

  const [message] = await university.pushes();
  expect(message?.data).toMatchObject({ title: 'Academic Certificate', body: expect.stringContaining('24 hours') });
  // Hands the message to the app as if the person had pressed it. Without a registered handler
  // nothing happens, and the poll below then fails for want of a link.
  await page.evaluate((received) => qumoPush.pressed?.(received), message ?? {});
  const opened = () =>
    page.evaluate(() => qumoCalls.filter(({ name }) => name === 'openLink').map(({ args }) => String(args[0])));
  // The link is opened some time after the press, so the calls are polled until there is exactly
  // one; only then is its address read.
  await expect.poll(opened).toHaveLength(1);
  const document = await page.request.get((await opened())[0] ?? '');
  expect(document.headers()['content-type']).toBe('application/pdf');
  await page.getByRole('tab', { name: 'Notifications', exact: true }).click();
  await expect(shown(page, /^You already have your academic certificate/)).toBeVisible();

  await openEntry(page, 'Academic', 'Receipts');
  expect(await save(page, 'Receipt of registration')).toMatch(/^Receipt of registration .*\.pdf$/);
});

test('documents that cannot be had are told as a failure, and come once they can', async ({
  openAs,
  university,
  context,
}) => {
  await university.faults([{ path: CERTIFICATES, kind: 'error' }]);
  const page = await openAs('laia.serra');
  // The first page of the list fills it: the next one is not asked for yet.
  await page.setViewportSize({ width: 390, height: 450 });
  await openEntry(page, 'Academic', 'Certificates');
  await expect(shown(page, UNAVAILABLE)).toBeVisible();
  await university.faults([]);
  // Leaving for Home and stepping back is enough to have the list asked for again.
  await page.getByRole('tab', { name: 'Home', exact: true }).click();
  await page.goBack();
  await expect(card(page, 'Academic record')).toBeVisible();

  // What is sought may be on the page that fails.
  await university.faults([{ path: CERTIFICATES, kind: 'garbage' }]);
  await search(page, 'malaga');
  await expect(shown(page, UNAVAILABLE)).toBeVisible();
  await university.faults([]);
  // The fault is gone by now, but the failure stays until the connection drops and returns; the
  // search for "malaga" is then answered without being typed again.
  await context.setOffline(true);
  await expect(shown(page, /^You are offline/)).toBeVisible();
  await context.setOffline(false);
  await expect(card(page, 'Málaga')).toBeVisible();
  await search(page, 'nowhere');
  await expect(shown(page, 'Download items not found')).toBeVisible();
  await page.getByRole('button', { name: /close search/i }).click();
  await expect(card(page, 'Academic record')).toBeVisible();

  // Only the download fails, so the list and its button remain usable.
  await university.faults([{ path: DOCUMENT, kind: 'error' }]);
  await download(page, 'Academic record');
  await expect(shown(page, 'Download file error')).toBeVisible();
  expect(await university.pushes()).toEqual([]);
});

test('staff and researchers find their own documents', async ({ openAs }) => {
  const page = await openAs('nuria.bosch');
  await openEntry(page, 'Research', 'Published reports');
  await expect(card(page, 'Research report').first()).toContainText('Coastal ecology group');
  await openEntry(page, 'Research', 'Research CV');
  expect(await save(page, 'Research curriculum')).toBe('Research curriculum.pdf');
  // The const assertion keeps each pair a tuple, so both names are typed as strings.
  for (const [title, document] of [
    ['Curriculum', 'Short curriculum'],
    ['Service sheets', 'Service sheet'],
    ['Withholdings', 'Withholding certificate'],
  ] as const) {
    await openEntry(page, 'Staff', title);
    await expect(card(page, document).first()).toBeVisible();
  }
});
