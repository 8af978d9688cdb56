import { Keyboard, TextInput } from 'react-native';

/** Whether a field is being filled in. */
export const isTyping = (): boolean => Keyboard.isVisible();

/** The text field with the keyboard. One that is told to close has none any more, though it is still in sight. */
export const fieldInUse = (): unknown => (isTyping() ? TextInput.State.currentlyFocusedInput() : undefined);
