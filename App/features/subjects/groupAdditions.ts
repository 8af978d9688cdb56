import type { GroupTeacher, SubjectGroup } from '../shared/academic/subject';
import { useAddition } from '../shared/additions/useAddition';

declare module '../shared/additions/additionsSlice' {
  interface Additions {
    /** The address of a group's course on its virtual campus. */
    courses: string;
    /** Who teaches a group. */
    teachers: GroupTeacher[];
  }
}

/** Nothing when the group has no course. */
export const courseKey = ({ identificador_curso, plataforma }: SubjectGroup): string | null =>
  identificador_curso && plataforma ? `${plataforma} ${identificador_curso}` : null;

export const teachersKey = ({ codigo_grupo, codigo_actividad }: SubjectGroup, period?: string): string =>
  [codigo_grupo, codigo_actividad, period].join(' ');

/** The group with its course and its teachers, each undefined while it is on its way. */
export function useCompleteGroup(group: SubjectGroup, period?: string): SubjectGroup {
  const url_course = useAddition('courses', courseKey(group));
  const teachers = useAddition('teachers', teachersKey(group, period));
  return { ...group, url_course, teachers };
}
