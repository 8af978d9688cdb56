/*
 * Gives the teachers their subjects with groups, and the students in those groups. No student is
 * stored: each is worked out from a number, and the number from the codes of subject and group, so
 * the same group has the same people on every request. The subjects come from taughtSubjects,
 * already sorted by name, and are filtered here before paging.
 */
import type { AcademicSubject, GroupStudent, SubjectGroup } from '../../App/features/shared/academic/subject';
import type { Area } from '../area';
import { page } from '../content';
import { isSought, pageOf } from '../requests';
import { taughtSubjects } from './subjects';

/**
 * Counts subjects, not students: one page may carry hundreds of people.
 */
const PAGE_SIZE = 5;

const NAMES =
  'Abril Bruno Candela Dídac Elsa Fermín Greta Héctor Iria Jan Karima Leo Mar Noa Oriol Paula Quim Rita Saúl Teo Uma'.split(
    ' ',
  );
const FAMILY_NAMES =
  'Alameda Bastida Cifuentes Doménech Escandell Fontanet Galarza Hinojosa Illescas Jordana Lizarraga Montaner Nadal Olmedo Pedrosa Quintana Rosales'.split(
    ' ',
  );
const LONG_NAME = 'Maria de les Neus Fernández de Villavicencio i Puigdengoles';

/**
 * Goes round the list again past its end, so any position from 0 up gives a name.
 */
const pick = (list: string[], position: number) => list[position % list.length];

/**
 * The same position gives the same person. Position 81 is Saúl Fontanet Rosales with code 2081: he
 * has a telephone (81 % 5 is 1) and extra information (81 % 3 is 0), but no email (81 % 11 is 4).
 */
function student(position: number): GroupStudent {
  const name = `${pick(NAMES, position)} ${pick(FAMILY_NAMES, position * 3)} ${pick(FAMILY_NAMES, position * 5 + 2)}`;
  return {
    codigo_persona: String(2000 + position),
    nombre_alumno: position % 40 === 7 ? LONG_NAME : name,
    // Some can't be reached in every way.
    email: position % 11 === 4 ? null : `alumno${2000 + position}@montealba.example`,
    ...(position % 5 !== 2 && { telefono: '000 000 000' }),
    ...(position % 3 === 0 && { informacion_complementaria: page(name) }),
  };
}

/** The students of a group. Those of one subject's groups are others, but one may meet them in another subject. */
export function studentsOf(
  { codigo_asignatura }: Pick<AcademicSubject, 'codigo_asignatura'>,
  { codigo_grupo, numero_alumnos }: SubjectGroup,
): GroupStudent[] {
  // For '26021' and '26021G1' this is 21 + 1 * 60 = 81. Groups of one subject start 60 apart, so
  // none may exceed 60 students without sharing some with the next. '26022G1' starts at 82 and
  // shares most of its people with the former.
  const first = Number.parseInt(String(codigo_asignatura).slice(-2), 10) + Number(String(codigo_grupo).slice(-1)) * 60;
  return Array.from({ length: numero_alumnos ?? 0 }, (_student, index) => student(first + index));
}

export const students: Area = ({ get }) => {
  get('/ac/teaching/groupslist', ({ query, language }) => {
    // The count moves to numero_alumnos_grupo, and a count that is 0 or missing becomes the text
    // '0'.
    const subjects = taughtSubjects(query.academic_period, language).map((subject) => ({
      ...subject,
      grupos: subject.grupos?.map(({ numero_alumnos, ...group }) => ({
        ...group,
        numero_alumnos_grupo: numero_alumnos || '0',
      })),
    }));
    return pageOf(subjects, query.page, PAGE_SIZE);
  });

  get('/ac/teaching/studentsgroups', ({ query, language }) => {
    const { academic_period, subject_code, group_code, student_name } = query;
    // Each filter left out lets everything through, so the period alone gives all subjects with
    // all their students.
    const found = taughtSubjects(academic_period, language)
      .filter(({ codigo_asignatura }) => !subject_code || codigo_asignatura === subject_code)
      .map((subject) => {
        const grupos = (subject.grupos ?? [])
          .filter(({ codigo_grupo }) => !group_code || codigo_grupo === group_code)
          .map((group) => ({
            ...group,
            alumnos: studentsOf(subject, group).filter(({ nombre_alumno }) =>
              isSought(nombre_alumno, student_name, language),
            ),
          }));
        // Replaces the subject's own total with the number found in the groups kept. With a name
        // sought, subjects where nobody matches then drop out; without one, empty subjects stay.
        return { ...subject, numero_alumnos: grupos.flatMap(({ alumnos }) => alumnos).length, grupos };
      })
      .filter(({ numero_alumnos }) => !student_name || numero_alumnos > 0);
    return pageOf(found, query.page, PAGE_SIZE);
  });
};
