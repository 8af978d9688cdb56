import type { CmsPage } from './CmsPage';

export type PublishedPageState<Field extends string, Flag extends string = '', Page = CmsPage> = Record<
  Field,
  Page | null
> &
  Record<`loading${Flag}` | `is${Flag}ServiceError`, boolean>;

type Creators<Page, Name extends string> = Record<`${Name}Request`, () => object> &
  Record<`${Name}Success`, (page: Page | null) => { page: Page | null }> &
  Record<`${Name}Failure`, (error: string) => { error: string }>;

type Change<Field extends string, Flag extends string, Page, Action = unknown> = (
  state: object,
  action: Action,
) => Partial<PublishedPageState<Field, Flag, Page>>;

type Handlers<Field extends string, Flag extends string, Page, Name extends string> = Record<
  `${Name}${'Request' | 'Failure'}`,
  Change<Field, Flag, Page>
> &
  Record<`${Name}Success`, Change<Field, Flag, Page, { page: Page | null }>>;

/**
 * What `defineSlice` takes for one published page: by its field, the name that its actions begin with, and what tells
 * its flags from those of the slice's other pages. The page stays until another one has come.
 *
 *     const rules = publishedPage()('rules', 'boatRules', 'Rules'); // loadingRules, isRulesServiceError
 */
export const publishedPage =
  <Page = CmsPage>() =>
  <Field extends string, Name extends string, Flag extends string = ''>(
    field: Field,
    name: Name,
    flag: Flag = '' as Flag,
  ) => {
    type State = PublishedPageState<Field, Flag, Page>;
    const change = (loading: boolean, isServiceError = false) =>
      ({ [`loading${flag}`]: loading, [`is${flag}ServiceError`]: isServiceError }) as Partial<State>;
    return {
      INITIAL_STATE: { [field]: null, ...change(false) } as State,
      creators: {
        [`${name}Request`]: () => ({}),
        [`${name}Success`]: (page: Page | null) => ({ page }),
        [`${name}Failure`]: (error: string) => ({ error }),
      } as Creators<Page, Name>,
      handlers: {
        [`${name}Request`]: () => change(true),
        [`${name}Success`]: (_state: object, { page }: { page: Page | null }) => ({ [field]: page, ...change(false) }),
        [`${name}Failure`]: () => change(false, true),
      } as Handlers<Field, Flag, Page, Name>,
    };
  };

/** What `defineSlice` takes after its key for a slice that is one published page, which stays on the phone. */
export const onlyPage =
  <Page = CmsPage>() =>
  <Field extends string, Name extends string>(field: Field, name: Name) => {
    const { INITIAL_STATE, creators, handlers } = publishedPage<Page>()(field, name);
    return [INITIAL_STATE, creators, handlers, [field]] as const;
  };
