import { t } from '../../core/i18n/Translator';
import LocalScreensMapping from '../../core/menu/localScreens';
import type { MenuEntry, ScreenEntry } from '../../core/menu/webviewSlice';
import { menuWidgetRows, staticWidgetRows, type WidgetRow } from './widgetRows';

/** A home widget and the entry that its header shows and opens. */
export interface Widget extends ScreenEntry, WidgetRow {
  key: string;
  /** In place of the entry's title. */
  widgetTitle?: string;
}

const ownTitle = (widgetKey: string) =>
  widgetKey === 'markingsList' ? { widgetTitle: t('markings_widget_summary_title') } : {};

/** The widgets that the menu allows. */
export default function getWidgetsWebview(webviewScreensFlat?: readonly MenuEntry[] | null): Widget[] {
  const toWidget = (row: WidgetRow, entry: ScreenEntry | undefined): Widget[] =>
    entry ? [{ ...entry, ...row, ...ownTitle(row.widgetKey) }] : [];
  const ownEntries = LocalScreensMapping();
  return [
    ...menuWidgetRows.flatMap((row) =>
      toWidget(
        row,
        webviewScreensFlat?.find(({ key }) => key === row.key),
      ),
    ),
    ...staticWidgetRows.flatMap((row) => toWidget(row, ownEntries.find(({ key }) => key === row.key) ?? {})),
  ];
}
