import { parseFullDateReducedFormat } from '../../core/DateUtils';
import { inZone, type ZoneName } from '../../core/zoneDates';
import { type EvaluationGroup, type EvaluationSubject, TeachingEvaluationStatuses } from './TeachingEvaluationApi';

export interface EvaluatedSubject extends EvaluationSubject {
  grupos: EvaluationGroup[];
}

/** Subjects with the surveys that one can still answer, or with the others. */
export interface EvaluationSection {
  title: 'teaching_evaluation_pending' | 'teaching_evaluation_finished';
  subjects: EvaluatedSubject[];
}

export const isPending = ({ estado_encuesta }: EvaluationGroup) =>
  estado_encuesta === TeachingEvaluationStatuses.pending;

/** The subjects with those of their surveys that are wanted; records with the same code are one subject. */
function subjectsWith(subjects: EvaluationSubject[], isWanted: (group: EvaluationGroup) => boolean) {
  const found: EvaluatedSubject[] = [];
  for (const subject of subjects) {
    const grupos = (subject.grupos ?? []).filter(isWanted);
    const code = subject.identificador_asignatura;
    const known = code ? found.find(({ identificador_asignatura }) => identificador_asignatura === code) : undefined;
    if (known) known.grupos.push(...grupos);
    else if (grupos.length > 0) found.push({ ...subject, grupos });
  }
  return found;
}

export function parseEvaluations(subjects: EvaluationSubject[]): EvaluationSection[] {
  const sections: EvaluationSection[] = [
    { title: 'teaching_evaluation_pending', subjects: subjectsWith(subjects, isPending) },
    { title: 'teaching_evaluation_finished', subjects: subjectsWith(subjects, (group) => !isPending(group)) },
  ];
  return sections.filter((section) => section.subjects.length > 0);
}

/** The first and the last day of a survey, as far as they are known. */
export function surveyDays({ fecha_evaluacion }: EvaluationGroup, zone: ZoneName): [start: string, end: string] {
  const [start, end] = (fecha_evaluacion ?? '').split(' - ');
  const dayOf = (date?: string) => parseFullDateReducedFormat(inZone(date?.trim(), zone));
  return [dayOf(start), dayOf(end)];
}
