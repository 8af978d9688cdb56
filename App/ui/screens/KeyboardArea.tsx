/** Tells what scrolls inside it how much the keyboard covers. */
export { KeyboardProvider as KeyboardArea } from 'react-native-keyboard-controller';
