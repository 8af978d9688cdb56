/** What a slice knows of one of its lists; `usePagedRequest` takes it as it is. */
export interface StoredList<Item> {
  /** The page received last; null until one has come, and after a failure. */
  newPage: Item[] | null;
  loading: boolean;
  isServiceError: boolean;
  hasMorePages: boolean;
}

type Creators<Item, Name extends string, Request> = Record<`${Name}Request`, Request> &
  Record<`${Name}Success`, (newPage: Item[], hasMorePages?: boolean) => { newPage: Item[]; hasMorePages: boolean }> &
  Record<`${Name}Failure`, (error: string) => { error: string }>;

type Handlers<Field extends string, Item, Name extends string> = Record<
  `${Name}${'Request' | 'Success' | 'Failure'}`,
  (state: Record<Field, StoredList<Item>>, action: object) => Record<Field, StoredList<Item>>
>;

/**
 * What `defineSlice` takes for a slice with several lists: one of them, by its field and the name that its actions begin
 * with. A slice that is one list has `publishedList`.
 *
 *     const lines = storedList<Line>()('lines', 'busLines', (city: string, page = 0) => ({ city, page }));
 */
export const storedList =
  <Item>() =>
  <Field extends string, Name extends string, Request extends (...values: never[]) => object>(
    field: Field,
    name: Name,
    request: Request,
  ) => {
    const initial: StoredList<Item> = { newPage: null, loading: false, isServiceError: false, hasMorePages: false };
    const change =
      (changes: Partial<StoredList<Item>>) =>
      (state: Record<Field, StoredList<Item>>, { newPage, hasMorePages }: Partial<StoredList<Item>>) => ({
        [field]: { ...state[field], ...(newPage && { newPage, hasMorePages }), ...changes },
      });
    return {
      INITIAL_STATE: { [field]: initial } as Record<Field, StoredList<Item>>,
      creators: {
        [`${name}Request`]: request,
        [`${name}Success`]: (newPage: Item[], hasMorePages = false) => ({ newPage, hasMorePages }),
        [`${name}Failure`]: (error: string) => ({ error }),
      } as Creators<Item, Name, Request>,
      handlers: {
        [`${name}Request`]: change({ loading: true, isServiceError: false }),
        [`${name}Success`]: change({ loading: false }),
        [`${name}Failure`]: change({ newPage: null, loading: false, isServiceError: true }),
      } as Handlers<Field, Item, Name>,
    };
  };
