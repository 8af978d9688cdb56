import { useEffect, useRef } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppSelector } from '../../core/store/hooks';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useOnSuccess } from '../hooks/useOnSuccess';
import { Toast, type ToastHandle, type ToastOptions } from './Toast';
import { fillToastPlace } from './ToastPlace';

/** Above the tab bar and the button that many screens have over it. */
const HEIGHT = 160;

function FrontToast({ options }: { options: ToastOptions }) {
  const { dimensions } = useTheme().theme;
  const { bottom } = useSafeAreaInsets();
  const toast = useRef<ToastHandle>(null);
  useEffect(() => toast.current?.show(options), [options]);
  // It would lie over the buttons of a sheet that opens.
  useOnSuccess(
    useAppSelector((state) => state.config.isOpenModal),
    () => toast.current?.hide(),
  );
  return <Toast ref={toast} position={HEIGHT + dimensions.bottom_tabs_padding + bottom} />;
}

/** Shows the toast over the screen in front, whichever that is by now. */
export const showToast = (options: ToastOptions): void => fillToastPlace(<FrontToast options={options} />);
