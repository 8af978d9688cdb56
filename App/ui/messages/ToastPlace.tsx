import { type ReactNode, useEffect, useState } from 'react';

let fill: ((toast: ReactNode) => void) | undefined;

export const fillToastPlace = (toast: ReactNode) => fill?.(toast);

/** Lies over everything else. Empty until the first `showToast`, which brings the toast with it. */
export function ToastPlace() {
  const [toast, setToast] = useState<ReactNode>();
  useEffect(() => {
    fill = setToast;
    return () => {
      fill = undefined;
    };
  }, []);
  return toast;
}
