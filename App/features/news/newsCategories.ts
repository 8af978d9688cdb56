/*
 * Links category ids with the list of categories, once for the chips on offer and once for the
 * names on a news item. Both compare ids with sameValue, since these come as numbers or as
 * strings.
 */
import { sameValue } from '../../core/sameValue';
import type { TagItem } from '../../ui/chips/tagItem';
import type { CmsCategory } from '../shared/CmsCategory';
import type { CmsNewsRecord } from './NewsApi';

/**
 * The key becomes a string, so that chosen keys can be compared with === later.
 */
const toChip = ({ tid, name }: CmsCategory): TagItem<string> => ({ tid: String(tid), name });

/** The person's favourite categories in their order, or all while there are none. */
export function offeredCategories(
  tags: readonly CmsCategory[],
  favorites?: readonly string[] | null,
): TagItem<string>[] {
  if (!favorites?.length) return tags.map(toChip);
  // A favourite that no category matches adds no chip; if none matches, the result is empty and
  // doesn't fall back to all.
  return favorites.flatMap((key) => tags.filter(({ tid }) => sameValue(tid, key)).map(toChip));
}

/**
 * Names follow the order of tags, not that of the ids: [3, '1'] still gives 'Research, Sports'
 * when Research is listed first.
 */
export function parseCategories(categories: CmsNewsRecord['categories'], tags: readonly CmsCategory[] | null): string {
  const ids = Array.isArray(categories) ? categories : [];
  return (tags ?? [])
    .filter(({ tid }) => ids.some((id) => sameValue(id, tid)))
    .map(({ name }) => name)
    .join(', ');
}
