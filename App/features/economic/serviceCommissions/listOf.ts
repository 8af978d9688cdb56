/** One record may come without a list around it. */
export const listOf = <Item extends object>(records: Item[] | Item | null | undefined): Item[] =>
  Array.isArray(records) ? records : records ? [records] : [];
