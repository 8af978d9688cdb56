/** For a row that scrolls sideways and holds nothing to press: the arrow keys move it once it has the focus. */
export const rowStop = (name?: string): object => (name ? { tabIndex: 0, role: 'group', 'aria-label': name } : {});
