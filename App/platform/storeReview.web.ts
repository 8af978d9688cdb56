/*
 * Notes the request and answers that no review could be asked for.
 */
import { record } from './recorder.web';

export async function askForReview(): Promise<boolean> {
  record('askForReview');
  return false;
}
