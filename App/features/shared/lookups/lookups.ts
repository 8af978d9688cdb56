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

interface LookupAnswer<Option> {
  nameOf: (option: Option) => string | null | undefined;
  success: (options: Named<Option>[], hasMorePages: boolean) => Action;
  failure: (error: string) => Action;
  wrongData: string;
}

/** The workflow of a lookup. */
export const fetchLookup =
  <Api, Option extends object>(
    callOf: (api: Api) => ReturnType<typeof lookupAt<Option>>,
    { nameOf, success, ...answer }: LookupAnswer<Option>,
  ) =>
  (api: Api, { search, page }: { search?: string; page: number }) =>
    fetchPage(() => callOf(api)(search, page), {
      ...answer,
      success: (options, hasMorePages) =>
        success(
          options.map((option) => ({ ...option, name: nameOf(option) })),
          hasMorePages,
        ),
    });

/** What the names of its actions begin with, and the name in its two flags where that isn't the list's own. */
type Row = readonly [actions: string, flags?: string];
type Rows<Options> = { readonly [List in keyof Options & string]: Row };
type Flags<List extends string, R extends Row> = R[1] extends string ? R[1] : List;

type LookupsState<Options, R extends Rows<Options>> = {
  [List in keyof Options & string]: Named<Options[List]>[] | null;
} & {
  [List in keyof Options & string as
    | `loading${Capitalize<Flags<List, R[List]>>}`
    | `${Flags<List, R[List]>}HasMorePages`]: boolean;
};

type Creators<Options, R extends Rows<Options>> = {
  [List in keyof Options & string as `${R[List][0]}Request`]: (
    search?: string,
    page?: number,
  ) => { search?: string; page: number };
} & {
  [List in keyof Options & string as `${R[List][0]}Success`]: (
    options: Named<Options[List]>[],
    hasMorePages: boolean,
  ) => { options: Named<Options[List]>[]; hasMorePages: boolean };
} & {
  [List in keyof Options & string as `${R[List][0]}Failure`]: (error: string) => { error: string };
};

type Handlers<Options, R extends Rows<Options>> = {
  [List in keyof Options & string as `${R[List][0]}${'Request' | 'Success' | 'Failure'}`]: (
    state: unknown,
    action: object,
  ) => Partial<LookupsState<Options, R>>;
};

/**
 * What `defineSlice` takes for lookups, a row for each:
 *
 *     const lookups = lookupLists<{ countries: Country; types: Type }>()({
 *       countries: ['grantsCountries'],
 *       types: ['grantsTypes'],
 *     });
 *
 * gives `countries`, `loadingCountries`, `countriesHasMorePages`, `grantsCountriesRequest(search, page)` and so on. The
 * list is the page received last, and null until one has come and after a failure.
 */
export const lookupLists =
  <Options extends object>() =>
  <const R extends Rows<Options>>(rows: R) => {
    const INITIAL_STATE: Record<string, null | boolean> = {};
    const creators: Record<string, unknown> = {};
    const handlers: Record<string, unknown> = {};
    for (const [list, [actions, flags = list]] of Object.entries<Row>(rows)) {
      const loading = `loading${flags.charAt(0).toUpperCase()}${flags.slice(1)}`;
      const morePages = `${flags}HasMorePages`;
      Object.assign(INITIAL_STATE, { [list]: null, [loading]: false, [morePages]: false });
      creators[`${actions}Request`] = (search?: string, page = 0) => ({ search, page });
      creators[`${actions}Success`] = (options: object[], hasMorePages: boolean) => ({ options, hasMorePages });
      creators[`${actions}Failure`] = (error: string) => ({ error });
      handlers[`${actions}Request`] = () => ({ [loading]: true });
      handlers[`${actions}Success`] = (_state: unknown, { options, hasMorePages }: Record<string, unknown>) => ({
        [list]: options,
        [morePages]: hasMorePages,
        [loading]: false,
      });
      // What was found for another search would stand for the answer.
      handlers[`${actions}Failure`] = () => ({ [list]: null, [loading]: false });
    }
    return {
      INITIAL_STATE: INITIAL_STATE as LookupsState<Options, R>,
      creators: creators as Creators<Options, R>,
      handlers: handlers as Handlers<Options, R>,
    };
  };
