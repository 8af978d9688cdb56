import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { afterPress } from '../../../platform/afterPress';
import { useLatest } from '../../../ui/hooks/useLatest';

interface ResultsScreen {
  /** What was searched last. */
  search?: string;
  setSearch: (search?: string) => void;
  open: (search: string) => void;
}

/**
 * For a search field whose results have a screen of their own. Enter always opens it. Leaving the field does with
 * another text than the one searched last, unless the press that took the focus has opened a screen itself.
 */
export function useResultsScreen({ search, setSearch, open }: ResultsScreen) {
  const navigation = useNavigation();
  const typed = useRef(search);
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
      typed.current = text;
      if (!text) setSearch();
      else if (text !== search) {
        afterPress(() => {
          // The press may have emptied the field.
          if (typed.current === text && navigation.isFocused()) show.current(text);
        });
      }
    },
  };
}
