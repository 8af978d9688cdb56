/*
 * Checks that three areas of the app read their answers correctly when the fixture sends them in
 * the "odd" form. One user visits them in turn, and the fault stays on from before the first entry
 * is opened.
 */
import { expect, openEntry, test } from './support';

test('figures that come as texts, and lists with nulls, read as they always do', async ({ openAs, university }) => {
  const page = await openAs('nuria.bosch');
  await university.faults(['/ac/', '/inv/', '/general/spaces/'].map((path) => ({ path, kind: 'odd' })));
  const shown = (text: string | RegExp) => page.getByText(text).filter({ visible: true }).first();

  await openEntry(page, 'Academic', 'My subjects');
  await expect(shown('58 students')).toBeVisible();
  await shown('58 students').click();
  await expect(page.getByTestId('GroupCard').filter({ visible: true }).first()).toBeVisible();

  await openEntry(page, 'Research', 'Hours register');
  const card = page.getByTestId('TaskCard').filter({ hasText: 'Growing of yeasts', visible: true });
  await card.getByRole('button', { name: /\+$/ }).click();
  // In JavaScript '1' + 1 gives '11', so a figure that comes as text must become a number before
  // one is added to it.
  await expect(card.getByTestId('CounterBox')).toHaveText('2');

  await openEntry(page, 'Campus life', 'Use of spaces');
  await page
    .getByRole('button', { name: /^Occupied/ })
    .filter({ visible: true })
    .click();
  await expect(shown('3 of 17')).toBeVisible();
});
