import { useRef } from 'react';
import { afterPaint } from '../../../ui/hooks/useAfterPaint';
import { useOnlineFocus } from '../useOnlineFocus';

/**
 * Asks for what a home widget shows. When one returns, the home screen is painted first, as it was left: all its widgets
 * ask anew, and rendering each of them as loading takes its time.
 */
export function useWidgetRequest(request: () => unknown, question?: string): void {
  const isHere = useRef(false);
  useOnlineFocus(() => {
    if (isHere.current) return afterPaint(request);
    isHere.current = true;
    request();
    return undefined;
  }, question);
}
