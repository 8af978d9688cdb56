import type { CommissionTravel } from '../ServiceCommissionsApi';

interface TravelSummary {
  origin?: string | null;
  destination?: string | null;
  /** The trip ends where it began: its destination is where the way home starts. */
  comesBack: boolean;
  /** How many places lie between; absent for a trip that has but one destination. */
  between?: number;
  start?: string | null;
  end?: string | null;
}

/** What a card tells of the legs, as lists name them. `multiple`: the trip may lead through several places. */
export function summarizeTravel(legs: readonly CommissionTravel[], multiple: boolean): TravelSummary {
  const [first, second] = legs;
  const last = legs.at(-1);
  const comesBack = !!first?.loc_origen && first.loc_origen === last?.loc_destino;
  const turnsBack = legs.length > 1 && (comesBack || !multiple);
  return {
    origin: first?.loc_origen,
    destination: turnsBack ? last?.loc_origen : last?.loc_destino,
    comesBack,
    between: multiple && legs.length > 1 ? legs.length - (turnsBack ? 2 : 1) : undefined,
    start: first?.fecha_inicio,
    end: (multiple ? last : second)?.fecha_fin,
  };
}
