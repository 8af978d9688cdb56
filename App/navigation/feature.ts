import type { ComponentType } from 'react';
import type { ScreenOpener } from '../core/menu/navigateWebview';
import type { RouteName } from '../core/routes';
import type { StoreFeature } from '../core/store/feature';
import type { lazyScreen } from './lazyScreen';
import type { WidgetBody } from './widgets/widget';

/** What one feature adds to the app; the features are joined in App/features/index.ts. */
export interface Feature extends StoreFeature {
  /** Its screens by route name, each made with `lazyScreen`. */
  routes?: Readonly<Partial<Record<RouteName, ReturnType<typeof lazyScreen>>>>;
  /** The bodies of its home widgets by widget key, each made with `lazyWidget`. */
  widgets?: Readonly<Record<string, WidgetBody>>;
  /** What it shows over all tabs when its state asks for it: a sheet whose content is made with `lazyComponent`. */
  overTabs?: ComponentType<{ navigation: ScreenOpener }>;
}
