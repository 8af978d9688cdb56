import { refusalTime } from './failure';

/** The gateway refuses what was signed more than five minutes away from its own time; its answer takes a while. */
const TOLERANCE = 4 * 60_000;
/** How exactly an answer's date tells the time. */
const ACCURACY = 10_000;

/** From the phone's clock to the gateway's, once that has refused a call for it. */
let difference = 0;

/** The phone's clock without the time that passes: it changes when the clock is set, and while some phones sleep. */
const clockStart = () => Date.now() - performance.now();
let lastStart = 0;

/** Phones set their clock right by themselves, as soon as they have a network that tells the time. */
function noticeRightClock(): void {
  const start = clockStart();
  if (Math.abs(start - lastStart - difference) < ACCURACY) difference = 0;
  lastStart = start;
}

export const isClockWrong = (): boolean => difference !== 0;

/** The phone's time, unless that is known to be wrong. It may jump: how long something takes, the phone's clock tells. */
export function universityTime(): Date {
  if (isClockWrong()) noticeRightClock();
  return new Date(Date.now() + difference);
}

/** Whether the phone's clock is why the gateway refused a call signed at that time. From then on the gateway's counts. */
export function learnTime(error: unknown, signedAt: Date): boolean {
  const time = refusalTime(error);
  if (!time || Math.abs(time - signedAt.getTime()) < TOLERANCE) return false;
  // Of several calls on their way, the first one has told it already.
  if (Math.abs(time - universityTime().getTime()) >= TOLERANCE) {
    difference = time - Date.now();
    lastStart = clockStart();
  }
  return true;
}
