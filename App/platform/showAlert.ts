import { Alert } from 'react-native';

/** The system's own alert, with a text and a button that closes it. */
export const showAlert = (text: string): void => Alert.alert(text);
