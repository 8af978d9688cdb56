import { readAnswer } from '../../../core/api/readAnswer';
import { parseHour } from '../../../core/DateUtils';
import type { CmsEventDate } from './CmsEvent';

function parseList(text: string): unknown {
  try {
    return readAnswer(JSON.parse(text));
  } catch {
    return undefined;
  }
}

/** The records of one of an event's lists, which may come as a JSON text; nothing when the event doesn't have the list. */
export function readRecords<Item extends object>(records: Item[] | string | null | undefined): Item[] | undefined {
  const list = typeof records === 'string' ? parseList(records) : records;
  return Array.isArray(list) ? list : undefined;
}

/** Joins the texts that there are. */
export const joinTexts = (separator: string, ...texts: (string | null | undefined)[]): string =>
  texts.filter(Boolean).join(separator);

/** "On site. 18:00-20:00" */
export const describeHours = (prefix: string | null | undefined, { start_date, end_date }: CmsEventDate): string =>
  joinTexts('. ', prefix, joinTexts('-', parseHour(start_date), parseHour(end_date)));
