/*
 * Turns a loaded trip into what the editor starts from: each leg gets its two place names first,
 * and then the legs are folded into one unless the type is 'M'.
 */
import { joinTexts } from '../../shared/event/eventDates';
import type { CommissionToEdit } from './editor/itinerary';
import { listOf } from './listOf';
import type { CommissionTravel, ServiceCommission } from './ServiceCommissionsApi';

const withNames = (leg: CommissionTravel): CommissionTravel => ({
  ...leg,
  nombre_origen: joinTexts(', ', leg.localidad_origen, leg.pais_origen),
  nombre_destino: joinTexts(', ', leg.localidad_destino, leg.pais_destino),
});

/** A trip as the editor takes it: there and back is one leg, which ends with the return. */
export function getEditTravelData(
  commission: ServiceCommission,
  commissionId: ServiceCommission['id_comision'],
): CommissionToEdit {
  const legs = listOf(commission.viajes).map(withNames);
  const [outward, back] = legs;
  // Legs from '1' to '2' and from '3' to '4' become one from '1' to '4'. Without a second leg
  // fecha_hasta ends up undefined; the outward one's isn't kept.
  const isRoundTrip = commission.tipo_itinerario !== 'M';
  return {
    travelType: commission.tipo_itinerario,
    commissionId,
    summary: commission.nombre_comision,
    observations: commission.observacion,
    travels: isRoundTrip && outward ? [{ ...outward, fecha_hasta: back?.fecha_hasta }] : legs,
  };
}
