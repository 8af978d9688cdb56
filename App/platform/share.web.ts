import { record } from './recorder.web';
import type { SharedLink } from './share';

/** Where the browser has no share sheet, the address is shown to be copied. */
export async function shareLink({ url, title }: SharedLink): Promise<void> {
  record('shareLink', { url, title });
  if ('share' in navigator) await navigator.share({ url, title });
  else window.prompt(title, url);
}
