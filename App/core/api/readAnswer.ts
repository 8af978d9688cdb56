import { isRecord } from './failure';

/** What a call tells about its answer. */
export interface AnswerOptions {
  /** Nulls stay in the lists of the answer: there they tell something, or go back as they came. */
  keepsNulls?: boolean;
  /** The fields of its records that are computed with or compared: they are numbers, also where texts arrive. */
  numbers?: readonly string[];
}

/** What the back end wants back as it came. */
const OPAQUE = new Set([
  'parametros',
  'programa_parametros',
  'informe_pda',
  'informe_plan_docente',
  'computohorario',
  'LastEvaluatedKey',
]);

/** The number that a text holds, like "7.5" or "7,5"; null when it holds none. */
function toNumber(text: string): number | null {
  const value = text.trim() ? Number(text.replace(',', '.')) : Number.NaN;
  return Number.isNaN(value) ? null : value;
}

function mend(value: unknown, options: AnswerOptions): void {
  if (Array.isArray(value)) {
    let length = 0;
    for (const item of value) {
      mend(item, options);
      if (item !== null || options.keepsNulls) value[length++] = item;
    }
    value.length = length;
  } else if (isRecord(value)) {
    for (const key in value) {
      const field = value[key];
      if (typeof field === 'string' && options.numbers?.includes(key)) value[key] = toNumber(field);
      else if (typeof field === 'object' && !OPAQUE.has(key)) mend(field, options);
    }
  }
}

/** Takes the nulls out of all lists of a parsed answer, and reads its numbers. In place: an answer may be long. */
export function readAnswer<Answer>(answer: Answer, options: AnswerOptions = {}): Answer {
  mend(answer, options);
  return answer;
}
