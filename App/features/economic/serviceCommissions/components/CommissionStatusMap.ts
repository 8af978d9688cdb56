import type { Theme } from '../../../../core/theme/Theme';
import type { StatusMapEntry } from '../../../../ui/indicators/Status';
import type { ServiceCommission } from '../ServiceCommissionsApi';

const CODES = ['001', '002', '003', '004', '005', '006', '007', '008', '009', '010'];
const WITHOUT_UPLOAD = ['003', '008'];

/** The states of a trip look alike, and have the back end's names. */
export const CommissionStatusMap = ({ colors }: Theme): StatusMapEntry[] =>
  CODES.map((tid) => ({ tid, backgroundColor: colors.general_3, textColor: colors.general_2 }));

export const takesDocuments = ({ codigo_estado }: ServiceCommission): boolean =>
  // A code sent as a number has lost its leading zeros.
  !WITHOUT_UPLOAD.includes(String(codigo_estado).padStart(3, '0'));
