import { ScrollView, StyleSheet } from 'react-native';
import type { KeyboardScrollViewProps } from './KeyboardScrollView';

/** A browser scrolls to the focused field by itself, and with this clear of the button that floats over the end. */
const clearOfButton = (scrollPaddingBottom: unknown): object => ({ scrollPaddingBottom });

export const KeyboardScrollView = ({ children, contentContainerStyle }: KeyboardScrollViewProps) => (
  <ScrollView
    showsVerticalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    style={clearOfButton(StyleSheet.flatten(contentContainerStyle)?.paddingBottom)}
    contentContainerStyle={contentContainerStyle}
  >
    {children}
  </ScrollView>
);
