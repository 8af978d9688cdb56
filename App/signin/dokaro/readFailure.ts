import { errorMessage } from '../../core/api/failure';

interface Failure {
  /** The back end's text for each field that the form shows. */
  fields: Record<string, string>;
  /** What concerns no field of the form. */
  reason: string;
}

/** A failure is a text, an exception, or the back end's lists of texts by field. */
export function readFailure(error: unknown, shownFields: readonly string[]): Failure {
  const fields: Record<string, string> = {};
  const others: string[] = [];
  if (typeof error === 'object' && error && !(error instanceof Error)) {
    for (const [key, texts] of Object.entries(error)) {
      if (!Array.isArray(texts) || !texts[0]) continue;
      if (shownFields.includes(key)) fields[key] = String(texts[0]);
      else others.push(String(texts[0]));
    }
  }
  return { fields, reason: errorMessage(error) || others.join('\n') };
}
