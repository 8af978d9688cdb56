/*
 * Joins a screen's content to Android's back button. A press goes through `pressBack`, which runs
 * the caller's hook and then tries the sheet, the screen's own step and at last `checkGoBack`,
 * which is handed a way to open the back question unless `BuildConfig.SDK` is set.
 * `ScreenViewContent` does the drawing and fills both refs made here.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { BackHandler, Platform, type View } from 'react-native';
import { checkGoBack } from '../../core/menu/checkGoBack';
import { useAppSelector } from '../../core/store/hooks';
import { keepFocus } from '../../platform/accessibility';
import { BuildConfig } from '../../platform/BuildConfig';
import { useFocus } from '../hooks/useFocus';
import { useLatest } from '../hooks/useLatest';
import type { BottomModalHandle } from '../sheets/BottomModal';
import { ScreenViewContent, type ScreenViewContentProps } from './ScreenViewContent';

export interface ScreenViewProps extends Omit<ScreenViewContentProps, 'backModalRef' | 'contentRef' | 'role'> {
  /** The screen's own back step. */
  goBack?: () => void;
  /** Called first on every press of the back button, whatever else happens. */
  goBackFunction?: () => void;
}

/** The frame of every screen; while the screen has the focus it owns Android's back button. */
export function ScreenView({ goBack, goBackFunction, ...content }: ScreenViewProps) {
  const navigation = useNavigation();
  const sheet = useAppSelector((state) => state.config.modalRef)?.current;
  const backModal = useRef<Pick<BottomModalHandle, 'open'>>(null);
  const contentRef = useRef<View>(null);
  useFocus((isOpening) => keepFocus(contentRef, !isOpening));

  const pressBack = () => {
    goBackFunction?.();
    // True ends the press here, so one that closed a sheet doesn't also take the screen under it a
    // step back.
    if (sheet?.goBack()) return;
    if (goBack) goBack();
    else checkGoBack(navigation, navigation.getState(), BuildConfig.SDK ? undefined : () => backModal.current?.open());
  };
  // The listener is added once per focus; without this ref it would keep the `goBack` and the
  // sheet of an old render.
  const latestPressBack = useLatest(pressBack);

  useFocusEffect(
    useCallback(() => {
      if (Platform.OS !== 'android') return undefined;
      const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
        latestPressBack.current();
        // React Native asks the newest listener first, and true keeps it from asking older ones or
        // leaving the app.
        return true;
      });
      return () => subscription.remove();
    }, []),
  );

  return <ScreenViewContent {...content} role="main" backModalRef={backModal} contentRef={contentRef} />;
}
