import type { ComponentType } from 'react';
import type { lazyScreen } from '../navigation/lazyScreen';
import type { ScreenOpener } from '../navigation/menu/navigateWebview';
import type { WidgetBody } from '../navigation/widgets/widget';
import type { SagaBinding } from './store/bindings';
import type { AnySlice } from './store/defineSlice';

/** What one feature adds to the app; the features are joined in App/features/index.ts. */
export interface Feature {
  slices: readonly AnySlice[];
  bindings: readonly SagaBinding[];
  /** Workflows that run as long as the store lives. */
  workflows?: readonly (() => Generator)[];
  /** Its screens by route name, each made with `lazyScreen`. */
  routes?: Readonly<Record<string, ReturnType<typeof lazyScreen>>>;
  /** The bodies of its home widgets by widget key, each made with `lazyWidget`. */
  widgets?: Readonly<Record<string, WidgetBody>>;
  /** What it shows over all tabs when its state asks for it, such as a sheet; made with `lazyComponent`. */
  overTabs?: ComponentType<{ navigation: ScreenOpener }>;
}
