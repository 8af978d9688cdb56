import { features } from '../features';
import { lazyScreen } from './lazyScreen';

const NotAvailable = lazyScreen(() => import('./NotAvailableScreen'), 'NotAvailableScreen');

const screens = new Map(features.flatMap(({ routes = {} }) => Object.entries(routes)));

/** The screen that a feature brings for the route, else the one that says that there is none. */
export const screenOf = (name: string): typeof NotAvailable => screens.get(name) ?? NotAvailable;
