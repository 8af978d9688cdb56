/*
 * Attaches a file from the home screen, failing once and then succeeding, and afterwards narrows
 * the full list of trips until a single one is left. Both halves share one signed-in page, and the
 * fault must be cleared between the two uploads.
 */
import { expect, test } from './support';

test('a file is attached from the home screen, and trips are filtered by state, day and amount', async ({
  openAs,
  university,
}) => {
  const page = await openAs('tomas.herrero');
  const recent = page.getByTestId('ServiceCommissions');
  const sheet = page.getByTestId('UploadModal');
  const button = (name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true });
  const attach = async () => {
    await recent.getByText('Upload file').first().click();
    await expect(sheet.getByRole('textbox')).toBeVisible();
    // The first run finds an empty box and fills it. The second may find the text of the failed
    // upload, which is then left as it is.
    if (!(await sheet.getByRole('textbox').inputValue())) await sheet.getByRole('textbox').fill('Train ticket');
    const chooser = page.waitForEvent('filechooser');
    await sheet.getByRole('button').first().click();
    await (await chooser).setFiles({ name: 'ticket.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF') });
  };
  await university.faults([{ path: '/ec/commissions/documentcommissions', kind: 'error' }]);
  await attach();
  await expect(page.getByText('Update data error')).toBeVisible();
  await university.faults([]);
  await attach();
  await expect(page.getByText('We have received the document')).toBeVisible();

  const trips = page.getByTestId('ServiceCommissionsCard').filter({ visible: true });
  await page.getByRole('tab', { name: 'Services', exact: true }).click();
  await button('Service commissions').click();
  // Without this, the count of 1 at the end could be met before the filters had done anything.
  await expect(trips).not.toHaveCount(1);
  await button('filter search').click();
  await page.getByText('Status', { exact: true }).click();
  await button('AUTHORISED').click();
  await page.getByText('From', { exact: true }).first().click();
  // No day is picked, so the filter takes the one that the picker opens with.
  await button('Confirm').click();
  // Key presses give an exact amount where a drag would not: four of them bring the minimum to
  // 1000,00 €.
  for (let step = 0; step < 4; step += 1) await page.getByLabel('Amount. Minimum').press('ArrowRight');
  await expect(page.getByText('1000,00 € - 5000,00 €')).toBeVisible();
  await button('Apply filters').click();
  await expect(trips).toHaveCount(1);
  await expect(trips).toContainText('Visit to the libraries');
});
