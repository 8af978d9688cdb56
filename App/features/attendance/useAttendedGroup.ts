import { useParameters } from '../../ui/hooks/useParameters';
import type { AttendedGroup } from './AssistControlApi';

/** The group that an attendance screen was opened with, and the title that it was given. */
export function useAttendedGroup() {
  const { webview, periodId, subjectCode, groupCode, activityCode } = useParameters<'AC_ROLL_CALL'>() ?? {};
  const group: AttendedGroup | null = groupCode ? { periodId, subjectCode, groupCode, activityCode } : null;
  return { group, title: webview?.title ?? undefined };
}
