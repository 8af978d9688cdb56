import { useState } from 'react';

/**
 * The chosen item of a list: the first until one is chosen, and again when the chosen one is gone. The screen may have
 * been opened with one that is `chosenBefore`.
 */
export function useChoice<Item, Key>(
  items: readonly Item[] | null | undefined,
  keyOf: (item: Item) => Key,
  chosenBefore?: Key,
) {
  const [chosen, choose] = useState(chosenBefore);
  const item = items?.find((candidate) => keyOf(candidate) === chosen) ?? items?.[0];
  return [item, choose] as const;
}
