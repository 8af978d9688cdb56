/*
 * Keeps the default filters, the labels of the status and profile tags, and the rule that derives
 * a profile from the roles of a person. The workflow and the filters screen both use that rule, so
 * what is offered and what is applied agree.
 */
import { t } from '../../core/i18n/Translator';
import { RoleCodes } from '../../core/user/roles';
import type { ExamFilters } from './ExamDatesApi';

type StatusTag = NonNullable<ExamFilters['status']>;
type ProfileTag = NonNullable<ExamFilters['profile']>;

export const filtersInitialValue = { status: 'next', profile: 'all' } satisfies ExamFilters;

/**
 * A function and not a constant, so the names are translated when the tags are drawn and not at
 * import.
 */
export const statusTagsMapping = (): { tid: StatusTag; name: string }[] => [
  { tid: 'next', name: t('events_next_tag') },
  { tid: 'defeated', name: t('events_defeated_tag') },
];

export const profileTagsMapping = (): { tid: ProfileTag; name: string }[] => [
  { tid: 'all', name: t('degrees_all_types') },
  { tid: 'teacher', name: t('rol_TEACHER') },
  { tid: 'student', name: t('teacher_subject_students') },
];

const STUDENT_ROLES: readonly string[] = [RoleCodes.graduate, RoleCodes.student, RoleCodes.candidate];

/** The profile of a person who has no choice; nothing for one who is both student and teacher. */
export function fixedProfileOf(roles: readonly string[] | null): ProfileTag | undefined {
  // Null roles also end up as 'teacher'. A candidate alone gives 'student', and teacher with
  // student gives undefined, which leaves the choice open.
  const isStudent = roles?.some((role) => STUDENT_ROLES.includes(role));
  if (!isStudent) return 'teacher';
  return roles?.includes(RoleCodes.teacher) ? undefined : 'student';
}
