import { API, type ApiResponse } from '../../../core/api/API';
import { getCurrentLanguage } from '../../../core/i18n/Translator';
import type { Action } from '../../../core/store/action';
import { fetchPage, type PagedResponse } from '../answerWith';

/** The call of a lookup: the options of a filter, page by page. Without a search key it can't be searched. */
export const lookupAt =
  <Option>(path: string, searchKey?: string) =>
  (search?: string, page = 0): Promise<ApiResponse<PagedResponse<Option>>> =>
    API.get(path, {
      queryParams: {
        language: getCurrentLanguage(),
        ...(searchKey && { [searchKey]: search || undefined }),
        page,
      },
    });

/** A record of the back end with the name that selectors show. */
export type Named<Option> = Option & { name?: string | null };

interface LookupAnswer<Option, Name extends string> {
  nameOf: (option: Option) => string | null | undefined;
  success: (options: Named<Option>[], hasMorePages: boolean) => Action<`${Name}_SUCCESS`>;
  failure: (error: string) => Action;
  wrongData: string;
}

/** The workflow of a lookup. */
export const fetchLookup =
  <Api, Option extends object, Name extends string>(
    callOf: (api: Api) => ReturnType<typeof lookupAt<Option>>,
    { nameOf, success, ...answer }: LookupAnswer<Option, Name>,
  ) =>
  (api: Api, { search, page }: Action<`${Name}_REQUEST`> & { search?: string; page: number }) =>
    fetchPage(() => callOf(api)(search, page), {
      ...answer,
      success: (options, hasMorePages) =>
        success(
          options.map((option) => ({ ...option, name: nameOf(option) })),
          hasMorePages,
        ),
    });

/** What the names of its actions begin with, and its two flags. What comes all at once lacks the second. */
type Row = readonly [actions: string, loading: string, hasMorePages?: string];
type Rows<Options> = { readonly [List in keyof Options & string]: Row };

type State<Options, R extends Rows<Options>> = {
  [List in keyof Options & string]: Named<Options[List]>[] | null;
} & Record<NonNullable<R[keyof Options & string][1 | 2]>, boolean>;

type Creators<Options, R extends Rows<Options>> = Record<
  `${R[keyof Options & string][0]}Request`,
  (search?: string, page?: number) => { search?: string; page: number }
> & {
  [List in keyof Options & string as `${R[List][0]}Success`]: (
    options: Named<Options[List]>[],
    hasMorePages?: boolean,
  ) => { options: Named<Options[List]>[]; hasMorePages: boolean };
} & Record<`${R[keyof Options & string][0]}Failure`, (error: string) => { error: string }>;

type Handlers<Options, R extends Rows<Options>> = Record<
  `${R[keyof Options & string][0]}${'Request' | 'Success' | 'Failure'}`,
  (state: unknown, action: object) => Partial<State<Options, R>>
>;

type Fields<Options, R extends Rows<Options>> = {
  readonly [List in keyof Options & string]: readonly [list: List, loading: R[List][1], hasMorePages: R[List][2]];
};

/**
 * What `defineSlice` takes for lookups, a row for each, and their `fields` for `useLookup`:
 *
 *     const lookups = lookupLists<{ countries: Country; types: Type }>()({
 *       countries: ['grantsCountries', 'loadingCountries', 'countriesHasMorePages'],
 *       types: ['grantsTypes', 'loadingTypes'],
 *     });
 *
 * A list is the page received last, and null until one has come and after a failure.
 */
export const lookupLists =
  <Options extends object>() =>
  <const R extends Rows<Options>>(rows: R) => {
    const fields = {};
    const INITIAL_STATE = {};
    const creators = {};
    const handlers = {};
    for (const [list, [actions, loading, morePages]] of Object.entries<Row>(rows)) {
      Object.assign(fields, { [list]: [list, loading, morePages] });
      Object.assign(INITIAL_STATE, { [list]: null, [loading]: false, ...(morePages && { [morePages]: false }) });
      Object.assign(creators, {
        [`${actions}Request`]: (search?: string, page = 0) => ({ search, page }),
        [`${actions}Success`]: (options: object[], hasMorePages = false) => ({ options, hasMorePages }),
        [`${actions}Failure`]: (error: string) => ({ error }),
      });
      Object.assign(handlers, {
        [`${actions}Request`]: () => ({ [loading]: true }),
        [`${actions}Success`]: (_state: unknown, { options, hasMorePages }: Record<string, unknown>) => ({
          [list]: options,
          [loading]: false,
          ...(morePages && { [morePages]: hasMorePages }),
        }),
        // What was found for another search would stand for the answer.
        [`${actions}Failure`]: () => ({ [list]: null, [loading]: false }),
      });
    }
    return {
      fields: fields as Fields<Options, R>,
      INITIAL_STATE: INITIAL_STATE as State<Options, R>,
      creators: creators as Creators<Options, R>,
      handlers: handlers as Handlers<Options, R>,
    };
  };
