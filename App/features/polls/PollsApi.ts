import { API } from '../../core/api/API';
import { getCurrentLanguage } from '../../core/i18n/Translator';
import type { PagedResponse } from '../shared/answerWith';

type Code = string | number;

/** Yes and no are "S" and "N". */
export interface PollSummary {
  codigo_encuesta: Code;
  nombre_encuesta?: string | null;
  /** Whether the person is asked at all. */
  existe?: string | null;
  completada?: string | null;
  preguntas_sin_contestar?: Code | null;
  /** Whether answers are still taken. */
  modificable?: string | null;
}

export interface PollChoice {
  text?: string | null;
  value?: Code | null;
}

export interface StructureQuestion {
  name: string;
  title?: string | null;
  isRequired?: boolean | null;
  /** None where they have to be asked for. */
  choices?: PollChoice[] | null;
}

interface PollStructure {
  estructura?: { pages?: { questions?: StructureQuestion[] | null }[] | null } | null;
}

/** The chosen values by the names of their questions. */
export type PollAnswers = Record<string, PollChoice['value']>;

interface ChoiceRecord {
  codigo?: Code | null;
  descripcion?: string | null;
}

const ANSWERS = '/ac1/polls/pollsanswers';

const withLanguage = (parameters?: { poll_code: Code; question_code?: string }) => ({
  queryParams: { language: getCurrentLanguage(), ...parameters },
});

export const PollsApi = {
  getTypes: () => API.get<PollSummary[]>('/ac1/polls/pollslist', withLanguage()),

  getPolls: (poll_code: Code) =>
    API.get<PollStructure | null>('/ac1/polls/pollsstructure', withLanguage({ poll_code })),

  getAnswers: (poll_code: Code) =>
    // They all go back with the changed ones.
    API.get<PollAnswers | null>(ANSWERS, { ...withLanguage({ poll_code }), keepsNulls: true }),

  /** The body takes the place of all former answers. */
  save: (poll_code: Code, body: PollAnswers) => API.post(ANSWERS, { ...withLanguage({ poll_code }), body }),

  getChoices: (poll_code: Code, question_code: string) =>
    API.get<PagedResponse<ChoiceRecord>>('/ac1/polls/pollsquestionvalue', withLanguage({ poll_code, question_code })),
};
