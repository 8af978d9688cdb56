import { features } from '../features';
import { stackRoutes, tabRoutes } from './appRoutes';
import { frameFeatures } from './frameFeatures';

jest.mock('aws-amplify', () => ({}));
jest.mock('../platform/push', () => ({}));
jest.mock('aws-amplify/auth', () => ({}));

test('every route has a screen', () => {
  const screens = new Set([...frameFeatures, ...features].flatMap(({ routes = {} }) => Object.keys(routes)));
  expect([...stackRoutes, ...tabRoutes].filter((name) => !screens.has(name))).toEqual([]);
});
