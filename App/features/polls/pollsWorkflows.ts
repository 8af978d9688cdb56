/*
 * Loads the list of polls, loads one poll with its choices and answers, and saves answers, each
 * ending in an action for the slice. A poll needs only its structure: orNothing turns any other
 * failed part into null. savePoll calls getAnswers without orNothing, because the stored answers
 * are the base of what it posts and it mustn't post without them.
 */
import { all, call, type SagaGenerator, select } from 'typed-redux-saga';
import { isRecord } from '../../core/api/failure';
import { infoLog, serviceErrorLog } from '../../core/logs';
import { sameValue } from '../../core/sameValue';
import type { StoreState } from '../../core/store/StoreState';
import { answerWith, fetchList, readItems } from '../shared/answerWith';
import { changeWith, refusePage } from '../shared/changeWith';
import type { PollAnswers, PollChoice, PollsApi, StructureQuestion } from './PollsApi';
import PollsActions from './pollsSlice';

type Api = typeof PollsApi;
type ActionFor<Name extends keyof typeof PollsActions> = ReturnType<(typeof PollsActions)[Name]>;
type PollCode = ActionFor<'pollsRequest'>['id'];

export const getPollTypes = (api: Api) =>
  fetchList(api.getTypes, {
    success: (polls) => PollsActions.pollTypesSuccess(polls.filter(({ existe }) => existe === 'S')),
    failure: PollsActions.pollTypesFailure,
    wrongData: 'Wrong data received after poll types api call',
  });

/** What can't be had is left out, and the rest of the poll is there without it. */
function* orNothing<Value>(steps: () => SagaGenerator<Value>): SagaGenerator<Value | null> {
  try {
    // The yield* has to be inside the try: returning the generator itself would let its errors
    // pass the catch.
    return yield* steps();
  } catch (error) {
    serviceErrorLog(error);
    return null;
  }
}

function* getChoices(api: Api, id: PollCode, question: StructureQuestion): SagaGenerator<PollChoice[]> {
  // An empty list counts as missing, so its choices are asked for too.
  if (question.choices?.length) return question.choices;
  const { data } = yield* call(api.getChoices, id, question.name);
  const choices = readItems(data, 'Wrong data received after poll choices api call');
  return choices.map(({ codigo, descripcion }) => ({ text: descripcion, value: codigo }));
}

/** Answers are saved as a whole: a wrong reply that passed for no answers would delete those that are stored. */
function* getAnswers(api: Api, id: PollCode): SagaGenerator<PollAnswers> {
  const { data } = yield* call(api.getAnswers, id);
  // An array with entries isn't empty and fails at the check for a record below.
  const isEmpty = Array.isArray(data) ? data.length === 0 : !data;
  if (isEmpty) return {};
  if (!isRecord(data)) throw new Error('Wrong data received after poll answers api call');
  return data;
}

export const getPolls = (api: Api, { id }: ActionFor<'pollsRequest'>) =>
  answerWith(PollsActions.pollsFailure, function* () {
    const { data } = yield* call(api.getPolls, id);
    if (!isRecord(data)) throw new Error('Wrong data received after poll api call');
    // Missing pages or questions add nothing. The order has to stay as it is, since the choices
    // are matched to the questions by position.
    const found: StructureQuestion[] = data.estructura?.pages?.flatMap((page) => page.questions ?? []) ?? [];
    // Side by side: each may take as long as a call can take.
    const { answers, choices } = yield* all({
      answers: orNothing(() => getAnswers(api, id)),
      choices: all(found.map((question) => orNothing(() => getChoices(api, id, question)))),
    });
    infoLog('Centros OK');
    return PollsActions.pollsSuccess(
      found.map((question, index) => ({ ...question, choices: choices[index], answer: answers?.[question.name] })),
      answers,
    );
  });

export const savePoll = (api: Api, { id, answers }: ActionFor<'saveRequest'>) =>
  changeWith(PollsActions.saveFailure, function* () {
    const open = yield* select(({ polls }: StoreState) => polls);
    // The answers in the store belong to the open poll only. They are null while it loads and
    // after a failed load, and then they are fetched; an empty record is known and is used as it
    // is.
    const known = sameValue(open.pollCode, id) ? open.answers : null;
    const stored = known ?? (yield* getAnswers(api, id));
    // Later keys win: { a: 1, b: 7 } with { a: null } gives { a: null, b: 7 }.
    const all = { ...stored, ...answers };
    const { data } = yield* call(api.save, id, all);
    // Comes before the success, so that a web page as reply ends in saveFailure and the choices
    // stay unsaved.
    refusePage(data);
    return PollsActions.saveSuccess({ id, answers: all });
  });
