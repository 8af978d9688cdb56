/*
 * Pairs four reservation state codes with a background and a text colour from the current theme,
 * for a status badge to pick by code.
 */
import type { Theme } from '../../core/theme/Theme';
import type { StatusMapEntry } from '../../ui/indicators/Status';

export const bookingStatusMapping = ({ colors }: Theme): StatusMapEntry[] => [
  { tid: 'A', backgroundColor: colors.status_green, textColor: colors.base },
  { tid: 'RG', backgroundColor: colors.status_blue, textColor: colors.base },
  { tid: 'C', backgroundColor: colors.status_gray, textColor: colors.general_1 },
  { tid: 'D', backgroundColor: colors.status_red, textColor: colors.base },
];
