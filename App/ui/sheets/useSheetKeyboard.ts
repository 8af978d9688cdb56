import { useBottomSheetInternal } from '@gorhom/bottom-sheet';
import { useCallback, useEffect, useRef } from 'react';
import type { BlurEvent, FocusEvent } from 'react-native';

export interface SheetKeyboard {
  onFocus: (event: FocusEvent) => void;
  onBlur: (event?: BlurEvent) => void;
}

/** While a field of the bottom sheet has the focus, the sheet keeps clear of the keyboard. */
export function useSheetKeyboard(isInSheet: boolean): SheetKeyboard {
  const keyboard = useBottomSheetInternal(true)?.animatedKeyboardState;
  const followed = useRef<number>(undefined);

  const onFocus = ({ nativeEvent }: FocusEvent) => {
    if (!isInSheet) return;
    const { target } = nativeEvent;
    followed.current = target;
    keyboard?.set((state) => ({ ...state, target }));
  };
  const onBlur = useCallback(() => {
    const field = followed.current;
    followed.current = undefined;
    // The next field of the sheet may have taken over already.
    if (field !== undefined) {
      keyboard?.set((state) => (state.target === field ? { ...state, target: undefined } : state));
    }
  }, [keyboard]);
  useEffect(() => onBlur, [onBlur]);

  return { onFocus, onBlur };
}
