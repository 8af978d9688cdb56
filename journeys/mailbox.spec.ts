/*
 * Drives a browser through the mailbox by which people write to the university, once as a visitor
 * and once as a member. Both tests set faults by path before a step, such as an error or a slow
 * answer, and pass an empty list to get normal answers again. Meanwhile a listener collects the
 * posted bodies, which are compared at the end with what was typed. The locator helpers are lazy:
 * they find whatever is showing at the moment of use.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './support';

const TOPICS = '/cms1/mailboxsubject';
const RELEASES = '/cms1/mailboxcreatereleases';

/**
 * Playwright refuses to act on a locator that matches several elements, so copies of a text that
 * are in the page but hidden are left out.
 */
const visible = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true });
/**
 * Without exact, 'Name' would also match the label 'Surname', since labels are otherwise compared
 * by part and without regard to case.
 */
const field = (page: Page, name: string) => page.getByLabel(name, { exact: true }).filter({ visible: true });
const send = (page: Page) => visible(page, /^Send$/);
const topic = (page: Page, name: string) => page.getByTestId('TopicCard').filter({ hasText: name, visible: true });

/** The bodies of the messages that the page sends from now on. */
function sentMessages(page: Page) {
  // The array is handed out empty and grows as requests go out, so it has to be read after the
  // last send.
  const bodies: object[] = [];
  page.on('request', (request) => {
    // A request counts as soon as it leaves, so messages that are refused afterwards are in the
    // list too.
    if (request.method() === 'POST' && request.url().includes(RELEASES)) bodies.push(request.postDataJSON());
  });
  return bodies;
}

test.describe('a visitor', () => {
  test.use({ permissions: ['geolocation'], geolocation: { latitude: 41.64, longitude: 2.74 } });

  test('writes about the only topic, and nothing is lost until the message has arrived', async ({
    openAs,
    university,
  }) => {
    const page = await openAs('Alumni');
    const sent = sentMessages(page);
    await page.getByTestId('menuSection').filter({ hasText: 'Campus life' }).getByText('See all').click();
    const entry = (name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true });
    // A late answer opens the form over no other screen.
    await university.faults([{ path: TOPICS, kind: 'slow', ms: 800 }]);
    // Waiting begins before the click, as a request made in between would be missed.
    const request = page.waitForRequest((asked) => asked.url().includes(TOPICS));
    await entry('Mailbox').click();
    // The answer isn't awaited yet: the form has to be left while the 800 ms are still running.
    const answer = (await request).response();
    await page.goBack();
    // From here on the late answer has come in completely, so a form opened by it would get in the
    // way of the study rooms.
    await (await answer)?.finished();
    await entry('Study rooms').click();
    await expect(visible(page, 'Sala Central')).toBeVisible();
    await page.goBack();
    await university.faults([]);
    await entry('Mailbox').click();

    await field(page, 'Name').fill('Ana');
    await field(page, 'Surname').fill('del Río');
    await field(page, 'Email to which you want to be answered').fill('ana@mail.example');
    await field(page, 'Phone').fill('000000000');
    await visible(page, /^España$/).click();
    // The country sets the prefix: 000000000 is sent as '+351 000000000'.
    await page.getByTestId('ScreenModal').getByText('Portugal', { exact: true }).click();
    await visible(page, /^Admission$/).click();
    await visible(page, 'Add location').click();
    await visible(page, 'Remove location').click();
    await visible(page, 'Add location').click();
    await expect(visible(page, 'Remove location')).toBeVisible();
    const chooser = page.waitForEvent('filechooser');
    await page.getByRole('button', { name: 'Image gallery' }).filter({ visible: true }).click();
    // A screenshot gives real PNG bytes without a file on disk, and the same buffer is compared in
    // base64 at the end.
    const photo = await page.screenshot();
    await (await chooser).setFiles({ name: 'door.png', mimeType: 'image/png', buffer: photo });
    await expect(visible(page, 'door.png')).toBeVisible();
    await page.getByRole('checkbox').filter({ visible: true }).click();
    // The box is ticked, but the comment is still empty.
    await expect(send(page)).toHaveAttribute('aria-disabled', 'true');
    await field(page, 'Comment').fill('Is the old library open on Sundays?');

    await page.getByRole('link', { name: 'Privacy policy' }).press('Enter');
    await expect(visible(page, 'Your rights')).toBeVisible();
    await page.goBack();

    await university.faults([{ path: RELEASES, kind: 'error' }]);
    await send(page).click();
    await expect(visible(page, 'There was an error')).toBeVisible();
    await expect(field(page, 'Comment')).toHaveValue('Is the old library open on Sundays?');
    await university.faults([{ path: RELEASES, kind: 'slow', ms: 500 }]);
    // The second press falls into the 500 ms of the first. If it sent anything, there would be a
    // third body below.
    await send(page).dblclick();
    await expect(visible(page, /^We have your message/)).toBeVisible();
    // The list doesn't lead to the form again.
    await topic(page, 'Public enquiries').click();
    await expect(field(page, 'Comment')).toHaveValue('');

    // One click and one double click make two messages: the refused one and its repetition, with
    // the same content.
    const [failed, arrived, ...more] = sent;
    expect(more).toEqual([]);
    expect(arrived).toEqual(failed);
    expect(arrived).toEqual({
      tema: '80',
      tipo: '2',
      nombre: 'Ana',
      apellidos: 'del Río',
      email: 'ana@mail.example',
      telefono: '+351 000000000',
      comentario: 'Is the old library open on Sundays?',
      localizacion: { lat: 41.64, lng: 2.74 },
      imagen: { name: 'door.png', type: 'image/png', content: photo.toString('base64') },
      fecha: expect.stringMatching(/^\d{4}-\d\d-\d\d$/),
    });
    await page.getByRole('button', { name: 'back', exact: true }).filter({ visible: true }).click();
    await expect(page.getByTestId('menuSection').filter({ visible: true }).first()).toBeVisible();
  });
});

/**
 * Leaves the form filled in but unsent. The click toggles the box, so this needs a form in which
 * it isn't ticked yet.
 */
async function writeMessage(page: Page) {
  await field(page, 'Email to which you want to be answered').fill('laia@mail.example');
  await field(page, 'Phone').fill('000000000');
  await field(page, 'Comment').fill('More benches, please');
  await page.getByRole('checkbox').filter({ visible: true }).click();
}

test('a member chooses among many categories, and learns that a message without a confirmation has arrived', async ({
  openAs,
  university,
}) => {
  await university.faults([{ path: TOPICS, kind: 'error' }]);
  const page = await openAs('laia.serra');
  const sent = sentMessages(page);
  const mailbox = page.getByText('Communication mailbox');
  await mailbox.click();
  await expect(visible(page, /^This service is not available/)).toBeVisible();
  await university.faults([]);
  await page.getByRole('tab', { name: 'Home', exact: true }).click();
  await mailbox.click();

  await topic(page, 'Buildings and gardens').click();
  await writeMessage(page);
  // This topic wants a category besides, so a form that is otherwise complete can't be sent.
  await expect(send(page)).toHaveAttribute('aria-disabled', 'true');
  await visible(page, 'Select a category').click();
  await page.getByTestId('ScreenModal').getByText('Gardens', { exact: true }).click();
  await university.faults([{ path: RELEASES, kind: 'slow', ms: 1500 }]);
  await send(page).click();
  // The answer finds the person elsewhere, and leaves them there.
  await page.getByRole('tab', { name: 'Home', exact: true }).click();
  await expect(visible(page, /^Thank you. The maintenance team/)).toBeVisible();
  await expect(mailbox).toBeVisible();
  await page.goBack();
  await expect(topic(page, 'Ideas')).toBeVisible();

  await university.faults([]);
  await topic(page, 'Studies').click();
  await expect(page.getByTestId('tagGroup').filter({ visible: true }).getByRole('button')).toHaveText([
    'Classes',
    'Exams',
    'Paperwork',
  ]);
  await page.goBack();
  await topic(page, 'Ideas').click();
  await writeMessage(page);
  // Replaced by the resolve function once the request is held, so that the test and not a delay
  // decides when the failure comes.
  let fail = () => {};
  // Holds the first message about ideas and then refuses it. The rule is used up after one
  // request, so the next message gets an ordinary answer.
  await page.route(
    `**${RELEASES}?*`,
    async (route) => {
      await new Promise<void>((resolve) => {
        fail = resolve;
      });
      await route.fulfill({ status: 500 });
    },
    { times: 1 },
  );
  await send(page).click();
  await page.goBack();
  await topic(page, 'Ideas').click();
  await writeMessage(page);
  await field(page, 'Comment').fill('And more lamps');
  // The first message fails while a second one stands in the form, and the second must still go
  // out with its own text.
  fail();
  await expect(visible(page, 'There was an error')).toBeVisible();
  await send(page).click();
  await expect(visible(page, /^Done$/)).toBeVisible();
  // Whoever left the form before it failed finds the message as it was, also after another one.
  await topic(page, 'Ideas').click();
  await expect(field(page, 'Comment')).toHaveValue('More benches, please');
  await field(page, 'Comment').fill('More benches');
  await page.goBack();
  await topic(page, 'Ideas').click();
  await expect(field(page, 'Comment')).toHaveValue('More benches');
  await page.getByRole('checkbox').filter({ visible: true }).click();
  await send(page).click();
  await expect(visible(page, /^Done$/)).toBeVisible();
  await expect(topic(page, 'Ideas')).toBeVisible();
  // The second and fourth requests come from the same draft, before and after it was refused,
  // restored and edited. Properties that aren't named are ignored, but the number of requests has
  // to be four.
  expect(sent).toMatchObject([
    { tema: '81', tipo: '4', nombre: 'laia.serra' },
    { tema: '83', comentario: 'More benches, please' },
    { tema: '83', comentario: 'And more lamps' },
    { tema: '83', comentario: 'More benches', telefono: '+34 000000000' },
  ]);
});
