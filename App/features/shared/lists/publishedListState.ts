interface Progress<Item> {
  loading: boolean;
  isServiceError: boolean;
  hasMorePages: boolean;
  /** The beginning of the whole list, which outlives a restart in place of the last page. */
  storedPage: Item[];
  /** The campus that the beginning is of, when the list depends on it. */
  storedCampus?: string | null;
  /** The running request asks for that beginning. */
  isFromStart: boolean;
}

/**
 * The state of a slice that holds one published list: the page received last, and how its request stands. One that
 * begins with no list at all names `null` as its third type and lays it over `INITIAL_STATE`.
 */
export type PublishedListState<List extends string, Item, Nothing = never> = Record<List, Item[] | Nothing> &
  Progress<Item>;

type Page<List extends string, Item> = Record<List, Item[]> & { hasMorePages: boolean; campus?: string | null };

type Creators<List extends string, Item, Name extends string, Request> = Record<`${Name}Request`, Request> &
  Record<`${Name}Success`, (list: Item[], hasMorePages?: boolean, campus?: string | null) => Page<List, Item>> &
  Record<`${Name}Failure`, (error: string) => { error: string }>;

type Handler<List extends string, Item, Action = unknown> = (
  state: Progress<Item>,
  action: Action,
) => Partial<PublishedListState<List, Item>>;

type Handlers<List extends string, Item, Name extends string> = Record<
  `${Name}Request`,
  Handler<List, Item, { type: string }>
> &
  Record<`${Name}Success`, Handler<List, Item, Page<List, Item>>> &
  Record<`${Name}Failure`, Handler<List, Item>>;

/** Whether a request narrows the list by nothing and asks for its first page. */
const isFromStart = ({ type: _type, ...choices }: { type: string }) =>
  Object.values(choices).every((choice) => String(choice || '') === '');

/**
 * What `defineSlice` takes for a published list: its first state, its creators and its handlers, by the name of the
 * list and the name that its actions begin with.
 *
 *     const list = publishedList<Transport>()('transports', 'transports', (page: number) => ({ page }));
 *     defineSlice('transports', list.INITIAL_STATE, list.creators, list.handlers, ['storedPage']);
 */
export const publishedList =
  <Item>() =>
  <List extends string, Name extends string, Request extends (...values: never[]) => object>(
    list: List,
    name: Name,
    request: Request,
  ) => {
    const holding = (items: Item[]) => ({ [list]: items }) as Record<List, Item[]>;
    const progress: Progress<Item> = {
      loading: false,
      isServiceError: false,
      hasMorePages: false,
      storedPage: [],
      isFromStart: false,
    };
    return {
      INITIAL_STATE: { ...holding([]), ...progress },
      creators: {
        [`${name}Request`]: request,
        [`${name}Success`]: (items: Item[], hasMorePages = items.length > 0, campus?: string | null) => ({
          ...holding(items),
          hasMorePages,
          campus,
        }),
        [`${name}Failure`]: (error: string) => ({ error }),
      } as Creators<List, Item, Name, Request>,
      handlers: {
        [`${name}Request`]: (_state: unknown, action: { type: string }) => ({
          loading: true,
          isServiceError: false,
          isFromStart: isFromStart(action),
        }),
        [`${name}Success`]: (state: Progress<Item>, { [list]: items, hasMorePages, campus }: Page<List, Item>) => ({
          ...holding(items),
          hasMorePages,
          ...(state.isFromStart && { storedPage: items, storedCampus: campus }),
          loading: false,
        }),
        [`${name}Failure`]: () => ({ ...holding([]), loading: false, isServiceError: true }),
      } as Handlers<List, Item, Name>,
    };
  };

interface ListDefinition<State, Creators, Handlers> {
  INITIAL_STATE: State;
  creators: Creators;
  handlers: Handlers;
}

/**
 * What `defineSlice` takes after its key for a slice that is one published list, whose beginning stays on the phone for
 * the times without a connection.
 */
export const keptList = <State, Creators, Handlers>(list: ListDefinition<State, Creators, Handlers>) =>
  [list.INITIAL_STATE, list.creators, list.handlers, ['storedPage', 'storedCampus']] as const;
