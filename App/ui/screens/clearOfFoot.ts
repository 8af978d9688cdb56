/** A browser then scrolls what gets the keyboard's focus clear of what floats over the end of the list. */
export const clearOfFoot = (scrollPaddingBottom: unknown): object => ({ scrollPaddingBottom });
