/** For a row that scrolls sideways and holds nothing to press: on a phone it takes no keys. */
export const rowStop = (_name?: string): object => ({});
