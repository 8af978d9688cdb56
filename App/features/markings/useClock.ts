import { useState } from 'react';
import dayjs from '../../core/dayjs';
import { useAppSelector } from '../../core/store/hooks';
import { inZone } from '../../core/zoneDates';
import { useFocus } from '../../ui/hooks/useFocus';

const TICK = 1000;

/**
 * What the clocks of the person's zone show, written in this format. They go on while the screen is on show, and draw
 * it anew only when the text becomes another one.
 */
export function useClock(format: string): string {
  const timeZone = useAppSelector(({ user }) => user.timeZone);
  const read = () => (inZone(new Date(), timeZone) ?? dayjs()).format(format);
  const [shown, setShown] = useState(read);
  useFocus(() => {
    let last = shown;
    const tick = () => {
      const now = read();
      if (now !== last) setShown(now);
      last = now;
    };
    tick();
    const timer = setInterval(tick, TICK);
    return () => clearInterval(timer);
  });
  return shown;
}
