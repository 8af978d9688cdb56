/*
 * Declares the time sheet as a feature: its slice, the workflows bound to request actions, its two
 * screens and its widget. The views are given as `import()` calls, so their modules load on
 * demand.
 */
import { ScreenCodes } from '../../../core/screenCodes';
import { every, latest } from '../../../core/store/bindings';
import type { Feature } from '../../../navigation/feature';
import { lazyScreen } from '../../../navigation/lazyScreen';
import { lazyWidget } from '../../../navigation/widgets/lazyWidget';
import { RegisterScheduleApi } from './RegisterScheduleApi';
import { RegisterScheduleTypes, registerScheduleSlice } from './registerScheduleSlice';
import * as workflows from './registerScheduleWorkflows';

const { main, detail } = ScreenCodes.research.registerSchedule;

/**
 * Reads are bound with `latest`, the save and the send with `every`. An answer doesn't name its
 * question: the slice files a day under the question it holds at that moment, so an older answer
 * mustn't arrive after a newer question. Each save and send counts on its own.
 */
export const researchTimeSheet: Feature = {
  slices: [registerScheduleSlice],
  bindings: [
    latest(RegisterScheduleTypes.REGISTER_DAILY_REQUEST, workflows.getRegisterDaily, RegisterScheduleApi),
    latest(RegisterScheduleTypes.REGISTER_MONTHLY_REQUEST, workflows.getRegisterMonthly, RegisterScheduleApi),
    latest(RegisterScheduleTypes.REGISTER_DETAIL_REQUEST, workflows.getRegisterDetail, RegisterScheduleApi),
    latest(
      RegisterScheduleTypes.REGISTER_MONTHLY_WIDGET_REQUEST,
      workflows.getRegisterMonthlyWidget,
      RegisterScheduleApi,
    ),
    every(RegisterScheduleTypes.REGISTER_EDIT_REQUEST, workflows.editRegister, RegisterScheduleApi),
    every(RegisterScheduleTypes.REGISTER_SEND_IP_REQUEST, workflows.sendIP, RegisterScheduleApi),
  ],
  routes: {
    [main]: lazyScreen(() => import('./screens/RegisterScheduleScreen'), 'RegisterScheduleScreen'),
    [detail]: lazyScreen(() => import('./screens/RegisterScheduleDetailScreen'), 'RegisterScheduleDetailScreen'),
  },
  widgets: {
    scheduleRegister: lazyWidget(() => import('./widgets/ScheduleRegister'), 'ScheduleRegister'),
  },
};
