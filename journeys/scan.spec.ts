/*
 * Gives the browser a film as its camera picture and follows one employee from taking a first
 * space to going home. The launch options write the film before the browser starts and remove it
 * afterwards. The test is a single story: each step relies on the space that the steps before it
 * took or released.
 */
import { rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Page } from '@playwright/test';
import { filmOfCode } from './codeFilm';
import { expect, test } from './support';

test.use({
  launchOptions: async ({ launchOptions }, use) => {
    // Workers are separate processes, so the process id keeps them from writing over each other's
    // film.
    const film = join(tmpdir(), `campus-app-code-${process.pid}.y4m`);
    writeFileSync(film, filmOfCode('https://montealba.example/?P2_CODIGO:SR-4'));
    // The first flag answers the camera prompt by itself, the second puts a fake device in place
    // of a real one.
    const camera = ['--use-fake-ui-for-media-stream', '--use-fake-device-for-media-stream'];
    await use({ ...launchOptions, args: [...camera, `--use-file-for-fake-video-capture=${film}`] });
    rmSync(film);
  },
});

const cards = (page: Page) => page.getByTestId('SpaceCard').filter({ visible: true });
const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).first().click();

test('an employee takes a workplace, meets a full one, finds a better one and goes home', async ({ openAs }) => {
  const page = await openAs('tomas.herrero');
  const widget = page.getByTestId('SpacesUse');
  await widget.getByRole('button', { name: 'Use and clock in' }).click();
  await expect(page.getByText('The space is yours')).toBeVisible();
  await expect(widget.getByRole('button', { name: 'Release and clock in' }).first()).toBeVisible();

  await press(page, 'Scan QR of a space');
  await expect(cards(page)).toContainText('Occupied by 3 of 3');
  await page.getByRole('link', { name: 'select another position' }).click();

  await press(page, 'Use of spaces');
  await press(page, 'Available 13');
  await press(page, 'Workstations');
  await expect(cards(page).first()).toContainText('PT-103');
  // The wheel acts where the pointer is, so the pointer is put over the list first. The short
  // timeout makes a failed look lead to another scroll, until PT-111 is the last card.
  await expect(async () => {
    await page.mouse.move(200, 500);
    await page.mouse.wheel(0, 3000);
    await expect(cards(page).last()).toContainText('PT-111', { timeout: 500 });
  }).toPass();
  const use = (code: string) => cards(page).filter({ hasText: code }).getByRole('button', { name: /^Use:/ });
  await use('PT-111').click();
  await expect(page.getByText('The workstation is out of order')).toBeVisible();
  await use('PT-110').click();
  await expect(page.getByText('The space is yours')).toBeVisible();
  // The list began with PT-103 before, so this shows that it has changed since the new space was
  // taken.
  await expect(cards(page).first()).toContainText('PT-101');

  await page.goBack();
  await expect(cards(page).first()).toContainText('PT-110');
  await press(page, /^Release and clock in/);
  await expect(page.getByText('You currently do not occupy any space')).toBeVisible();
  await page.goBack();
  await press(page, 'Markings');
  await expect(page.getByTestId('MarkingCard').filter({ visible: true })).toHaveCount(8);
});
