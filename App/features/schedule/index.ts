import { every, latest } from '../../core/store/bindings';
import type { Feature } from '../../navigation/feature';
import { ScheduleApi } from './ScheduleApi';
import { ScheduleTypes, scheduleSlice } from './scheduleSlice';
import { getAgendaData, getSchedulesDownload } from './scheduleWorkflows';

export const schedule: Feature = {
  slices: [scheduleSlice],
  bindings: [
    every(ScheduleTypes.AGENDA_DATA_REQUEST, getAgendaData, ScheduleApi),
    latest(ScheduleTypes.SCHEDULES_DOWNLOAD_REQUEST, getSchedulesDownload, ScheduleApi),
  ],
};
