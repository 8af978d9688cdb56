import { useState } from 'react';
import dayjs from '../../core/dayjs';
import { useAppSelector } from '../../core/store/hooks';
import { inZone } from '../../core/zoneDates';
import { useFocus } from '../../ui/hooks/useFocus';

const TICK = 1000;
const MINUTE = 60 * TICK;

/** What the clocks of the person's zone show, to the minute at most. They go on while the screen is on show. */
export function useClock(format: string): string {
  const timeZone = useAppSelector(({ user }) => user.timeZone);
  const read = () => (inZone(new Date(), timeZone) ?? dayjs()).format(format);
  const [shown, setShown] = useState(read);
  useFocus(() => {
    let last: number | undefined;
    const tick = () => {
      const minute = Math.floor(Date.now() / MINUTE);
      if (minute !== last) setShown(read());
      last = minute;
    };
    tick();
    const timer = setInterval(tick, TICK);
    return () => clearInterval(timer);
  });
  return shown;
}
