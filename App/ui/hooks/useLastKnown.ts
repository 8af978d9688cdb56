import { useState } from 'react';

/** The value or, while there is none, the one before: a heading stays while its list loads anew. */
export function useLastKnown<Value>(value: Value): Value {
  const [last, setLast] = useState(value);
  const isKnown = value !== undefined && value !== null;
  if (isKnown && value !== last) setLast(value);
  return isKnown ? value : last;
}
