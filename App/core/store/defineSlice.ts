import type { Action } from './action';
import type { StoreState } from './StoreState';

type IsUpper<C extends string> = C extends Lowercase<C> ? false : true;
type IsLower<C extends string> = C extends Uppercase<C> ? false : true;

// A new word starts at a capital after a small letter, and at the last capital of a run that a small letter follows.
type Words<S extends string, Before extends string = '', Done extends string = ''> = S extends `${infer C}${infer Rest}`
  ? IsUpper<C> extends true
    ? Before extends ''
      ? Words<Rest, C, C>
      : IsLower<Before> extends true
        ? Words<Rest, C, `${Done}_${C}`>
        : IsUpper<Before> extends true
          ? Rest extends `${infer Next}${string}`
            ? IsLower<Next> extends true
              ? Words<Rest, C, `${Done}_${C}`>
              : Words<Rest, C, `${Done}${C}`>
            : `${Done}${C}`
          : Words<Rest, C, `${Done}${C}`>
    : Words<Rest, C, `${Done}${C}`>
  : Done;

export type TypeText<Name extends string> = Uppercase<Words<Name>>;

export function typeText<Name extends string>(name: Name): TypeText<Name> {
  return name
    .replace(/([a-z])([A-Z])/g, '$1_$2')
    .replace(/([A-Z])([A-Z][a-z])/g, '$1_$2')
    .toUpperCase() as TypeText<Name>;
}

/** One entry per creator: its parameters in order, and the payload record that they fill. */
type Creators = Record<string, (...values: never[]) => object>;

type ActionOf<C extends Creators, Name extends keyof C & string> = Action<TypeText<Name>> & ReturnType<C[Name]>;

type ActionCreators<C extends Creators> = {
  [Name in keyof C & string]: (...values: Parameters<C[Name]>) => ActionOf<C, Name>;
};

type Types<C extends Creators> = { [Name in keyof C & string as TypeText<Name>]: TypeText<Name> };

/** A handler gives the fields that change, or nothing when the state stays the same record. */
type Handlers<State, C extends Creators> = {
  [Name in keyof C & string]?: (state: State, action: ActionOf<C, Name>) => Partial<State> | undefined;
};

export interface Slice<State extends object> {
  key: keyof StoreState;
  INITIAL_STATE: State;
  reducer: (state: State | undefined, action: Action) => State;
  /** Fields that survive a restart of the app; everything else starts anew. */
  keep: readonly (keyof State & string)[];
}

/** A slice of any state, as the store joins them. */
export interface AnySlice {
  key: string;
  Types: Readonly<Record<string, string>>;
  INITIAL_STATE: object;
  reducer: (state: never, action: Action) => object;
  keep: readonly string[];
}

function withoutAbsent(payload: object): object {
  return Object.fromEntries(Object.entries(payload).filter(([, value]) => value !== undefined));
}

export function defineSlice<Key extends keyof StoreState, C extends Creators>(
  key: Key,
  INITIAL_STATE: StoreState[Key],
  creators: C,
  handlers: Handlers<StoreState[Key], C>,
  keep: readonly (keyof StoreState[Key] & string)[] = [],
): Slice<StoreState[Key]> & { Types: Types<C>; Actions: ActionCreators<C>; handlers: Handlers<StoreState[Key], C> } {
  type State = StoreState[Key];
  const types: Record<string, string> = {};
  const actions: Record<string, unknown> = {};
  const byType = new Map<string, (state: State, action: never) => Partial<State> | undefined>();

  for (const [name, payload] of Object.entries(creators)) {
    const type = typeText(name);
    types[type] = type;
    actions[name] = (...values: never[]) => ({ type, ...withoutAbsent(payload(...values)) });
    const handler = handlers[name];
    if (handler) byType.set(type, handler);
  }

  return {
    key,
    INITIAL_STATE,
    keep,
    handlers,
    Types: types as Types<C>,
    Actions: actions as ActionCreators<C>,
    reducer(state = INITIAL_STATE, action) {
      const changes = byType.get(action.type)?.(state, action as never);
      return changes ? { ...state, ...changes } : state;
    },
  };
}
