/*
 * Delivers, changes, deletes and downloads personal documents through the real file chooser and
 * download events of the browser. Student documents can be edited, staff ones only narrowed and
 * downloaded. Sending a form ends in a modal that `closeResponse` reads and dismisses before the
 * next step, since it would cover the page. The tests change the data as they go, so later checks
 * rely on what earlier steps have saved. One path serves the list as well as the saving, which
 * makes the moment at which a fault is set decide what fails.
 */
import { readFileSync } from 'node:fs';
import type { Locator, Page } from '@playwright/test';
import { expect, openEntry, test } from './support';

const DOCUMENTS = '/ac1/documentmanager/docdelivered';
const TYPES = '/ac1/documentmanager/doctypes';
const FAILED = /^This service is not available/;

const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true });
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).filter({ visible: true });
const card = (page: Page, title: string | RegExp) =>
  page.getByTestId('DocumentDeliveryCard').filter({ hasText: title, visible: true });
const press = (page: Page, title: string | RegExp, name: string) =>
  card(page, title).getByRole('button', { name }).click();
const agree = (page: Page) => page.getByRole('checkbox').filter({ visible: true }).click();
/**
 * The anchors demand the whole name, where a plain string would also accept a longer one
 * containing it. The name goes into the pattern as it is, so it has to be free of special
 * characters.
 */
const send = (page: Page, name: string) => button(page, new RegExp(`^${name}$`));

/**
 * The button is labelled 'Attach the document' while there is no file, and with the file's name
 * afterwards; the pattern accepts both, so a PDF already there can be replaced. The type is given
 * as PDF even for 'card.txt', which is how a wrong file gets as far as being sent.
 */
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

/** Further rows are rendered, and asked for, as they come into view. */
async function scrollTo(row: Locator, step = 400) {
  await row.page().getByTestId('flatList').filter({ visible: true }).hover();
  await expect(async () => {
    await row.page().mouse.wheel(0, step);
    await expect(row).toBeVisible({ timeout: 300 });
  }).toPass();
}

async function search(page: Page, text: string) {
  await page.getByPlaceholder('Search...').filter({ visible: true }).fill(text);
  await page.keyboard.press('Enter');
}

async function download(page: Page, title: string) {
  const file = page.waitForEvent('download');
  await press(page, title, 'Download');
  const saved = await file;
  // `path` waits until the download is complete. In latin1 each byte becomes one character, so a
  // binary PDF can be compared as text.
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
  // A file alone is not enough: the button stays disabled until the box is ticked.
  await expect(send(page, 'Add document')).toHaveAttribute('aria-disabled', 'true');
  await agree(page);
  await send(page, 'Add document').click();
  await expect(shown(page, 'Only PDF documents and pictures are accepted')).toBeVisible();
  // The refused file waits in the form of its own document.
  await page.goBack();
  await press(page, 'Large family card', 'Edit');
  // Shows this document's own file and not the refused one, which belongs to the other form.
  await expect(shown(page, 'carnet.pdf')).toBeVisible();
  await page.goBack();
  await press(page, 'Identity document', 'Upload');
  await agree(page);
  // Takes the file away, and the button reads 'Attach the document' again. The description and the
  // ticked box stay, since the form is sent below without filling them in anew.
  await button(page, 'Clean').click();
  // 8e6 bytes are too many whether 7 MB means 7,000,000 or 7 × 1024 × 1024 = 7,340,032. The empty
  // file is under the limit and gets a different message. Both are turned down on choosing, before
  // anything is sent.
  for (const [size, reason] of [
    [8e6, "Files of more than 7 MB can't be sent"],
    [0, 'Upload file error'],
  ] as const) {
    const warning = page.waitForEvent('dialog');
    // Waiting for a dialog switches off Playwright's own dismissal, so it has to be accepted here
    // or the page would stay blocked.
    page.once('dialog', (dialog) => dialog.accept());
    const chooser = page.waitForEvent('filechooser');
    await button(page, 'Attach the document').click();
    await (await chooser).setFiles({ name: 'film.mp4', mimeType: 'video/mp4', buffer: Buffer.alloc(size) });
    expect((await warning).message()).toBe(reason);
  }
  await attach(page, 'card.pdf', 'both sides');
  // The second press must do no harm: one 'Continue' has to leave no response modal behind.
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
  // Cleaning the form and saving it removed the expiry date; the document itself remains.
  await expect(card(page, 'Large family card')).not.toContainText('Expiration');

  await press(page, 'English certificate', 'Edit');
  await button(page, 'Delete').click();
  await expect(page.getByTestId('DeleteModal')).toContainText('delete the document Language certificate?');
  await page.getByTestId('DeleteModal').getByText('yes', { exact: true }).click();
  await closeResponse(page, 'The document has been deleted successfully');
  // Rows are rendered as they come into view, so the absence checked next means little until this
  // part of the list is back.
  await scrollTo(card(page, 'Large family card'), -400);
  await expect(card(page, 'English certificate')).toHaveCount(0);

  // Last year's document: run in 2031, this would look for 'Student insurance 2030'.
  const title = `Student insurance ${new Date().getFullYear() - 1}`;
  await scrollTo(card(page, title));
  expect(await download(page, title)).toMatchObject({ name: `${title}.pdf`, content: expect.stringMatching(/^%PDF/) });
});

test('the student who is also an employee narrows the staff documents, and downloads one', async ({ openAs }) => {
  const page = await openAs('joana.mas');
  await openEntry(page, 'Academic', 'Document delivery');
  await search(page, 'english');
  await expect(card(page, /./)).toHaveCount(1);
  await page.getByRole('tab', { name: 'Employees' }).click();
  // This title doesn't contain 'english', so the search made among the student documents doesn't
  // narrow the staff ones.
  await expect(card(page, 'Leave for moving house')).toContainText('Validity');
  await expect(button(page, /^(Edit|Upload|Add document)$/)).toHaveCount(0);
  await shown(page, 'Proceedings').click();
  await page.getByTestId('ScreenModal').getByText('Contract', { exact: true }).click();
  await expect(card(page, /./)).toHaveCount(2);
  // Accepts the date that each selector proposes. The first must have closed before the second is
  // opened; together they reduce the two contracts to one.
  for (const field of ['From', 'To']) {
    await button(page, new RegExp(`^Selector of ${field}\\.`)).click();
    await button(page, 'Confirm').click();
    await expect(button(page, 'Confirm')).toHaveCount(0);
  }
  await expect(card(page, /./)).toHaveCount(1);
  expect((await download(page, 'Extension of the contract')).name).toBe('Extension of the contract.pdf');
  await search(page, 'nothing like it');
  await expect(shown(page, 'No data found')).toBeVisible();
  await page.getByRole('tab', { name: 'Students' }).click();
  await expect(card(page, 'Identity document')).toBeVisible();
});

test('what cannot be had or saved is told as such, and a form keeps what was filled in', async ({
  openAs,
  university,
}) => {
  await university.faults([{ path: DOCUMENTS, kind: 'error' }]);
  const page = await openAs('laia.serra');
  await openEntry(page, 'Academic', 'Document delivery');
  await expect(shown(page, FAILED)).toBeVisible();
  // Replaces the fault on the documents, so the list loads this time and just the types fail.
  await university.faults([{ path: TYPES, kind: 'error' }]);
  await openEntry(page, 'Academic', 'Document delivery');
  await send(page, 'Add document').click();
  await expect(shown(page, FAILED)).toBeVisible();
  await page.goBack();

  // Only a new document needs the list of types.
  await press(page, 'Large family card', 'Edit');
  await button(page, 'Delete').click();
  await expect(page.getByTestId('DeleteModal')).toContainText('delete the document Large family card?');
  await page.getByTestId('DeleteModal').getByText('no', { exact: true }).click();
  const description = page.getByLabel('Description', { exact: true }).filter({ visible: true });
  await description.fill('For the fees');
  await agree(page);
  // Set once the form is open, so that it strikes the saving and not the loading of the list.
  await university.faults([{ path: DOCUMENTS, kind: 'error' }]);
  await send(page, 'Save').click();
  await expect(shown(page, /error/i)).toBeVisible();
  await expect(description).toHaveValue('For the fees');
  // One second is time enough to leave for another tab while the saving is under way. The message
  // must still appear there, without pulling the user away from Home.
  await university.faults([{ path: DOCUMENTS, kind: 'slow', ms: 1000 }]);
  await send(page, 'Save').click();
  await page.getByRole('tab', { name: 'Home', exact: true }).click();
  await expect(shown(page, 'The document has been updated successfully')).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Home', exact: true })).toHaveAttribute('aria-selected', 'true');
  await page.goBack();
  await expect(card(page, 'Large family card')).toContainText('For the fees');

  await university.faults([]);
  await scrollTo(card(page, 'Photograph for the card'));
  await press(page, 'Photograph for the card', 'Upload');
  await expect(shown(page, FAILED)).toBeVisible();
  await page.goBack();
  // The types failed when this form was first opened; opening it again has to fetch them, or there
  // would be nothing to choose.
  await send(page, 'Add document').click();
  await shown(page, '* Document type').click();
  await page.getByTestId('ScreenModal').getByText('Work placement report', { exact: true }).click();
  await attach(page, 'report.pdf', 'report');
  await agree(page);
  await send(page, 'Add document').click();
  await closeResponse(page, 'The document has been created successfully');
  await search(page, 'placement');
  // More than one card may carry this type, so the first is taken.
  await expect(card(page, 'Work placement report').first()).toContainText('Pending validation');
});

// A visitor without an account gets an explanation instead of an empty list or an error.
test('visiting applicants learn why they have no documents', async ({ openAs }) => {
  const page = await openAs('Applicants and familiars');
  await button(page, 'Document delivery').click();
  await expect(shown(page, "We don't know who you are")).toBeVisible();
  await expect(shown(page, /^Deliver your admission documents with the personal account/)).toBeVisible();
});
