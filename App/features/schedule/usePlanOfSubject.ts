import { ScreenCodes } from '../../core/screenCodes';
import { useAppDispatch, useAppSelector, useSlice } from '../../core/store/hooks';
import type { AgendaEvent } from '../shared/agenda/AgendaEntry';
import { useOnlineFocus } from '../shared/useOnlineFocus';
import SubjectsActions from '../subjects/subjectsSlice';

/** Finds the study plan in which a student has the subject of a slot: the timetable doesn't name it. */
export function usePlanOfSubject() {
  const dispatch = useAppDispatch();
  const { widgetSubjects, loadingWidget } = useSlice('subjects', 'widgetSubjects', 'loadingWidget');
  const isStudent = useAppSelector(({ user }) =>
    user.availableScreens?.includes(ScreenCodes.academic.studentSubjects.main),
  );
  useOnlineFocus(() => {
    if (isStudent && !widgetSubjects && !loadingWidget) dispatch(SubjectsActions.widgetSubjectsRequest());
  });
  return ({ codigo_asignatura: code }: AgendaEvent) =>
    widgetSubjects?.find(({ subjects }) => subjects.some(({ codigo_asignatura }) => codigo_asignatura === code))
      ?.codigo_programa;
}
