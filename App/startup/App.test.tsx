/*
 * Opens the whole App twice in one script run and expects the state of a late feature to be there
 * both times. The mocks split the slices in two: the frame brings the configuration, the features
 * bring the notifications. A small widget stands where RootContainer would render and reads the
 * notifications from the store that App provides.
 */
import { render, screen } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Text } from 'react-native';
import { useSlice } from '../core/store/hooks';
import { useFeatures } from '../navigation/useFeatures';
import { App } from './App';

// Jest lifts this call above the imports, so the factory has to require the slice itself.
jest.mock('../features', () => {
  const later: typeof import('../core/notifications/notificationsSlice') = require('../core/notifications/notificationsSlice');
  return { features: [{ slices: [later.notificationsSlice], bindings: [] }] };
});
jest.mock('../navigation/frameFeatures', () => {
  const frame: typeof import('../core/config/configSlice') = require('../core/config/configSlice');
  return { frameFeatures: [{ slices: [frame.configSlice], bindings: [] }] };
});
jest.mock('../ui/screens/gestureSupport', () => ({
  GestureHandlerRootView: (props: PropsWithChildren) => <MockArea {...props} />,
}));
jest.mock('../ui/screens/KeyboardArea', () => ({
  KeyboardArea: (props: PropsWithChildren) => <MockArea {...props} />,
}));
jest.mock('./requestConfiguration', () => ({ requestConfiguration: jest.fn() }));
jest.mock('./RootContainer', () => ({ RootContainer: () => <MockWidget /> }));

/**
 * Jest lets a lifted factory refer to outer variables only when their names begin with "mock", in
 * any case.
 */
const MockArea = ({ children }: PropsWithChildren) => children;

function MockWidget() {
  const { topics } = useSlice('notifications', 'topics');
  return useFeatures() && <Text>{topics ? 'ready' : 'without its state'}</Text>;
}

test('what the features bring is there at each opening, as the script goes on after the first', async () => {
  jest.spyOn(console, 'log').mockReturnValue(undefined);
  // Module state outlives the unmount, so the second round meets whatever the first one left.
  for (let opening = 0; opening < 2; opening += 1) {
    const { unmount } = await render(<App initialParams={{}} />);
    expect(await screen.findByText('ready')).toBeOnTheScreen();
    await unmount();
  }
});
