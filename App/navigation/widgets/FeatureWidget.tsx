import { useFeatures } from '../useFeatures';
import type { WidgetProps } from './widget';

/** The body that a feature has for the widget; its header is on the screen before. */
export function FeatureWidget({ widgetKey, ...props }: WidgetProps & { widgetKey: string }) {
  const Body = useFeatures()
    ?.map(({ widgets }) => widgets?.[widgetKey])
    .find(Boolean);
  return Body && <Body {...props} />;
}
