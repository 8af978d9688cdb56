/*
 * Only notes the call; nothing that the browser has stored is emptied.
 */
import { record } from './recorder.web';

export const clearWebData = async (): Promise<void> => record('clearWebData');
