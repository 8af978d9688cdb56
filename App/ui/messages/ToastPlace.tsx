import { type ReactNode, useEffect, useState } from 'react';

let fill: ((toast: ReactNode) => void) | undefined;

export const fillToastPlace = (toast: ReactNode) => fill?.(toast);

/** Lies over everything else. Empty until the first `showToast`, which brings the toast with it. */
export function ToastPlace() {
  const [toast, setToast] = useState<ReactNode>();
  useEffect(() => {
    fill = setToast;
    return () => {
      // A phone may close the last opening of the app after the next one is there.
      if (fill === setToast) fill = undefined;
    };
  }, []);
  return toast;
}
