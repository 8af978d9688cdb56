import type { RouteName, RouteParameters } from '../routes';
import { WebviewScreenTypes } from '../screenCodes';
import type { ScreenEntry } from './webviewSlice';

interface Options {
  /** Returns to the screen where it still lies under others, in place of opening a second one over them. */
  pop?: boolean;
  /** Hands the parameters back to the screen that is waiting for them, which isn't opened anew. */
  merge?: boolean;
}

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
 * it run first. A screen that still lies over the tabs is returned to, or one would meet it twice on the way back.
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
    navigation?.navigate(entry.webviewScreen, undefined, { pop: true });
  } else if (entry?.key) {
    const { key, title, id } = entry;
    navigation?.navigate(key, { webview: { title, id }, ...params }, { pop: true });
  }
}
