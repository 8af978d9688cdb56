import { features } from '../features';
import { lazyScreen } from './lazyScreen';

const NotAvailable = lazyScreen(() => import('./NotAvailableScreen'), 'NotAvailableScreen');

let screens: ReadonlyMap<string, typeof NotAvailable> | undefined;

/** The screen that a feature brings for the route, else the one that says that there is none. */
export function screenOf(name: string): typeof NotAvailable {
  screens ??= new Map(features.flatMap(({ routes = {} }) => Object.entries(routes)));
  return screens.get(name) ?? NotAvailable;
}
