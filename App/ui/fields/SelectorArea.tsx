import type { ReactNode } from 'react';
import { Platform, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';

export interface SelectorAreaProps {
  /** What the options are for, how many there are and which are chosen. */
  label: string;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Lets a screen reader meet a selector as a whole before its options. */
export function SelectorArea({ label, children, style, testID }: SelectorAreaProps) {
  if (Platform.OS === 'web') {
    return (
      <View role="group" aria-label={label} style={style} testID={testID}>
        {children}
      </View>
    );
  }
  // On a phone a labelled group would hide its options, so that an empty text under them bears the label.
  return (
    <View style={style} testID={testID}>
      <Text accessibilityRole="none" accessibilityLabel={label} style={StyleSheet.absoluteFill}>
        {' '}
      </Text>
      {children}
    </View>
  );
}
