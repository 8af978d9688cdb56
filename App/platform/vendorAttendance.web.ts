/*
 * Notes the launch without its token, as the record is open to the whole page, and answers like a
 * build without the module.
 */
import { record } from './recorder.web';
import type { AttendanceLaunch } from './vendorAttendance';

export function launchAttendance({ token, ...launch }: AttendanceLaunch): boolean {
  record('launchAttendance', launch);
  return false;
}
