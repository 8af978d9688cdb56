import { useWindowDimensions } from 'react-native';

/** Whether the phone's letters are so large that words break where two columns share the screen. */
export const useLargeLetters = (): boolean => useWindowDimensions().fontScale > 1.2;
