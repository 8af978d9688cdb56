/*
 * Joins the slice, the request bindings and the screens of attendance into one object for the app
 * to register. Each binding ties a request type to the workflow that answers it and to the API
 * which that workflow gets. The screens are imported only through functions, so their code can
 * wait until a route needs it.
 */
import { ScreenCodes } from '../../core/screenCodes';
import { every, latest } from '../../core/store/bindings';
import type { Feature } from '../../navigation/feature';
import { lazyScreen } from '../../navigation/lazyScreen';
import { AssistControlApi } from './AssistControlApi';
import { AssistControlTypes, assistControlSlice } from './assistControlSlice';
import * as workflows from './assistControlWorkflows';

const { main, assistanceDetail, rollCallDetail } = ScreenCodes.academic.assistControl;

/**
 * Reading requests are bound with `latest`, but saving with `every`, as saves may concern
 * different groups or days and one can't stand in for another. The text given to `lazyScreen` has
 * to match the name that the imported file exports.
 */
export const attendance: Feature = {
  slices: [assistControlSlice],
  bindings: [
    latest(AssistControlTypes.ASSIST_CONTROL_SUBJECTS_REQUEST, workflows.getAssistControlSubjects, AssistControlApi),
    latest(AssistControlTypes.ASSIST_CONTROL_GROUP_REQUEST, workflows.getAssistControlGroups, AssistControlApi),
    latest(AssistControlTypes.ASSIST_CONTROL_DATES_REQUEST, workflows.getAssistControlDates, AssistControlApi),
    every(
      AssistControlTypes.ASSIST_CONTROL_UPDATE_STUDENTS_REQUEST,
      workflows.updateAssistControlAssistance,
      AssistControlApi,
    ),
  ],
  routes: {
    [main]: lazyScreen(() => import('./screens/AssistControlScreen'), 'AssistControlScreen'),
    [assistanceDetail]: lazyScreen(
      () => import('./screens/AssistControlAssistanceScreen'),
      'AssistControlAssistanceScreen',
    ),
    [rollCallDetail]: lazyScreen(() => import('./screens/AssistControlRollCallScreen'), 'AssistControlRollCallScreen'),
  },
};
