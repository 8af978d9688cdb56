import { CommonActions, useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { useAppDispatch } from '../../core/store/hooks';
import { useParameters } from '../../ui/hooks/useParameters';
import SubjectsCatalogActions, { type LevelsFilters } from './catalogSlice';

/**
 * The slice holds what narrows the list on show. The subjects have all of it in their parameters. A list on the way to them
 * has the levels that have led to it, and the other filters stay as they were applied last.
 */
export function useNarrowing(levels?: LevelsFilters): void {
  const dispatch = useAppDispatch();
  const { filters, search } = useParameters<'CATALOG_SUBJECTS'>() ?? {};
  useFocusEffect(
    useCallback(() => {
      dispatch(
        levels
          ? SubjectsCatalogActions.setLevelsFilters(levels)
          : SubjectsCatalogActions.setSubjectsCatalogFilters(filters),
      );
      dispatch(SubjectsCatalogActions.setSubjectsCatalogSearch(search));
    }, [filters, search]),
  );
}

/** Changes the search of a list, by the key of its route: the filter screen that has a search field lies over the list. */
export function useListSearch(list?: string) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  return (text?: string) => {
    const search = text || null;
    dispatch(SubjectsCatalogActions.setSubjectsCatalogSearch(search));
    if (list) navigation.dispatch({ ...CommonActions.setParams({ search }), source: list });
  };
}
