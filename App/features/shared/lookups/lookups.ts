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

/** What asks for a lookup, in its row of `storedLists`: `countries: ['grantsCountries', lookupRequest]`. */
export const lookupRequest = (search?: string, page = 0) => ({ search, page });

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
