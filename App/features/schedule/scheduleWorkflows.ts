import { call, select } from 'typed-redux-saga';
import dayjs from '../../core/dayjs';
import type { StoreState } from '../../core/store/StoreState';
import { errorLog, infoLog } from '../../core/Utils';
import { dayEnd, dayStart, inZone, readInstant, type ZoneName } from '../../core/zoneDates';
import { DAY_FORMAT } from '../../ui/fields/MonthCalendar';
import type { AgendaEvent } from '../shared/agenda/AgendaEntry';
import { answerWith, readItems, readList } from '../shared/answerWith';
import { withPlaces } from '../shared/places';
import type { ScheduleApi, ScheduleFile } from './ScheduleApi';
import ScheduleActions, { type AgendaDays, monthsAround } from './scheduleSlice';

type Api = typeof ScheduleApi;

const WRONG_AGENDA = 'Wrong data received after agendaData api call';

/** A slot whose start is missing or can't be read has no day, and is left out. */
function groupByDay(slots: readonly AgendaEvent[], zone: ZoneName): AgendaDays {
  const starts = new Map(slots.map((slot) => [slot, readInstant(slot.inicio)?.valueOf() ?? 0]));
  const sorted = [...slots].sort((one, other) => (starts.get(one) ?? 0) - (starts.get(other) ?? 0));
  const days: Record<string, AgendaEvent[]> = {};
  for (const slot of sorted) {
    const day = inZone(slot.inicio, zone)?.format(DAY_FORMAT);
    if (!day) continue;
    days[day] ??= [];
    days[day].push(slot);
  }
  return days;
}

export const getAgendaData = (api: Api, { question }: ReturnType<typeof ScheduleActions.agendaDataRequest>) =>
  answerWith(
    (error) => {
      if (error === WRONG_AGENDA) errorLog('Schedule', error);
      return ScheduleActions.agendaDataFailure(question, error);
    },
    function* () {
      const zone = yield* select(({ user }: StoreState) => user.timeZone);
      const [first, , last] = monthsAround(question.month);
      const start = dayStart(`${first}-01`, zone);
      const end = dayEnd(dayjs(last).endOf('month').format(DAY_FORMAT), zone);
      if (!start || !end) throw new Error(`Unknown time zone ${zone}`);

      const { data } = yield* call(api.getScheduleApi, start, end, question);
      const slots = readItems<AgendaEvent>(data, WRONG_AGENDA);
      infoLog('Agenda OK');
      const placed = yield* withPlaces(slots, ({ identificador_edificio }) => identificador_edificio);
      return ScheduleActions.agendaDataSuccess(question, groupByDay(placed, zone));
    },
  );

const NO_FILES = '400';

export const getSchedulesDownload = (
  api: Api,
  { studyPlan, centerCode }: ReturnType<typeof ScheduleActions.schedulesDownloadRequest>,
) =>
  answerWith(ScheduleActions.schedulesDownloadFailure, function* () {
    const { data } = yield* call(api.getSchedulesDownload, studyPlan, centerCode);
    if (String(data?.rc) === NO_FILES) return ScheduleActions.schedulesDownloadSuccess([]);
    return ScheduleActions.schedulesDownloadSuccess(
      readList<ScheduleFile>(data?.msg, 'Wrong data received after schedules download api call'),
    );
  });
