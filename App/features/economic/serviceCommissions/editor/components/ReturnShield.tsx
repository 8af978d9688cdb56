import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';

const DOUBLE_PRESS = 300;

/**
 * Lies over the form until one has been on it for a moment: the second half of a double press on another screen would
 * leave the form here, or send it half filled in.
 */
export function ReturnShield() {
  const [isUp, setIsUp] = useState(true);
  useFocusEffect(
    useCallback(() => {
      const timer = setTimeout(() => setIsUp(false), DOUBLE_PRESS);
      return () => {
        clearTimeout(timer);
        setIsUp(true);
      };
    }, []),
  );
  return isUp && <View style={StyleSheet.absoluteFill} />;
}
