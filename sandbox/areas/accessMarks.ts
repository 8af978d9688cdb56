/*
 * Answers two read-only routes about entrance exams from a fixed table. The table pairs an exam's
 * identifying codes with its result, so the list route sends the first halves and the result route
 * looks for a pair by its three codes and sends the second. Both read the same rows, so an exam
 * taken from the list leads back to its own result. The rows are built when the module loads, with
 * periods counted from academicYear, and the handlers don't change them.
 */
import type {
  AccessExam,
  AccessExamResult,
  AccessProgram,
  AccessSubjectMark,
} from '../../App/features/accessMarks/AccessMarksApi';
import type { Area } from '../area';
import { text } from '../content';
import { academicYear } from './academic';

/**
 * The review mark is filled only when the final mark differs from the initial one. With '7,25' and
 * '7,75', the initial and verified marks are '7,25' and the review and final marks '7,75'. With
 * '6,50' alone, final takes the same value and the review mark stays empty.
 */
const subject = (materia: string, initial: string, final = initial): AccessSubjectMark => ({
  materia,
  calificacion_inicial: initial,
  calificacion_verificada: initial,
  calificacion_revisiones: final === initial ? '' : final,
  calificacion_2revision: '',
  calificacion_final: final,
});

const SPANISH = text('Lengua castellana y literatura', 'Spanish language and literature', 'Llengua castellana');
const HISTORY = text('Historia', 'History', 'Història');
const BIOLOGY = text('Biología', 'Biology', 'Biologia');
const CHEMISTRY = text('Química', 'Chemistry', 'Química');

const GENERAL = text('Fase general', 'General phase', 'Fase general');
const SPECIFIC = text('Fase específica', 'Specific phase', 'Fase específica');

/**
 * The final mark is given by hand, not worked out from the subjects, so a change to a subject's
 * mark needs the same change here.
 */
const program = (code: string, name: string, nota_final: string, ...materias: AccessSubjectMark[]): AccessProgram => ({
  codigo_programa: code,
  nombre_programa: name,
  nota_final,
  materias,
});

/** One exam of each kind, one whose results are withheld, and one of a kind that nobody knows. */
const EXAMS: [exam: AccessExam, results: AccessExamResult][] = [
  [
    { codigo_prueba: 'GRA', periodo_academico: academicYear(-1), codigo_convocatoria: 'ORD' },
    {
      recibos_pendientes: 'N',
      nota_final: '11,842',
      nota_bachillerato: '8,900',
      nota_prueba: '7,350',
      fases: [
        { fase: GENERAL, materias: [subject(SPANISH, '7,25', '7,75'), subject(HISTORY, '6,50')] },
        { fase: SPECIFIC, materias: [subject(BIOLOGY, '9,00'), subject(CHEMISTRY, '8,10')] },
      ],
    },
  ],
  [
    { codigo_prueba: 'G25', periodo_academico: academicYear(-1), codigo_convocatoria: 'ORD' },
    {
      nota_final: '0',
      especialidades: [
        { especialidad: text('Ciencias', 'Sciences', 'Ciències'), calificacion_especialidad: '6,80' },
        {
          especialidad: text('Ciencias de la salud', 'Health sciences', 'Ciències de la salut'),
          calificacion_especialidad: '7,15',
        },
      ],
      fases: [{ fase: GENERAL, materias: [subject(SPANISH, '6,00')] }],
    },
  ],
  [
    { codigo_prueba: 'G40', periodo_academico: academicYear(-1), codigo_convocatoria: 'ORD' },
    {
      programas: [
        program(
          '501',
          text('Grado en Biología', "Bachelor's Degree in Biology", 'Grau en Biologia'),
          '7,40',
          subject(text('Entrevista', 'Interview', 'Entrevista'), '7,40'),
        ),
        program(
          '512',
          text('Grado en Náutica', "Bachelor's Degree in Navigation", 'Grau en Nàutica'),
          '5,90',
          subject(text('Entrevista', 'Interview', 'Entrevista'), '5,10', '5,90'),
        ),
      ],
    },
  ],
  [
    { codigo_prueba: 'G45', periodo_academico: academicYear(-2), codigo_convocatoria: 'ORD' },
    { nota_final: '6,25', fases: [{ fase: GENERAL, materias: [subject(SPANISH, '5,50'), subject(HISTORY, '7,00')] }] },
  ],
  [
    { codigo_prueba: 'GRA', periodo_academico: academicYear(-2), codigo_convocatoria: 'EXT' },
    { recibos_pendientes: 'S', nota_final: '9,999' },
  ],
  [
    { codigo_prueba: 'M1', periodo_academico: academicYear(-2), codigo_convocatoria: 'ORD' },
    { nota_final: 8, fases: [{ materias: [{ materia: HISTORY, calificacion_final: 8 }] }] },
  ],
];

export const accessMarks: Area = ({ get }) => {
  // Sends just the identifying half of the pairs; marks have to be asked for exam by exam.
  get('/ac/access/entranceexams', () => ({ items: EXAMS.map(([exam]) => exam), hasMore: false }));
  get('/ac/access/resultexams', ({ query }) => {
    // Joining turns the three codes into one text, so a period compares equal whether it is a
    // number or a string. The order here must be the same as in the search below.
    const asked = [query.exam_code, query.academic_period, query.call_code].join();
    const found = EXAMS.find(
      ([{ codigo_prueba, periodo_academico, codigo_convocatoria }]) =>
        [codigo_prueba, periodo_academico, codigo_convocatoria].join() === asked,
    );
    // An exam that isn't in the table gives an empty list, not an error.
    return { items: found ? [{ prueba: found[1] }] : [], hasMore: false };
  });
};
