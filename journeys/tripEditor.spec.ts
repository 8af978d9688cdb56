/*
 * Plans, changes and gives up service trips, and checks that the editor keeps what it should and
 * nothing more. The helpers address a trip by its legs: leg and place find a card and its two
 * ends, and chooseTime sets one of the times. Several tests leave the editor while a save is under
 * way, using a slow answer to make room for that. What was refused must come back in the same
 * trip, what was given up must be gone, and neither may turn up in another trip.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './support';

// The university's people live in Madrid; this one is travelling.
test.use({ timezoneId: 'America/New_York' });

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).filter({ visible: true });
/**
 * Legs are counted from 1, as a reader would, and the locator counts from 0.
 */
const leg = (page: Page, number: number) => page.getByTestId('travelCard').nth(number - 1);
/**
 * A leg has two place selectors: the first is where it starts, the second where it ends.
 */
const place = (page: Page, number: number, end: 'from' | 'to') =>
  leg(page, number)
    .getByTestId('TravelTextSelector')
    .nth(end === 'from' ? 0 : 1)
    .getByRole('button', { name: /^Selector of Location/ });

async function openTrips(page: Page) {
  await page.getByRole('tab', { name: 'Services', exact: true }).click();
  await button(page, 'Service commissions').click();
}

/** Chooses the nth time of the trip, in the browser's own fields. */
async function chooseTime(page: Page, position: number, day: string, time: string) {
  // The position runs through the whole trip from 0, two for a leg: 0 and 1 are departure and
  // arrival of the first leg, 2 and 3 those of the second.
  const field = button(page, /^Selector of Date and time/).nth(position);
  await field.click();
  // The date is asked first, and its confirmation leads on to the time.
  await page.locator('input[type=date]').fill(day);
  await button(page, 'Confirm').click();
  await page.locator('input[type=time]').fill(time);
  await button(page, 'Confirm').click();
  // Whoever goes on by keyboard starts from here.
  await expect(field).toBeFocused();
}

test('an employee plans a trip to a proposed town, one found in Spain and one abroad, and changes it', async ({
  openAs,
  context,
}) => {
  const page = await openAs('tomas.herrero');
  await openTrips(page);
  await button(page, 'Add service commission').click();
  await page.getByLabel('Travel summary').fill('Tour of the harbours');
  await page.getByLabel('Observations').fill('By train');
  await button(page, 'Multiple routes').click();

  await place(page, 1, 'from').click();
  await button(page, 'Montealba Sierra Alba, ESPAÑA').click();
  await expect(place(page, 1, 'from')).toContainText('Montealba - Sierra Alba, ESPAÑA');

  // The form's own back arrow comes to lie under the pointer.
  await place(page, 1, 'to').click();
  await page.getByText('Select location (Spain)').click();
  await expect(page.getByTestId('ServiceCommissionsScreenModal')).toHaveCount(0);
  // The second of the two quick clicks must not close the form as well: the next step still needs
  // its destination field.
  await button(page, 'back').click({ clickCount: 2, delay: 20 });
  await place(page, 1, 'to').click();
  await page.getByText('Select location (Spain)').click();
  await page.getByLabel('Search locations').fill('cobre');
  await page.keyboard.press('Enter');
  await button(page, 'Valdecobre, Tierra Roja').click();
  await expect(place(page, 1, 'to')).toContainText('Valdecobre - Tierra Roja, Spain');
  await chooseTime(page, 0, '2027-03-10', '09:30');
  // The arrival is set before the departure at 09:30 on purpose, to be refused when the trip is
  // saved.
  await chooseTime(page, 1, '2027-03-10', '08:45');

  await button(page, 'Add destination').click();
  // A new leg starts where the one before it ends.
  await expect(place(page, 2, 'from')).toContainText('Valdecobre');
  await place(page, 2, 'to').click();
  await page.getByText('Are you going to another country?').click();
  // A step back from the choice of a country returns to the form with its texts intact.
  await page.goBack();
  await expect(page.getByLabel('Travel summary')).toHaveValue('Tour of the harbours');
  await place(page, 2, 'to').click();
  await page.getByText('Are you going to another country?').click();
  await button(page, 'ITALY').click();
  await button(page, 'Continue').click();
  await expect(page.getByRole('link', { name: 'ITALY' })).toBeVisible();
  // The exact match keeps out longer labels such as "Search locations".
  await page.getByLabel('Location', { exact: true }).filter({ visible: true }).fill('Porto Azul');
  await button(page, 'Continue').click();
  await expect(place(page, 2, 'to')).toContainText('Porto Azul, ITALY');
  // The place abroad belongs to the second leg alone.
  await expect(place(page, 1, 'to')).toContainText('Valdecobre');
  await chooseTime(page, 2, '2027-03-11', '10:00');
  await chooseTime(page, 3, '2027-03-11', '23:15');

  await context.setOffline(true);
  // Without a connection the form stays open, so the same entries can be saved again below.
  await button(page, 'Save').click();
  await expect(page.getByText('Disconnected from internet')).toBeVisible();
  await context.setOffline(false);
  await button(page, 'Save').click();
  await expect(page.getByText('The arrival can’t be before the departure')).toBeVisible();
  await expect(page.getByLabel('Observations')).toHaveValue('By train');
  // 12:45 lies after the departure at 09:30, which mends the one thing that was refused.
  await chooseTime(page, 1, '2027-03-10', '12:45');
  await button(page, 'Save').click();
  await expect(page.getByText('We have saved your trip')).toBeVisible();

  await page.getByRole('heading', { name: 'Tour of the harbours' }).filter({ visible: true }).click();
  await expect(page.getByText('By train').filter({ visible: true })).toBeVisible();
  await page.getByTestId('TravelsButtons').getByRole('button', { name: 'Edit' }).click();
  // The list asks for exactly these four times in this order. They must read as they were entered,
  // although the browser is in New York.
  await expect(button(page, /^Selector of Date and time/)).toHaveText([
    '10/03/2027 - 09:30',
    '10/03/2027 - 12:45',
    '11/03/2027 - 10:00',
    '11/03/2027 - 23:15',
  ]);
  await expect(place(page, 2, 'to')).toContainText('Porto Azul, ITALY');
  // An emptied field and a removed leg both have to reach the university. The detail of the trip
  // is checked for each after the save.
  await page.getByLabel('Observations').fill('');
  await leg(page, 2).getByRole('button', { name: 'Delete' }).click();
  await button(page, 'Save').click();
  await expect(page.getByText('We have changed your trip')).toBeVisible();
  await page.getByRole('heading', { name: 'Tour of the harbours' }).filter({ visible: true }).click();
  await expect(page.getByText('Valdecobre').filter({ visible: true }).first()).toBeVisible();
  await expect(page.getByText('Porto Azul').filter({ visible: true })).toHaveCount(0);
  await expect(page.getByText('By train').filter({ visible: true })).toHaveCount(0);
});

test('a trip whose times name no zone keeps them when only its summary is changed', async ({ openAs }) => {
  const page = await openAs('tomas.herrero');
  const edit = async (summary: string) => {
    await page.getByRole('heading', { name: summary }).filter({ visible: true }).click();
    await page.getByTestId('TravelsButtons').getByRole('button', { name: 'Edit' }).click();
    // The dates are left open and the times fixed, as a conversion between zones would shift them
    // by hours.
    const times = [/ - 07:45$/, / - 10:30$/, / - 12:00$/, / - 14:00$/];
    await expect(button(page, /^Selector of Date and time/)).toHaveText(times);
  };
  await openTrips(page);
  await edit('Course on restoring maps');
  await page.getByLabel('Travel summary').fill('Course on restoring globes');
  await button(page, 'Save').click();
  await expect(page.getByText('We have changed your trip')).toBeVisible();
  // The second round finds the trip under its new summary and checks the same four times again.
  await edit('Course on restoring globes');
});

test('a trip that is refused after one has left it is there whole for the next try, and in no other trip', async ({
  openAs,
  university,
}) => {
  const page = await openAs('tomas.herrero');
  const times = button(page, /^Selector of Date and time/);
  // Fills in a trip that will be refused, leaves before the answer comes and opens it again to
  // find everything there. The way of opening is passed in, so a new trip and an existing one go
  // through the same steps.
  const refuse = async (open: () => Promise<void>, summary: string) => {
    await open();
    await page.getByLabel('Travel summary').fill(summary);
    await chooseTime(page, 0, '2027-03-10', '09:30');
    await chooseTime(page, 1, '2027-03-10', '08:45');
    // The second of delay lets the step back happen before the refusal arrives.
    await university.faults([{ path: '/ec/commissions/servicecommissions', kind: 'slow', ms: 1000 }]);
    await button(page, 'Save').click();
    await button(page, 'back').click();
    // Two reasons are accepted: the times are the wrong way round in both trips, and the new one
    // names no places either.
    await expect(page.getByText(/^The arrival can’t be before|^Say where you travel/)).toBeVisible();
    await university.faults([]);
    await open();
    await expect(page.getByLabel('Travel summary')).toHaveValue(summary);
    await expect(times).toHaveText(['10/03/2027 - 09:30', '10/03/2027 - 08:45']);
    // What was brought back counts as unsaved, so it can be sent again without another change.
    await expect(button(page, 'Save')).toBeEnabled();
    // This step back by the arrow gives the entries up, which the checks at the end of the test
    // rely on.
    await button(page, 'back').click();
  };
  await openTrips(page);
  await refuse(() => button(page, 'Add service commission').click(), 'Tour of the harbours');
  await page.getByText('Science book fair').filter({ visible: true }).click();
  await refuse(
    () => page.getByTestId('TravelsButtons').getByRole('button', { name: 'Edit' }).click(),
    'Science film fair',
  );
  // Whoever looked at them and stepped back by the arrow has given them up.
  await button(page, 'Edit').click();
  // The summary is the saved one again, not "Science film fair".
  await expect(page.getByLabel('Travel summary')).toHaveValue('Science book fair');
  await button(page, 'back').click();
  await button(page, 'back').click();
  await button(page, 'Add service commission').click();
  // Nothing of the edited trip or of the refused new one is left in a fresh form.
  await expect(page.getByLabel('Travel summary')).toHaveValue('');
});

test('changes that were given up are gone, and a new trip whose answer was lost is not filed twice', async ({
  openAs,
  university,
}) => {
  const page = await openAs('tomas.herrero');
  const times = button(page, /^Selector of Date and time/);
  await openTrips(page);
  await page.getByText('Course on restoring maps').filter({ visible: true }).click();
  await button(page, 'Edit').click();
  await expect(times).toHaveCount(4);
  // A round trip has a single pair of times, so the count falls from 4 to 2. After the step back,
  // the editor must show 4 again.
  await button(page, 'Round trip').click();
  await expect(times).toHaveCount(2);
  await button(page, 'back').click();
  await button(page, 'Edit').click();
  await expect(times).toHaveCount(4);
  await button(page, 'back').click();
  await button(page, 'back').click();

  await button(page, 'Add service commission').click();
  await page.getByLabel('Travel summary').fill('Tour of the harbours');
  await university.faults([{ path: '/ec/commissions/servicecommissions', kind: 'error' }]);
  await button(page, 'Save').click();
  await expect(page.getByText('Update data error')).toBeVisible();
  // This failure closes the form, unlike a save without a connection. The entries wait for the
  // next time a new trip is opened.
  await expect(page.getByLabel('Travel summary')).toBeHidden();
  await university.faults([]);
  await button(page, 'Add service commission').click();
  await expect(page.getByLabel('Travel summary')).toHaveValue('Tour of the harbours');
});

test('a place for a new trip that was given up ends up in no other one', async ({ openAs }) => {
  const page = await openAs('tomas.herrero');
  await openTrips(page);
  await button(page, 'Add service commission').click();
  await place(page, 1, 'from').click();
  await page.getByText('Select location (Spain)').click();
  const town = button(page, 'Valdecobre, Tierra Roja');
  await expect(town).toBeVisible();
  // The list of towns is left open in the history, while the trip it belongs to is given up by way
  // of a second form.
  await page.getByRole('tab', { name: 'Home', exact: true }).click();
  await openTrips(page);
  await button(page, 'Add service commission').click();
  await button(page, 'back').click();
  // How many steps lead back to the list of towns isn't fixed, so the test goes back until the
  // town shows.
  await expect(async () => {
    await page.goBack();
    await expect(town).toBeVisible({ timeout: 1000 });
  }).toPass();
  // The choice is made for a trip that no longer exists, and must not be kept for the next editor
  // that opens.
  await town.click();

  await page.getByRole('heading', { name: 'Science book fair' }).filter({ visible: true }).click();
  await page.getByTestId('TravelsButtons').getByRole('button', { name: 'Edit' }).click();
  // This also waits until the form is filled: on an empty one, the check that follows would pass
  // without proving anything.
  await expect(place(page, 1, 'to')).toContainText('Puerto Calmo');
  await expect(place(page, 1, 'from')).not.toContainText('Valdecobre');
});

test('a step back to the editor of a trip that was saved meanwhile leads on to the trip as it is', async ({
  openAs,
  university,
}) => {
  const page = await openAs('tomas.herrero');
  const edit = async (trip: string) => {
    await openTrips(page);
    await page.getByRole('heading', { name: trip }).filter({ visible: true }).click();
    await page.getByTestId('TravelsButtons').getByRole('button', { name: 'Edit' }).click();
    await expect(page.getByLabel('Travel summary')).toHaveValue(trip);
  };
  await edit('Science book fair');
  await page.getByLabel('Travel summary').fill('Science film fair');
  // The delay keeps the save under way while the test moves to another tab.
  await university.faults([{ path: '/ec/commissions/servicecommissions', kind: 'slow', ms: 1000 }]);
  await button(page, 'Save').click();
  await page.getByRole('tab', { name: 'Services', exact: true }).click();
  // The first trip has to be saved before its editor is reached again through the history.
  await expect(page.getByText('We have changed your trip')).toBeVisible();
  await university.faults([]);
  await edit('Course on restoring maps');
  // Its detail, the list and the menu.
  for (const shown of ['Course on restoring maps', 'Add service commission', 'Services', 'Science film fair']) {
    // Three steps back pass the second trip's detail, the list and the menu. The fourth comes to
    // where the first editor was, and has to show the saved trip under its new name.
    await page.goBack();
    await expect(page.getByText(shown, { exact: true }).filter({ visible: true }).first()).toBeVisible();
  }
  // The new name alone could also stand in an editor, so its summary field must be gone and the
  // buttons of the detail there.
  await expect(page.getByLabel('Travel summary')).toBeHidden();
  await expect(page.getByTestId('TravelsButtons')).toBeVisible();
});
