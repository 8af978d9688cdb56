// Inside a dragged list or sheet only the gesture system's own elements get the touches that are meant for them.
export { GestureHandlerRootView, Pressable, TextInput } from 'react-native-gesture-handler';
