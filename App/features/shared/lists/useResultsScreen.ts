import { useLatest } from '../../../ui/hooks/useLatest';

interface ResultsScreen {
  /** What was searched last. */
  search?: string;
  setSearch: (search?: string) => void;
  open: (search: string) => void;
}

/**
 * For a search field whose results have a screen of their own. Enter always opens it. Leaving the field does with
 * another text than the one searched last.
 */
export function useResultsScreen({ search, setSearch, open }: ResultsScreen) {
  const show = useLatest((text: string) => {
    setSearch(text);
    open(text);
  });
  return {
    searchText: search,
    onSubmit: (text: string) => {
      if (text) show.current(text);
    },
    onSearch(text?: string) {
      if (!text) setSearch();
      else if (text !== search) show.current(text);
    },
  };
}
