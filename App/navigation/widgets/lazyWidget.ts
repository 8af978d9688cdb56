import type { ComponentType } from 'react';
import { lazyComponent } from '../../ui/lazyComponent';
import type { WidgetBody, WidgetProps } from './widget';

/** A widget whose module is loaded when the home screen first shows it: `lazyWidget(() => import('./News'), 'News')`. */
export const lazyWidget = <Name extends string>(
  load: () => Promise<Record<Name, ComponentType<WidgetProps>>>,
  name: Name,
): WidgetBody => lazyComponent(load, name);
