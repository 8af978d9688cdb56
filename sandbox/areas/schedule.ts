/*
 * Serves a class timetable that is built around today, so it has classes whatever the date, and
 * the timetable files of one study plan. Days are counted as offsets from today throughout: the
 * handler turns the dates asked for into offsets, eventsOf turns a weekly slot and an offset into
 * events, and the person's roles decide which slots are seen and as what.
 */
import { inZone } from '../../App/core/zoneDates';
import type { ScheduleFile } from '../../App/features/schedule/ScheduleApi';
import type { AgendaEvent } from '../../App/features/shared/agenda/AgendaEntry';
import type { Area } from '../area';
import { day, file, TIME_ZONE, text } from '../content';
import { academicYear, BIOLOGY } from './academic';
import { BUILDINGS } from './places';
import { groupOf, subjectOf } from './subjects';

const WEEK = 7;

const room = (name: string) => text(`Aula ${name}`, `Classroom ${name}`, `Aula ${name}`);
const laboratory = (name: string) => text(`Laboratorio ${name}`, `Laboratory ${name}`, `Laboratori ${name}`);

interface Slot {
  /** The codes of the subject and of its group. */
  subject: string;
  group: string;
  building?: keyof typeof BUILDINGS;
  place?: string;
  teachers: string[];
  /** When it takes place each week: how many days after today's weekday, from when to when. */
  times: [weekday: number, start: string, end?: string][];
  /** They come without an offset from UTC. */
  isLocal?: boolean;
}

const ELENA = 'Elena Ríos Marín';
const MARINA = 'Marina Soto';

/** The weekday of today has most classes, and the next one none, whatever day it is. */
const SLOTS: Slot[] = [
  {
    subject: '26012',
    group: 'G1',
    building: 'sciences',
    place: room('2.3'),
    teachers: [ELENA],
    times: [
      [0, '09:00', '10:30'],
      [2, '11:00', '12:30'],
    ],
  },
  {
    subject: '26021',
    group: 'G1',
    building: 'annex',
    place: room('A-12'),
    teachers: [MARINA, 'Jordi Prat Soler'],
    times: [
      [0, '10:45', '12:15'],
      [5, '09:00', '11:00'],
    ],
    isLocal: true,
  },
  {
    subject: '26022',
    group: 'G2',
    building: 'laboratories',
    place: laboratory('4'),
    teachers: [MARINA],
    times: [
      [0, '12:30', '14:30'],
      [4, '09:00', '11:00'],
    ],
  },
  {
    subject: '26034',
    group: 'G1',
    teachers: ['Aina Ferrer Lloret'],
    times: [
      [0, '16:00'],
      [6, '12:00'],
    ],
  },
  {
    subject: '26012',
    group: 'G2',
    building: 'laboratories',
    place: laboratory('2'),
    teachers: [ELENA],
    times: [[3, '09:00', '11:00']],
  },
  {
    subject: '26026',
    group: 'G1',
    building: 'sciences',
    place: room('1.1'),
    teachers: ['Biel Roca Mas'],
    times: [
      [2, '09:00', '10:30'],
      [4, '11:30', '13:00'],
      [6, '10:00', '11:30'],
    ],
  },
  {
    subject: '26024',
    group: 'G1',
    building: 'sciences',
    place: room('2.3'),
    teachers: ['Aina Ferrer Lloret'],
    times: [
      [3, '11:30', '13:00'],
      [5, '11:30', '13:00'],
    ],
  },
  {
    subject: '26012',
    group: 'G8',
    building: 'sciences',
    place: room('0.1'),
    teachers: [ELENA],
    times: [
      [0, '15:30', '17:00'],
      [3, '15:30', '17:00'],
    ],
  },
];

const withOffset = (local: string) => inZone(local, TIME_ZONE)?.format();

/** Classes are from Monday to Friday, and today. */
const hasClasses = (fromToday: number) => fromToday === 0 || ![0, 6].includes(day(fromToday).day());

function eventsOf({ subject, group, building, place, teachers, times, isLocal }: Slot, fromToday: number) {
  // The remainder of a negative number is negative, so 7 is added before taking it again: three
  // days ago is -3, then 4, and matches the slots at 4. Nine days ahead gives 2.
  const weekday = ((fromToday % WEEK) + WEEK) % WEEK;
  const at = (time: string) => {
    const local = day(fromToday, time).format('YYYY-MM-DDTHH:mm:ss');
    return isLocal ? local : withOffset(local);
  };
  // A slot that doesn't fall on this weekday gives an empty list. Where a time has no end, fin
  // stays undefined, as for 26034.
  return times
    .filter(([on]) => on === weekday)
    .map(
      ([, start, end]): AgendaEvent => ({
        ...subjectOf(subject),
        ...groupOf(subject, group),
        inicio: at(start),
        fin: end && at(end),
        periodo_academico: academicYear(),
        nombre_lugar: place,
        identificador_edificio: building && BUILDINGS[building].id,
        profesores: teachers.map((nombre_profesor) => ({ nombre_profesor })),
      }),
    );
}

/**
 * The entries differ in shape: one has filesize, the next file_size, and the last has no size,
 * type or url. What reads them must cope with each.
 */
const FILES: ScheduleFile[] = [
  {
    nombre_fichero: text('Tercer curso, primer semestre', 'Third year, first semester', 'Tercer curs, primer semestre'),
    descripcion: text(
      'Clases de teoría y prácticas de todos los grupos',
      'Lectures and practice of all groups',
      'Classes de teoria i pràctiques de tots els grups',
    ),
    filesize: '184 KB',
    filemime: 'application/pdf',
    url: file(text('Horario del tercer curso', 'Timetable of the third year', 'Horari del tercer curs')),
  },
  {
    nombre_fichero: text('Calendario de exámenes', 'Exam calendar', "Calendari d'exàmens"),
    descripcion: '',
    file_size: '96 KB',
    filemime: 'application/pdf',
    url: file(text('Calendario de exámenes', 'Exam calendar', "Calendari d'exàmens")),
  },
  {
    nombre_fichero: text('Salidas de campo', 'Field trips', 'Sortides de camp'),
    descripcion: text('Se publicará en febrero', 'To be published in February', 'Es publicarà al febrer'),
  },
];

export const schedule: Area = ({ get }) => {
  get('/ac/schedules/courseschedule', ({ person, query }) => {
    // Today minus the date counts backwards, so the sign is turned round: tomorrow is -1 and
    // becomes 1. Rounding removes fractions of a day.
    const [first = 0, last = 0] = [query.start_date, query.end_date].map((date) =>
      Math.round(day(0).diff(inZone(date, TIME_ZONE)?.format('YYYY-MM-DD'), 'day', true) * -1),
    );
    // Both ends are included: -1 to 3 gives five offsets before weekends are taken out. An end
    // before the start gives no days.
    const days = Array.from({ length: last - first + 1 }, (_day, index) => first + index).filter(hasClasses);
    const isTeacher = person.roles.includes('TEACHER');
    // Whoever isn't a teacher counts as a student, whatever their roles; a teacher needs the
    // STUDENT role as well.
    const isStudent = !isTeacher || person.roles.includes('STUDENT');
    const items = SLOTS.flatMap((slot) => {
      const isTaught = isTeacher && slot.teachers.includes(ELENA);
      // Nobody attends G8, so it shows up just for a teacher.
      const isAttended = isStudent && slot.group !== 'G8';
      if (!isTaught && !isAttended) return [];
      // Events come slot by slot and aren't sorted by time. For somebody with both roles, a slot
      // that they teach is 'PRF' and appears once.
      return days
        .flatMap((at) => eventsOf(slot, at))
        .map((event) => ({
          ...event,
          tipo_franja: isTaught ? 'PRF' : 'ALU',
        }));
    });
    // A code that wasn't asked for is filled in from the event itself and so matches. Asking for
    // G2 alone therefore keeps the G2 events of whatever activity.
    const isAsked = ({ codigo_grupo, codigo_actividad }: AgendaEvent) =>
      [query.group_code ?? codigo_grupo, query.activity_code ?? codigo_actividad].join() ===
      [codigo_grupo, codigo_actividad].join();
    return { items: items.filter(isAsked), hasMore: false };
  });

  // The outcome is in rc within the body: another study plan gets 400 there, and msg is then a
  // text in place of the list.
  get('/ac1/utilities/mirtschedules', ({ query }) =>
    query.study_plan === BIOLOGY.codigo_programa ? { rc: 200, msg: FILES } : { rc: 400, msg: 'No files' },
  );
};
