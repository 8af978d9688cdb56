/**
 * Shows the text in the browser's own dialog, which halts the page's scripts until it is closed.
 */
export const showAlert = (text: string): void => window.alert(text);
