/*
 * Signs in as a student and follows the teachers screen through a failed load, a search by name, a
 * change of academic year and a change of degree.
 */
import { academicYear } from '../sandbox/areas/academic';
import { expect, openEntry, test } from './support';

test('a student finds a teacher by name, in another plan and period too', async ({ openAs, university, texts }) => {
  const page = await openAs('joana.mas');
  await university.faults([{ path: '/ac1/teaching/teachersprogram', kind: 'error' }]);
  await openEntry(page, 'Academic', 'Teachers');
  await expect(page.getByText(texts.service_error_description)).toBeVisible();
  // An empty list lifts the fault, so the search below gets a real answer.
  await university.faults([]);

  const card = page.getByTestId('TeachersCard');
  const search = page.getByPlaceholder(texts.searchbar_students_placeholder);
  await search.fill('elena');
  await search.press('Enter');
  // A list of one pattern also demands that exactly one card is left.
  await expect(card).toHaveText([/^Genetics.*Elena Ríos Marín/]);

  await page.getByText(academicYear(-1)).click();
  await expect(card).toHaveText([/^Ecology.*Elena Ríos Marín/]);

  await page.getByRole('button', { name: /^Bachelor's Degree in Biology/ }).click();
  await page.getByText("Bachelor's Degree in Chemistry").click();
  // The word typed before is still applied after the change of degree, and nobody there matches
  // it.
  await expect(page.getByText(`${texts.directory_search_wrong} "elena"`)).toBeVisible();
  await search.fill('julio');
  await search.press('Enter');
  await expect(card).toHaveText([/^Chemistry.*Julio Farré Núñez/]);
});
