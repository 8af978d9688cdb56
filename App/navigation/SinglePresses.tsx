import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSecondPress } from './useSecondPress';

const styles = StyleSheet.create({ screens: { flex: 1 } });

/** Around all screens: one that has just opened gets nothing of the double press that has opened it. */
export function SinglePresses({ children }: PropsWithChildren) {
  const isSecond = useSecondPress();
  return (
    <View
      style={styles.screens}
      // Whoever takes a touch first keeps it from the button below.
      onStartShouldSetResponderCapture={({ nativeEvent }) => isSecond(nativeEvent.timestamp)}
    >
      {children}
    </View>
  );
}
