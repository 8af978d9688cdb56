import { useEffect, useRef } from 'react';

/** Tells of each new value while the screen lives; what was there when it opened is old. */
export function useNews<Value>(value: Value, onNews: (value: NonNullable<Value>) => void) {
  const known = useRef(value);
  useEffect(() => {
    if (value === known.current) return;
    known.current = value;
    if (value) onNews(value);
  });
}
