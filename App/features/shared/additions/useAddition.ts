import { useAppSelector } from '../../../core/store/hooks';
import type { Additions, Kind } from './additionsSlice';

/** What `findLater` has found for a record: undefined while it is on its way, and null when there is none. */
export function useAddition<K extends Kind>(
  kind: K,
  key: string | number | null | undefined,
): Additions[K] | null | undefined {
  return useAppSelector(({ additions: { [kind]: found } }) =>
    found && String(key) in found ? found[String(key)] : null,
  );
}
