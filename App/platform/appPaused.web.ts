/**
 * Calls the listener when the page is left or hidden; one departure can call it twice.
 */
export function onAppPaused(listener: () => void): void {
  window.addEventListener('pagehide', listener);
  document.addEventListener('visibilitychange', () => {
    if (document.visibilityState === 'hidden') listener();
  });
}
