import { useWindowDimensions } from 'react-native';

/** How much larger than usual the phone's letters are, for what is as large as its text; at least 1. */
export const useLetterScale = (): number => Math.max(useWindowDimensions().fontScale, 1);

/** Whether letters are so large that words break where two columns share the screen. */
export const useLargeLetters = (): boolean => useLetterScale() > 1.2;
