import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { useIsConnected } from '../../core/config/useIsConnected';
import { t } from '../../core/i18n/Translator';
import { useAppSelector } from '../../core/store/hooks';
import { useTheme } from '../../core/theme/ThemeProvider';
import type { BottomModalHandle } from '../../ui/sheets/BottomModal';
import { MessageModal } from '../MessageModal';
import { isUnanswered } from './isUnanswered';

/** Says why a sign-in has failed. */
export function ErrorLoginModal({ ref }: { ref?: Ref<BottomModalHandle> }) {
  const { colors, dimensions, images } = useTheme().theme;
  const error = useAppSelector((state) => state.user.error);
  const isConnected = useIsConnected();
  const modal = useRef<BottomModalHandle>(null);
  // The reason at the opening: the screens clear the error at once, and the connection may come back meanwhile.
  const [isOffline, setIsOffline] = useState(false);

  useImperativeHandle(ref, () => ({
    open() {
      setIsOffline(!isConnected || isUnanswered(error));
      modal.current?.open();
    },
    close: () => modal.current?.close(),
  }));

  return (
    <MessageModal
      ref={modal}
      testID="ErrorLoginModal"
      icon={images.smileSad}
      color={colors.general_2}
      strokeWidth={dimensions.icons_stroke_width_large}
      text={t(isOffline ? 'no_internet' : 'login_error')}
    />
  );
}
