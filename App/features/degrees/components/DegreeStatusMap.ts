import type { Theme } from '../../../core/theme/Theme';
import type { StatusMapEntry } from '../../../ui/indicators/Status';

/** The colours of a certificate's validity. */
export const DegreeStatusMap = ({ colors }: Theme): StatusMapEntry[] => [
  { tid: '001', backgroundColor: colors.status_green, textColor: colors.base },
  { tid: '002', backgroundColor: colors.status_blue, textColor: colors.base },
  { tid: '003', backgroundColor: colors.status_red, textColor: colors.base },
];
