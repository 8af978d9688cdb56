/*
 * Judges typing by which page element has focus, without asking for a keyboard.
 */
import { TextInput } from 'react-native';

export const isTyping = (): boolean => document.activeElement?.matches('input, textarea') ?? false;

export const fieldInUse = (): unknown => TextInput.State.currentlyFocusedField();
