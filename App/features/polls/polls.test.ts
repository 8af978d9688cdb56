/*
 * Runs the polls feature against canned replies and checks what ends up in the store and what is
 * posted. The replies are a record by path, and the tests swap its entries between requests to
 * play a changed or failing back end. ask gives the state after a request, save resolves with the
 * outcome of a save, and saved lists the posted bodies in order.
 */
import { sendChange } from '../../core/store/changes';
import { openFeatures } from '../../testing/openFeatures';
import { polls } from '.';
import type { PollAnswers } from './PollsApi';
import PollsActions from './pollsSlice';

const LIST = '/ac1/polls/pollslist';
const STRUCTURE = '/ac1/polls/pollsstructure';
const CHOICES = '/ac1/polls/pollsquestionvalue';
const ANSWERS = '/ac1/polls/pollsanswers';

const YES = [{ text: 'Yes', value: 1 }];
/**
 * The middle page has no questions and question b has no choices, so this covers both the skipping
 * of empty pages and the extra call for choices.
 */
const structure = {
  estructura: { pages: [{ questions: [{ name: 'a', choices: YES }] }, {}, { questions: [{ name: 'b' }] }] },
};

const down = new Error('down');
const { pollTypesRequest, pollsRequest, saveRequest, chooseAnswer } = PollsActions;

async function openPolls(answers: Record<string, unknown>) {
  const app = await openFeatures([polls], answers);
  return {
    ...app,
    // Resolves on a failure too, so that a test can await either outcome and compare it.
    save: (id: number, changes: PollAnswers) =>
      new Promise((resolve) => {
        sendChange(app.store.dispatch, saveRequest(id, changes), (answer) => resolve(answer));
      }),
    saved: () => app.calls.filter(({ method }) => method === 'post').map(({ body }) => body),
  };
}

test('the list has the polls that exist, and is null when it cannot be had', async () => {
  const { ask, answers } = await openPolls({ [LIST]: [{ codigo_encuesta: 1, existe: 'S' }, { codigo_encuesta: 2 }] });
  expect((await ask(pollTypesRequest())).polls.pollTypes).toEqual([{ codigo_encuesta: 1, existe: 'S' }]);
  // An object in place of the list counts as a failure, and the list from before is cleared.
  answers[LIST] = { items: [] };
  expect((await ask(pollTypesRequest())).polls).toMatchObject({ pollTypes: null, loading: false });
});

test('a poll has the questions of all pages, with what can be had of choices and answers', async () => {
  const { ask, answers } = await openPolls({
    [STRUCTURE]: structure,
    [CHOICES]: { items: [{ codigo: 7, descripcion: 'Seven' }] },
    [ANSWERS]: { b: '7', gone: 2 },
  });
  // The stored '7' stays a text beside the choice with the number 7. The answer named gone fits no
  // question but is kept, because a save has to send it back.
  expect((await ask(pollsRequest(1))).polls).toMatchObject({
    polls: [
      { name: 'a', choices: YES },
      { name: 'b', choices: [{ text: 'Seven', value: 7 }], answer: '7' },
    ],
    answers: { b: '7', gone: 2 },
    loadingPoll: false,
  });
  // Question a brings its own choices and needs no call, so only b ends up with null.
  Object.assign(answers, { [CHOICES]: down, [ANSWERS]: down });
  expect((await ask(pollsRequest(2))).polls).toMatchObject({
    polls: [{ choices: YES }, { name: 'b', choices: null }],
    answers: null,
  });
  answers[STRUCTURE] = '<html>';
  expect((await ask(pollsRequest(3))).polls).toMatchObject({ polls: null, loadingPoll: false });
});

test('a saved poll stays as it was saved while it cannot be had anew', async () => {
  const { ask, answers, save } = await openPolls({
    [LIST]: [],
    [STRUCTURE]: structure,
    [CHOICES]: { items: [] },
    [ANSWERS]: { a: 1, b: 7 },
  });
  await ask(pollsRequest(1));
  await save(1, { a: 2 });
  // The save lays { a: 2 } over { a: 1, b: 7 }, hence 2 and 7.
  const saved = [{ answer: 2 }, { answer: 7 }];
  answers[ANSWERS] = down;
  expect((await ask(pollsRequest(1))).polls).toMatchObject({ polls: saved, answers: null });
  answers[STRUCTURE] = down;
  expect((await ask(pollsRequest(1))).polls).toMatchObject({ polls: saved, answers: null, loadingPoll: false });
  // Another code clears the questions at the request, and the failure puts none back.
  expect((await ask(pollsRequest(2))).polls.polls).toBeNull();
});

test('a save never loses an answer that was stored before', async () => {
  const { ask, answers, save, saved } = await openPolls({
    [LIST]: [],
    [STRUCTURE]: structure,
    [CHOICES]: { items: [] },
    [ANSWERS]: { a: 1, b: 7 },
  });
  await ask(pollsRequest(1));
  await save(1, { a: null });
  // The null is posted as a value, and b goes along though it wasn't changed.
  expect(saved()).toEqual([{ a: null, b: 7 }]);

  // Neither those of another poll nor a wrong reply pass for the stored ones.
  answers[ANSWERS] = { c: 3 };
  // Poll 1 is the open one, so the answers of poll 2 are fetched before they are merged.
  await save(2, { d: 4 });
  expect(saved()[1]).toEqual({ c: 3, d: 4 });
  // Each bad reply leaves the answers of poll 1 unknown. The save then has to fetch them, fails on
  // the same reply and posts nothing, so the count below stays at 2.
  for (const reply of [down, '<html>', [{ a: 1 }]]) {
    answers[ANSWERS] = reply;
    await ask(pollsRequest(1));
    expect(await save(1, { a: 1 })).toEqual({ type: 'SAVE_FAILURE' });
  }
  expect(saved()).toHaveLength(2);

  answers[ANSWERS] = '';
  await save(1, { a: 1 });
  expect(saved()[2]).toEqual({ a: 1 });
});

test('what was chosen stays until it is saved, whatever else is opened or saved meanwhile', async () => {
  const { store, ask, answers, save } = await openPolls({
    [LIST]: [],
    [STRUCTURE]: structure,
    [CHOICES]: { items: [] },
    [ANSWERS]: down,
  });
  const unsaved = () => store.getState().polls.unsaved;
  store.dispatch(chooseAnswer(1, 'a', 1));
  store.dispatch(chooseAnswer(1, 'b', null));
  store.dispatch(chooseAnswer(2, 'a', 2));
  // Fails, because the stored answers can't be fetched, and so the choices have to remain.
  await save(1, { a: 1, b: null });
  await ask(pollsRequest(2));
  expect(unsaved()).toEqual({ 1: { a: 1, b: null }, 2: { a: 2 } });

  answers[ANSWERS] = { b: 7 };
  const saving = save(1, { a: 1, b: null });
  // Chosen while the save is under way: a was sent as 1 and is now 3, so it stays unsaved, while b
  // is null in both and goes.
  store.dispatch(chooseAnswer(1, 'a', 3));
  await saving;
  expect(unsaved()).toEqual({ 1: { a: 3 }, 2: { a: 2 } });
  await save(1, { a: 3 });
  expect(unsaved()).toEqual({ 1: undefined, 2: { a: 2 } });
});

test('a page of a server on the way is no yes to a save', async () => {
  const { ask, answers, save } = await openPolls({ [LIST]: [], [STRUCTURE]: structure, [ANSWERS]: {} });
  await ask(pollsRequest(1));
  // The load has made the stored answers known, so the save doesn't fetch them and this page is
  // the reply to the post itself.
  answers[ANSWERS] = '<html>';
  expect(await save(1, { a: 1 })).toEqual({ type: 'SAVE_FAILURE' });
});
