// A browser needs none of the gesture system, which is larger than the rest of the start-up together.
export { Pressable, TextInput, View as GestureHandlerRootView } from 'react-native';
