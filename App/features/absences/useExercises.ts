import { useAppDispatch, useSlice } from '../../core/store/hooks';
import { usePagedRequest } from '../shared/lists/usePagedRequest';
import { useChoice } from '../shared/useChoice';
import type { AbsenceType } from './AbsencesPermissionsApi';
import AbsencesPermissionsActions, { type AbsencePeriod } from './absencesPermissionsSlice';

const tidOf = ({ tid }: AbsencePeriod) => tid;

/** The years from which leave of a type can be taken, the latest until another is chosen, and what is left of it. */
export function useExercises(collective?: string, type?: AbsenceType, chosenBefore?: AbsencePeriod['tid']) {
  const dispatch = useAppDispatch();
  const { periods, typeSummary, changeCount } = useSlice(
    'absencesPermissions',
    'periods',
    'typeSummary',
    'changeCount',
  );
  const question = collective && type ? { collective, absenceType: type.id_ausencia } : null;
  const years = usePagedRequest(
    question,
    (of) => dispatch(AbsencesPermissionsActions.absencePeriodsRequest(of.collective, of.absenceType)),
    periods,
  );
  const summary = usePagedRequest(
    question && type?.tiene_resumen_al_insertar === 'true' ? { ...question, changeCount } : null,
    (of) => dispatch(AbsencesPermissionsActions.absenceTypeSummaryRequest(of.collective, of.absenceType)),
    typeSummary,
  );

  const offered = years.isAnswered ? years.newPage : [];
  const [year, choosePeriod] = useChoice(offered, tidOf, chosenBefore);
  const exercise = summary.isAnswered
    ? summary.newPage.find(({ ejercicio }) => String(ejercicio) === year?.name)
    : undefined;
  return {
    periods: offered,
    period: year?.tid,
    choosePeriod,
    /** What is left in the chosen year, for the types that show it. */
    counts: exercise && (exercise.resumen?.[0] ?? {}),
    isLoading: years.isLoading,
    hasFailed: years.message === 'failed',
  };
}
