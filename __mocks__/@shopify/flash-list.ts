// The list mounts what its measures let into view, and no test lays anything out.
export { FlatList as FlashList } from 'react-native';
