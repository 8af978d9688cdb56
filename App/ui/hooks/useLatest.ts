import { useLayoutEffect, useRef } from 'react';

/** What the latest render was given, for code that runs later. */
export function useLatest<Value>(value: Value) {
  const latest = useRef(value);
  useLayoutEffect(() => {
    latest.current = value;
  });
  return latest;
}
