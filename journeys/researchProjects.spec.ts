/*
 * Filters research projects, downloads the documents of one and goes on to its milestones. The
 * statuses fail to load at first, which must not keep the other filters from working. Later steps
 * compare the requests made, to show that the milestones were asked for once, for the project at
 * hand.
 */
import type { Page } from '@playwright/test';
import { button, text } from './roomSteps';
import { expect, test } from './support';

const card = (page: Page, name: string) =>
  page.getByTestId('ResearchProjectCard').filter({ hasText: name, visible: true });
const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true });

test('a researcher finds a project by its filters, opens its documents and goes to its milestones', async ({
  openAs,
  university,
}) => {
  const page = await openAs('hugo.leal');
  // The filters ask for the statuses until they have them.
  await university.faults([{ path: '/inv/utilities/projectstatus', kind: 'error' }]);
  await page.getByRole('tab', { name: 'Services', exact: true }).click();
  await button(page, 'Projects').click();
  await expect(card(page, 'Mountain yeasts')).toBeVisible();
  await button(page, 'filter search').click();
  await shown(page, 'Financial institution').click();
  await button(page, 'Blue Sea Fund').click();
  await button(page, 'Apply filters').click();
  await expect(card(page, 'Mountain yeasts')).toBeHidden();
  await expect(card(page, 'Cold-water corals')).toBeVisible();

  // From here the statuses can be had, and opening the filters again is what loads them.
  await university.faults([]);
  await button(page, 'filter search').click();
  // The institution chosen before still applies, so `Closed` finds nothing and `Open` brings
  // projects back.
  await text(page, 'Closed').click();
  await button(page, 'Apply filters').click();
  await expect(shown(page, 'No data found')).toBeVisible();
  await button(page, 'filter search').click();
  await text(page, 'Open').click();
  await button(page, 'Apply filters').click();

  await card(page, 'Posidonia meadows').click();
  await expect(card(page, 'Posidonia meadows')).toContainText('48.250,75');
  await page.getByRole('tab', { name: 'Additional information' }).click();
  for (const name of ['Technical report', 'Map of the meadows']) {
    // Begun before the press so that the download isn't missed, and made anew in each round
    // because one wait catches one file.
    const file = page.waitForEvent('download');
    await page.getByTestId('card').filter({ hasText: name }).getByRole('button', { name: 'Download' }).click();
    expect((await file).suggestedFilename()).toContain(name);
  }

  // Marks where the record of requests stands, so that only those made after the press are looked
  // at.
  const before = (await university.calls()).length;
  await card(page, 'Posidonia meadows').getByText('Milestones').click();
  await expect(shown(page, 'First-year report')).toBeVisible();
  await expect(shown(page, 'Catalogue of yeasts')).toBeHidden();
  const lists = (await university.calls()).slice(before).filter(({ path }) => path.includes('projectmilestones'));
  // A second request would mean that the list was loaded more than once, for example first for
  // every project and then for this one.
  expect(lists).toHaveLength(1);
  // The step back finds the tab with the documents still open, not the project's first tab.
  await button(page, 'back').click();
  await expect(shown(page, 'Map of the meadows')).toBeVisible();
});
