import { useEffect, useRef } from 'react';

/** Runs `react` when a later render brings another value; what is there at first is no change. */
export function useOnChange<Value>(value: Value, react: (value: Value, previous: Value) => void): void {
  const last = useRef(value);
  useEffect(() => {
    const previous = last.current;
    last.current = value;
    if (!Object.is(value, previous)) react(value, previous);
  }, [value]);
}
