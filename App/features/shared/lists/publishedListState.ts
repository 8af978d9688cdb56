/** The state of a slice that holds one published list: the page received last, and how its request stands. */
export type PublishedListState<List extends string, Item> = Record<List, Item[] | null> & {
  loading: boolean;
  isServiceError: boolean;
};

type Creators<List extends string, Item, Name extends string, Request> = Record<`${Name}Request`, Request> &
  Record<`${Name}Success`, (list: Item[]) => Record<List, Item[]>> &
  Record<`${Name}Failure`, (error: string) => { error: string }>;

type Flags = { loading: boolean; isServiceError?: boolean };

type Handlers<List extends string, Item, Name extends string> = Record<`${Name}Request`, () => Flags> &
  Record<`${Name}Success`, (state: unknown, action: Record<List, Item[]>) => Record<List, Item[]> & Flags> &
  Record<`${Name}Failure`, () => Record<List, Item[]> & Flags>;

/**
 * What `defineSlice` takes for a published list: its first state, its creators and its handlers, by the name of the
 * list and the name that its actions begin with.
 *
 *     const list = publishedList<Transport>()('transports', 'transports', (page: number) => ({ page }));
 *     defineSlice('transports', list.INITIAL_STATE, list.creators, list.handlers, ['transports']);
 */
export const publishedList =
  <Item>() =>
  <List extends string, Name extends string, Request extends (...values: never[]) => object>(
    list: List,
    name: Name,
    request: Request,
  ) => {
    const holding = <Value>(value: Value) => ({ [list]: value }) as Record<List, Value>;
    return {
      INITIAL_STATE: { ...holding(null), loading: false, isServiceError: false } as PublishedListState<List, Item>,
      creators: {
        [`${name}Request`]: request,
        [`${name}Success`]: (items: Item[]) => holding(items),
        [`${name}Failure`]: (error: string) => ({ error }),
      } as Creators<List, Item, Name, Request>,
      handlers: {
        [`${name}Request`]: () => ({ loading: true, isServiceError: false }),
        [`${name}Success`]: (_state: unknown, action: Record<List, Item[]>) => ({
          ...holding(action[list]),
          loading: false,
        }),
        [`${name}Failure`]: () => ({ ...holding<Item[]>([]), loading: false, isServiceError: true }),
      } as Handlers<List, Item, Name>,
    };
  };
