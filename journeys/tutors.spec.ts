/*
 * Reads, as a student, what present and former tutors have written. Each level of the way
 * (programmes, tutors, observations) is opened and left again with `back`, so the number of steps
 * back must match the depth. On the way the test tells a failed request from an empty result.
 */
import { expect, openEntry, test } from './support';

test('a student reads what the tutors have written, also the former ones', async ({ openAs, university, context }) => {
  const page = await openAs('laia.serra');
  const shown = (testId: string, text: string) => page.getByTestId(testId).filter({ hasText: text, visible: true });
  const observation = (subject: string) => shown('ObservationsCard', subject);
  const back = () => page.goBack();
  const failure = page.getByText(/^This service is not available/).filter({ visible: true });
  const nothing = page.getByText('No data found').filter({ visible: true });

  await university.faults([{ path: '/ac1/mentoring/studentprograms', kind: 'error' }]);
  await openEntry(page, 'Academic', 'Tutors');
  await expect(failure).toBeVisible();
  await university.faults([]);
  // The fault is already cleared. Losing and regaining the connection makes the failed page ask
  // again, without a click.
  await context.setOffline(true);
  await expect(page.getByText(/^You are offline/).filter({ visible: true })).toBeVisible();
  await context.setOffline(false);

  // The one whom the student has now.
  const elena = shown('TutorCard', 'Elena Ríos Marín');
  await expect(elena.getByTestId('CirclePhoto')).toBeVisible();
  await university.faults([{ path: '/ac1/mentoring/studentobservation', kind: 'error' }]);
  await elena.click();
  await expect(failure).toBeVisible();
  await university.faults([]);

  await page.getByText('See all your tutors').click();
  await shown('TutorCard', 'Bruno Vega').click();
  await expect(nothing).toBeVisible();
  await back();
  await expect(shown('TutorCard', 'Bruno Vega')).toBeVisible();
  await back();
  // This page had failed when it was opened, and must have its observations by the time the
  // student comes back to it.
  await expect(observation('Meeting in November')).toBeVisible();
  await back();

  // A programme that has lost its tutor, and one that never had any.
  const previous = page.getByText('View previous tutors').filter({ visible: true });
  await previous.first().click();
  await shown('TutorCard', 'Marina Soto').click();
  await observation('Farewell').click();
  await expect(page.getByTestId('ObservationModal')).toContainText('take samples close to home');
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('ObservationModal')).toBeHidden();
  await back();
  await back();
  // nth counts from zero, so this is the second such link in sight.
  await previous.nth(1).click();
  await expect(nothing).toBeVisible();
  // Having no tutors is an empty result and must not look like a failure.
  await expect(failure).toBeHidden();
});
