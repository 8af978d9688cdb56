/*
 * Follows an employee through purchase requests: filtering the list, opening a request, and
 * keeping its detail up to date through failures and lost connections. The helpers look only at
 * visible elements, so that a screen which is out of sight doesn't match. The second test builds
 * up state step by step, since what was loaded earlier decides what can be shown offline later.
 * Its waits for requests and responses are set up before the action that triggers them.
 */
import type { Page } from '@playwright/test';
import { expect, leaveApp, test } from './support';

const cards = (page: Page) => page.getByTestId('PurchaseRequestsCard').filter({ visible: true });
const detail = (page: Page) => page.getByTestId('PurchaseRequestDetail').filter({ visible: true });
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true });

async function openPurchases(page: Page) {
  await page.getByRole('tab', { name: 'Services', exact: true }).click();
  await button(page, 'Purchase requests').click();
}

test('an employee filters purchases by state and day, opens one and finds the list as it was', async ({ openAs }) => {
  const page = await openAs('tomas.herrero');
  await openPurchases(page);
  await expect(cards(page).nth(1)).toContainText('Chairs for the reading room');

  await button(page, 'filter search').click();
  await page.getByText('Status', { exact: true }).click();
  await button(page, 'Authorised').click();
  // Confirms the day the picker offers without choosing another.
  await page.getByText('From', { exact: true }).first().click();
  await button(page, 'Confirm').click();
  await button(page, 'Apply filters').click();
  // An expectation with an array checks the number of cards too, so this holds only when a single
  // one is left.
  await expect(cards(page)).toHaveText([/Fluorescence microscope.*48\.250,50/]);

  await cards(page).getByText('SC-5001').click();
  await expect(detail(page)).toContainText('Ópticas Claraboya');
  await button(page, 'back').click();
  // The detail was opened from the filtered list, and the step back must not bring the other
  // requests in again.
  await expect(cards(page)).toHaveCount(1);

  await button(page, 'filter search').click();
  await page.getByTestId('CleanFiltersSection').getByText('Clean').click();
  await page.getByText('Works', { exact: true }).click();
  await button(page, 'Apply filters').click();
  await expect(cards(page)).toHaveText([/Repair of the roof/]);
});

test('a purchase that cannot be had is told, and comes when it is opened again', async ({
  openAs,
  university,
  context,
}) => {
  const page = await openAs('tomas.herrero');
  await openPurchases(page);
  await university.faults([{ path: '/ec/requests/requestdetail', kind: 'shape' }]);
  await cards(page).getByText('SC-5002').click();
  await expect(page.getByText(/^This service is not available/)).toBeVisible();
  await button(page, 'back').click();
  await university.faults([]);
  await cards(page).getByText('SC-5002').click();
  await expect(detail(page)).toContainText('Chairs for the reading room');
  // It may have changed since: what is known is shown until there is an answer.
  await button(page, 'back').click();
  await context.setOffline(true);
  await cards(page).getByText('SC-5002').click();
  await expect(detail(page)).toContainText('Chairs for the reading room');
  // Begun before the connection returns, as an answer that came earlier than the wait would be
  // missed. That it comes at all shows that the detail is asked for again without a click.
  const renewal = page.waitForResponse(/requestdetail/);
  await context.setOffline(false);
  await renewal;
  // An answer that was on its way when the connection went doesn't come any more.
  await button(page, 'back').click();
  await university.faults([{ path: '/ec/requests/requestdetail', kind: 'hang' }]);
  const lost = page.waitForRequest(/requestdetail/);
  await cards(page).getByText('SC-5002').click();
  // The request has to be on its way before the connection is cut; otherwise this would merely
  // repeat the offline case above.
  await lost;
  await context.setOffline(true);
  // Lifted while offline, so that the request made after reconnecting gets an answer.
  await university.faults([]);
  const next = page.waitForResponse(/requestdetail/);
  await context.setOffline(false);
  await next;

  await button(page, 'back').click();
  await context.setOffline(true);
  // This request hasn't been opened in this test yet, so there is nothing known to show while
  // offline.
  await cards(page).getByText('SC-5001').click();
  await expect(page.getByText(/^You are offline/).filter({ visible: true })).toBeVisible();
  await expect(detail(page)).toBeHidden();
  await context.setOffline(false);
  await expect(detail(page)).toContainText('Fluorescence microscope');
  // So it may after hours away from the app, on whichever screen these ended.
  await page.getByRole('tab', { name: 'Home', exact: true }).click();
  await leaveApp(page, 60);
  // Waits only from here on, so that a response from before the step back can't be taken for the
  // renewal.
  const late = page.waitForResponse(/requestdetail/);
  await page.goBack();
  await late;
});
