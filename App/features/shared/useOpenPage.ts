import { ScreenCodes } from '../../core/screenCodes';
import { useAppDispatch } from '../../core/store/hooks';
import { navigateWebview, type ScreenOpener } from '../../navigation/menu/navigateWebview';
import WebViewActions from '../../navigation/menu/webviewSlice';
import { openOutside } from '../../ui/openOutside';

/** Opens a link of outside content: a web address in the app's own web view, and anything else where it belongs. */
export function useOpenPage(navigation: ScreenOpener): (link: string | null | undefined) => void {
  const dispatch = useAppDispatch();
  return (link) => {
    if (!link) return;
    if (!/^https?:\/\//i.test(link)) {
      openOutside(link);
      return;
    }
    navigateWebview({ webviewScreen: ScreenCodes.webview.linkChild, url: link }, navigation, (entry) =>
      dispatch(WebViewActions.setWebViewData(entry)),
    );
  };
}
