import { t } from '../../core/i18n/Translator';
import LocalScreensMapping from '../../core/menu/localScreens';
import type { MenuEntry, ScreenEntry } from '../../core/menu/webviewSlice';
import { StaticWidgets, WebviewWidgets, type WidgetEntry } from './widgetEntries';

/** A home widget and the entry that its header shows and opens. */
export interface Widget extends ScreenEntry, WidgetEntry {
  key: string;
  /** In place of the entry's title. */
  widgetTitle?: string;
}

const ownTitle = (widgetKey: string) =>
  widgetKey === 'markingsList' ? { widgetTitle: t('markings_widget_summary_title') } : {};

/** The widgets that the menu allows. */
export default function getWidgetsWebview(webviewScreensFlat?: readonly MenuEntry[] | null): Widget[] {
  const toWidget = (widget: WidgetEntry, entry: ScreenEntry | undefined): Widget[] =>
    entry ? [{ ...entry, ...widget, ...ownTitle(widget.widgetKey) }] : [];
  const ownEntries = LocalScreensMapping();
  return [
    ...WebviewWidgets.flatMap((widget) =>
      toWidget(
        widget,
        webviewScreensFlat?.find(({ key }) => key === widget.key),
      ),
    ),
    ...StaticWidgets.flatMap((widget) => toWidget(widget, ownEntries.find(({ key }) => key === widget.key) ?? {})),
  ];
}
