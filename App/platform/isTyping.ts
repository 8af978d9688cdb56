import { Keyboard } from 'react-native';

/** Whether a field is being filled in. */
export const isTyping = (): boolean => Keyboard.isVisible();
