import type { ExamCall, PeriodMarks, SubjectMarks } from '../../App/features/marks/MarksApi';
import { type Area, refuse } from '../area';
import { day, page, text } from '../content';
import { academicYear, BIOLOGY, periodsOf, SEA_SCIENCES, SUBJECTS } from './academic';

const PAGE_SIZE = 6;

const REQUIRED = text('Obligatoria', 'Compulsory', 'Obligatòria');
const FIRST = text('Convocatoria ordinaria', 'First exam', 'Convocatòria ordinària');
const SECOND = text('Convocatoria extraordinaria', 'Second exam', 'Convocatòria extraordinària');

const FAIL = text('Suspenso', 'Fail', 'Suspens');
const PASS = text('Aprobado', 'Pass', 'Aprovat');
const GOOD = text('Notable', 'Good', 'Notable');
const EXCELLENT = text('Sobresaliente', 'Excellent', 'Excel·lent');

type Mark = [number: ExamCall['calificacion_numerica'], words: string | null];

const first = ([calificacion_numerica, descripcion_calificacion]: Mark, more: ExamCall = {}): ExamCall => ({
  nombre_convocatoria: FIRST,
  ...{ calificacion_numerica, descripcion_calificacion },
  calificacion_definitiva: 'S',
  incompatible_sn: 'N',
  permite_revision: 'N',
  solictada_revision: 'N',
  ...more,
});
const second = (mark: Mark): ExamCall => ({ ...first(mark), nombre_convocatoria: SECOND });
/** Until the reviews are over. */
const provisional = (codigo_linea_acta: string): ExamCall => ({
  codigo_linea_acta,
  calificacion_definitiva: 'N',
  permite_revision: 'S',
});

const marked = (
  { identificador_asignatura, nombre_asignatura }: SubjectMarks,
  ...convocatorias: ExamCall[]
): SubjectMarks => ({
  ...{ identificador_asignatura, nombre_asignatura, convocatorias },
  creditos: 6,
  tipo_asignatura: REQUIRED,
});
const named = (identificador_asignatura: string, ...names: Parameters<typeof text>): SubjectMarks => ({
  identificador_asignatura,
  nombre_asignatura: text(...names),
});

const thisYear = (): SubjectMarks[] => [
  marked(SUBJECTS.genetics, first([8.7, GOOD], provisional('9001'))),
  marked(SUBJECTS.ecology, first([4.1, FAIL]), second([6.2, PASS])),
  marked(
    SUBJECTS.microbiology,
    first([5.8, PASS], {
      ...provisional('9002'),
      observacion: text(
        'La nota del laboratorio cuenta como un tercio del total. Quien quiera ver su examen puede pasar por el despacho 214 el jueves por la tarde.',
        'The laboratory counts for a third of the total. Whoever wants to see their exam can come to office 214 on Thursday afternoon.',
        'La nota del laboratori compta com un terç del total. Qui vulgui veure el seu examen pot passar pel despatx 214 dijous a la tarda.',
      ),
      parciales: [
        { nombre_parcial: text('Primer parcial', 'First part', 'Primer parcial'), calificacion_parcial: 7.5 },
        { nombre_parcial: text('Segundo parcial', 'Second part', 'Segon parcial'), calificacion_parcial: 0 },
        { nombre_parcial: text('Laboratorio', 'Laboratory', 'Laboratori'), calificacion_parcial: 9.9 },
      ],
    }),
  ),
  marked(
    SUBJECTS.statistics,
    first([0, FAIL], {
      ...provisional('9003'),
      solictada_revision: 'S',
      fecha_hora_revision: day(6, '10:00').format('YYYY-MM-DD HH:mm'),
      lugar_revision: text('el aula 2.3', 'classroom 2.3', 'Aula 2.3'),
    }),
  ),
  marked(
    SUBJECTS.plants,
    first([9.1, EXCELLENT], {
      evaluaciones: ['Elena Ríos Marín', 'Marina Soto'].map((nombre_profesor) => ({
        nombre_profesor,
        url_evaluacion: page(`Survey about ${nombre_profesor}`),
      })),
    }),
  ),
  marked(
    SUBJECTS.conservation,
    first([7.4, GOOD], {
      incompatible_sn: 'S',
      codigo_calificacion: 'IN',
    }),
  ),
  marked(
    named('26032', 'Inmunología', 'Immunology', 'Immunologia'),
    first([null, text('No presentado', 'Absent', 'No presentat')], { ...provisional('9004'), solictada_revision: 'S' }),
  ),
  marked(
    named('26033', 'Paleontología', 'Palaeontology', 'Paleontologia'),
    first([null, null], { calificacion_definitiva: 'N' }),
  ),
];

const lastYear = (): SubjectMarks[] => [
  marked(named('26011', 'Botánica', 'Botany', 'Botànica'), first([9.6, EXCELLENT])),
  marked(named('26022', 'Zoología', 'Zoology', 'Zoologia'), first([3.5, FAIL]), second([5, PASS])),
];

/** The marks of each plan by period; there are none of the first year, which was spent abroad. */
const MARKS = (): Record<string, Record<string, SubjectMarks[]>> => ({
  [String(BIOLOGY.codigo_programa)]: { [academicYear(0)]: thisYear(), [academicYear(-1)]: lastYear() },
  // Taken over from a course before the plan began.
  [String(SEA_SCIENCES.codigo_programa)]: {
    [academicYear(0)]: [
      marked(
        named(
          '27001',
          'Introducción a la oceanografía',
          'Introduction to oceanography',
          "Introducció a l'oceanografia",
        ),
        first([8, GOOD]),
      ),
    ],
  },
});

const CREDITS: Record<string, PeriodMarks['resumen_creditos']> = {
  [String(BIOLOGY.codigo_programa)]: { creditos_conseguidos: 96, creditos_requeridos: 240, mostrar_requeridos: 'S' },
  [String(SEA_SCIENCES.codigo_programa)]: { creditos_conseguidos: 6, creditos_requeridos: 60, mostrar_requeridos: 'N' },
};

export const marks: Area = ({ get, put }) => {
  const marksOf = MARKS();

  get('/ac/grades/academicperiodsproceedings', ({ query: { program_code } }) => ({
    items:
      program_code === SEA_SCIENCES.codigo_programa
        ? [{ periodo_academico: academicYear(0), orden: 1 }]
        : periodsOf(program_code),
    hasMore: false,
  }));
  get('/ac/grades/qualifiedsubjects', ({ query }) => {
    const { program_code = '', academic_period = '' } = query;
    const all = marksOf[program_code]?.[academic_period] ?? [];
    const from = Number(query.page ?? 0) * PAGE_SIZE;
    return {
      items: [{ asignaturas: all.slice(from, from + PAGE_SIZE), resumen_creditos: CREDITS[program_code] }],
      hasMore: all.length > from + PAGE_SIZE,
    };
  });
  put('/ac1/exams/examreview', ({ query }) => {
    const call = Object.values(marksOf)
      .flatMap((periods) => Object.values(periods).flat())
      .flatMap(({ convocatorias }) => convocatorias ?? [])
      .find(({ codigo_linea_acta }) => codigo_linea_acta && codigo_linea_acta === query.record_line_code);
    if (call?.permite_revision !== 'S' || query.send_review !== 'S') {
      return refuse(409, {
        mensaje: text(
          'Esta nota ya no se puede revisar',
          'This grade can no longer be reviewed',
          'Aquesta nota ja no es pot revisar',
        ),
      });
    }
    call.solictada_revision = 'S';
    return {
      mensaje: text(
        'Tu solicitud ha llegado al profesorado',
        'Your request has reached the teachers',
        'La teva sol·licitud ha arribat al professorat',
      ),
    };
  });
};
