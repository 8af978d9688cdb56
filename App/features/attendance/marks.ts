import type { GroupStudent } from '../shared/academic/subject';

/** How one student is saved: "S" was there, "N" was not. */
export interface AttendanceEntry {
  persona: string | number;
  asistencia_alumno: 'S' | 'N';
}

/** What was marked in one roll call, by person. Whoever isn't in it is as the back end has them. */
export type Marks = Readonly<Record<string, AttendanceEntry>>;

type Student = Pick<GroupStudent, 'persona' | 'asistencia_alumno'>;

const keyOf = ({ persona }: Pick<Student, 'persona'>) => String(persona ?? '');

/** Entries for those who can be saved at all. */
const toEntries = (students: readonly Student[], isPresent: (student: Student) => boolean): AttendanceEntry[] =>
  students.flatMap((student) =>
    student.persona ? [{ persona: student.persona, asistencia_alumno: isPresent(student) ? 'S' : 'N' }] : [],
  );

export const toMarks = (entries: readonly AttendanceEntry[]): Marks =>
  Object.fromEntries(entries.map((entry) => [keyOf(entry), entry]));

/** A missing mark counts as absent. */
export const isPresent = (marks: Marks | undefined, student: Student): boolean =>
  (marks?.[keyOf(student)] ?? student).asistencia_alumno === 'S';

export const areAllPresent = (marks: Marks | undefined, students: readonly Student[]): boolean =>
  students.length > 0 && students.every((student) => isPresent(marks, student));

/** Marks one student or many as present or absent. */
export const markStudents = (marks: Marks | undefined, students: readonly Student[], present: boolean): Marks => ({
  ...marks,
  ...toMarks(toEntries(students, () => present)),
});

/** What is saved: the students on show in their order, and whoever was marked while others were on show. */
export function toRollCall(marks: Marks | undefined, students: readonly Student[]): AttendanceEntry[] {
  const shown = toEntries(students, (student) => isPresent(marks, student));
  const keys = new Set(shown.map(keyOf));
  return [...shown, ...Object.values(marks ?? {}).filter((entry) => !keys.has(keyOf(entry)))];
}

/** The marks that aren't among what was saved: some may have been set since it was sent. */
export function changedMarks(marks: Marks, saved: readonly AttendanceEntry[]): Marks {
  const savedMarks = toMarks(saved);
  return Object.fromEntries(
    Object.entries(marks).filter(
      ([key, { asistencia_alumno }]) => savedMarks[key]?.asistencia_alumno !== asistencia_alumno,
    ),
  );
}

export const areSaved = (marks: Marks, saved: readonly AttendanceEntry[]): boolean =>
  Object.keys(changedMarks(marks, saved)).length === 0;
