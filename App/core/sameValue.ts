type Value = string | number | null | undefined;

/** Whether two ids or codes are the same one: the back end sends some as numbers here and as texts there. */
export const sameValue = (one: Value, other: Value): boolean => String(one ?? '') === String(other ?? '');
