/*
 * Drives the polls screens through answering, failed saves, leaving with unsaved answers and a
 * list of one poll. The helpers find a poll, a question or an option by its visible text, and
 * `save` and `choose` each wait for their modal to close before the next step. Failures are
 * switched on and off through `university.faults`, where an empty list ends them. Each test relies
 * on the order of its steps, because later checks read back what earlier ones stored or left
 * unsaved.
 */
import type { Page } from '@playwright/test';
import { expect, openEntry, test } from './support';

const ANSWERS = '/ac1/polls/pollsanswers';

const poll = (page: Page, name: string) => page.getByTestId('PollsTypeCard').filter({ hasText: name, visible: true });
const question = (page: Page, title: string) => page.getByTestId('PollsCard').filter({ hasText: title, visible: true });
/**
 * The title may be just a part of the question, but the option's name must match in full.
 */
const option = (page: Page, title: string, name: string) =>
  question(page, title).getByRole('radio', { name, exact: true });
const back = (page: Page) => page.getByRole('button', { name: 'back', exact: true }).filter({ visible: true }).click();

/**
 * Serves refusals and successes alike, since both come in the same modal with the same button.
 * Waiting until it is hidden keeps it from covering the next click.
 */
async function save(page: Page, outcome: string) {
  await page.getByText('Save', { exact: true }).click();
  await expect(page.getByTestId('ResponseModal').getByText(outcome)).toBeVisible();
  await page.getByText('Yes, continue').click();
  await expect(page.getByTestId('ResponseModal')).toBeHidden();
}

/**
 * Opens the choices by the question's `Answer...` prompt, so it needs a question that still shows
 * one.
 */
async function choose(page: Page, title: string, name: string) {
  await question(page, title).getByText('Answer...').first().click();
  await page.getByTestId('ScreenModal').getByText(name, { exact: true }).click();
  await expect(page.getByTestId('ScreenModal')).toBeHidden();
}

test('a student answers a poll, and finds the answers again', async ({ openAs, university }) => {
  const page = await openAs('laia.serra');
  await openEntry(page, 'Academic', 'Surveys');
  await expect(poll(page, 'Degree')).toContainText('You still have this poll pending');
  await poll(page, 'Degree').click();
  await option(page, 'what I expected', 'I rather agree').click();
  // The first save is refused because mandatory questions are open. Nothing is chosen again
  // afterwards, so the option picked before has to survive the refusal.
  await save(page, 'To save your survey you must answer mandatory questions');
  await choose(page, 'How often', 'Once a week');
  await choose(page, 'Where do you live', 'Cala Fonda');
  // Only the path of the answers fails; the poll itself stays usable and the same choices are sent
  // again once the fault is gone.
  await university.faults([{ path: ANSWERS, kind: 'error' }]);
  await save(page, 'Update data error');
  await university.faults([]);
  await save(page, 'Your answers have been saved successfully');
  // Saving works with optional questions left open, and the poll then says so.
  await expect(page.getByText('Some questions are missing').filter({ visible: true })).toBeVisible();
  await back(page);

  // The stored answers can't be read, and the next save keeps them.
  await expect(poll(page, 'Degree')).toContainText('Some questions are missing');
  // Set before the poll is opened, so that reading the stored answers is what fails. It is lifted
  // before the save.
  await university.faults([{ path: ANSWERS, kind: 'error' }]);
  await poll(page, 'Degree').click();
  await option(page, 'what I expected', 'I agree').click();
  await university.faults([]);
  await save(page, 'Your answers have been saved successfully');
  // Neither answer was chosen in this visit, so both can only come from what was stored earlier.
  await expect(question(page, 'How often')).toContainText('Once a week');
  await expect(question(page, 'Where do you live')).toContainText('Cala Fonda');
  // Choosing the same option a second time takes it away, as the check after reopening the poll
  // shows.
  await choose(page, 'Where do you live', 'Cala Fonda');
  await save(page, 'Your answers have been saved successfully');
  await back(page);
  await poll(page, 'Degree').click();
  await expect(option(page, 'what I expected', 'I agree')).toBeChecked();
  await expect(question(page, 'Where do you live')).not.toContainText('Cala Fonda');
  await back(page);

  // A poll that can't be changed any more still shows its answer, but with the other options
  // disabled and no way to save.
  await poll(page, 'Campus canteens').click();
  await expect(option(page, 'The menu', 'I rather disagree')).toBeChecked();
  await expect(option(page, 'The menu', 'I agree')).toBeDisabled();
  await expect(page.getByText('Save', { exact: true })).toBeHidden();
});

test('nobody leaves a poll without a question about answers that are not saved', async ({ openAs }) => {
  const page = await openAs('laia.serra');
  await openEntry(page, 'Academic', 'Surveys');
  await poll(page, 'Library').click();
  await expect(option(page, 'open long enough', 'I agree')).toBeChecked();
  // Nothing was changed, so this step back leads straight to the list, without the question.
  await back(page);
  await poll(page, 'Library').click();
  await option(page, 'open long enough', 'I disagree').click();
  // A locator is looked up anew at each use, so it can be made before the question is on the
  // screen.
  const asked = page.getByText('Do you want to continue with the survey?');
  await back(page);
  await expect(asked).toBeVisible();
  await page.getByText('Yes, continue').click();
  await expect(asked).toBeHidden();

  // Switching tabs isn't leaving: the poll goes out of sight without a question and keeps the
  // unsaved choice for the way back.
  await page.getByRole('tab', { name: 'Home', exact: true }).click();
  await expect(question(page, 'open long enough')).toBeHidden();
  await page.goBack();
  await expect(option(page, 'open long enough', 'I disagree')).toBeChecked();
  // The menu opens it anew, with what was chosen.
  await openEntry(page, 'Academic', 'Surveys');
  await poll(page, 'Library').click();
  await expect(option(page, 'open long enough', 'I disagree')).toBeChecked();
  // The browser's own step back has to ask just as the button on the screen does.
  await page.goBack();
  await expect(asked).toBeVisible();
  await page.getByText('No, exit without saving').click();
  await poll(page, 'Library').click();
  await expect(option(page, 'open long enough', 'I agree')).toBeChecked();
});

test('a single poll opens by itself, and one gets back past the list', async ({ openAs, university }) => {
  const page = await openAs('joana.mas');
  // With the list failing there is no poll to open, so the failure has to show in its place.
  await university.faults([{ path: '/ac1/polls/pollslist', kind: 'error' }]);
  await openEntry(page, 'Academic', 'Surveys');
  await expect(page.getByText('Ooops!')).toBeVisible();
  await university.faults([]);
  await back(page);
  await page.getByRole('button', { name: 'Surveys', exact: true }).click();
  await expect(question(page, 'what I expected')).toBeVisible();
  // Goes past the list to where `Surveys` can be pressed again; stopping at the list would make
  // the click below fail.
  await back(page);

  // Choices that could not be had come later, and take nothing from what was chosen meanwhile.
  await university.faults([{ path: '/ac1/polls/pollsquestionvalue', kind: 'error' }]);
  await page.getByRole('button', { name: 'Surveys', exact: true }).click();
  // The failure stays within the one question whose choices are missing, and the others can still
  // be answered.
  await expect(question(page, 'Where do you live')).toContainText('This service is not available');
  await option(page, 'what I expected', 'I agree').click();
  await university.faults([]);
  await save(page, 'To save your survey you must answer mandatory questions');
  await choose(page, 'Where do you live', 'Cala Fonda');
  await expect(option(page, 'what I expected', 'I agree')).toBeChecked();
  await back(page);
  await page.getByText('No, exit without saving').click();
  await expect(page.getByRole('button', { name: 'Surveys', exact: true })).toBeVisible();
});
