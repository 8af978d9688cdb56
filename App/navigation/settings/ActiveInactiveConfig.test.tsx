/*
 * Plays the host of ActiveInactiveConfig, feeding each edited list back in, and checks that
 * moving, removing and adding leave keys without an item in their places.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import { configSlice } from '../../core/config/configSlice';
import { createRootReducer } from '../../core/store/rootReducer';
import { ActiveInactiveConfig } from './ActiveInactiveConfig';

const Stack = createNativeStackNavigator();
const items = ['News', 'Events', 'Tweets', 'Bookings'].map((title) => ({ key: title, title }));

/**
 * Grades and Timetable have no entry in items, so they aren't drawn but must survive every edit.
 */
let stored = ['Grades', 'News', 'Timetable', 'Events', 'Tweets'];

function Host() {
  const [keys, setKeys] = useState(stored);
  // Copied out on each render, so that the test can read the host's current keys.
  stored = keys;
  return <ActiveInactiveConfig itemMapping={items} activeItemsKeys={keys} editItems={setKeys} header={null} />;
}

test('what is not on show keeps its place when the person moves, removes and adds items', () => {
  render(
    <Provider store={legacy_createStore(createRootReducer([configSlice]))}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="screen" component={Host} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );

  const grip = screen.getByLabelText('Move Tweets');
  // The accessibility action moves an item without a drag gesture. The shown order becomes News,
  // Tweets, Events and is filled into places 1, 3 and 4, around Timetable at 2.
  fireEvent(grip, 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  expect(stored).toEqual(['Grades', 'News', 'Timetable', 'Tweets', 'Events']);
  fireEvent.press(screen.getByLabelText(/^Remove.*News/));
  fireEvent.press(screen.getByLabelText(/^Add.*Bookings/));
  // Removing News closes its gap, and an added key goes to the end.
  expect(stored).toEqual(['Grades', 'Timetable', 'Tweets', 'Events', 'Bookings']);
});
