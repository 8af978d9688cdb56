import { openLink } from '../platform/links';

/** Another app takes a moment to come up: people press again meanwhile. */
const TIME_TO_SHOW = 1000;

let last: { link: string; at: number } | undefined;

/** Opens the link in another app, once for all presses; where there is none for it, the screen stays as it is. */
export function openOutside(link: string) {
  const at = performance.now();
  if (last?.link === link && at - last.at < TIME_TO_SHOW) return;
  last = { link, at };
  openLink(link).catch(() => {
    last = undefined;
  });
}
