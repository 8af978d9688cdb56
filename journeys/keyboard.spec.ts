import type { Page } from '@playwright/test';
import { expect, test } from './support';

const FIRST = 'The Cerro Alto library will open at night during the exams';

const pressed = (page: Page) =>
  page.evaluate(() => qumoCalls.filter(({ name }) => name === 'openLink').map(({ args }) => args[0]));

test('links within a published text open with Enter', async ({ openAs }) => {
  const page = await openAs('laia.serra');
  await page.getByRole('button', { name: 'News' }).first().press('Enter');
  await page.getByTestId('flatList').getByRole('button').filter({ hasText: FIRST }).press('Enter');
  await page.getByRole('link').first().press('Enter');
  await expect.poll(() => pressed(page)).toHaveLength(1);
});
