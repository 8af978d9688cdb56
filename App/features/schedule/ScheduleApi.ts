import { API } from '../../core/api/API';
import dayjs, { DAY_FORMAT } from '../../core/dayjs';
import { getCurrentLanguage } from '../../core/i18n/Translator';
import { dayEnd, dayStart, type ZoneName } from '../../core/zoneDates';
import type { StudyPlan } from '../shared/academic/AcademicApi';
import type { AgendaEvent } from '../shared/agenda/AgendaEntry';
import type { PagedResponse } from '../shared/answerWith';

/** One group of a subject. Without its codes the whole timetable is meant. */
export interface AgendaGroup {
  groupCode?: string | number | null;
  activityCode?: string | number | null;
}

export interface AgendaQuestion extends AgendaGroup {
  /** "2025-03" */
  month: string;
}

/** A timetable that a centre publishes for one of its plans. */
export interface ScheduleFile {
  nombre_fichero?: string | null;
  descripcion?: string | null;
  filesize?: string | number | null;
  /** The size under its other name. */
  file_size?: string | number | null;
  filemime?: string | null;
  url?: string | null;
}

export interface ScheduleFilesReply {
  /** 400 when the plan has no files. */
  rc?: string | number;
  msg?: ScheduleFile[] | string | null;
}

export const ScheduleApi = {
  /** Brings the neighbouring months too, so that one can turn the page at once. */
  getScheduleApi: ({ month, groupCode, activityCode }: AgendaQuestion, zone: ZoneName) =>
    API.get<PagedResponse<AgendaEvent>>('/ac/schedules/courseschedule', {
      queryParams: {
        start_date: dayStart(dayjs(month).subtract(1, 'month').format(DAY_FORMAT), zone),
        end_date: dayEnd(dayjs(month).add(1, 'month').endOf('month').format(DAY_FORMAT), zone),
        langcode: getCurrentLanguage(),
        group_code: groupCode || undefined,
        activity_code: activityCode || undefined,
      },
    }),

  getSchedulesDownload: (study_plan: StudyPlan['codigo_programa'], center_code: StudyPlan['codigo_centro']) =>
    API.get<ScheduleFilesReply | null>('/ac1/utilities/mirtschedules', { queryParams: { study_plan, center_code } }),
};
