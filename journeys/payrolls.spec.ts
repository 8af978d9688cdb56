/*
 * Reads payslips by month, by period and by collective, and checks that the amounts, receipts and
 * messages belong to what is chosen. Both tests enter through the staff area and pick months with
 * choose, which counts back from the top of the list.
 */
import type { Page } from '@playwright/test';
import { expect, openEntry, test } from './support';

const DETAIL = '/rrhh/payrolls/detailpayroll';

const payslip = (page: Page) => page.getByTestId('PayrollsCard');
const net = (page: Page) => payslip(page).getByText(/ €$/).first();

/**
 * The number is a position in the list of months, where 0 is the first and newest. The buttons are
 * known by a capitalised word and a year from 2000 to 2099.
 */
async function choose(page: Page, field: RegExp, back: number) {
  await page.getByRole('button', { name: field }).click();
  const months = page.getByRole('button', { name: /^[A-Z][a-z]+ 20\d\d/ }).filter({ visible: true });
  await months.nth(back).click();
}

test('an employee reads the newest payslip, another collective and a period, and opens both receipts', async ({
  openAs,
}) => {
  const page = await openAs('tomas.herrero');
  await openEntry(page, 'Staff', 'Payslips');
  await expect(net(page)).toHaveText('1.752,19 €');
  await expect(payslip(page).getByText('Liquidity for arrears')).toBeVisible();
  await expect(payslip(page).getByText('Productivity')).toBeHidden();
  await payslip(page).getByRole('button', { name: 'See more' }).click();
  await expect(payslip(page).getByText('Productivity')).toBeVisible();

  for (const [button, file] of [
    ['Receipt', /^Payslip .*\.pdf$/],
    ['Retroactive receipt', /^Arrears .*\.pdf$/],
  ] as const) {
    // The wait is set up before the click, so a quick download isn't missed.
    const saved = page.waitForEvent('download');
    await payslip(page).getByRole('button', { name: button, exact: true }).click();
    expect((await saved).suggestedFilename()).toMatch(file);
  }

  await choose(page, /Month/, 1);
  // Given a list, toHaveText also checks the number of elements. The pattern matches both kinds of
  // receipt, so this proves that the plain one is missing in that month.
  await expect(payslip(page).getByRole('button', { name: /receipt/i })).toHaveText(['Retroactive receipt']);
  await choose(page, /Month/, 0);

  await page.getByRole('button', { name: 'PDI' }).click();
  await expect(net(page)).toHaveText('2.037,43 €');
  await page.getByText('See a period').click();
  await choose(page, /From/, 2);
  // From two months back to the newest makes three months: 3 × 1.752,19 = 5.256,57.
  await expect(net(page)).toHaveText('5.256,57 €');
  await page.getByText('Do you need a month?').click();
  await expect(net(page)).toHaveText('1.752,19 €');
  await expect(payslip(page).getByText('Liquid for severance')).toBeVisible();
});

test('no former pay stands under a month without pay or one that cannot be had', async ({
  openAs,
  university,
  context,
}) => {
  const page = await openAs('elena.rios');
  await openEntry(page, 'Staff', 'Payslips');
  await expect(payslip(page)).toBeVisible();
  await choose(page, /Month/, 2);
  // Waiting for the message first gives the old payslip time to go, and shows that the answer has
  // arrived.
  await expect(page.getByText('No data found')).toBeVisible();
  await expect(payslip(page)).toBeHidden();

  await university.faults([{ path: DETAIL, kind: 'error' }]);
  await choose(page, /Month/, 1);
  await expect(page.getByText(/^This service is not available/).filter({ visible: true })).toBeVisible();
  await expect(payslip(page)).toBeHidden();
  await university.faults([]);
  await context.setOffline(true);
  // A month not chosen before is taken, and the last line expects its payslip once the connection
  // is back, without another press.
  await choose(page, /Month/, 3);
  await expect(page.getByText(/^You are offline/).filter({ visible: true })).toBeVisible();
  await context.setOffline(false);
  await expect(payslip(page)).toBeVisible();
});
