/*
 * Serves a student's courses on the virtual campus from a fixed list that is built when the module
 * loads. The plan fields come from the programmes of the academic area, so the two can't drift
 * apart.
 */
import type { QuillonCourse } from '../../App/features/quillon/QuillonApi';
import type { Area } from '../area';
import { page, text } from '../content';
import { academicYear, BIOLOGY, SEA_SCIENCES } from './academic';

/**
 * Name and address are set after the spread and win over the shared fields. The address is made
 * from the name alone, so courses with the same group name pass the same text to page.
 */
const course = (of: Partial<QuillonCourse>, fullname: string): QuillonCourse => ({
  ...of,
  fullname,
  url: page(fullname),
});

const GROUP_1 = text('Grupo 1 (mañanas)', 'Group 1 (mornings)', 'Grup 1 (matins)');
const GROUP_2 = text('Grupo 2 (tardes)', 'Group 2 (afternoons)', 'Grup 2 (tardes)');

const ofBiology = { plancode: BIOLOGY.codigo_programa, planname: BIOLOGY.nombre_programa };
const genetics = { ...ofBiology, subject: '26012', subjectname: text('Genética', 'Genetics', 'Genètica') };
const ecology = { ...ofBiology, subject: '26021', subjectname: text('Ecología', 'Ecology', 'Ecologia') };
const currents = {
  plancode: SEA_SCIENCES.codigo_programa,
  planname: SEA_SCIENCES.nombre_programa,
  subject: '30001',
  subjectname: text('Corrientes y mareas', 'Currents and tides', 'Corrents i marees'),
};

/**
 * The groups of one subject aren't adjacent, and the last two courses have neither plan nor
 * subject.
 */
const COURSES: QuillonCourse[] = [
  course(genetics, GROUP_1),
  course(ecology, GROUP_1),
  course(genetics, GROUP_2),
  course(
    ecology,
    text(
      'Prácticas de campo en la reserva del estuario, con las fichas de observación',
      'Field practice in the estuary reserve, with the observation sheets',
      "Pràctiques de camp a la reserva de l'estuari, amb les fitxes d'observació",
    ),
  ),
  course(currents, GROUP_1),
  course({}, text('Bienvenida al campus virtual', 'Welcome to the virtual campus', 'Benvinguda al campus virtual')),
  course({}, text('Prevención de riesgos', 'Safety at work', 'Prevenció de riscos')),
];

export const quillon: Area = ({ get }) => {
  // The year has to equal academicYear() exactly; another year, or none, gets an empty list.
  get('/ac1/utilities/studentcourses', ({ query }) => (query.year === academicYear() ? COURSES : []));
};
