import type { TranslationKey } from '../../../translations/en';

/** Whether the person has already asked for what a list holds, as the back end writes it. */
export type Enrolled = 'N' | 'S';

export const REQUEST_TABS: readonly { enrolled: Enrolled; name: TranslationKey }[] = [
  { enrolled: 'N', name: 'tabs_available' },
  { enrolled: 'S', name: 'tabs_requested' },
];
