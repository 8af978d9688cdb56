import { refusalTime } from './failure';

/** The gateway refuses what was signed more than five minutes away from its own time; its answer takes a while. */
const TOLERANCE = 4 * 60_000;

/** From the phone's clock to the gateway's, once that has refused a call for it. */
let difference = 0;

export const isClockWrong = (): boolean => difference !== 0;

export const signingDate = (): Date => new Date(Date.now() + difference);

/** Whether the phone's clock is why the gateway refused the call. From then on calls are signed by the gateway's time. */
export function learnTime(error: unknown): boolean {
  const time = refusalTime(error);
  if (!time || Math.abs(time - signingDate().getTime()) < TOLERANCE) return false;
  difference = time - Date.now();
  return true;
}
