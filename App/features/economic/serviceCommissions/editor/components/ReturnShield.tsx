import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFocus } from '../../../../../ui/hooks/useFocus';

const DOUBLE_PRESS = 300;

/**
 * Lies over the form for a moment when one comes back to it: the second half of a double press on another screen would
 * leave the form here, or send it half filled in.
 */
export function ReturnShield() {
  const [isUp, setIsUp] = useState(false);
  useFocus((isOpening) => {
    if (isOpening) return undefined;
    setIsUp(true);
    const timer = setTimeout(() => setIsUp(false), DOUBLE_PRESS);
    return () => clearTimeout(timer);
  });
  return isUp && <View style={StyleSheet.absoluteFill} />;
}
