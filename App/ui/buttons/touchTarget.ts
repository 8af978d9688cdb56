/** The least height and width of what a finger has to hit. */
export const MIN_TARGET = 44;
