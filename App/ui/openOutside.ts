import { openLink } from '../platform/links';

/** Opens the link in another app; where there is none for it, the screen stays as it is. */
export function openOutside(link: string) {
  openLink(link).catch(() => undefined);
}
