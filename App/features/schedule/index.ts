/*
 * Joins the timetable to the app: its slice, the workflows that answer its requests, its two
 * screens and its widget. The screens and the widget stand behind import functions, so loading
 * this module doesn't load them.
 */
import { ScreenCodes } from '../../core/screenCodes';
import { every, latest } from '../../core/store/bindings';
import type { Feature } from '../../navigation/feature';
import { lazyScreen } from '../../navigation/lazyScreen';
import { lazyWidget } from '../../navigation/widgets/lazyWidget';
import { ScheduleApi } from './ScheduleApi';
import { ScheduleTypes, scheduleSlice } from './scheduleSlice';
import { getAgendaData, getSchedulesDownload } from './scheduleWorkflows';

/**
 * Loading is tracked for each month of an agenda, so its requests may overlap; the downloads share
 * one flag and one result.
 */
export const schedule: Feature = {
  slices: [scheduleSlice],
  bindings: [
    every(ScheduleTypes.AGENDA_DATA_REQUEST, getAgendaData, ScheduleApi),
    latest(ScheduleTypes.SCHEDULES_DOWNLOAD_REQUEST, getSchedulesDownload, ScheduleApi),
  ],
  routes: {
    [ScreenCodes.academic.schedule]: lazyScreen(() => import('./screens/ScheduleScreen'), 'ScheduleScreen'),
    [ScreenCodes.academic.schedules]: lazyScreen(
      () => import('./screens/SchedulesDownloadScreen'),
      'SchedulesDownloadScreen',
    ),
  },
  widgets: { schedule: lazyWidget(() => import('./widgets/Schedule'), 'Schedule') },
};
