/*
 * Changes settings as a person would, with mouse, finger and keys, and checks that they take
 * effect. Several tests reload the page to see that a choice was stored, and openSettings can be
 * run again after that because it starts from the Services tab. Both order and dragLastToTop work
 * on the buttons whose label begins with "Move", so the lists can be read and dragged only while
 * those labels stay.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './support';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const press = (page: Page, name: string | RegExp) => button(page, name).click();
const grips = (page: Page) => page.getByRole('button', { name: /^Move / });
/**
 * The label "Move Bookings" becomes "Bookings". This reads the page once without waiting, so after
 * a change it is called through expect.poll.
 */
const order = (page: Page) =>
  grips(page).evaluateAll((all) => all.map((grip) => grip.getAttribute('aria-label')?.replace('Move ', '')));

async function openSettings(page: Page, entry?: string) {
  await page.getByRole('tab', { name: 'Services' }).click();
  await press(page, 'settings');
  if (entry) await press(page, entry);
}

/** Drags the last row over the first one. */
async function dragLastToTop(page: Page, by: 'mouse' | 'finger') {
  const start = await grips(page).last().boundingBox();
  const target = await grips(page).first().boundingBox();
  // boundingBox gives null for an element that is not visible.
  if (!start || !target) throw new Error('There is nothing to drag');
  const x = start.x + start.width / 2;
  // Three stops: the middle of the last grip, a point about halfway, and 5 pixels below the top
  // edge of the first grip. With grips 40 high at 400 and 100 these are 420, 250 and 105.
  const heights = [start.y + start.height / 2, (start.y + target.y) / 2, target.y + 5];
  if (by === 'mouse') {
    for (const [step, y] of heights.entries()) {
      await page.mouse.move(x, y);
      // The button goes down once the pointer is on the grip, so the two moves after it are the
      // drag.
      if (step === 0) await page.mouse.down();
    }
    await page.mouse.up();
    return;
  }
  // Playwright's touchscreen can tap but not drag, so the touches are sent through the DevTools
  // protocol, which needs a Chromium browser.
  const session = await page.context().newCDPSession(page);
  for (const [step, y] of heights.entries())
    await session.send('Input.dispatchTouchEvent', {
      type: step === 0 ? 'touchStart' : 'touchMove',
      touchPoints: [{ x, y }],
    });
  // The list of touches is empty because the finger has left the screen.
  await session.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

test('the widgets are put in order by dragging and with the keys, and stay so', async ({ openAs }) => {
  const page = await openAs('laia.serra');
  await press(page, 'Customize screen widgets');
  // order would give an empty list if it were read before the rows are there.
  await expect(grips(page)).not.toHaveCount(0);
  // With rows A, B, C and D, the drag gives D, A, B, C and the two key presses then give A, B, D,
  // C.
  const [first, second, ...others] = await order(page);
  const last = others.pop();
  await dragLastToTop(page, 'mouse');
  await expect.poll(() => order(page)).toEqual([last, first, second, ...others]);

  // Focus is set once for both presses, so it has to travel with the row. If it stayed at the top,
  // the second press would move another row.
  await grips(page).first().focus();
  await page.keyboard.press('ArrowDown');
  await page.keyboard.press('ArrowDown');
  const chosen = [first, second, last, ...others];
  await expect.poll(() => order(page)).toEqual(chosen);
  await page.reload();
  await press(page, 'Customize screen widgets');
  await expect.poll(() => order(page)).toEqual(chosen);
});

test('favourites are added, found, ordered with a finger and removed', async ({ openAs }) => {
  const page = await openAs('laia.serra');
  await openSettings(page, 'Your favourites');
  const names = ['Bookings', 'Attendance', 'Certificates'];
  await expect(button(page, 'Add: Bookings')).toBeVisible();
  // Pressed faster than anything is rendered or stored.
  await page.evaluate((labels) => {
    // All three clicks happen in one go inside the page, so each addition must build on the one
    // before. A missing button is passed over silently, and the check of the order below would
    // show it.
    for (const label of labels) document.querySelector<HTMLElement>(`[aria-label="Add: ${label}"]`)?.click();
  }, names);
  await expect.poll(() => order(page)).toEqual(names);

  await page.getByPlaceholder('Search...').fill('tutors');
  await page.keyboard.press('Enter');
  await press(page, 'Add: Tutors');
  // Tutors leaves the results once it is added, and the search finds nothing else.
  await expect(page.getByText('No data found')).toBeVisible();
  await dragLastToTop(page, 'finger');
  // The drag has made the order Tutors, Bookings, Attendance, Certificates, so removing Attendance
  // must leave the other three as they stand.
  await press(page, 'Remove: Attendance');
  await expect.poll(() => order(page)).toEqual(['Tutors', 'Bookings', 'Certificates']);
  await page.reload();
  await openSettings(page, 'Your favourites');
  await expect.poll(() => order(page)).toEqual(['Tutors', 'Bookings', 'Certificates']);
});

test('campus, dark mode and another profile are kept', async ({ openAs }) => {
  const page = await openAs('laia.serra');
  const campus = page.getByRole('radio', { name: 'Campus Puerto' });
  const darkMode = page.getByRole('switch', { name: /Dark mode/ });
  const textColor = () => page.getByText('Laia Serra Pons').evaluate((name) => getComputedStyle(name).color);

  await openSettings(page, 'Your campus');
  // Another campus is chosen first, so the key press below has something to change whichever
  // campus was set before.
  await page.getByRole('radio', { name: 'Campus Ribera' }).click();
  await campus.press('Space');
  await expect(campus).toBeChecked();
  await page.goBack();

  // Read before the switch is pressed, to have a colour to compare with.
  const light = await textColor();
  await page.getByText('Dark mode').click();
  await expect(darkMode).toBeChecked();
  await expect.poll(textColor).not.toBe(light);

  await press(page, 'Your areas of interest');
  await press(page, 'Add: Alumni');
  await press(page, 'back');
  await expect(page.getByRole('tab', { name: 'Home' })).toHaveAttribute('aria-selected', 'true');

  await page.reload();
  await openSettings(page);
  await expect(page.getByText('Student | Alumni')).toBeVisible();
  await expect(darkMode).toBeChecked();
  await press(page, 'Your campus');
  await expect(campus).toBeChecked();
});

test('a campus chosen without a connection brings its menu when the connection is back', async ({
  openAs,
  context,
}) => {
  const page = await openAs('laia.serra');
  await openSettings(page, 'Your campus');
  const campus = page.getByRole('radio', { name: 'Campus Puerto' });
  // The list of campuses must have loaded before the connection goes, or there would be nothing to
  // choose.
  await expect(campus).toBeVisible();
  await context.setOffline(true);
  await campus.click();
  await page.goBack();
  await page.getByRole('tab', { name: 'Services' }).click();
  await expect(page.getByTestId('menuList').getByText('Ooops!')).toBeVisible();
  await context.setOffline(false);
  // Nothing is pressed or reloaded after reconnecting, so the menu has to come by itself.
  await expect(page.getByRole('heading', { name: 'Campus life' })).toBeVisible();
});

test('a birthday greeting of the chosen kind leads home', async ({ openAs }) => {
  const page = await openAs('laia.serra');
  await openSettings(page, 'Birthday');
  await press(page, 'Looking at the sea');
  await expect(page.getByRole('heading', { name: 'Laia Happy birthday!' })).toBeVisible();
  await press(page, 'Go to home');
  await expect(page.getByRole('tab', { name: 'Home' })).toHaveAttribute('aria-selected', 'true');
});

test('a visitor changes to another public profile', async ({ openAs }) => {
  const page = await openAs('Over 50');
  await press(page, 'Profile');
  await expect(page.getByText('Over 50')).toBeVisible();
  await press(page, 'Change profile');
  await press(page, 'Alumni');
  await press(page, 'Profile');
  await expect(page.getByText('Alumni')).toBeVisible();
});
