import { useAppDispatch } from '../../core/store/hooks';
import { useFocus } from '../../ui/hooks/useFocus';
import SubjectsCatalogActions, { type LevelsFilters } from './catalogSlice';

/**
 * While a screen on the way to the subjects is on show, the filters hold the choices that have led to it: a step back
 * drops what was chosen on it and after it.
 */
export function useChosenLevels(levels: LevelsFilters): void {
  const dispatch = useAppDispatch();
  useFocus((isOpening) => {
    if (isOpening) dispatch(SubjectsCatalogActions.setSubjectsCatalogSearch());
    dispatch(SubjectsCatalogActions.setLevelsFilters(levels));
  });
}
