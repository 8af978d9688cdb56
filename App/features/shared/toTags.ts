import type { TagItem } from '../../ui/chips/tagItem';

/** Chips whose key is what they read; one without a text is left out. */
export const toTags = (names: readonly (string | number | null | undefined)[]): TagItem<string>[] =>
  names
    .map((name) => String(name ?? ''))
    .filter(Boolean)
    .map((name) => ({ tid: name, name }));
