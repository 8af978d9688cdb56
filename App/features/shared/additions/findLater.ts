import { call, put, race, type SagaGenerator, spawn, take } from 'typed-redux-saga';
import { answerWith } from '../answerWith';
import AdditionsActions, { type Additions, AdditionsTypes, type Kind } from './additionsSlice';

type Key = string | number | null | undefined;

/** The question is answered by a newer one about the same records, and the person who has left asks nothing. */
const endOf =
  (kind: Kind, keys: readonly string[]) => (action: { type: string; kind?: Kind; keys?: readonly string[] }) =>
    action.type === 'LOGOUT_SUCCESS' ||
    (action.type === AdditionsTypes.ADDITIONS_REQUEST &&
      action.kind === kind &&
      keys.every((key) => action.keys?.includes(key)));

/**
 * Finds what only adds to records, while the workflow goes on and stores the records themselves: they never wait for it.
 * Their cards read it with `useAddition`. `find` gives what it has found of each key; when it fails, there is none.
 */
export function* findLater<K extends Kind>(
  kind: K,
  keysOfRecords: readonly Key[],
  find: (keys: readonly string[]) => SagaGenerator<(key: string) => Additions[K] | null | undefined>,
): SagaGenerator<void> {
  const keys = [...new Set(keysOfRecords.map((key) => String(key ?? '')))].filter(Boolean);
  if (keys.length === 0) return;
  yield* put(AdditionsActions.additionsRequest(kind, keys));
  const answer = () =>
    answerWith(
      () => AdditionsActions.additionsFailure(kind, keys),
      function* () {
        const found = yield* find(keys);
        return AdditionsActions.additionsSuccess(
          kind,
          Object.fromEntries(keys.map((key) => [key, found(key) ?? null])),
        );
      },
    );
  // A request for the next page, or for another record, ends the workflow, but not this.
  yield* spawn(function* () {
    yield* race([call(answer), take(endOf(kind, keys))]);
  });
}
