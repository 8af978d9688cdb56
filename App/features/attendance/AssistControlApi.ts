import { API } from '../../core/api/API';
import { now } from '../../core/clock';
import { getCurrentLanguage } from '../../core/i18n/Translator';
import { dayStart, type ZoneName } from '../../core/zoneDates';
import {
  type AcademicSubject,
  BY_SUBJECT_NAME,
  type GroupStudent,
  type SubjectGroup,
} from '../shared/academic/subject';
import type { PagedResponse } from '../shared/answerWith';
import type { AttendanceEntry } from './marks';

/** One group, as the calls about its attendance name it. */
export interface AttendedGroup {
  periodId?: string;
  subjectCode?: AcademicSubject['codigo_asignatura'];
  groupCode?: SubjectGroup['codigo_grupo'];
  activityCode?: SubjectGroup['codigo_actividad'];
}

export interface AttendanceQuestion extends AttendedGroup {
  /** The day of a roll call; without it the attendance until now is meant. */
  day?: string;
  search?: string;
}

export interface AttendanceGroup {
  nombre_grupo?: string | null;
  numero_alumnos?: number | string | null;
  /** "N" while the attendance may be changed. */
  acta_cerrada?: string | null;
  alumnos?: GroupStudent[] | null;
}

/** The first and the last day on which the roll may be called. */
export interface AttendanceDateRange {
  fecha_desde?: string | null;
  fecha_hasta?: string | null;
}

export const AssistControlApi = {
  getSubjects: (academic_period: string, page: number) =>
    API.get<PagedResponse<AcademicSubject>>('/ac/teaching/studentsgroups', {
      queryParams: { academic_period, language: getCurrentLanguage(), page, query: BY_SUBJECT_NAME },
    }),

  /** The one record of a page holds some of the group's students. */
  getGroupData: (
    { day, search, periodId, subjectCode, groupCode, activityCode }: AttendanceQuestion,
    page: number,
    zone: ZoneName,
  ) =>
    API.get<PagedResponse<AttendanceGroup>>('/ac/teaching/attendancelist', {
      queryParams: {
        attendance_date: day ? dayStart(day, zone) : now().utc().format(),
        academic_period: periodId,
        subject_code: subjectCode,
        group_code: groupCode,
        activity_code: activityCode,
        language: getCurrentLanguage(),
        query_string: search || undefined,
        page,
      },
    }),

  getAvailableDates: ({ periodId, groupCode, activityCode }: AttendedGroup) =>
    API.get<PagedResponse<AttendanceDateRange>>('/ac/teaching/attendancedate', {
      queryParams: {
        academic_period: periodId,
        group_code: groupCode,
        activity_code: activityCode,
        language: getCurrentLanguage(),
      },
    }),

  /** Saved when the answer holds nothing. */
  updateAssistance: (
    alumnos: AttendanceEntry[],
    { day, periodId, subjectCode, groupCode, activityCode }: AttendanceQuestion,
    zone: ZoneName,
  ) =>
    API.post<unknown>('/ac/teaching/attendancecontrol', {
      queryParams: {
        attendance_date: dayStart(day, zone),
        academic_period: periodId,
        activity_code: activityCode,
        group_code: groupCode,
        subject_code: subjectCode,
        language: getCurrentLanguage(),
      },
      body: { alumnos },
    }),
};
