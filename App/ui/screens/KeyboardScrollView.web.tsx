import { ScrollView, StyleSheet } from 'react-native';
import { clearOfFoot } from './clearOfFoot';
import type { KeyboardScrollViewProps } from './KeyboardScrollView';

/** A browser scrolls to the focused field by itself. */
export const KeyboardScrollView = ({ children, contentContainerStyle }: KeyboardScrollViewProps) => (
  <ScrollView
    showsVerticalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    style={clearOfFoot(StyleSheet.flatten(contentContainerStyle)?.paddingBottom)}
    contentContainerStyle={contentContainerStyle}
  >
    {children}
  </ScrollView>
);
