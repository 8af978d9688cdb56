import { sameValue } from '../../core/sameValue';
import { defineSlice } from '../../core/store/defineSlice';
import type { PollAnswers, PollSummary, StructureQuestion } from './PollsApi';

export interface PollQuestion extends StructureQuestion {
  /** The value of the stored answer. */
  answer?: PollAnswers[string];
}

type PollCode = PollSummary['codigo_encuesta'];

export interface PollsState {
  /** Null until they have come, and after a failure. */
  pollTypes: PollSummary[] | null;
  loading: boolean;
  /** The questions of the open poll; null until they have come. */
  polls: PollQuestion[] | null;
  /** The answers that the back end holds for it; null where they are not known. */
  answers: PollAnswers | null;
  /** The poll whose questions and answers these are. */
  pollCode: PollCode | null;
  loadingPoll: boolean;
  /** What was chosen and isn't saved, by the codes of the polls. Null takes an answer back. */
  unsaved: Record<PollCode, PollAnswers | undefined>;
}

declare module '../../core/store/StoreState' {
  interface StoreState {
    polls: PollsState;
  }
}

const INITIAL_STATE: PollsState = {
  pollTypes: null,
  loading: false,
  polls: null,
  answers: null,
  pollCode: null,
  loadingPoll: false,
  unsaved: {},
};

/** What was chosen while the others were on their way isn't among the saved answers. */
function withoutSaved(chosen: PollAnswers | undefined, saved: PollAnswers): PollAnswers | undefined {
  const others = Object.entries(chosen ?? {}).filter(([name, answer]) => !sameValue(answer, saved[name]));
  return others.length > 0 ? Object.fromEntries(others) : undefined;
}

const answerTo = ({ name }: PollQuestion, questions: PollQuestion[] | null) =>
  questions?.find((question) => question.name === name)?.answer;

export const pollsSlice = defineSlice(
  'polls',
  INITIAL_STATE,
  {
    pollTypesRequest: () => ({}),
    pollTypesSuccess: (pollTypes: PollSummary[]) => ({ pollTypes }),
    pollTypesFailure: (error: string) => ({ error }),
    pollsRequest: (id: PollCode) => ({ id }),
    pollsSuccess: (polls: PollQuestion[], answers: PollAnswers | null) => ({ polls, answers }),
    pollsFailure: (error: string) => ({ error }),
    // Whoever saves is told the outcome, of which only the answers are kept.
    saveRequest: (id: PollCode, answers: PollAnswers) => ({ id, answers }),
    saveSuccess: (saved: { id: PollCode; answers: PollAnswers }) => ({ saved }),
    saveFailure: (error?: string) => ({ error }),
    chooseAnswer: (id: PollCode, name: string, answer: PollAnswers[string]) => ({ id, chosen: { [name]: answer } }),
    dropAnswers: (id: PollCode) => ({ id }),
  },
  {
    pollTypesRequest: () => ({ loading: true }),
    pollTypesSuccess: (_state, { pollTypes }) => ({ pollTypes, loading: false }),
    pollTypesFailure: () => ({ pollTypes: null, loading: false }),
    pollsRequest: (state, { id }) => ({
      // The same poll stays on show while it loads anew.
      polls: sameValue(state.pollCode, id) ? state.polls : null,
      answers: null,
      pollCode: id,
      loadingPoll: true,
    }),
    pollsSuccess: (state, { polls, answers }) => ({
      // Where the stored answers can't be had, those that were known before are shown.
      polls: answers ? polls : polls.map((question) => ({ ...question, answer: answerTo(question, state.polls) })),
      answers,
      loadingPoll: false,
    }),
    pollsFailure: () => ({ loadingPoll: false }),
    saveSuccess: ({ polls, pollCode, unsaved }, { saved: { id, answers } }) => ({
      unsaved: { ...unsaved, [id]: withoutSaved(unsaved[id], answers) },
      ...(polls &&
        sameValue(pollCode, id) && {
          polls: polls.map((question) => ({ ...question, answer: answers[question.name] })),
          answers,
        }),
    }),
    chooseAnswer: ({ unsaved }, { id, chosen }) => ({ unsaved: { ...unsaved, [id]: { ...unsaved[id], ...chosen } } }),
    dropAnswers: ({ unsaved }, { id }) => ({ unsaved: { ...unsaved, [id]: undefined } }),
  },
);

export const { Types: PollsTypes, Actions: PollsActions } = pollsSlice;
export default PollsActions;
