import { t } from '../../core/i18n/Translator';
import LocalScreensMapping from '../../core/menu/localScreens';
import type { MenuEntry, ScreenEntry } from '../../core/menu/webviewSlice';
import { features } from '../../features';
import type { WidgetBody } from './widget';
import { menuWidgetRows, staticWidgetRows, type WidgetRow } from './widgetRows';

/** A home widget and the entry that its header shows and opens. */
export interface Widget extends ScreenEntry, WidgetRow {
  key: string;
  /** In place of the entry's title. */
  widgetTitle?: string;
  component: WidgetBody;
}

const ownTitle = (widgetKey: string) =>
  widgetKey === 'markingsList' ? { widgetTitle: t('markings_widget_summary_title') } : {};

const bodyOf = (widgetKey: string) => features.map(({ widgets }) => widgets?.[widgetKey]).find(Boolean);

/**
 * The new choice, with those of the former one that this version of the app can't draw: nobody has taken them away,
 * and a later version has them.
 */
export const withUnbuiltWidgets = (chosen: readonly string[], former: readonly string[]): string[] => [
  ...chosen,
  ...former.filter((key) => !chosen.includes(key) && !bodyOf(key)),
];

/** The widgets that the menu allows and whose feature has a body for them. */
export default function getWidgetsWebview(webviewScreensFlat?: readonly MenuEntry[] | null): Widget[] {
  const toWidget = (row: WidgetRow, entry: ScreenEntry | undefined): Widget[] => {
    const component = bodyOf(row.widgetKey);
    return component && entry ? [{ ...entry, ...row, ...ownTitle(row.widgetKey), component }] : [];
  };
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
