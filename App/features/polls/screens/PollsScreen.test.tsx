/*
 * Checks what happens when the polls answer holds a single poll: it opens without a tap, and one
 * step back leads past the list, or to it where no earlier page exists. PollsScreen runs in a tab
 * navigator with full history, over a store whose polls path has a fixed answer.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { openingRouter } from '../../../navigation/tabs/openedAnew';
import { openFeatures } from '../../../testing/openFeatures';
import { polls } from '..';
import { PollsScreen } from './PollsScreen';

const Tabs = createBottomTabNavigator();
const Page = () => <Text>page</Text>;

test.each([
  { before: ['HOME'], back: 'HOME' },
  { before: [], back: 'POLLS' },
])('a single poll opens once, and the step back leads to $back', async ({ before, back }) => {
  const { store } = await openFeatures([polls], {
    '/ac1/polls/pollslist': [{ codigo_encuesta: 7, nombre_encuesta: 'Grado', existe: 'S' }],
  });
  const app = createNavigationContainerRef();
  render(
    <Provider store={store}>
      <NavigationContainer ref={app}>
        <Tabs.Navigator
          initialRouteName={before[0] ?? 'POLLS'}
          backBehavior="fullHistory"
          UNSTABLE_router={openingRouter}
          screenOptions={{ headerShown: false }}
        >
          <Tabs.Screen name="HOME" component={Page} />
          <Tabs.Screen name="POLLS" component={PollsScreen} />
          <Tabs.Screen name="POLLS_DETAIL" component={Page} />
        </Tabs.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // With HOME as the initial route, this step puts POLLS second in the history. In the other case
  // POLLS is the initial route already, so no move is needed before the answer counts.
  if (before.length) act(() => app.navigate('POLLS'));
  await screen.findByText('page');
  expect(app.getCurrentRoute()).toMatchObject({ name: 'POLLS_DETAIL', params: { id: 7 } });
  await act(async () => app.goBack());
  // Starting at HOME, the history HOME, POLLS has become HOME, POLLS_DETAIL, so the list isn't met
  // again on the way back.
  expect(app.getCurrentRoute()?.name).toBe(back);
});
