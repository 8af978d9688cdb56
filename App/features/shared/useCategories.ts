import { useRef, useState } from 'react';
import type { CmsCategory } from './CmsCategory';
import { useOnlineFocus } from './useOnlineFocus';

/**
 * What `BasicTags` takes for the categories of a published list, of which one can be chosen. They are asked for when the
 * screen opens, as those of an earlier time may bear other names since, and again while there are none.
 */
export function useCategories(tags: readonly CmsCategory[], request: () => void) {
  const [chosen, setChosen] = useState<string[]>([]);
  const isFresh = useRef(false);
  useOnlineFocus(() => {
    if (isFresh.current && tags.length > 0) return;
    isFresh.current = true;
    request();
  });
  const chips = tags.map(({ tid, name }) => ({ tid: String(tid), name }));
  /** The chosen one, unless it is gone. */
  const category = chosen.filter((key) => chips.some(({ tid }) => tid === key));
  return { category, tags: chips, activeTags: category, onPressTag: setChosen, allowMultipleSelection: false };
}
