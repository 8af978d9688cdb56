import { type Ref, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { Platform } from 'react-native';
import ConfigActions from '../../core/config/configSlice';
import type { ModalOptions, RootModalHandle } from '../../core/config/rootModalHandle';
import { useAppDispatch } from '../../core/store/hooks';
import { Sheet } from './Sheet';

/** The app's one bottom sheet; screens fill it through a `BottomModal`. */
export function RootModal({ ref }: { ref?: Ref<RootModalHandle> }) {
  const dispatch = useAppDispatch();
  const [{ isOpen, options }, setShown] = useState<{ isOpen: boolean; options: ModalOptions }>({
    isOpen: false,
    options: {},
  });
  // Calls act on what the sheet shows at that moment, which may not have been drawn yet.
  const shown = useRef({ isOpen, options });

  const handle = useMemo<RootModalHandle>(() => {
    const change = (changes: Partial<typeof shown.current>) => {
      shown.current = { ...shown.current, ...changes };
      setShown(shown.current);
    };
    return {
      open(newOptions = {}) {
        const { onModalHide } = shown.current.options;
        dispatch(ConfigActions.setIsOpenModal(true));
        change({ isOpen: true, options: newOptions });
        // Whoever filled the sheet before must learn that its content is gone, or it goes on updating it.
        if (onModalHide !== newOptions.onModalHide) onModalHide?.();
      },
      close() {
        if (!shown.current.isOpen) return;
        dispatch(ConfigActions.setIsOpenModal(false));
        change({ isOpen: false });
        shown.current.options.onModalIsHiding?.();
      },
      updateProps: (newOptions = {}) => change({ options: newOptions }),
      goBack() {
        const { isOpen: wasOpen, options: current } = shown.current;
        if (!wasOpen || current.disableCloseButton) return false;
        handle.close();
        if (Platform.OS === 'android') current.backPressAndroid?.();
        return true;
      },
    };
  }, [dispatch]);
  useImperativeHandle(ref, () => handle, [handle]);

  const finish = () => {
    const { isOpen: wasDragged, options: last } = shown.current;
    if (wasDragged) dispatch(ConfigActions.setIsOpenModal(false));
    shown.current = { isOpen: false, options: {} };
    setShown(shown.current);
    last.onModalHide?.();
  };

  return <Sheet isOpen={isOpen} options={options} onClose={handle.close} onBack={handle.goBack} onDismiss={finish} />;
}
