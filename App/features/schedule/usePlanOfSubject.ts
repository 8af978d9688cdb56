import { ScreenCodes } from '../../core/screenCodes';
import { useAppDispatch, useAppSelector, useSlice } from '../../core/store/hooks';
import ConfigAcademicActions from '../shared/academic/academicSlice';
import type { AgendaEvent } from '../shared/agenda/AgendaEntry';
import { useOnlineFocus } from '../shared/useOnlineFocus';

/**
 * Finds the study plan in which a student has the subject of a slot: undefined while it is on its way, and null when there
 * is none. The timetable doesn't name it. What is missing after a failure is asked for again with another day.
 */
export function usePlanOfSubject(day: string) {
  const dispatch = useAppDispatch();
  const { subjectPlans, loadingSubjectPlans, isSubjectPlansServiceError } = useSlice(
    'academic',
    'subjectPlans',
    'loadingSubjectPlans',
    'isSubjectPlansServiceError',
  );
  const isStudent = useAppSelector(({ user }) =>
    user.availableScreens?.includes(ScreenCodes.academic.studentSubjects.main),
  );
  useOnlineFocus(() => {
    const isDue = !subjectPlans || isSubjectPlansServiceError;
    if (isStudent && isDue && !loadingSubjectPlans) dispatch(ConfigAcademicActions.subjectPlansRequest());
  }, day);
  return ({ codigo_asignatura: code }: AgendaEvent) => {
    if (subjectPlans) return subjectPlans[String(code)] ?? null;
    return isStudent && !isSubjectPlansServiceError ? undefined : null;
  };
}
