import { AppRegistry, Text } from 'react-native';

/** The least that an app of this runtime can be, to compare with. */
const Empty = () => <Text>Ready</Text>;

AppRegistry.registerComponent('empty', () => Empty);
AppRegistry.runApplication('empty', { rootTag: document.getElementById('root') });
