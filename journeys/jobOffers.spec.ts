/*
 * Browser tests of the job offers as a graduate uses them: filtering, asking for an offer from its
 * card or from its detail, and finding it again under Requested. The second test makes the detail
 * fail and cuts the connection during a request. Both move between list and detail, and the filter
 * chosen in the list still applies on the way back.
 */
import type { Page } from '@playwright/test';
import { expect, openEntry, test } from './support';

const SUCCESS = 'You have successfully made the registration';

/**
 * Not narrowed to the first match: an action on it fails if two visible cards hold the name.
 */
const card = (page: Page, name: string) => page.getByTestId('jobOffersCard').filter({ hasText: name, visible: true });
const detail = (page: Page) => page.getByTestId('JobOffersDetail').filter({ visible: true });
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true });
const openOffers = (page: Page) => openEntry(page, 'Academic', 'Job offers');

test('a graduate filters the offers, and asks for one on its card and for one on its own screen', async ({
  openAs,
}) => {
  const page = await openAs('marc.vidal');
  await openOffers(page);
  await card(page, 'Tasting').getByTestId('JobOffersCardButton').click();
  await expect(page.getByText('This offer takes no more requests')).toBeVisible();

  await button(page, 'filter search').click();
  await page.getByText('Company', { exact: true }).click();
  await button(page, 'Acuario de Montealba').click();
  await button(page, 'Apply filters').click();
  await expect(card(page, 'Tasting')).toBeHidden();
  await card(page, 'Aquarium guide').getByTestId('JobOffersCardButton').click();
  await expect(page.getByText(SUCCESS)).toBeVisible();
  // An offer that was asked for leaves the list of open ones.
  await expect(card(page, 'Aquarium guide')).toBeHidden();

  // A click on a text of the card opens the detail; the button on the card would send the request
  // at once.
  await card(page, 'Care of sea turtles').getByText('Municipality').click();
  await expect(detail(page)).toContainText('Daily hours: 5   Total hours: 300');
  // The message of the first request may still be on the screen, so the answer itself shows that
  // the second one arrived. The wait begins before the click, or a quick answer would be missed.
  const answer = page.waitForResponse(/employmentrequest/);
  await detail(page).getByText('Subscribe', { exact: true }).click();
  await answer;
  await expect(page.getByText(SUCCESS)).toBeVisible();
  await expect(detail(page)).toContainText('Sign up');
  await expect(detail(page).getByText('Subscribe', { exact: true })).toBeHidden();
  await button(page, 'back').click();
  // That was the last one of the company.
  await expect(page.getByText('No job offers found')).toBeVisible();

  await page.getByRole('tab', { name: 'Requested', exact: true }).click();
  await expect(card(page, 'Care of sea turtles')).toBeVisible();
});

test('failures and lost connections are told, and what was asked for comes when they are over', async ({
  openAs,
  university,
  context,
}) => {
  const page = await openAs('marc.vidal');
  await university.faults([{ path: '/ac/employment/employmentdetail', kind: 'shape' }]);
  await openOffers(page);
  await card(page, 'Care of sea turtles').getByText('Municipality').click();
  await expect(page.getByText(/^This service is not available/)).toBeVisible();
  await button(page, 'back').click();
  await university.faults([]);
  await card(page, 'Analysis of water').getByText('Municipality').click();
  await expect(detail(page)).toContainText('Harbour branch');
  await button(page, 'back').click();
  // The detail was loaded a moment ago, and opening it again must still ask the back end. Waiting
  // for that request also makes sure it has left before the connection is cut.
  const renewal = page.waitForRequest(/employmentdetail/);
  await card(page, 'Analysis of water').getByText('Municipality').click();
  await renewal;

  await context.setOffline(true);
  await detail(page).getByText('Subscribe', { exact: true }).click();
  await expect(page.getByText('Disconnected from internet')).toBeVisible();
  await context.setOffline(false);
  await button(page, 'back').click();
  // The request never got out, so the offer must still be among the open ones.
  await expect(card(page, 'Analysis of water')).toBeVisible();
});
