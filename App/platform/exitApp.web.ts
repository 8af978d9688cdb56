/*
 * Records the call and leaves the page open.
 */
import { record } from './recorder.web';

export const exitApp = (): void => record('exitApp');
