import { CommonActions, useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { useAppDispatch } from '../../core/store/hooks';
import { useParameters } from '../../ui/hooks/useParameters';
import SubjectsCatalogActions, { type LevelsFilters } from './catalogSlice';

/**
 * Each list of the catalogue keeps in its parameters what narrows it, and a list on the way to the subjects has the levels
 * that have led to it. The slice holds that of the list on show.
 */
export function useNarrowing(levels?: LevelsFilters): void {
  const dispatch = useAppDispatch();
  const { filters, search } = useParameters<'CATALOG_SUBJECTS'>() ?? {};
  useFocusEffect(
    useCallback(() => {
      dispatch(SubjectsCatalogActions.setSubjectsCatalogFilters(filters));
      if (levels) dispatch(SubjectsCatalogActions.setLevelsFilters(levels));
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
