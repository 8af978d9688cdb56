import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { useIsConnected } from '../../core/config/useIsConnected';
import type { StoreState } from '../../core/store/StoreState';
import type { BottomModalHandle } from '../../ui/sheets/BottomModal';
import { FailureModal } from '../FailureModal';
import { signInFailureText } from './signInFailureText';

/** Says why a sign-in has failed. */
export function ErrorLoginModal({ ref }: { ref?: Ref<BottomModalHandle> }) {
  const store = useStore<StoreState>();
  const isConnected = useIsConnected();
  const modal = useRef<BottomModalHandle>(null);
  // The reason at the opening: the screens clear the error at once, and the connection may come back meanwhile.
  const [text, setText] = useState('');

  useImperativeHandle(ref, () => ({
    open() {
      setText(signInFailureText(store.getState().user.error, isConnected, 'login_error'));
      modal.current?.open();
    },
    close: () => modal.current?.close(),
  }));

  return <FailureModal ref={modal} testID="ErrorLoginModal" text={text} />;
}
