import type { RouteName, RouteParameters } from '../routes';
import { WebviewScreenTypes } from '../screenCodes';
import type { ScreenEntry } from './webviewSlice';

type Options = { pop?: boolean };

/** What opening a screen needs of a screen's navigation object or of the navigation container. */
export interface ScreenOpener {
  navigate<Name extends RouteName>(
    screen: Name,
    ...rest: undefined extends RouteParameters[Name]
      ? [params?: RouteParameters[Name], options?: Options]
      : [params: RouteParameters[Name], options?: Options]
  ): void;
}

/** The menu names its screens by texts of the back end, which no type check knows. */
interface MenuOpener {
  navigate(screen: string, params?: object, options?: Options): void;
}

/**
 * Opens what an entry stands for. The web-view screens read their entry from the store, so the callbacks that store
 * it run first. A screen that is still on the stack is returned to: it would show the same stored entry anyway.
 */
export function navigateWebview<Entry extends ScreenEntry>(
  entry: Entry | null | undefined,
  navigation?: MenuOpener | null,
  setData?: ((entry: Entry) => void) | null,
  setParentData?: ((entry: Entry) => void) | null,
  params: object = {},
): void {
  if (entry?.webviewScreen) {
    if (entry.webviewScreen === WebviewScreenTypes.parent) setParentData?.(entry);
    else setData?.(entry);
    navigation?.navigate(entry.webviewScreen, { reset: true }, { pop: true });
  } else if (entry?.key) {
    const { key, title, id } = entry;
    navigation?.navigate(key, { reset: true, webview: { title, id }, ...params }, { pop: true });
  }
}
