import { useState } from 'react';

/** What a field shows: a value of its own, which follows each change of the one that the caller holds. */
export function useFieldValue<Value>(value: Value | null | undefined, defaultValue: Value) {
  const [shown, setShown] = useState(value ?? defaultValue);
  const [last, setLast] = useState(value);
  if (!Object.is(value, last)) {
    setLast(value);
    setShown(value ?? defaultValue);
  }
  return [shown, setShown] as const;
}
