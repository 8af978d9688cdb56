/*
 * Serves one person's enrolment records in pages of four, each with its state and its
 * appointments. The records are built once when the module loads, with appointment times set
 * relative to that day, and each request only picks and slices them.
 */
import { fromZone } from '../../App/core/zoneDates';
import type { EnrollmentRecord } from '../../App/features/enrollment/EnrollmentApi';
import type { Area } from '../area';
import { day, page, TIME_ZONE, text } from '../content';
import { BIOLOGY, SEA_SCIENCES } from './academic';

/**
 * One less than the five records, so the first page reports hasMore and the second holds a single
 * record.
 */
const PAGE_SIZE = 4;

/**
 * Formats the time without an offset, so that fromZone receives the bare clock time and reads it
 * as a time in TIME_ZONE. If fromZone gives nothing, the date is undefined.
 */
const at = (fromToday: number, time: string) =>
  fromZone(day(fromToday, time).format('YYYY-MM-DD HH:mm'), TIME_ZONE)?.format();

const SELF_ENROLMENT = page(text('Automatrícula', 'Self-enrolment', 'Automatrícula'));

/** Each state of an enrolment, with no, one and two appointments. */
const RECORDS: EnrollmentRecord[] = [
  {
    nombre_programa: BIOLOGY.nombre_programa,
    estado_matricula: 'Abierta',
    enlace_automatricula: SELF_ENROLMENT,
    citas: [
      { fecha_desde: at(3, '09:00'), fecha_hasta: at(3, '11:30'), dias_completos: 'N' },
      { fecha_desde: at(10, '16:00'), fecha_hasta: at(12, '20:00'), dias_completos: 'S' },
    ],
  },
  {
    nombre_programa: SEA_SCIENCES.nombre_programa,
    estado_matricula: 'Abierta',
    enlace_automatricula: SELF_ENROLMENT,
    citas: [{ fecha_desde: at(5, '09:00'), fecha_hasta: at(9, '14:00'), dias_completos: 'N' }],
  },
  {
    nombre_programa: text('Inglés para biólogos', 'English for biologists', 'Anglès per a biòlegs'),
    estado_matricula: 'Realizada',
    citas: [],
  },
  {
    nombre_programa: text(
      'Curso de especialización en cartografía de praderas marinas y arrecifes',
      'Specialisation course in the mapping of seagrass meadows and reefs',
      "Curs d'especialització en cartografia de praderies marines i esculls",
    ),
    estado_matricula: 'Expirada',
    enlace_automatricula: SELF_ENROLMENT,
    citas: [{ fecha_desde: at(-20, '10:00'), fecha_hasta: at(-20, '12:00') }],
  },
  {
    nombre_programa: text('Buceo científico', 'Scientific diving', 'Busseig científic'),
    estado_matricula: text('En lista de espera', 'On the waiting list', "En llista d'espera"),
  },
];

export const enrollment: Area = ({ get }) => {
  get('/ac/enrolment/enrolleddate', ({ person, query }) => {
    // Whoever also teaches has finished the studies.
    const records = person.roles.includes('TEACHER') ? [] : RECORDS;
    // Without a page the first is served; page 1 starts at record 4.
    const from = Number(query.page ?? 0) * PAGE_SIZE;
    return { items: records.slice(from, from + PAGE_SIZE), hasMore: records.length > from + PAGE_SIZE };
  });
};
