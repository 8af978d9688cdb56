/*
 * Draws a trip's state by handing its code and the back end's name for it to Status, with a colour
 * map built from the current theme.
 */
import { useTheme } from '../../../../core/theme/ThemeProvider';
import { Status } from '../../../../ui/indicators/Status';
import type { ServiceCommission } from '../ServiceCommissionsApi';
import { CommissionStatusMap } from './CommissionStatusMap';

export const CommissionStatus = ({ data: { codigo_estado, descrip_estado } }: { data: ServiceCommission }) => (
  <Status
    status={{ codigo: codigo_estado, nombre: descrip_estado }}
    statusMap={CommissionStatusMap(useTheme().theme)}
  />
);
