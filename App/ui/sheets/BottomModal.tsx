import { NavigationContext } from '@react-navigation/native';
import { type Ref, use, useCallback, useEffect, useImperativeHandle, useReducer, useRef } from 'react';
import type { ModalOptions } from '../../core/config/rootModalHandle';
import { useAppSelector } from '../../core/store/hooks';
import { useLatest } from '../hooks/useLatest';
import { ErrorBoundary } from '../messages/ErrorBoundary';
import { SheetAbove } from './SheetAbove';

export interface BottomModalHandle {
  open: () => void;
  close: () => void;
}

/** Opacity of a dim area inside a sheet while it is pressed. */
export const DEFAULT_OPACITY = 0.25;

/**
 * Renders nothing: its properties and children fill the app's one sheet from `open()` until that is dismissed. One that
 * lies in a sheet itself opens over it, and the sheet below stays as it is.
 */
export function BottomModal({ ref, ...props }: ModalOptions & { ref?: Ref<BottomModalHandle> }) {
  const appSheet = useAppSelector((state) => state.config.modalRef);
  const sheetRef = use(SheetAbove) ?? appSheet;
  const navigation = use(NavigationContext);
  const isOpenHere = useRef(false);
  const request = useRef<'open' | 'close'>(undefined);
  const [, redraw] = useReducer((count: number) => count + 1, 0);

  const callerOnModalHide = useLatest(props.onModalHide);
  const onModalHide = useCallback(() => {
    // It was asked for again as it went down, and rises with the next render.
    if (request.current === 'open') return;
    isOpenHere.current = false;
    callerOnModalHide.current?.();
  }, []);

  // The sheet gets its options after the next render, so that they hold what the caller changed beside the call.
  useImperativeHandle(
    ref,
    () => ({
      open() {
        isOpenHere.current = true;
        request.current = 'open';
        redraw();
      },
      close() {
        if (!isOpenHere.current) return;
        request.current = 'close';
        redraw();
      },
    }),
    [],
  );

  const latestSheetRef = useLatest(sheetRef);
  useEffect(() => {
    const sheet = sheetRef?.current;
    if (!sheet || !isOpenHere.current) return;
    const asked = request.current;
    request.current = undefined;
    if (asked === 'close') {
      sheet.close();
      return;
    }
    const options: ModalOptions = {
      ...props,
      onModalHide,
      // The sheet hangs outside the navigators, and its content may well navigate.
      children: (
        <NavigationContext value={navigation}>
          <ErrorBoundary>{props.children}</ErrorBoundary>
        </NavigationContext>
      ),
    };
    if (asked === 'open') sheet.open(options);
    else sheet.updateProps(options);
  });

  // A sheet doesn't outlive its screen, which may stay mounted after a step back.
  const leave = useCallback(() => {
    if (isOpenHere.current) latestSheetRef.current?.current?.close();
  }, []);
  useEffect(() => navigation?.addListener('blur', leave), [navigation]);
  useEffect(() => leave, []);

  return null;
}
