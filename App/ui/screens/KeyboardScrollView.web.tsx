import { ScrollView } from 'react-native';
import type { KeyboardScrollViewProps } from './KeyboardScrollView';

/** A browser scrolls to the focused field by itself. */
export const KeyboardScrollView = ({ children, contentContainerStyle }: KeyboardScrollViewProps) => (
  <ScrollView
    showsVerticalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    contentContainerStyle={contentContainerStyle}
  >
    {children}
  </ScrollView>
);
