/*
 * Wraps a form in a scroll view that follows the keyboard, which works only inside a
 * `KeyboardArea`, the provider it gets the keyboard's movements from.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { useTheme } from '../../core/theme/ThemeProvider';
import { BouncesView } from '../lists/BouncesView';

export interface KeyboardScrollViewProps {
  children?: ReactNode;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/** What forms are laid out in: the focused field stays clear of the keyboard. */
export function KeyboardScrollView({ children, contentContainerStyle }: KeyboardScrollViewProps) {
  const { dimensions } = useTheme().theme;
  // `bottomOffset` leaves a gap between field and keyboard. With `handled`, a tap on a button
  // works at once instead of merely closing the keyboard.
  return (
    <KeyboardAwareScrollView
      bottomOffset={dimensions.margin_xl}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={contentContainerStyle}
    >
      <BouncesView />
      {children}
    </KeyboardAwareScrollView>
  );
}
