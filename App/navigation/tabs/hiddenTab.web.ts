const style: object = { contentVisibility: 'hidden' };

/**
 * Hidden tabs lie under the one on show. The browser must neither draw them nor let the keyboard into them, but they
 * keep their size, or lists would drop their rows.
 */
export const hiddenTab = style;
