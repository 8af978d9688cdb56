/*
 * Opens courses of the virtual campus from their cards and checks which links the app asked to
 * open. It first has the list fail and then recover by losing and regaining the connection, and
 * ends by checking that the chosen plan outlasts a change of screen.
 */
import { expect, openEntry, test } from './support';

test('a student opens the course of a group on the virtual campus', async ({ openAs, university, context }) => {
  const page = await openAs('laia.serra');
  const card = (subject: string) => page.getByTestId('QuillonCard').filter({ hasText: subject, visible: true });
  const choosePlan = async (from: string, to: string) => {
    await page.getByText(from, { exact: true }).click();
    await page.getByText(to, { exact: true }).click();
  };
  await university.faults([{ path: '/ac1/utilities/studentcourses', kind: 'error' }]);
  await openEntry(page, 'Academic', 'Quillon');
  await expect(page.getByText(/^This service is not available/)).toBeVisible();
  await university.faults([]);
  // Nothing is pressed to try again: coming back online is what brings the list.
  await context.setOffline(true);
  await expect(page.getByText(/^You are offline/).filter({ visible: true })).toBeVisible();
  await context.setOffline(false);

  await card('Genetics  [26012]').getByText('Group 2 (afternoons)').click();
  await choosePlan("Bachelor's Degree in Biology", 'Others');
  await expect(card('Genetics')).toBeHidden();
  await card('Other courses').getByText('Safety at work').click();
  // The page keeps a record of calls with their names and arguments; the link is the first
  // argument. Only its decoded last segment is compared, so `%20` reads as a space, and the order
  // of the clicks counts as well.
  const opened = await page.evaluate(() => qumoCalls.filter(({ name }) => name === 'openLink').map(({ args }) => args));
  const pages = opened.map(([address]) => decodeURIComponent(String(address)).replace(/.*\//, ''));
  expect(pages).toEqual(['Group 2 (afternoons)', 'Safety at work']);

  // A step back finds the plan that was chosen.
  await page.getByRole('tab', { name: 'Home', exact: true }).click();
  await page.goBack();
  await expect(card('Other courses')).toBeVisible();
});
