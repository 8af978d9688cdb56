/** A browser can only come back to the page's own site. */
export const redirectAddress = (path: string) => `${window.location.origin}/${path}`;
