/*
 * Gives the filter options from the catalog slice and requests them on focus as long as there are
 * none. Screens that use it share one result, and the returned request lets them ask again
 * themselves.
 */
import { useAppDispatch, useSlice } from '../../core/store/hooks';
import { useOnlineFocus } from '../shared/useOnlineFocus';
import SubjectsCatalogActions from './catalogSlice';

/** What the filters offer, asked for at each opening until it has come. */
export function useFiltersCatalog() {
  const dispatch = useAppDispatch();
  const { filtersCatalog, loadingFilters, isLevelsServiceError } = useSlice(
    'catalog',
    'filtersCatalog',
    'loadingFilters',
    'isLevelsServiceError',
  );
  const request = () => dispatch(SubjectsCatalogActions.filtersCatalogRequest());
  useOnlineFocus(() => {
    if (!filtersCatalog) request();
  });
  return { filtersCatalog, loadingFilters, isLevelsServiceError, request };
}
