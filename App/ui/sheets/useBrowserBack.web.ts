import { useEffect } from 'react';
import { useLatest } from '../hooks/useLatest';

/** The app may itself still be stepping back onto the screen that opens the sheet; a person is never that quick. */
const RISE_TIME = 300;

/** While a sheet is open, the browser's back button is for the sheet, and the page stays where it is. */
export function useBrowserBack(isOpen: boolean, onBack: () => void): void {
  const latest = useLatest(onBack);
  useEffect(() => {
    if (!isOpen) return undefined;
    let isReturning = false;
    const keepPage = (event: PopStateEvent) => {
      event.stopImmediatePropagation();
      isReturning = !isReturning;
      if (!isReturning) return;
      history.forward();
      latest.current();
    };
    // Heard before the navigation, which would change the screen below.
    const timer = setTimeout(() => window.addEventListener('popstate', keepPage, { capture: true }), RISE_TIME);
    return () => {
      clearTimeout(timer);
      window.removeEventListener('popstate', keepPage, { capture: true });
    };
  }, [isOpen]);
}
