/*
 * Answers four exam requests from fixed tables: academic periods, programmes, calls and the exams
 * themselves. Exams are kept as short rows with a day offset instead of a date, so they stay
 * spread around today whenever they are asked for. A request for the list filters the raw rows,
 * cuts out one page and only then turns those rows into entries through toExam. CALLS and
 * BUILDINGS are keyed by the same words the rows use, which lets the compiler reject a row with an
 * unknown call or building.
 */
import type { ExamCall, ExamPeriod, ExamProgram } from '../../App/features/examDates/ExamDatesApi';
import type { ExamEntry } from '../../App/features/shared/agenda/AgendaEntry';
import type { Area } from '../area';
import { day, inLanguage, text } from '../content';
import { academicYear, BIOLOGY, SEA_SCIENCES } from './academic';
import { BUILDINGS } from './places';
import { subjectOf } from './subjects';

const PAGE_SIZE = 8;

/**
 * The offsets -1 and 0 give the former year and then the current one, the same two values periodOf
 * can return, so each row belongs to a listed period.
 */
const PERIODS: ExamPeriod[] = [-1, 0].map((year) => ({
  periodo_academico: academicYear(year),
  orden_periodo_academico: text(
    `Curso ${academicYear(year)}`,
    `Year ${academicYear(year)}`,
    `Curs ${academicYear(year)}`,
  ),
}));
const PROGRAMS: ExamProgram[] = [BIOLOGY, SEA_SCIENCES].map(({ codigo_programa, nombre_programa }) => ({
  codigo_programa,
  descripcion_programa: nombre_programa,
}));

/**
 * The keys double as the call codes sent to the app, so renaming one changes both the filter
 * values and the rows.
 */
const CALLS = {
  ordinary: text('Ordinaria', 'Ordinary', 'Ordinària'),
  extraordinary: text('Extraordinaria', 'Extraordinary', 'Extraordinària'),
  partial: text('Parcial', 'Midterm', 'Parcial'),
};

type Row = [
  days: number,
  time: string,
  subject: string,
  call: keyof typeof CALLS,
  building?: keyof typeof BUILDINGS,
  room?: string,
  /** Who is to see it; everybody when absent. */
  readers?: 'students' | 'teachers',
];

/** More than a page of them is over. */
const EXAMS: Row[] = [
  [-330, '09:00', '26001', 'ordinary', 'sciences', '0.1'],
  [-326, '12:00', '26002', 'ordinary', 'sciences', '0.1'],
  [-322, '09:00', '26003', 'ordinary', 'annex', 'A-2'],
  [-190, '09:00', '26011', 'ordinary', 'sciences', '1.4'],
  [-186, '16:00', '26012', 'ordinary', 'annex', 'A-2'],
  [-182, '09:00', '26013', 'ordinary', 'laboratories', '2'],
  [-115, '12:00', '26002', 'extraordinary', 'sciences', '0.1'],
  [-112, '09:00', '26013', 'extraordinary', 'sciences', '2.3'],
  [-48, '10:00', '26021', 'partial', 'sciences', '1.1'],
  [-41, '10:00', '26022', 'partial', 'annex', 'A-12'],
  [-20, '17:00', '26026', 'partial', 'sciences', '0.3', 'teachers'],
  [9, '10:00', '26021', 'ordinary', 'sciences', '2.3'],
  [12, '09:00', '26022', 'ordinary', 'laboratories', '4'],
  [12, '16:30', '26023', 'ordinary', 'annex', 'A-12'],
  [16, '09:00', '26034', 'ordinary', 'sciences', '0.1', 'students'],
  [19, '09:00', '26012', 'ordinary', 'sciences', '1.1', 'teachers'],
  [23, '12:00', '26026', 'ordinary'],
  [160, '10:00', '26021', 'extraordinary', 'sciences', '2.3'],
];

/** Those of the former academic year are listed first. */
const periodOf = ([days]: Row) => academicYear(days < -100 ? -1 : 0);

/**
 * A row without a building gets no aulas at all, as the exam of 26026 in 23 days. The flags are
 * inverted from readers: 'teachers' gives visible_alumno 'N' and visible_profesor 'S', and no
 * readers gives 'S' twice. The rows are not filtered by reader here or in the list; only the flags
 * tell.
 */
const toExam = ([days, time, subject, call, building, room, readers]: Row): ExamEntry => ({
  codigo_asignatura: subject,
  identificador_asignatura: subject,
  descripcion_asignatura: subjectOf(subject)?.nombre_asignatura,
  codigo_convocatoria: call,
  descripcion_convocatoria: CALLS[call],
  fecha_completa_examen: day(days, time).format('YYYY-MM-DD HH:mm'),
  aulas: building && [
    {
      identificador_edificio: BUILDINGS[building].id,
      descripcion_campus: BUILDINGS[building].campus,
      descripcion_edificio: BUILDINGS[building].name,
      descripcion_aula: room,
    },
  ],
  visible_alumno: readers === 'teachers' ? 'N' : 'S',
  visible_profesor: readers === 'students' ? 'N' : 'S',
});

export const examDates: Area = ({ get }) => {
  get('/ac1/exams/examperiods', () => ({ items: PERIODS, hasMore: false }));
  get('/ac1/exams/examprograms', () => ({ items: PROGRAMS, hasMore: false }));
  get('/ac1/exams/examcalls', ({ query }) => {
    const isNow = query.academic_period === academicYear();
    // Midterms are offered for the current year only. A request for the former year, or without a
    // period, gets just the ordinary and extraordinary calls.
    const items = Object.entries(CALLS).filter(([code]) => isNow || code !== 'partial');
    // ExamCall spells its description key with an accent, unlike the key in ExamEntry, so the two
    // can't be swapped.
    return {
      items: items.map(
        ([codigo_convocatoria, name]): ExamCall => ({ codigo_convocatoria, descripción_convocatoria: name }),
      ),
      hasMore: false,
    };
  });

  get('/ac1/exams/examlist', ({ query, language }) => {
    const { academic_period, exam_call_code, program_code, subject_search = '' } = query;
    const found = EXAMS.filter((row) => {
      // The search runs on the name in the reader's language; a subject without a name becomes an
      // empty text, which only an empty search finds.
      const name = inLanguage(subjectOf(row[2])?.nombre_asignatura ?? '', language);
      // A filter that is absent or empty lets each row through. Rows hold no programme: the code
      // of BIOLOGY keeps them all and any other code leaves none.
      return (
        (!academic_period || academic_period === periodOf(row)) &&
        (!exam_call_code || exam_call_code === row[3]) &&
        (!program_code || program_code === BIOLOGY.codigo_programa) &&
        name.toLowerCase().includes(subject_search.toLowerCase())
      );
    });
    // Pages count from 0. With all 18 rows, page 2 starts at 16 and holds two; 18 > 24 is false,
    // so hasMore ends there.
    const from = Number(query.page ?? 0) * PAGE_SIZE;
    return { items: found.slice(from, from + PAGE_SIZE).map(toExam), hasMore: found.length > from + PAGE_SIZE };
  });
};
