import { useState } from 'react';
import { now } from '../../core/clock';
import { startInterval } from '../../platform/timers';
import { useFocus } from './useFocus';

const SECOND = 1000;

/** What the person's clock shows. It goes on while the screen is on show. */
export function useClock(format: string): string {
  const read = () => now().format(format);
  const [shown, setShown] = useState(read);
  useFocus(() => {
    let last: string | undefined;
    const tick = () => {
      const text = read();
      if (text !== last) setShown(text);
      last = text;
    };
    tick();
    return startInterval(tick, SECOND);
  });
  return shown;
}
