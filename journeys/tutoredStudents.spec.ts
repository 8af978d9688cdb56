/*
 * Plays a tutor who finds students, writes observations on them and signs out. The first test
 * counts photo requests and the photos kept in the browser. The others are about text that must
 * not get lost: drafts, refused saves and saves whose answer never arrives. For these,
 * `holdChanges` keeps each change waiting until the test calls `answer`, so the test decides what
 * the tutor does in between.
 */
import type { Page } from '@playwright/test';
import { expect, holdChanges, openEntry, test } from './support';

/** How many photos the browser holds for the app. */
const countKeptPhotos = (page: Page) =>
  page.evaluate(
    () =>
      new Promise<number>((resolve) => {
        // Without a version number the database is opened as the app left it. It must already have
        // its "texts" store, since none is created here.
        const opening = indexedDB.open('campus-app');
        opening.onsuccess = () => {
          const texts = opening.result.transaction('texts').objectStore('texts');
          // Takes in each key that starts with "photos/": "photos/12" counts, while "photos0"
          // sorts after the upper bound and doesn't.
          const counting = texts.count(IDBKeyRange.bound('photos/', 'photos/\uffff'));
          counting.onsuccess = () => resolve(counting.result);
        };
      }),
  );

test('a tutor finds a student by status and name, without a second call for any photo', async ({
  openAs,
  university,
  context,
}) => {
  const page = await openAs('elena.rios');
  const students = page.getByTestId('TutorCard').filter({ visible: true });
  const countCalls = async (path: string) => (await university.calls()).filter((call) => call.path === path).length;
  const photosAsked = () => countCalls('/ac/utilities/downloadphoto');

  await openEntry(page, 'Academic', 'Tutored students');
  await page.getByTestId('ProgramCard').filter({ hasText: 'Academic support' }).click();
  // Photos are asked for one by one, so the count is polled until it reaches 8. The same number is
  // checked again after filtering, searching and coming back.
  await expect.poll(photosAsked).toBe(8);
  await page.getByText('Blocked (2)').click();
  // A list of patterns demands exactly as many cards, in this order.
  await expect(students).toHaveText([/Pol Riba Font/, /Inés Arce Robles/]);
  const search = page.getByPlaceholder('Search by name').filter({ visible: true });
  await search.fill('arce');
  await search.press('Enter');
  await expect(students).toHaveText([/Inés Arce Robles/]);

  // What was chosen is there after a look at the student, also when the connection was lost meanwhile.
  await students.click();
  await expect(page.getByTestId('StudentDetailTopContent')).toContainText('Inés Arce Robles');
  await context.setOffline(true);
  await page.getByText('View from other tutors').click();
  await expect(page.getByText(/^You are offline/).filter({ visible: true })).toBeVisible();
  // No click follows: the page has to load the observations by itself once the connection is back.
  await context.setOffline(false);
  await expect(page.getByText('The other tutors have not created any observations')).toBeVisible();
  await page.goBack();
  // One card means that both the status and the search text were kept.
  await expect(students).toHaveText([/Inés Arce Robles/]);

  // Choosing another status asks for the list again, and that request is the one to fail.
  await university.faults([{ path: '/ac1/mentoringtutor/studenttutor', kind: 'error' }]);
  await page.getByText('All (7)').click();
  await expect(page.getByText(/^This service is not available/)).toBeVisible();
  // Checked once and not polled, because the number must not have grown. One of the 8 was refused,
  // which leaves 7 to be kept.
  expect(await photosAsked()).toBe(8);

  // All but the refused one, until the tutor signs out.
  await expect.poll(() => countKeptPhotos(page)).toBe(7);
  await page.getByRole('tab', { name: 'Services', exact: true }).click();
  await page.getByRole('button', { name: 'settings', exact: true }).click();
  await page.getByRole('button', { name: 'Log out', exact: true }).click();
  await expect(page.getByText('Choose your access method')).toBeVisible();
  // Polled, as the photos may still be on their way out when the sign-in screen appears.
  await expect.poll(() => countKeptPhotos(page)).toBe(0);
});

test('a tutor keeps observations on a student, and loses no text to a failed save', async ({ openAs, university }) => {
  const page = await openAs('elena.rios');
  const observation = (subject: string) =>
    page.getByTestId('ObservationsCard').filter({ hasText: subject, visible: true });
  const students = page.getByTestId('TutorCard').filter({ visible: true });
  const form = page.getByTestId('EditObservationModal');
  const title = form.getByLabel('*Title');
  const save = form.getByRole('button', { name: 'Save' });

  await openEntry(page, 'Academic', 'Tutored students');
  await page.getByTestId('ProgramCard').first().click();
  await students.filter({ hasText: 'Pol Riba' }).click();
  await page.getByRole('button', { name: 'Add observation' }).click();
  await title.fill('First talk');
  // A title alone isn't enough to save: the description is still empty.
  await expect(save).toBeDisabled();
  // Fast, and without a mouse.
  await page.keyboard.press('Tab');
  // Keys go to whatever has the focus, so this also checks the order: Tab leads from the title to
  // the description, and the next Tab to the switch that the space bar turns on.
  await page.keyboard.type('Wants to change groups.');
  await page.keyboard.press('Tab');
  await page.keyboard.press(' ');
  await expect(form).toContainText('Until the file is active');
  await university.faults([{ path: '/ac1/mentoringtutor/studentobservations', kind: 'error' }]);
  await save.click();
  await expect(page.getByText('There was an error')).toBeVisible();
  await university.faults([]);

  // The text also waits while one looks at somebody else, or at the same student in another programme.
  const lookAt = async (student: string) => {
    await students.filter({ hasText: student }).click();
    await page.getByRole('button', { name: 'Add observation' }).click();
    await expect(title).toHaveValue('');
    await page.keyboard.press('Escape');
    // The form must be gone first, so that the step back is taken from the student's page.
    await expect(form).toBeHidden();
    await page.goBack();
  };
  await page.goBack();
  // Anna shares the programme with Pol Riba, and the last programme has Pol Riba again. A draft
  // kept by programme alone would show up at the first, one kept by student alone at the second.
  await lookAt('Anna Molins');
  await page.goBack();
  await page.getByTestId('ProgramCard').last().click();
  await lookAt('Pol Riba');
  await page.goBack();
  await page.getByTestId('ProgramCard').first().click();
  await students.filter({ hasText: 'Pol Riba' }).click();
  await page.getByRole('button', { name: 'Add observation' }).click();
  // Back at the same student in the same programme, the text of the failed save is waiting.
  await expect(title).toHaveValue('First talk');
  await save.click();
  await expect(observation('First talk')).toContainText('Visible');
  await expect(observation('First talk')).toContainText('Wants to change groups.');

  await observation('First talk').click();
  await page.getByRole('button', { name: 'Edit' }).click();
  await title.fill('Second talk');
  // Turns off what the space bar had turned on, so "Visible" becomes "Hidden".
  await form.getByRole('switch').click();
  await save.click();
  await expect(observation('Second talk')).toContainText('Hidden');
  await page.goBack();
  // The number and its word are joined without a space. The count in the list has to follow what
  // was saved on the student's page.
  await expect(students.filter({ hasText: 'Pol Riba' })).toContainText('1Observation');
  await students.filter({ hasText: 'Pol Riba' }).click();
  await observation('Second talk').click();
  await page.getByRole('button', { name: 'Delete' }).click();
  await expect(page.getByText('You have not created any observations yet')).toBeVisible();
  await page.goBack();

  await page.getByText('Active (4)').click();
  await students.filter({ hasText: 'Laia Serra' }).click();
  await page.getByText('View from other tutors').click();
  // Exactly these two tutors, in this order.
  await expect(page.getByTestId('TutorObservationsHeader')).toHaveText([/Marina Soto/, /Bruno Vega/]);
  await observation('Work on the boat').click();
  await expect(page.getByTestId('ObservationModal')).toContainText('Very good with the samples');
  // What a colleague wrote can be read but not deleted. The text was awaited before, so the button
  // isn't missing just because the dialog is still opening.
  await expect(page.getByRole('button', { name: 'Delete' })).toBeHidden();
});

test('what is written while an observation is being saved stays, and so does the observation when it is refused', async ({
  openAs,
}) => {
  const page = await openAs('elena.rios');
  const form = page.getByTestId('EditObservationModal');
  const title = form.getByLabel('*Title');
  const write = async (subject: string) => {
    await title.fill(subject);
    await form.getByLabel('*Description...').fill('Went well.');
  };
  const save = () => form.getByRole('button', { name: 'Save' }).click();
  const close = async () => {
    await page.keyboard.press('Escape');
    await expect(form).toBeHidden();
  };
  // `text` is what the form must open with: an empty string for a fresh one, or the draft that
  // should be waiting.
  const add = async (text: string) => {
    await page.getByRole('button', { name: /^Add/ }).click();
    await expect(title).toHaveValue(text);
  };
  // `subject` is the title on the card and `text` the one in the form. They differ when a change
  // is still unsaved or unanswered.
  const edit = async (subject: string, text: string) => {
    await page.getByTestId('ObservationsCard').filter({ hasText: subject }).click();
    await page.getByRole('button', { name: 'Edit' }).click();
    await expect(title).toHaveValue(text);
  };
  await openEntry(page, 'Academic', 'Tutored students');
  await page.getByTestId('ProgramCard').first().click();
  await page.getByTestId('TutorCard').filter({ hasText: 'Pol Riba', visible: true }).click();
  // Held changes are answered oldest first. `answer()` lets one through, an object is given as the
  // reply in its place, and "lost" stores the change but drops the reply.
  const answer = await holdChanges(page, '/ac1/mentoringtutor/studentobservations');

  await add('');
  await write('First talk');
  await save();
  // The first save is still unanswered, yet the form is free for the next observation.
  await add('');
  await write('Second talk');
  await close();
  await answer({ status: 400, json: { errors: [{ title: 'Too long' }] } });
  await expect(page.getByText('Too long')).toBeVisible();
  // Two texts are waiting now, the refused first and the unsaved second. The newer draft is
  // offered first, and the refused one turns up once the second is saved.
  await add('Second talk');
  await save();
  await answer();
  await expect(page.getByTestId('ObservationsCard')).toContainText('Second talk');
  await add('First talk');
  await close();

  await edit('Second talk', 'Second talk');
  await title.fill('Third talk');
  await save();
  // The card still has the old title because the save is unanswered, but the form already opens
  // with the new text.
  await edit('Second talk', 'Third talk');
  await title.fill('Fourth talk');
  await close();
  await answer();
  // "Third talk" has been stored meanwhile, and the title typed after that save is still in the
  // form.
  await edit('Third talk', 'Fourth talk');
  await close();

  // Stored, but the answer is lost: nobody is led to save it again, also who has tried before the list has it.
  await add('First talk');
  let showList = () => {};
  // The function given to a Promise runs at once, so `showList` is the real one before anything
  // can call it. Once called, later list requests pass without waiting.
  const isShown = new Promise<void>((resolve) => {
    showList = resolve;
  });
  await page.route('**/ac1/mentoringtutor/studentobservations?*', async (route) => {
    // Just the reading of the list waits here. Saves go on to the handler set up by `holdChanges`,
    // which fallback hands them to.
    if (route.request().method() === 'GET') await isShown;
    await route.fallback();
  });
  await save();
  await answer('lost');
  await expect(page.getByText('There was an error')).toBeVisible();
  // The list, which would show that the text was stored, is still held back, so the form keeps
  // offering it.
  await add('First talk');
  await save();
  await answer({ status: 400, json: { errors: [{ title: 'Too early' }] } });
  await expect(page.getByText('Too early')).toBeVisible();
  await add('First talk');
  showList();
  // The form is open while the list arrives, and has to empty itself when the stored observation
  // appears there.
  await expect(title).toHaveValue('');
  // Another talk may be told in the same words.
  await write('First talk');
  await save();
  await answer({ status: 400, json: { errors: [{ title: 'Too late' }] } });
  await expect(page.getByText('Too late')).toBeVisible();
  // The list already has an observation with these words, but this one was written later and
  // refused, so it must come back.
  await add('First talk');

  // What is stored doesn't come back when it is deleted, nor does it hide what was refused.
  await save();
  await add('');
  await write('Fifth talk');
  await save();
  // Goes to "First talk", the older of the two held saves. The "lost" that follows goes to "Fifth
  // talk", which is therefore stored.
  await answer({ status: 400, json: { errors: [{ title: 'Too short' }] } });
  await answer('lost');
  await page.getByTestId('ObservationsCard').filter({ hasText: 'Fifth talk' }).click();
  await page.getByRole('button', { name: 'Delete' }).click();
  // The deletion is a held change too, and takes effect when it is let through.
  await answer();
  await expect(page.getByTestId('ObservationsCard').filter({ hasText: 'Fifth talk' })).toBeHidden();
  // The refused text is offered, and not the one that was stored and then deleted.
  await add('First talk');
});

test('the outcome of a save leaves the keyboard to whoever types something else by then', async ({ openAs }) => {
  const page = await openAs('elena.rios');
  const form = page.getByTestId('EditObservationModal');
  const title = form.getByLabel('*Title');
  const toast = page.getByTestId('toastConfig');
  const save = async (subject: string) => {
    await title.fill(subject);
    await form.getByLabel('*Description...').fill('Went well.');
    await form.getByRole('button', { name: 'Save' }).click();
    // Waiting for the form to go keeps the next step from typing into the old one.
    await expect(form).toBeHidden();
  };
  await openEntry(page, 'Academic', 'Tutored students');
  await page.getByTestId('ProgramCard').first().click();
  await page.getByTestId('TutorCard').filter({ hasText: 'Pol Riba', visible: true }).click();
  const answer = await holdChanges(page, '/ac1/mentoringtutor/studentobservations');
  const add = page.getByRole('button', { name: /^Add/ });

  await add.click();
  await save('First talk');
  await add.click();
  // The title of the second form gets the focus before the first save is answered, so a message
  // that took the focus would show up below.
  await title.click();
  await answer();
  await expect(toast).toContainText('First talk');
  await expect(title).toBeFocused();

  await save('Second talk');
  // The second save is answered while another screen is open, where the search box has the focus.
  await page.goBack();
  const search = page.getByPlaceholder('Search by name').filter({ visible: true });
  await search.click();
  await answer();
  await expect(toast).toContainText('Second talk');
  await expect(search).toBeFocused();
  // The keyboard of a phone covers the foot of the screen.
  expect((await toast.boundingBox())?.y).toBeLessThan(200);
});
