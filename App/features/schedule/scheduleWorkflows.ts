/*
 * Turns the two requests of the slice into calls to the API and their answers into success or
 * failure actions. For an agenda, the zone of the person is needed first, as it goes into the call
 * and decides under which day a slot falls.
 */
import { call } from 'typed-redux-saga';
import { DAY_FORMAT } from '../../core/dayjs';
import { errorLog, infoLog } from '../../core/logs';
import { inZone, readInstant, type ZoneName } from '../../core/zoneDates';
import { findPlaces } from '../shared/additions/places';
import type { AgendaEvent } from '../shared/agenda/AgendaEntry';
import { answerWith, personsZone, readItems, readList } from '../shared/answerWith';
import type { ScheduleApi, ScheduleFile } from './ScheduleApi';
import ScheduleActions, { type AgendaDays } from './scheduleSlice';

type Api = typeof ScheduleApi;

/**
 * Also serves as a marker: the failure handler compares the error with it, to log malformed data
 * and no other error.
 */
const WRONG_AGENDA = 'Wrong data received after agendaData api call';

/** A slot without a start has no day, and is left out. */
function groupByDay(slots: readonly AgendaEvent[], zone: ZoneName): AgendaDays {
  const started = slots
    .filter(({ inicio }) => readInstant(inicio))
    .map((slot) => {
      const start = inZone(slot.inicio, zone);
      if (!start) throw new Error(`Unknown time zone ${zone}`);
      return { slot, start };
    });
  const days: Record<string, AgendaEvent[]> = {};
  // Sorting all slots before they are grouped puts each day's list in order of time. Slots with
  // the same start keep the order in which they came.
  for (const { slot, start } of started.sort((one, other) => one.start.diff(other.start))) {
    const day = start.format(DAY_FORMAT);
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
      const zone = yield* personsZone();
      const { data } = yield* call(api.getScheduleApi, question, zone);
      const slots = readItems<AgendaEvent>(data, WRONG_AGENDA);
      infoLog('Agenda OK');
      // Grouping comes before the search for places, so an unknown zone fails without that search.
      // The success waits for the places, so they have been looked up when the slots appear.
      const days = groupByDay(slots, zone);
      yield* findPlaces(slots.map(({ identificador_edificio }) => identificador_edificio));
      return ScheduleActions.agendaDataSuccess(question, days);
    },
  );

const NO_FILES = '400';

export const getSchedulesDownload = (
  api: Api,
  { studyPlan, centerCode }: ReturnType<typeof ScheduleActions.schedulesDownloadRequest>,
) =>
  answerWith(ScheduleActions.schedulesDownloadFailure, function* () {
    const { data } = yield* call(api.getSchedulesDownload, studyPlan, centerCode);
    // As a string, 400 and '400' compare alike. The message is then not read as a list: it may be
    // plain text such as 'No files'.
    if (String(data?.rc) === NO_FILES) return ScheduleActions.schedulesDownloadSuccess([]);
    return ScheduleActions.schedulesDownloadSuccess(
      readList<ScheduleFile>(data?.msg, 'Wrong data received after schedules download api call'),
    );
  });
