import type { Feature } from '../../navigation/feature';
import { lazyScreen } from '../../navigation/lazyScreen';
import { documentLists } from './documentTypes';

const screen = lazyScreen(() => import('./screens/DownloadBaseScreen'), 'DownloadBaseScreen');

/** A person's own documents: a list for each kind, all on the same screen. */
export const documents: Feature = {
  slices: [],
  bindings: [],
  routes: Object.fromEntries(Object.keys(documentLists).map((route) => [route, screen])),
};
