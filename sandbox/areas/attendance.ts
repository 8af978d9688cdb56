/*
 * Serves the roll call of a taught group: the students with their marks for a day, the span of
 * dates open to it, and the saving of marks. Reading and saving meet in the rolls map, keyed by
 * subject, group, activity and day, where a saved mark takes the place of the made-up one. The
 * kind of the group code decides which groups have closed proceedings, past dates or a first save
 * that fails. The rolls and the refusal flag last as long as this area's set-up.
 */
import { dayEnd, dayStart, inZone } from '../../App/core/zoneDates';
import type { AttendanceGroup } from '../../App/features/attendance/AssistControlApi';
import type { AttendanceEntry } from '../../App/features/attendance/marks';
import type { GroupStudent, SubjectGroup } from '../../App/features/shared/academic/subject';
import { type Area, refuse } from '../area';
import { day, TIME_ZONE, text } from '../content';
import { isSought, pageOf } from '../requests';
import { groupKind } from './academic';
import { studentsOf } from './students';
import { taughtSubjects } from './subjects';

const PAGE_SIZE = 25;

/** Groups of Ecology whose roll call is special in some way. */
const FIRST_REFUSED = 'G1';
/**
 * The list reports these proceedings as closed, and saving answers 409.
 */
const CLOSED = 'G2';
const ENDED = 'G3';

const date = (fromToday: number) => day(fromToday).format('YYYY-MM-DD');

/** How often somebody was there, by the person's key. */
function historyOf(key: string): Partial<GroupStudent> {
  // The remainder spreads the cases over the students. Key 15 leaves 1, so 96 % attendance and one
  // absence; key 20 leaves 6, so 0 % and 24 absences; key 12 leaves 5, so no figures.
  const missed = Number(key) % 7;
  // Some have never been there, and one has no figures yet.
  if (missed === 5) return {};
  return missed === 6
    ? { porcentaje_asistencia: 0, numero_faltas: 24 }
    : { porcentaje_asistencia: 100 - missed * 4, numero_faltas: missed };
}

export const attendance: Area = ({ get, post }) => {
  /** The marks of each group and day, by person. */
  const rolls = new Map<string, Map<string, string>>();
  // One flag for everybody: after the first refusal, later saves go through whoever sends them.
  let hasRefused = false;

  // Stores a new roll as soon as it is asked for, so that a later save and a later reading share
  // the same map.
  const rollOf = ({ subject_code, group_code, activity_code }: Record<string, string>, at: string) => {
    const key = [subject_code, group_code, activity_code, at].join();
    const roll = rolls.get(key) ?? new Map<string, string>();
    rolls.set(key, roll);
    return roll;
  };
  // Takes the day in the university's time zone, so different instants of one local day lead to
  // the same roll.
  const dayOf = (instant: string | undefined) => inZone(instant, TIME_ZONE)?.format('YYYY-MM-DD') ?? '';

  get('/ac/teaching/attendancelist', ({ query, language }) => {
    const subject = taughtSubjects(query.academic_period, language).find(
      ({ codigo_asignatura }) => codigo_asignatura === query.subject_code,
    );
    const group = subject?.grupos?.find(
      ({ codigo_grupo, codigo_actividad }: SubjectGroup) =>
        codigo_grupo === query.group_code && codigo_actividad === query.activity_code,
    );
    if (!subject || !group) return { items: [], hasMore: false };
    const roll = rollOf(query, dayOf(query.attendance_date));
    const found = studentsOf(subject, group)
      .filter(({ nombre_alumno }) => isSought(nombre_alumno, query.query_string, language))
      .map(({ codigo_persona, ...student }): GroupStudent => {
        // Rolls are keyed by text, here and when saving; a number would not find its mark.
        const persona = String(codigo_persona);
        // A group of the first kind starts with no marks. Elsewhere a key divisible by 9 starts
        // absent: 27 gives 'N', 28 gives 'S'.
        const wasThere = groupKind(group.codigo_grupo) === FIRST_REFUSED ? undefined : Number(persona) % 9 ? 'S' : 'N';
        return { ...student, persona, asistencia_alumno: roll.get(persona) ?? wasThere, ...historyOf(persona) };
      });
    const { items, hasMore } = pageOf(found, query.page, PAGE_SIZE);
    // The number of students is the whole group's, even when a search or the page size shortens
    // the list.
    const answer: AttendanceGroup = {
      nombre_grupo: group.nombre_grupo ?? group.nombre_actividad,
      numero_alumnos: group.numero_alumnos,
      acta_cerrada: groupKind(group.codigo_grupo) === CLOSED ? 'S' : 'N',
      alumnos: items,
    };
    return { items: [answer], hasMore };
  });

  get('/ac/teaching/attendancedate', ({ query }) => {
    // An ended group's dates stopped ten days ago; the others run from 30 days back to 60 ahead.
    const [from, to] = groupKind(query.group_code) === ENDED ? [-90, -10] : [-30, 60];
    return {
      items: [{ fecha_desde: dayStart(date(from), TIME_ZONE), fecha_hasta: dayEnd(date(to), TIME_ZONE) }],
      hasMore: false,
    };
  });

  post<{ alumnos: AttendanceEntry[] }>('/ac/teaching/attendancecontrol', ({ query, body }) => {
    const title = (...words: Parameters<typeof text>) => refuse(409, { errors: [{ title: text(...words) }] });
    if (groupKind(query.group_code) === CLOSED)
      return title('El acta está cerrada', 'The proceedings are closed', "L'acta està tancada");
    if (groupKind(query.group_code) === FIRST_REFUSED && !hasRefused) {
      hasRefused = true;
      return title(
        'Otra persona está guardando la lista de este grupo',
        'Somebody else is saving the roll of this group',
        "Una altra persona està desant la llista d'aquest grup",
      );
    }
    const { alumnos = [] } = body;
    // The whole list is checked before anything is written, so one bad mark saves none of them.
    if (!alumnos.every(({ persona, asistencia_alumno }) => persona && /^[SN]$/.test(asistencia_alumno)))
      return refuse(400, { message: 'Each student needs a mark' });
    const roll = rollOf(query, dayOf(query.attendance_date));
    // Sets just the people sent, so students on other pages keep their marks.
    for (const { persona, asistencia_alumno } of alumnos) roll.set(String(persona), asistencia_alumno);
    return new Response('');
  });
};
