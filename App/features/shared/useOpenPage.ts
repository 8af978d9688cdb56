import type { ScreenOpener } from '../../core/menu/navigateWebview';
import { useOpenEntry } from '../../core/menu/useOpenEntry';
import { ScreenCodes } from '../../core/screenCodes';
import { openOutside } from '../../ui/openOutside';

/** Opens a link of outside content: a web address in the app's own web view, and anything else where it belongs. */
export function useOpenPage(navigation: ScreenOpener): (link: string | null | undefined) => void {
  const openEntry = useOpenEntry(navigation);
  return (link) => {
    if (!link) return;
    if (/^https?:\/\//i.test(link)) openEntry({ webviewScreen: ScreenCodes.webview.linkChild, url: link });
    else openOutside(link);
  };
}
