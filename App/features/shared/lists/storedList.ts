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
    /** What answered one request never stands for the answer to the next. */
    startsEmpty = false,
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
        [`${name}Request`]: change({ loading: true, isServiceError: false, ...(startsEmpty && { newPage: null }) }),
        [`${name}Success`]: change({ loading: false }),
        [`${name}Failure`]: change({ newPage: null, loading: false, isServiceError: true }),
      } as Handlers<Field, Item, Name>,
    };
  };

/** What `storedList` takes after the field. */
type Row = readonly [name: string, request: (...values: never[]) => object, startsEmpty?: boolean];
type Rows<Items> = { readonly [Field in keyof Items & string]: Row };

type ListsState<Items> = { [Field in keyof Items & string]: StoredList<Items[Field]> };

type ListsCreators<Items, R extends Rows<Items>> = {
  [Field in keyof Items & string as `${R[Field][0]}Request`]: R[Field][1];
} & {
  [Field in keyof Items & string as `${R[Field][0]}Success`]: (
    newPage: Items[Field][],
    hasMorePages?: boolean,
  ) => { newPage: Items[Field][]; hasMorePages: boolean };
} & { [Field in keyof Items & string as `${R[Field][0]}Failure`]: (error: string) => { error: string } };

type ListsHandlers<Items, R extends Rows<Items>> = {
  [Field in keyof Items & string as `${R[Field][0]}${'Request' | 'Success' | 'Failure'}`]: (
    state: ListsState<Items>,
    action: object,
  ) => Partial<ListsState<Items>>;
};

/**
 * The same for many lists, a row for each:
 *
 *     const lists = storedLists<{ lines: Line; stops: Stop }>()({
 *       lines: ['busLines', (city: string, page = 0) => ({ city, page })],
 *       stops: ['busStops', (line: string) => ({ line })],
 *     });
 */
export const storedLists =
  <Items extends object>() =>
  <const R extends Rows<Items>>(rows: R) => {
    const lists = Object.entries<Row>(rows).map(([field, row]) => storedList()(field, ...row));
    const join = (part: 'INITIAL_STATE' | 'creators' | 'handlers'): object =>
      Object.assign({}, ...lists.map((list) => list[part]));
    return {
      INITIAL_STATE: join('INITIAL_STATE') as ListsState<Items>,
      creators: join('creators') as ListsCreators<Items, R>,
      handlers: join('handlers') as ListsHandlers<Items, R>,
    };
  };
