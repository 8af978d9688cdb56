import { useAppDispatch } from '../store/hooks';
import { navigateWebview, type ScreenOpener } from './navigateWebview';
import WebViewActions, { type MenuEntry, type ScreenEntry } from './webviewSlice';

const isMenuEntry = (entry: ScreenEntry): entry is MenuEntry => 'highPriority' in entry;

/** Opens an entry of the menu from a screen; what the web-view screens show is stored on the way. */
export function useOpenEntry(navigation?: ScreenOpener): (entry: ScreenEntry) => void {
  const dispatch = useAppDispatch();
  return (entry) =>
    navigateWebview(
      entry,
      navigation,
      (child) => dispatch(WebViewActions.setWebViewData(child)),
      (parent) => isMenuEntry(parent) && dispatch(WebViewActions.setWebviewParentData(parent)),
    );
}
