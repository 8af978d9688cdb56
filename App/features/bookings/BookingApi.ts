import { API } from '../../core/api/API';
import { DAY_FORMAT } from '../../core/dayjs';
import { getCurrentLanguage } from '../../core/i18n/Translator';
import { dayStart, inZone, type ZoneName } from '../../core/zoneDates';
import type { AcademicSubject, SubjectGroup } from '../shared/academic/subject';
import type { PagedResponse } from '../shared/answerWith';
import { WEEK_DAYS } from '../shared/weekDays';
import {
  type BookingFilters,
  type BookingTimes,
  type HourOption,
  type WantedItem,
  wantedOf,
  weekDaysBetween,
} from './bookingFilters';

type Code = string | number;
type Text = string | null;
type Person = string | null;

export interface Address {
  nombre_campus?: Text;
  nombre_edificio?: Text;
  direccion_edificio?: Text;
  codigo_postal?: Code | null;
  nombre_municipio?: Text;
  nombre_provincia?: Text;
}

/** When a room is, or would be, reserved. */
export interface ReservedTimes {
  /** The instants at which the first and the last day begin. */
  fecha_inicio?: Text;
  fecha_fin?: Text;
  horini?: Code | null;
  minini?: Code | null;
  horfin?: Code | null;
  minfin?: Code | null;
  /** A letter for each day of the week, like "LX". */
  dias_seleccionados?: Text;
  /** The hours as people read them. */
  hora_inicio_fin?: Text;
}

/** What names a room in the calls about it, read with `roomCodeOf`. */
export interface RoomCode {
  cod_aula?: Code | null;
  codigo_aula?: Code | null;
}

export interface SpaceSearchResult extends RoomCode, ReservedTimes, Address {
  nombre_aula_completo?: Text;
  /** What people know the room by. */
  id_aula?: Code | null;
  id_edificio?: Code | null;
  capacidad_aula?: Code | null;
  /** How many rooms were found in all. */
  registros?: Code | null;
}

/** A reservation as the list of one's own has it. */
export interface Reservation extends RoomCode, ReservedTimes {
  cod_reserva?: Code;
  /** "A", "RG", "C" or "D". */
  cod_estado?: Text;
  descripcion_estado?: Text;
  nombre_aula_completa?: Text;
  nombre_aula?: Text;
  id_aula?: Code | null;
  id_edificio?: Code | null;
  nombre_campus?: Text;
  observacion?: Text;
}

export interface RoomItem {
  cantidad?: Code | null;
  descripcion?: Text;
}

export interface ClassRoomDetail extends Address {
  nombre_aula_completo?: Text;
  id_aula?: Code | null;
  capacidad_aula?: Code | null;
  capacidad_examen?: Code | null;
  caracteristicas?: RoomItem[] | null;
  elementos?: RoomItem[] | null;
}

/** A reservation with its room. */
export interface ReservationDetail extends ClassRoomDetail {
  codigo_reserva?: Code;
  cod_estado?: Text;
  estado?: Text;
  motivo?: Text;
  hora_inicio_fin?: Text;
}

export interface CampusRecord {
  codalf?: Code | null;
  nomcpu?: Text;
}
export interface BuildingRecord {
  codigo?: Code | null;
  descripcion?: Text;
}
export interface SpaceTypeRecord {
  codigo_tipo_espacio?: Code | null;
  nombre_tipo_espacio?: Text;
}
export interface SpaceRecord {
  codigo_espacio?: Code | null;
  nombre_espacio?: Text;
}
export interface FeatureRecord {
  codnum?: Code | null;
  destpc?: Text;
}
export interface ElementRecord {
  codnum?: Code | null;
  destpe?: Text;
}

/** What the request form sends. */
export interface BookingData {
  /** Days like "2025-03-07". */
  startDate?: string | null;
  endDate?: string | null;
  startHour?: HourOption | null;
  endHour?: HourOption | null;
  reason?: string;
  /** As typed. */
  minDays?: string | null;
  subject?: (Pick<AcademicSubject, 'codigo_asignatura'> & { codigo_ejercicio?: Code | null }) | null;
  activity?: SubjectGroup['codigo_actividad'];
  group?: SubjectGroup['codigo_grupo'];
}

export const roomCodeOf = ({ cod_aula, codigo_aula }: RoomCode) => cod_aula || codigo_aula;

/** A page of a list, asked for in the language on show. */
const getItems = <Item>(path: string, query: object = {}) =>
  API.get<PagedResponse<Item>>(`/ac2/${path}`, { queryParams: { language: getCurrentLanguage(), ...query } });

const ordered = (field: string, direction: string) => JSON.stringify({ $orderby: { [field]: direction } });

const orderOf = ({ orderName, orderCapacity }: BookingFilters) =>
  orderName ? ordered('nombre_aula_completo', orderName.tid) : ordered('capacidad_aula', orderCapacity?.tid ?? 'asc');

/** A field for each day of the week: 1 for those that are wanted. */
const weekDayFlags = (isWanted: (day: (typeof WEEK_DAYS)[number]) => boolean | undefined) =>
  Object.fromEntries(WEEK_DAYS.map((day) => [day.field, isWanted(day) ? 1 : 0]));

/** The text before and after the colon of an hour. */
export const timeOf = (hour?: HourOption | null) => hour?.name.split(':') ?? [];

/** Without the name, which only the app needs. */
const toWanted = (items: readonly WantedItem[]) =>
  wantedOf(items).map(({ codigo, cantidad }) => ({ codigo, cantidad }));

function searchBody(persona: Person, filters: BookingFilters, zone: ZoneName) {
  const { spaces, dates, capacity } = filters;
  const [hora_desde, minuto_desde] = timeOf(dates.initialHour);
  const [hora_hasta, minuto_hasta] = timeOf(dates.endHour);
  const measured = capacity.capacityTotal === 'exam' ? 'examen' : 'aula';
  return {
    persona,
    codigo_aula: spaces.space?.code,
    codigo_campus: spaces.campus?.code,
    codigo_edificio: spaces.build?.code,
    codigo_tipo_espacio: spaces.typeOfSpace?.code,
    ...weekDayFlags(({ tid }) => dates.days?.includes(tid)),
    fecha_desde: dayStart(dates.startDate, zone),
    fecha_hasta: dayStart(dates.endDate, zone),
    ...{ hora_desde, minuto_desde, hora_hasta, minuto_hasta },
    minimo_dias: dates.minimunDays || undefined,
    minimo_horas: dates.minimunHours || undefined,
    [`capacidad_${measured}_minimo`]: capacity.minimunPersons || undefined,
    [`capacidad_${measured}_maximo`]: capacity.maximunPersons || undefined,
    caracteristicas: toWanted(filters.characteristics),
    elementos: toWanted(filters.elements),
    aulas_con_solape: filters.ocupedSpaces ? 'S' : 'N',
  };
}

/**
 * The room's own days of the week, as far as somebody has chosen them: its former dates held others too. Else, and where
 * the new dates hold none of them, those that the new dates hold.
 */
function reservedWeekDays(room: ReservedTimes, { startDate, endDate }: BookingData, zone: ZoneName) {
  const own = WEEK_DAYS.filter(({ letter }) => room.dias_seleccionados?.includes(letter)).map(({ tid }) => tid);
  if (own.length === 0 || !startDate || !endDate) return own;
  const [first, last] = [room.fecha_inicio, room.fecha_fin].map((date) => inZone(date, zone)?.format(DAY_FORMAT));
  const isChoice = !first || !last || weekDaysBetween(first, last).some((day) => !own.includes(day));
  const held = weekDaysBetween(startDate, endDate);
  return isChoice && own.some((day) => held.includes(day)) ? own : held;
}

export const BookingApi = {
  getBookingCampus: () => getItems<CampusRecord>('utilities/campuslist'),
  getBookingBuild: (person: Person, campus_code?: Code | null, search_query?: string, page = 0) =>
    getItems<BuildingRecord>('utilities/buildinglist', { person, campus_code, search_query, page }),
  getBookingTypeSpaces: (person: Person, search_query?: string, page = 0) =>
    getItems<SpaceTypeRecord>('spacereservations/spacetypes', { person, search_query, page }),
  getBookingElements: (search_query?: string, page = 0) =>
    getItems<ElementRecord>('spacereservations/elementlist', { search_query, page }),
  getBookingCharacteristics: (search_query?: string, page = 0) =>
    getItems<FeatureRecord>('spacereservations/featurelist', { search_query, page }),
  getBookingSpaces: (person: Person, spaces: BookingFilters['spaces'], search_query?: string, page = 0) =>
    getItems<SpaceRecord>('spacereservations/spacelist', {
      person,
      campus_code: spaces.campus?.code,
      building_code: spaces.build?.code,
      place_type: spaces.typeOfSpace?.code,
      search_query,
      page,
    }),
  getBookingHours: () => API.get<PagedResponse<{ horas?: Code | null }>>('/ac2/spacereservations/hourlist', {}),
  getBookingMinuts: () => API.get<PagedResponse<{ minutos?: Code | null }>>('/ac2/spacereservations/minutelist', {}),

  /** The newest first. */
  getBookingList: (person: Person, page: number) =>
    getItems<Reservation>('spacereservations/requestlist', { person, page, query: ordered('fecha_inicio', 'desc') }),
  getBookingDetail: (reservation_code: Code) =>
    getItems<ReservationDetail>('spacereservations/requestdetail', { reservation_code }),
  getDetailClassroom: (classroom_code: Code) =>
    getItems<ClassRoomDetail>('spacereservations/detaillist', { classroom_code }),

  getAcademicCourses: (person: Person) =>
    getItems<{ periodo_academico?: Code | null }>('spacereservations/exerciselist', { person }),
  getActivities: (academic_period: string, subject: Code) =>
    getItems<SubjectGroup>('teaching/subjectactivities', { academic_period, subject }),
  getGroups: (academic_period: string, subject: Code, activity: Code) =>
    getItems<SubjectGroup>('teaching/subjectactivitygroups', { academic_period, subject, activity }),

  /** Stores the search; its pages are read with the code that comes back. */
  getSearchCode: (person: Person, filters: BookingFilters, zone: ZoneName) =>
    API.post<{ codigo_busqueda?: Code | null } | null>('/ac2/spacereservations/searchspace', {
      queryParams: { language: getCurrentLanguage() },
      body: searchBody(person, filters, zone),
    }),
  getSearchData: (search_code: Code, page: number, filters: BookingFilters) =>
    getItems<SpaceSearchResult>('spacereservations/searchresult', { search_code, page, query: orderOf(filters) }),

  /** Accepted when the answer names the new reservation. */
  saveBooking: (persona: Person, spaceData: RoomCode & ReservedTimes, data: BookingData, zone: ZoneName) => {
    const [hora_inicio, minuto_inicio] = timeOf(data.startHour);
    const [hora_fin, minuto_fin] = timeOf(data.endHour);
    const days = reservedWeekDays(spaceData, data, zone);
    return API.post<{ codigo_reserva?: Code | null } | null>('/ac2/spacereservations/insertreserve', {
      queryParams: { language: getCurrentLanguage() },
      body: {
        codigo_aula: roomCodeOf(spaceData),
        motivo: data.reason,
        persona,
        fecha_inicio: data.startDate,
        fecha_fin: data.endDate,
        ...{ hora_inicio, minuto_inicio, hora_fin, minuto_fin },
        codigo_ejercicio: data.subject?.codigo_ejercicio,
        codigo_asignatura: data.subject?.codigo_asignatura,
        codigo_actividad: data.activity,
        codigo_grupo: data.group,
        ...weekDayFlags(({ tid }) => days.includes(tid)),
        minimo_dias: data.minDays || undefined,
      },
    });
  },
  deleteSpace: (reservation_code: Code) =>
    API.put<unknown>('/ac2/spacereservations/cancelrequest', {
      queryParams: { language: getCurrentLanguage(), reservation_code },
    }),
  modifySpace: (reservation_code: Code, reason: string) =>
    API.put<unknown>('/ac2/spacereservations/modifyreason', {
      queryParams: { language: getCurrentLanguage(), reservation_code, reason },
    }),
};

/** One of the person's reservations, or a room that was found for some times. */
export type OpenedRoom =
  { isMyBooking: true; data: Reservation } | { isMyBooking: false; data: SpaceSearchResult; times: BookingTimes };

declare module '../../core/routes' {
  interface OwnParameters {
    BOOKING_SEARCH_LIST: { filters: BookingFilters };
    BOOKING_CARD_DTL: OpenedRoom;
    /** After a success the form also leaves the detail that it was opened from. */
    BOOKING_SPACES: OpenedRoom & { isDetail: boolean };
  }
}
