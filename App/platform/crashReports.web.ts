/*
 * Passes each call to the recorder under a name of its own; an error goes there without its stack.
 */
import { record } from './recorder.web';

export const log = (line: string): void => record('crashReports.log', line);
export const recordError = ({ name, message }: Error): void => record('crashReports.recordError', { name, message });
export const setUserId = (id: string): void => record('crashReports.setUserId', id);
export const setAttributes = (attributes: Record<string, string>): void =>
  record('crashReports.setAttributes', attributes);
