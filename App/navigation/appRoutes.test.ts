import { createConfiguration } from '../../sandbox/areas/configuration';
import { stateKeys } from '../core/store/stateKeys';
import { FeatureCatalogue, getAvailableScreens } from '../core/user/availableScreens';
import RoleCodes from '../core/user/roles';
import { features } from '../features';
import { stackRoutes, tabRoutes } from './appRoutes';
import { frameFeatures } from './frameFeatures';
import { StaticWidgets, WebviewWidgets } from './widgets/widgetEntries';

jest.mock('aws-amplify', () => ({}));
jest.mock('../platform/push', () => ({}));
jest.mock('aws-amplify/auth', () => ({}));
jest.mock('aws-amplify/utils', () => ({}));

const joined = [...frameFeatures, ...features];
const screens = joined.flatMap(({ routes = {} }) => Object.keys(routes));
const widgets = joined.flatMap((feature) => Object.keys(feature.widgets ?? {}));
const slices = joined.flatMap((feature) => feature.slices.map(({ key }) => key));
const routes = [...stackRoutes, ...tabRoutes];
const widgetEntries = [...WebviewWidgets, ...StaticWidgets].map(({ widgetKey }) => widgetKey);
const [openScreens, openWidgets] = getAvailableScreens([RoleCodes.maintenance1]);
const featureKeys = FeatureCatalogue().map(({ key }) => key);

// The app reads these lists before it loads a feature. Without its line there, an entry is missing from the menu or does
// nothing when it is pressed, and no error tells why.
test.each<[rule: string, names: readonly string[], list: readonly string[]]>([
  ['App/navigation/appRoutes.ts lists every screen', screens, routes],
  ['App/features/index.ts has a feature that brings the screen of every route', routes, screens],
  ['App/core/store/stateKeys.ts has the key of every slice', slices, stateKeys],
  // What `rrhh` would hold is in `absencesPermissions`.
  ['App/core/store/stateKeys.ts has no key without a slice', stateKeys, [...slices, 'rrhh']],
  ['App/core/user/availableScreens.ts says who may open every screen', screens, openScreens],
  // Nobody is offered the widget of the contracts.
  ['App/core/user/availableScreens.ts says who may see every widget', widgets, [...openWidgets, 'contracts']],
  ['App/navigation/widgets/widgetEntries.ts has an entry for every widget', widgets, widgetEntries],
  ['sandbox/areas/configuration.ts switches every feature on', featureKeys, createConfiguration().enabled ?? []],
])('%s', (_rule, names, list) => {
  expect(names.filter((name) => !list.includes(name))).toEqual([]);
});

test('App/navigation/appRoutes.ts lists no screen twice', () => {
  expect(routes.filter((name, index) => routes.indexOf(name) !== index)).toEqual([]);
});
