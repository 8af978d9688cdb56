/*
 * Shows the app's own list with 5,000 cards of uneven height, for the benchmark that scrolls it.
 * The `row` test id is what that benchmark waits for and counts.
 */
import { AppRegistry, Text, View } from 'react-native';
import { Card } from '../../App/ui/cards/Card';
import { PaginatedScrollView } from '../../App/ui/lists/PaginatedScrollView';

const WORDS = 'Notices of the campus, some short and some long enough to take several lines of a phone'.split(' ');
/**
 * A text has 3 to 62 words, fixed by the index so that runs compare: row 10 gets 3 + 70 % 60 = 13.
 */
const rows = Array.from({ length: 5000 }, (_, index) => ({
  title: `Notice ${index}`,
  text: Array.from({ length: 3 + ((index * 7) % 60) }, (_word, at) => WORDS[(index + at) % WORDS.length]).join(' '),
}));

const List = () => (
  <View style={{ flex: 1 }}>
    <PaginatedScrollView
      newPageData={rows}
      disablePagination
      renderHeader={() => <Text>Notices</Text>}
      renderItem={({ title, text }) => (
        <View testID="row" style={{ margin: 8 }}>
          <Card onPress={() => undefined} showArrowIcon>
            <Text accessibilityRole="header">{title}</Text>
            <Text>{text}</Text>
          </Card>
        </View>
      )}
    />
  </View>
);

AppRegistry.registerComponent('list', () => List);
AppRegistry.runApplication('list', { rootTag: document.getElementById('root') });
