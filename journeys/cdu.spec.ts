/*
 * Checks that two services are launched with the right arguments once their token request
 * succeeds, and that the token stays out of the recorded calls and the stored texts. Both go
 * through the same loop: a failing request that must launch nothing, then a working one that must
 * launch once. The page's `qumoCalls` collects calls across both rounds, and `recorded` picks
 * those of one name.
 */
import type { Page } from '@playwright/test';
import { expect, openEntry, storedTexts, test } from './support';

const failure = (page: Page) => page.getByText(/^This service is not available/).filter({ visible: true });

test('a teacher opens the digital card and the attendance once their tokens come, which nothing keeps', async ({
  openAs,
  university,
}) => {
  const page = await openAs('elena.rios');
  const parts = [
    ['Campus life', 'CDU card', '/general/cdu/usertoken', 'vendorCard'],
    ['Academic', 'Attendance control', '/general/utilities/identitytoken', 'launchAttendance'],
  ] as const;
  for (const [area, title, path, name] of parts) {
    const recorded = () =>
      page.evaluate((called) => qumoCalls.filter((call) => call.name === called).map(({ args }) => args[0]), name);
    await university.faults([{ path, kind: 'error' }]);
    await openEntry(page, area, title);
    await expect(failure(page)).toBeVisible();
    expect(await recorded()).toEqual([]);
    await page.getByRole('button', { name: 'back', exact: true }).filter({ visible: true }).click();
    await expect(failure(page)).toHaveCount(0);

    await university.faults([]);
    await page.getByRole('button', { name: title, exact: true }).filter({ visible: true }).click();
    // Polled because the launch follows an asynchronous request. The array has one element, so a
    // second launch would fail.
    await expect.poll(recorded).toEqual([
      expect.objectContaining({
        userId: '1004##elena.rios##_',
        urlBackend: expect.stringMatching(/^http.*\/media\/page\//),
      }),
    ]);
    // A browser has none of the vendor's parts.
    await expect(failure(page)).toBeVisible();
    await page.getByRole('button', { name: 'back', exact: true }).filter({ visible: true }).click();
  }
  expect(await page.evaluate(() => JSON.stringify(qumoCalls))).not.toContain('vendor-token');
  expect(await storedTexts(page)).not.toContain('vendor-token');
});
