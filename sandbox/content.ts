import dayjs, { type Dayjs } from 'dayjs';

export type Language = 'es' | 'en' | 'ca';

export const TIME_ZONE = 'Europe/Madrid';

// A text in three languages travels through the areas' data as one text; the answer keeps the language of the call.
const START = '\uE000';
const NEXT = '\uE001';
const END = '\uE002';
const ORIGIN = '\uE003';
const IN_LANGUAGES = /\uE000([^\uE000-\uE002]*)\uE001([^\uE000-\uE002]*)\uE001([^\uE000-\uE002]*)\uE002/g;

export const text = (es: string, en: string, ca: string) => START + es + NEXT + en + NEXT + ca + END;

/** What a text of the data reads in one language. */
export function inLanguage(value: string, language: Language): string {
  const read = value.replace(IN_LANGUAGES, (_all, es, en, ca) => ({ es, en, ca })[language]);
  return read.includes(START) && read !== value ? inLanguage(read, language) : read;
}

/** The body of an answer: the data in the language of the call, with addresses that the caller can reach. */
export const writeAnswer = (data: unknown, language: Language, origin: string) =>
  inLanguage(JSON.stringify(data ?? null), language).replaceAll(ORIGIN, origin);

/** The name may be a text in three languages, whose marks have to stay. */
const encodeName = (name: string) => encodeURIComponent(name).replace(/%EE%80%8[0-2]/g, decodeURIComponent);
const address = (folder: string, name: string, type: string) => `${ORIGIN}/media/${folder}/${encodeName(name)}${type}`;

export type PictureKind = 'person' | 'people' | 'place' | 'scene' | 'sea' | 'desk' | 'dish';

/** The address of a drawing that the university makes itself; the same name always gives the same drawing. */
export const picture = (kind: PictureKind, name: string) => address(kind, name, '.svg');

/** The address of a PDF document with this title. */
export const file = (title: string) => address('file', title, '.pdf');

/** The address of a web page with this title. */
export const page = (title: string) => address('page', title, '');

/** The address of a page that plays a film with this title. */
export const film = (title: string) => address('film', title, '');

/** The day so many days from today, at a time of the university's clock. */
export function day(fromToday: number, time = '00:00'): Dayjs {
  const today = new Date().toLocaleDateString('sv-SE', { timeZone: TIME_ZONE });
  return dayjs(`${today}T${time}`).add(fromToday, 'day');
}
