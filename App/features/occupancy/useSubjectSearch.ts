import { useRef } from 'react';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { useResultsScreen } from '../shared/lists/useResultsScreen';
import GroupOccupancyActions from './groupOccupancySlice';

/** The search for a subject, which all screens share. `openResults` is for a screen that doesn't show them itself. */
export function useSubjectSearch(openResults?: () => void) {
  const dispatch = useAppDispatch();
  const search = useAppSelector(({ groupOccupancy }) => groupOccupancy.search) ?? undefined;
  /** Until its editing ends. */
  const typed = useRef<string>(undefined);

  const store = (text = '') => {
    typed.current = undefined;
    if (text !== (search ?? '')) dispatch(GroupOccupancyActions.setGroupOccupancySearch(text || null));
  };
  const results = useResultsScreen({ search, setSearch: store, open: () => openResults?.() });
  return {
    clear: () => store(),
    /** A press that leads to another screen takes the text along: on a phone it doesn't end the editing. */
    keepTyped() {
      if (typed.current !== undefined) store(typed.current);
    },
    field: {
      searchText: search,
      onChangeText(text: string) {
        typed.current = text;
      },
      onSubmit: results.onSubmit,
      onSearch(text?: string) {
        results.onSearch(text);
        store(text);
      },
    },
  };
}
