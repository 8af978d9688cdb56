import isEqual from 'fast-deep-equal';
import { useEffect, useMemo, useRef } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppSelector } from '../../core/store/hooks';
import { useTheme } from '../../core/theme/ThemeProvider';
import { fieldInUse } from '../../platform/isTyping';
import { startTimeout } from '../../platform/timers';
import { useOnSuccess } from '../hooks/useOnSuccess';
import { Toast, type ToastHandle, type ToastOptions } from './Toast';
import { fillToastPlace } from './ToastPlace';

/** Above the tab bar and the button that many screens have over it. */
const HEIGHT = 160;

function FrontToast({ options }: { options: ToastOptions }) {
  const { dimensions } = useTheme().theme;
  const { top, bottom } = useSafeAreaInsets();
  const toast = useRef<ToastHandle>(null);
  const isSheetOpen = useAppSelector((state) => state.config.isOpenModal);
  // The keyboard of a phone covers the foot of the screen.
  const isTyping = useMemo(() => !isSheetOpen && Boolean(fieldInUse()), [options]);
  useEffect(() => toast.current?.show(options), [options]);
  // Whoever goes on knows that it went well, but not that it failed.
  useOnSuccess(isSheetOpen, () => {
    if (options.type !== 'error') toast.current?.hide();
  });
  return (
    <Toast
      ref={toast}
      position={HEIGHT + dimensions.bottom_tabs_padding + bottom}
      // A sheet has its buttons at its foot, and a page its header above.
      top={isSheetOpen || isTyping ? top + dimensions.size_64 : undefined}
    />
  );
}

const READING_TIME = 2500;

let shown: ToastOptions | undefined;

/** The last toast with a title, from when it shows, and until when others leave it alone. */
let titled: ToastOptions | undefined;
let shownFrom = 0;
let readBy = 0;

/**
 * Shows the toast over the screen in front, whichever that is by now. A title names one thing among several, whose
 * outcomes may come in quick succession: each has the time to be read, unless it no longer holds.
 */
export function showToast(options: ToastOptions): void {
  const show = () => {
    shown = options;
    fillToastPlace(<FrontToast options={options} />);
  };
  let wait = 0;
  if (options.text1 && !isEqual(options, titled)) {
    // An earlier "Saved" would otherwise lie over a later save that has failed.
    shownFrom = Math.max(options.text1 === titled?.text1 ? shownFrom : readBy, Date.now());
    wait = shownFrom - Date.now();
    titled = options;
    readBy = shownFrom + READING_TIME;
  }
  const isOutdated = () => titled !== options && titled?.text1 === options.text1;
  if (wait > 0) startTimeout(() => !isOutdated() && show(), wait);
  else show();
}

/** Takes the toast away, unless another one has its place by now. */
export function hideToast(options: ToastOptions): void {
  if (options === shown) fillToastPlace(null);
}
