/*
 * Covers the researchers' lists of milestones, contracts and funds, with the files that are
 * uploaded to and downloaded from them. The first test replaces a file after two failed tries, so
 * each try depends on what the one before left in the form. The second checks that filters last
 * through a visit to another screen and that reports arrive as a download or by notification. The
 * third has every path under `/inv` fail and recover.
 */
import type { Page } from '@playwright/test';
import { expect, openEntry, test } from './support';

const FILES = '/inv/researchers/milestonesupload';
const REPORTS = '/inv/utilities/reportsdownload';

const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true });
/**
 * `exact` has no effect on a regular expression, which matches as it is written.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });
const card = (page: Page, kind: string, name: string) =>
  page.getByTestId(`${kind}Card`).filter({ hasText: name, visible: true });

/**
 * Types a part of the name and picks the full one, so `posi` is enough to find `Posidonia
 * meadows`.
 */
async function chooseProject(page: Page, search: string, name: string) {
  await shown(page, 'Project').first().click();
  await page.getByPlaceholder('Advanced search').fill(search);
  await button(page, name).click();
}

async function pickFile(page: Page) {
  // The wait starts before the click, because the chooser's event would otherwise be missed. The
  // file is made in memory and needs nothing on disk.
  const chooser = page.waitForEvent('filechooser');
  await page.getByTestId('UploadModal').getByRole('button').first().click();
  await (await chooser).setFiles({ name: 'final.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.4') });
}

test("a researcher replaces the file of a project's milestone, at the third try", async ({ openAs, university }) => {
  const page = await openAs('hugo.leal');
  await page.getByRole('tab', { name: 'Services', exact: true }).click();
  await button(page, 'Projects').click();
  await shown(page, 'Posidonia meadows').click();
  await button(page, 'Milestones').click();
  // Reached from a project, the milestones are narrowed to it, so one of another project must stay
  // out.
  await expect(card(page, 'Milestone', 'Map of the meadows')).toBeVisible();
  await expect(card(page, 'Milestone', 'Catalogue of yeasts')).toBeHidden();
  await shown(page, 'First-year report').click();

  const replace = card(page, 'File', 'informe.pdf').getByRole('button', { name: 'Upload' });
  await replace.click();
  const description = page.getByTestId('UploadModal').getByRole('textbox');
  await description.fill('Second draft');
  // Moves the focus out of the field before the file is picked.
  await page.keyboard.press('Tab');
  await pickFile(page);
  // The first try: no fault is set here, so the refusal and its reason are the server's own.
  await expect(shown(page, 'Drafts are no longer accepted')).toBeVisible();

  await replace.click();
  // The refused description is still there and can be corrected rather than typed from scratch.
  await expect(description).toHaveValue('Second draft');
  await description.fill('Final report');
  await page.keyboard.press('Tab');
  // The second try fails at the upload itself, with a general message instead of a reason.
  await university.faults([{ path: FILES, kind: 'error' }]);
  await pickFile(page);
  await expect(shown(page, 'Upload file error')).toBeVisible();
  // The list tells whether the file was stored all the same.
  await shown(page, 'First-year report').click();
  // The third try is slowed by 1500 ms, which leaves time to see the button disabled while the
  // file is on its way.
  await university.faults([{ path: FILES, kind: 'slow', ms: 1500 }]);
  await replace.click();
  await pickFile(page);
  // What is typed for a second file would get lost when the first has arrived.
  await expect(replace).toBeDisabled();

  // The list has the file at once, and still the chosen project.
  await expect(shown(page, 'File replaced')).toBeVisible();
  await expect(card(page, 'Milestone', 'Map of the meadows')).toBeVisible();
  await expect(card(page, 'Milestone', 'Catalogue of yeasts')).toBeHidden();
  await shown(page, 'First-year report').click();
  // The description wasn't typed again for the third try, so it was kept through the error and
  // sent with the new file.
  await expect(card(page, 'File', 'Final report')).toContainText('final.pdf');
  const remove = card(page, 'File', 'pradera.jpg').getByRole('button', { name: 'Delete' });
  // Answering `no` has to leave the file in place, or the second press would find no card.
  await remove.click();
  await button(page, 'no').click();
  await remove.click();
  await button(page, 'yes').click();
  // Replacing a file doesn't add to the count, while deleting one lowers it: of two files one is
  // left.
  await expect(card(page, 'Milestone', 'First-year report')).toContainText('(1 attached file)');
});

test('a lead researcher finds a grant and opens economic reports', async ({ openAs, university }) => {
  const page = await openAs('nuria.bosch');
  await openEntry(page, 'Research', 'Contracts');
  await expect(card(page, 'Contract', 'Laboratory technician')).toBeVisible();
  await chooseProject(page, 'posi', 'Posidonia meadows');
  await expect(card(page, 'Contract', 'Laboratory technician')).toBeHidden();
  // Comes on top of the chosen project: the project hides the technician, the word hides the
  // diving contract.
  await page.getByPlaceholder('Search contracts and/or grants').fill('grant');
  await page.keyboard.press('Enter');
  await expect(card(page, 'Contract', 'Scientific diving')).toBeHidden();
  const grant = card(page, 'Contract', 'Doctoral grant in marine ecology');
  await grant.getByRole('button', { name: /^Project/ }).click();
  await button(page, 'Go to detail').click();
  await expect(card(page, 'ResearchProject', 'Posidonia meadows')).toBeVisible();
  await page.goBack();
  // The contracts come back with both filters still applied.
  await expect(grant).toBeVisible();
  await expect(card(page, 'Contract', 'Scientific diving')).toBeHidden();

  await openEntry(page, 'Research', 'Situation of funds');
  const funds = card(page, 'SituationFunds', 'Mountain yeasts');
  await university.faults([{ path: REPORTS, kind: 'error' }]);
  await funds.getByRole('button', { name: 'Download' }).click();
  await expect(shown(page, 'Download file error')).toBeVisible();
  await university.faults([]);
  // Set up before the press, since a download that starts earlier would not be caught.
  const file = page.waitForEvent('download');
  await funds.getByRole('button', { name: 'Download' }).click();
  expect((await file).suggestedFilename()).toBe('Economic situation P02.pdf');
  // One project's report comes as a download and sends no notification. The report for all
  // projects is announced by one, so the count goes from none to one.
  expect(await university.pushes()).toEqual([]);
  await button(page, 'Economic report for all projects').click();
  await expect(shown(page, 'We will send you a notification when the document is generated!')).toBeVisible();
  expect(await university.pushes()).toHaveLength(1);
});

test('a list that cannot be had is told as a failure, and comes once it can', async ({
  openAs,
  university,
  context,
}) => {
  const page = await openAs('nuria.bosch');
  await university.faults([{ path: '/inv', kind: 'garbage' }]);
  await openEntry(page, 'Research', 'Milestones');
  await expect(shown(page, /^This service is not available/)).toBeVisible();
  await context.setOffline(true);
  await expect(shown(page, /^You are offline/)).toBeVisible();
  // Lifted while still offline, so that the request made on reconnecting is the first to succeed.
  await university.faults([]);
  await context.setOffline(false);
  await expect(card(page, 'Milestone', 'First-year report')).toBeVisible();

  // The home screen leads to where files are uploaded.
  await page.getByRole('tab', { name: 'Home', exact: true }).click();
  await page.getByTestId('Milestones').getByRole('button', { name: 'Upload file' }).first().click();
  await expect(card(page, 'File', 'informe.pdf')).toBeVisible();
});
