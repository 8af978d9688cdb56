import { useState } from 'react';
import type { CmsCategory } from './CmsCategory';
import { useFresh } from './useFresh';

/**
 * What `BasicTags` takes for the categories of a published list, of which one can be chosen. Those of an earlier
 * time may bear other names since.
 */
export function useCategories(tags: readonly CmsCategory[], request: () => void) {
  const [chosen, setChosen] = useState<string[]>([]);
  useFresh(tags.length > 0, request);
  const chips = tags.map(({ tid, name }) => ({ tid: String(tid), name }));
  /** The chosen one, unless it is gone. */
  const category = chosen.filter((key) => chips.some(({ tid }) => tid === key));
  return { category, tags: chips, activeTags: category, onPressTag: setChosen, allowMultipleSelection: false };
}
