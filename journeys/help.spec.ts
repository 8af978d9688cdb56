/*
 * Browser tests of the help for signed-in people and for visitors. The first goes through the list
 * of questions with failing categories, failing pages, search words and no connection, opening the
 * help anew between most stages. The second fills in the contact form, leaves it for a linked page
 * and returns, then takes apart the mail address that the app hands to `openLink`.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './support';

const visible = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true });
const question = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });
const field = (page: Page, name: string) => page.getByLabel(name, { exact: true }).filter({ visible: true });

/**
 * Goes through the Services tab, so it works from wherever the test stands. The pattern matches
 * the whole text, as a plain string would also find longer ones that contain "help".
 */
async function openHelp(page: Page) {
  await page.getByRole('tab', { name: 'Services', exact: true }).click();
  await visible(page, /^Help$/).click();
}

/**
 * The wheel acts on what lies under the pointer, hence the hover. One turn may only reach the end
 * of the rows loaded so far, so turning and looking are repeated, with 300 ms for each look.
 */
async function scrollTo(page: Page, name: string) {
  await page.getByTestId('flatList').filter({ visible: true }).hover();
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    await expect(question(page, name)).toBeVisible({ timeout: 300 });
  }).toPass();
}

test('questions are there without their categories, and are found by category and by words', async ({
  openAs,
  context,
  university,
}) => {
  await university.faults([{ path: '/cms/faqc', kind: 'error' }]);
  const page = await openAs('laia.serra');
  await openHelp(page);
  await scrollTo(page, 'Is camping allowed by the river?');
  await expect(visible(page, 'ayuda@montealba.example')).toHaveCount(0);

  // The slash at the end keeps the address of the categories out of this fault: they load now,
  // while the questions fail.
  await university.faults([{ path: '/cms/faq/', kind: 'garbage' }]);
  await openHelp(page);
  await visible(page, 'Campus life').last().click();
  // Another list may tell the same of a later page, in a toast.
  await expect(page.getByTestId('flatList').getByText(/^This service is not available/)).toBeVisible();
  await university.faults([]);
  await openHelp(page);
  await visible(page, 'Card and access').click();
  await expect(question(page, 'Can I change my group?')).toBeHidden();
  await question(page, 'Which doors does my card open?').click();
  await expect(visible(page, /^Those of the libraries/)).toBeVisible();
  await question(page, 'I have lost my card. What now?').click();
  // Opening the second question has closed the first: one answer is open at a time.
  await expect(visible(page, /^Those of the libraries/)).toBeHidden();
  await expect(visible(page, /^Block it on the/)).toBeVisible();

  // A second press takes the category off again, so the search below covers the questions of the
  // others too.
  await visible(page, 'Card and access').click();
  await page.getByPlaceholder('Advanced search').filter({ visible: true }).fill('gróup');
  await expect(question(page, 'I have lost my card. What now?')).toBeHidden();
  await expect(question(page, 'Can I change my group?')).toHaveAttribute('aria-expanded', 'false');
  await expect(visible(page, 'Contact e-mail address: ayuda@montealba.example')).toBeVisible();

  await context.setOffline(true);
  await openHelp(page);
  // These questions were loaded before and are shown without a connection. The category chosen
  // next has not been asked for yet, so it reports being offline, and fills by itself once the
  // connection is back.
  await expect(question(page, 'Can I change my group?')).toBeVisible();
  await visible(page, 'Studies').click();
  await expect(visible(page, /^You are offline/)).toBeVisible();
  await context.setOffline(false);
  await expect(question(page, 'Can I change my group?')).toBeVisible();
});

test('a visitor asks for help, and nothing they write is lost', async ({ openAs, university }) => {
  await university.faults([{ path: '/cms1/contactroles', kind: 'error' }]);
  const page = await openAs('Alumni');
  const help = visible(page, /^Can we help you\?$/);
  await help.click();
  await expect(visible(page, /^This service is not available/)).toBeVisible();
  await page.getByRole('button', { name: 'back', exact: true }).filter({ visible: true }).click();
  await university.faults([]);
  // Coming back to the form asks for its data again, now without the fault.
  await help.click();

  // Holds characters with a meaning inside a mail address. Left unencoded, "#" would cut the text
  // off and "&cc=" would add a recipient.
  const message = 'Is it 100% free?\nA < B & C #1 &cc=everybody@mail.example';
  const send = page.getByText('Send', { exact: true });
  await field(page, '*Name').fill('Ana & Co');
  await field(page, '*Surname').fill('del Río');
  await field(page, '*Phone').fill('000000000');
  await page.getByPlaceholder('Write your question here...').fill(message);
  await page.getByRole('checkbox').click();
  await field(page, '*Email').fill('ana@mail');
  await expect(visible(page, 'Enter a valid email address')).toBeVisible();
  // The box is ticked and the other fields are filled, so what holds the form back is the address
  // "ana@mail", whose domain has no dot.
  await expect(send).toHaveAttribute('aria-disabled', 'true');
  await field(page, '*Email').fill('ana@mail.example');
  await expect(visible(page, 'Enter a valid email address')).toBeHidden();

  await visible(page, /^España$/).click();
  await page.getByTestId('ScreenModal').getByText('Portugal', { exact: true }).click();
  await expect(field(page, 'Prefix')).toHaveValue('+351');

  await page.getByRole('link', { name: 'link' }).press('Enter');
  await expect(visible(page, 'Your rights')).toBeVisible();
  await page.goBack();
  // The linked page was opened from a half-finished form; the step back must bring back the text
  // with its line break.
  await expect(page.getByPlaceholder('Write your question here...')).toHaveValue(message);
  await send.click();

  const links = await page.evaluate(() =>
    qumoCalls.filter(({ name }) => name === 'openLink').map(({ args }) => args[0]),
  );
  const mail = new URL(String(links[0]));
  expect(mail.pathname).toBe('alumni@montealba.example');
  expect([...mail.searchParams.keys()]).toEqual(['subject', 'body']);
  // Mail wants CRLF between lines, also where the message has a bare line feed. Split there, the
  // body gives four fields, an empty line and the two lines of the message. The phone is the
  // prefix +351 followed by the nine digits.
  expect(mail.searchParams.get('body')?.split('\r\n')).toEqual([
    'Name: Ana & Co',
    'Surname: del Río',
    'Email: ana@mail.example',
    'Phone: +351000000000',
    '',
    ...message.split('\n'),
  ]);
});
