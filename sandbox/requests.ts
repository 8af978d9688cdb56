import type { Call } from './area';
import { inLanguage, type Language } from './content';
import type { Person } from './people';

/** One page of a list, as most services answer. */
export const pageOf = <Item>(items: Item[], page = '0', size = 6) => {
  const from = Number(page) * size;
  return { items: items.slice(from, from + size), hasMore: items.length > from + size };
};

/** The app sends some searches without their accents. */
export const plain = (words: string) => words.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();

export const isSought = (name: string | null | undefined, search = '', language: Language) =>
  plain(inLanguage(name ?? '', language)).includes(plain(search));

/** The options of a filter in the order of their names, by which they may be searched. */
export const lookup =
  <Option>(searchKey: string, options: Option[], nameOf: (option: Option) => string | null | undefined) =>
  ({ query, language }: Call) => {
    const read = (option: Option) => inLanguage(nameOf(option) ?? '', language);
    const found = options.filter((option) => isSought(nameOf(option), query[searchKey], language));
    return pageOf(
      found.sort((one, other) => read(one).localeCompare(read(other), language)),
      query.page,
      5,
    );
  };

/** What each person has asked for, by its code. Everybody begins with the same. */
export function createRequests(first: string[]) {
  const requests = new Map<Person['id'], Set<string>>();
  const of = ({ id }: Person) => {
    const own = requests.get(id) ?? new Set(first);
    requests.set(id, own);
    return own;
  };
  return {
    has: (person: Person, code: unknown) => of(person).has(String(code)),
    add: (person: Person, code: unknown) => of(person).add(String(code)),
  };
}
