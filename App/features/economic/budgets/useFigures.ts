/*
 * Joins two requests that depend on each other: first the exercises, then the figures of the
 * chosen one. The exercises are shared through the `economic` slice, and the result is merged into
 * one set of list props for the screen.
 */
import type { Action } from '../../../core/store/action';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import type { StoredList } from '../../shared/lists/storedList';
import { usePagedRequest } from '../../shared/lists/usePagedRequest';
import { useChoice } from '../../shared/useChoice';
import { useOnlineFocus } from '../../shared/useOnlineFocus';
import ConfigEconomicActions, { type EconomicExercise } from '../shared/economicSlice';

const tidOf = ({ tid }: EconomicExercise) => tid;

/** The figures of an exercise, the first until another is chosen; `choice` is what else chooses them. */
export function useFigures<Choice extends object, Item>(
  choice: Choice,
  request: (question: Choice & { periodId: EconomicExercise['tid'] }, page: number) => Action,
  list: StoredList<Item>,
) {
  const dispatch = useAppDispatch();
  const { periodsEconomic, loading, isExercisesServiceError } = useSlice(
    'economic',
    'periodsEconomic',
    'loading',
    'isExercisesServiceError',
  );
  // A widget may have asked for them a moment ago.
  useOnlineFocus(() => {
    if (!periodsEconomic?.length && !loading) dispatch(ConfigEconomicActions.availableExercisesRequest());
  });
  const [exercise, chooseExercise] = useChoice(periodsEconomic, tidOf);
  // `periodId` is spread last, so it wins over a field of that name in `choice`.
  const question = exercise ? { ...choice, periodId: exercise.tid } : null;
  // Undefined means the exercises aren't known yet, null that they are but none can be chosen.
  // Until they arrive, a failure to fetch them is reported as the list's own error.
  const figures = usePagedRequest(periodsEconomic ? question : undefined, (of, page) => dispatch(request(of, page)), {
    ...list,
    isServiceError: periodsEconomic ? list.isServiceError : isExercisesServiceError,
  });
  return { exercises: periodsEconomic, exercise, chooseExercise, figures };
}
