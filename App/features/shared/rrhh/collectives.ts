import type { TagItem } from '../../../ui/chips/tagItem';
import { toTags } from '../toTags';

/** A group of employees with pay and leave of its own; a person may belong to several. */
export type Collective = TagItem<string>;

export interface CollectiveRecord {
  codigo_colectivo?: string | number | null;
}

export const toCollectives = (records: readonly CollectiveRecord[]): Collective[] =>
  toTags(records.map(({ codigo_colectivo }) => codigo_colectivo));
