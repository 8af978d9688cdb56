/*
 * Runs the mailbox with a given session and given answers, and checks the topics read, the message
 * sent and how a sending ends. `openMailbox` prepares the store, then a test looks at the state or
 * at the recorded calls. The mailbox slice has no handler for a sending, so its end is followed
 * through `sendChange`.
 */
import { today } from '../../core/clock';
import { sendChange } from '../../core/store/changes';
import { UserTypes, userSlice } from '../../core/user/userSlice';
import { DevicePreferences } from '../../platform/preferences';
import { openFeatures } from '../../testing/openFeatures';
import { mailbox } from '.';
import { CommunicationMailboxActions } from './communicationMailboxSlice';

const TOPICS = '/cms1/mailboxsubject';
const RELEASES = '/cms1/mailboxcreatereleases';

/**
 * The user slice is opened too because the workflows read the roles and the guest flags from it. A
 * case names only the session fields that matter to it.
 */
const openMailbox = async (session: object, answers: Record<string, unknown>) => {
  const opened = await openFeatures([{ slices: [userSlice], bindings: [] }, mailbox], answers);
  opened.store.dispatch({ type: UserTypes.USER_SUCCESS, ...session });
  return opened;
};

// Topic 1 has two objects with a comma between them and loses its `weight`; the text of topic 2
// breaks off inside a name and can't be parsed.
test('a topic whose categories are missing or unreadable has none, and the others keep theirs', async () => {
  const { ask, answers, calls } = await openMailbox(
    { roles: ['STUDENT', 'RES'] },
    {
      [TOPICS]: [
        { id: 1, mailbox_categories: '{"tid": "7", "name": "Lights", "weight": 3}, {"tid": 8}' },
        { id: 2, mailbox_categories: '{"tid": "7", "na' },
        { id: 3, mailbox_categories: '' },
        { id: 4 },
      ],
    },
  );
  const load = async () => (await ask(CommunicationMailboxActions.topicsMailboxRequest())).communicationMailbox;
  expect((await load()).topicsMailbox).toEqual([
    { id: 1, mailbox_categories: [{ tid: '7', name: 'Lights' }, { tid: 8 }] },
    { id: 2, mailbox_categories: [] },
    { id: 3, mailbox_categories: [] },
    { id: 4, mailbox_categories: [] },
  ]);
  expect(calls[0]?.queryParams).toMatchObject({ roles_text: 'STUDENT, RES' });
  // An object instead of an array is a failure. The topics of the first load are gone as well,
  // since each request clears them.
  answers[TOPICS] = { message: 'Not now' };
  expect(await load()).toMatchObject({ topicsMailbox: null, loading: false, isServiceError: true });
});

const form = { tema: 1, nombre: 'Ana', email: 'ana@mail.example', comentario: 'Hello' };

// The form says Ana and the device says vera: a member's message takes the device's name, the
// other two keep the form's.
test.each([
  ['a member', {}, 'vera'],
  ['a guest', { isGuest: true }, 'Ana'],
  ['a visitor with a public profile', { isPublicAccess: true }, 'Ana'],
])('the message of %s bears the right name and the day of its sending', async (_who, session, nombre) => {
  await DevicePreferences.setItem('preferred_username', 'vera');
  const { ask, calls } = await openMailbox(session, { [RELEASES]: { status: '200' } });
  await ask(CommunicationMailboxActions.createReleaseMailboxRequest(form));
  expect(calls[0]?.body).toEqual({ ...form, nombre, fecha: today() });
});

// Only 200 is a success, so 201 is refused. A success tells the text sent along with the request,
// a refusal the answer's own message if it has one.
test.each([
  [{ status: 200 }, true, 'Thank you'],
  [{ status: 201 }, false, undefined],
  [{ status: 500, message: 'The mailbox is full' }, false, 'The mailbox is full'],
  ['<html>', false, undefined],
  [new Error('Network error'), false, undefined],
])('the answer %j ends the sending', async (answer, isSent, message) => {
  const { store } = await openMailbox({}, { [RELEASES]: answer });
  const request = CommunicationMailboxActions.createReleaseMailboxRequest(form, 'Thank you');
  const end = await new Promise((resolve) => {
    sendChange(store.dispatch, request, (told, hasSucceeded) => resolve([hasSucceeded, told]));
  });
  // Where no message is expected, it is enough that what is told has a text as its `type`.
  expect(end).toEqual([isSent, expect.objectContaining(message ? { message } : { type: expect.any(String) })]);
});
