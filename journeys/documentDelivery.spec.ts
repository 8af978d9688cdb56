import { readFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import { expect, openEntry, test } from './support';

const DOCUMENTS = '/ac1/documentmanager/docdelivered';
const TYPES = '/ac1/documentmanager/doctypes';
const FAILED = /^This service is not available/;

const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true });
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).filter({ visible: true });
const card = (page: Page, title: string | RegExp) =>
  page.getByTestId('DocumentDeliveryCard').filter({ hasText: title, visible: true });
const press = (page: Page, title: string | RegExp, name: string) => card(page, title).getByRole('button', { name }).click();
const agree = (page: Page) => page.getByRole('checkbox').filter({ visible: true }).click();
const send = (page: Page, name: string) => button(page, new RegExp(`^${name}$`));

async function attach(page: Page, name: string, content: string) {
  const chooser = page.waitForEvent('filechooser');
  await button(page, /Attach the document|\.pdf/).click();
  await (await chooser).setFiles({ name, mimeType: 'application/pdf', buffer: Buffer.from(content) });
  await expect(shown(page, name)).toBeVisible();
}

async function closeResponse(page: Page, text: string) {
  await expect(page.getByTestId('ResponseModal')).toContainText(text);
  await page.getByText('Continue', { exact: true }).click();
  await expect(page.getByTestId('ResponseModal')).toHaveCount(0);
}

async function download(page: Page, title: string) {
  const file = page.waitForEvent('download');
  await press(page, title, 'Download');
  const saved = await file;
  return { name: saved.suggestedFilename(), content: readFileSync(await saved.path(), 'latin1') };
}

test('a student delivers a document that is refused once, changes, deletes and downloads others', async ({
  openAs,
}) => {
  const page = await openAs('laia.serra');
  await openEntry(page, 'Academic', 'Document delivery');
  await press(page, 'Identity document', 'Upload');
  await page.getByLabel('Description', { exact: true }).filter({ visible: true }).fill('Valid until 2031');
  await attach(page, 'card.txt', 'text');
  await expect(send(page, 'Add document')).toHaveAttribute('aria-disabled', 'true');
  await agree(page);
  await send(page, 'Add document').click();
  await expect(shown(page, 'Only PDF documents and pictures are accepted')).toBeVisible();
  await button(page, 'Clean').click();
  await attach(page, 'card.pdf', 'both sides');
  await send(page, 'Add document').dblclick();
  await closeResponse(page, 'The document has been updated successfully');
  await expect(card(page, 'Identity document')).toContainText('Pending validation');
  await expect(card(page, 'Identity document')).toContainText('Valid until 2031');
  expect(await download(page, 'Identity document')).toEqual({ name: 'Identity document.pdf', content: 'both sides' });

  await expect(card(page, 'Large family card')).toContainText('Expiration');
  await press(page, 'Large family card', 'Edit');
  await button(page, 'Clean').click();
  await agree(page);
  await send(page, 'Save').click();
  await closeResponse(page, 'The document has been updated successfully');
  await expect(card(page, 'Large family card')).toContainText('Validated');
  await expect(card(page, 'Large family card')).not.toContainText('Expiration');

  await press(page, 'English certificate', 'Edit');
  await button(page, 'Delete').click();
  await expect(page.getByTestId('DeleteModal')).toContainText('delete the document Language certificate?');
  await page.getByTestId('DeleteModal').getByText('yes', { exact: true }).click();
  await closeResponse(page, 'The document has been deleted successfully');
  await expect(card(page, 'Large family card')).toBeVisible();
  await expect(card(page, 'English certificate')).toHaveCount(0);
});
