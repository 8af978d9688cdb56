/*
 * Keeps the state of a stack of sheets and offers it as an imperative handle: open, close,
 * updateProps and goBack. Each layer draws a Sheet and, once it has options, mounts another layer
 * above, which its content reaches through the SheetAbove context. Calls write to a ref first and
 * to React state second. Closing has two steps: close() starts the fall, and finish() clears the
 * content when the Sheet reports that it has gone.
 */
import { type Ref, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { Platform } from 'react-native';
import ConfigActions from '../../core/config/configSlice';
import type { ModalOptions, RootModalHandle } from '../../core/config/rootModalHandle';
import { useAppDispatch } from '../../core/store/hooks';
import { useLatest } from '../hooks/useLatest';
import { Sheet } from './Sheet';
import { SheetAbove } from './SheetAbove';
import { isCovering } from './SheetContent';

interface SheetLayerProps {
  ref?: Ref<RootModalHandle>;
  onOpenChange: (isOpen: boolean, coversScreen?: boolean) => void;
}

/**
 * Compared by identity: even an empty options object from open() differs from this one and so
 * mounts the layer above. Keep it a single shared constant.
 */
const CLOSED: { isOpen: boolean; options: ModalOptions } = { isOpen: false, options: {} };

/** A sheet, and while it is there the place for the one that its own content may open over it. */
function SheetLayer({ ref, onOpenChange }: SheetLayerProps) {
  const [{ isOpen, options }, setShown] = useState(CLOSED);
  // Calls act on what the sheet shows at that moment, which may not have rendered yet.
  const shown = useRef(CLOSED);
  const above = useRef<RootModalHandle>(null);
  // True while the sheet above is open, when this one lies below it. A ref, so that goBack sees it
  // before the next render.
  const isBelow = useRef(false);
  const [isCovered, setIsCovered] = useState(false);
  const tell = useLatest(onOpenChange);

  // Built once, so the handle keeps its identity for as long as the layer lives. Everything inside
  // must therefore go through refs or state setters; a prop read directly would stay that of the
  // first render.
  const { handle, finish } = useMemo(() => {
    const change = (changes: Partial<typeof CLOSED>) => {
      shown.current = { ...shown.current, ...changes };
      setShown(shown.current);
    };
    const opened: RootModalHandle = {
      open(newOptions = {}) {
        const { onModalHide } = shown.current.options;
        tell.current(true, isCovering(newOptions));
        change({ isOpen: true, options: newOptions });
        // Whoever filled the sheet before must learn that its content is gone, or it goes on updating it.
        if (onModalHide !== newOptions.onModalHide) onModalHide?.();
      },
      close() {
        if (!shown.current.isOpen) return;
        // From the top down: the sheet above reports its own closing before this one does.
        above.current?.close();
        tell.current(false);
        // The options stay, so that the content is still there while the sheet falls; finish()
        // removes them.
        change({ isOpen: false });
        shown.current.options.onModalIsHiding?.();
      },
      updateProps: (newOptions = {}) => change({ options: newOptions }),
      // The topmost open sheet answers. With two open, the lower one passes the call up and stays;
      // the next call reaches it. False means that nothing stepped back, as when
      // disableCloseButton is set.
      goBack(isPressed = true) {
        if (isBelow.current) return above.current?.goBack(isPressed) ?? false;
        const { isOpen: wasOpen, options: current } = shown.current;
        if (!wasOpen || current.disableCloseButton) return false;
        opened.close();
        if (isPressed && Platform.OS === 'android') current.backPressAndroid?.();
        return true;
      },
    };
    return {
      handle: opened,
      finish() {
        const { isOpen: wasDragged, options: last } = shown.current;
        // Still open here means that the sheet left without close(), so whoever listens has not
        // heard of it yet.
        if (wasDragged) tell.current(false);
        isBelow.current = false;
        setIsCovered(false);
        // Cleared before onModalHide runs, or a callback that opens the sheet again would have its
        // new content wiped.
        shown.current = CLOSED;
        setShown(CLOSED);
        last.onModalHide?.();
      },
    };
  }, []);
  useImperativeHandle(ref, () => handle, [handle]);

  return (
    <>
      <SheetAbove value={above}>
        <Sheet
          isOpen={isOpen}
          isCovered={isCovered}
          options={options}
          onClose={handle.close}
          onBack={handle.goBack}
          onDismiss={finish}
        />
      </SheetAbove>
      {options !== CLOSED.options && (
        <SheetLayer
          ref={above}
          onOpenChange={(isOpenAbove, covers = false) => {
            isBelow.current = isOpenAbove;
            setIsCovered(covers);
          }}
        />
      )}
    </>
  );
}

/** The app's one bottom sheet; screens fill it through a `BottomModal`. */
export function RootModal({ ref }: { ref?: Ref<RootModalHandle> }) {
  const dispatch = useAppDispatch();
  return <SheetLayer ref={ref} onOpenChange={(...change) => dispatch(ConfigActions.setIsOpenModal(...change))} />;
}
