/*
 * Serves the surveys on teaching that a student is asked to fill in, grouped by subject. They are
 * built once when the module loads, with periods set relative to that day, and the route only
 * decides whether the person gets them.
 */
import type { EvaluationGroup, EvaluationSubject } from '../../App/features/evaluation/TeachingEvaluationApi';
import type { Area } from '../area';
import { day, page, text } from '../content';
import { SUBJECTS } from './academic';

const LECTURES = text('Teoría', 'Lectures', 'Teoria');
const PRACTICE = text('Prácticas de laboratorio', 'Laboratory practice', 'Pràctiques de laboratori');
const MORNINGS = text('Grupo de mañana', 'Morning group', 'Grup de matí');

/**
 * The extra fields are spread last, so they replace the defaults; a null, as for nombre_grupo
 * below, replaces them too and is not skipped.
 */
const survey = (
  nombre_profesor: string,
  estado_encuesta: string,
  [from, to]: [from: number, to: number],
  more?: EvaluationGroup,
): EvaluationGroup => ({
  nombre_actividad: LECTURES,
  identificador_grupo_actividad: '1',
  nombre_grupo: MORNINGS,
  nombre_profesor,
  estado_encuesta,
  fecha_evaluacion: `${day(from, '08:00').format('YYYY-MM-DD HH:mm')} - ${day(to, '23:59').format('YYYY-MM-DD HH:mm')}`,
  link_survey: page(`Survey about ${nombre_profesor}`),
  ...more,
});

/**
 * Takes only the name and identifier, so other fields of the academic subject stay out of the
 * answer.
 */
const about = (
  { nombre_asignatura, identificador_asignatura }: EvaluationSubject,
  ...grupos: EvaluationGroup[]
): EvaluationSubject => ({ nombre_asignatura, identificador_asignatura, grupos });

const STUDENTS_SURVEYS: EvaluationSubject[] = [
  about(
    SUBJECTS.genetics,
    survey('Elena Ríos Marín', 'PENDIENTE', [-3, 12]),
    survey('Marina Soto', 'COMPLETADA', [-3, 12], { nombre_actividad: PRACTICE, identificador_grupo_actividad: '4' }),
  ),
  about(SUBJECTS.ecology, survey('Núria Bosch Mir', 'CADUCADA', [-60, -45], { identificador_grupo_actividad: null })),
  about(
    SUBJECTS.conservation,
    survey('Bartomeu de la Fuente-Montserrat i Casadevall', 'PENDIENTE', [0, 5], { nombre_grupo: null }),
    survey('Marina Soto', 'PENDIENTE', [0, 5], { nombre_actividad: PRACTICE }),
  ),
];

/**
 * People without surveys still get one item, with an empty evaluaciones list.
 */
export const evaluation: Area = ({ get }) => {
  get('/ac/evaluations/teacherevaluation', ({ person }) => ({
    items: [{ evaluaciones: person.username === 'laia.serra' ? STUDENTS_SURVEYS : [] }],
  }));
};
