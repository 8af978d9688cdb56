/*
 * Carries out the time sheet's requests: each workflow calls the API and returns the success
 * action for the slice. Reads run inside `answerWith`, the save and the send inside `changeWith`,
 * and each passes its own failure action along. The lists are gathered from all their pages,
 * whereas the widget asks for one. A change counts as done only when the answer confirms it with
 * `true`.
 */
import { call } from 'typed-redux-saga';
import type { ApiResponse } from '../../../core/api/API';
import { isRecord, Refusal } from '../../../core/api/failure';
import { today } from '../../../core/clock';
import { infoLog } from '../../../core/logs';
import { answerWith, fetchAllPages, personsZone, readList } from '../../shared/answerWith';
import { changeWith } from '../../shared/changeWith';
import type { DailyRegister, MonthlyRegister, RegisterScheduleApi, TaskDayRegister } from './RegisterScheduleApi';
import { joinPages } from './registerDay';
import RegisterScheduleActions from './registerScheduleSlice';

type Api = typeof RegisterScheduleApi;
type ActionFor<Name extends keyof typeof RegisterScheduleActions> = ReturnType<(typeof RegisterScheduleActions)[Name]>;

const WRONG_DATA = 'Wrong data received after register schedule api call';
const WRONG_WIDGET_DATA = 'Wrong data received after register schedule widget api call';

/** Each page of a day or a month is a record that holds some of the tasks. */
const fetchRecords = <Page extends { hasMore?: boolean | null }>(
  request: (page: number) => Promise<ApiResponse<Page | null>>,
) =>
  fetchAllPages<Page>(async (page) => {
    const { data, headers } = await request(page);
    // The record is wrapped as a list of one to fit the shared paging. Anything else gives a page
    // without `items`.
    return { data: isRecord(data) ? { items: [data], hasMore: data.hasMore } : {}, headers };
  }, WRONG_DATA);

export const getRegisterDaily = (api: Api, { question }: ActionFor<'registerDailyRequest'>) =>
  answerWith(RegisterScheduleActions.registerDailyFailure, function* () {
    // Found once before the paging, so that all pages are asked for with the same zone.
    const zone = yield* personsZone();
    const pages = yield* fetchRecords<DailyRegister>((page) =>
      api.getRegisterDaily(page, question.date, zone, question.project?.codigo_proyecto),
    );
    infoLog('Registro horario OK');
    // The slice takes a day as one register, so the pages are joined first. Fields other than the
    // tasks, such as the limits, come from the first page.
    return RegisterScheduleActions.registerDailySuccess(joinPages(pages));
  });

export const getRegisterMonthly = (api: Api, { date }: ActionFor<'registerMonthlyRequest'>) =>
  answerWith(RegisterScheduleActions.registerMonthlyFailure, function* () {
    const pages = yield* fetchRecords<MonthlyRegister>((page) => api.getRegisterMonthly(page, date));
    // Only the first page is read for the month's hours. If they aren't a record they become null,
    // and the tasks are still shown.
    const hours = pages[0]?.items;
    return RegisterScheduleActions.registerMonthlySuccess(
      pages.flatMap(({ registro_mensual }) => readList(registro_mensual, WRONG_DATA)),
      isRecord(hours) ? hours : null,
    );
  });

export const getRegisterDetail = (api: Api, { question: { date, taskId } }: ActionFor<'registerDetailRequest'>) =>
  answerWith(RegisterScheduleActions.registerDetailFailure, function* () {
    const days = yield* fetchAllPages<TaskDayRegister>((page) => api.getRegisterDetail(page, date, taskId), WRONG_DATA);
    return RegisterScheduleActions.registerDetailSuccess(days);
  });

export const getRegisterMonthlyWidget = (api: Api) =>
  answerWith(RegisterScheduleActions.registerMonthlyWidgetFailure, function* () {
    // Kept in a variable so that the stored date is the one asked for, even if midnight passes
    // during the call.
    const date = today();
    const { data } = yield* call(api.getRegisterMonthly, 0, date);
    if (!isRecord(data) || !isRecord(data.items)) throw new Error(WRONG_WIDGET_DATA);
    return RegisterScheduleActions.registerMonthlyWidgetSuccess(data.items, date);
  });

export const editRegister = (api: Api, { date, tasks }: ActionFor<'registerEditRequest'>) =>
  changeWith(RegisterScheduleActions.registerEditFailure, function* () {
    const { data } = yield* call(api.editRegister, date, yield* personsZone(), tasks);
    if (data?.success !== true) throw new Refusal(data);
    // Hands back what was sent, not what is on show by now. If 3 hours were sent and the counter
    // has since gone to 4, `takeSaved` sees the difference and keeps the task unsaved.
    return RegisterScheduleActions.registerEditSuccess({ date, tasks }, data.message);
  });

export const sendIP = (api: Api, { date }: ActionFor<'registerSendIPRequest'>) =>
  changeWith(RegisterScheduleActions.registerSendIPFailure, function* () {
    const { data } = yield* call(api.sendIP, date);
    if (data?.sucess !== true) throw new Refusal(data);
    // Only the message is passed on, since the slice just counts the change.
    return RegisterScheduleActions.registerSendIPSuccess(data.message);
  });
