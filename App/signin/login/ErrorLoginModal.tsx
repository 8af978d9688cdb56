import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { useIsConnected } from '../../core/config/useIsConnected';
import { useAppSelector } from '../../core/store/hooks';
import type { BottomModalHandle } from '../../ui/sheets/BottomModal';
import { FailureModal } from '../FailureModal';
import { signInFailureText } from './signInFailureText';

/** Says why a sign-in has failed. */
export function ErrorLoginModal({ ref }: { ref?: Ref<BottomModalHandle> }) {
  const error = useAppSelector((state) => state.user.error);
  const isConnected = useIsConnected();
  const modal = useRef<BottomModalHandle>(null);
  // The reason at the opening: the screens clear the error at once, and the connection may come back meanwhile.
  const [text, setText] = useState('');

  useImperativeHandle(ref, () => ({
    open() {
      setText(signInFailureText(error, isConnected, 'login_error'));
      modal.current?.open();
    },
    close: () => modal.current?.close(),
  }));

  return <FailureModal ref={modal} testID="ErrorLoginModal" text={text} />;
}
