import type { ZoneName } from '../../../../core/zoneDates';
import { toQumoUtc } from '../../../../core/zoneDates';
import type {
  CommissionCountry,
  CommissionInput,
  CommissionTravel,
  ItineraryType,
  ProposedLocality,
  ServiceCommission,
} from '../ServiceCommissionsApi';
import type { ChosenLocation, LegEnd } from '../serviceCommissionsSlice';

type Location = ChosenLocation['location'];

export const modes = { roundTrip: 'V', moreRoutes: 'M' } as const satisfies Record<string, ItineraryType>;

/** A saved trip as its detail hands it over: one there and back is a single leg, which ends with the return. */
export interface CommissionToEdit {
  travelType?: string | null;
  commissionId: ServiceCommission['id_comision'];
  summary?: string | null;
  observations?: string | null;
  travels?: CommissionTravel[] | null;
}

declare module '../../../../core/routes' {
  interface OwnParameters {
    /** Without a trip a new one is planned. Of one, also how many trips had been changed when it was handed over. */
    COMMISSIONS_EDIT: { commission?: CommissionToEdit; changeCount?: number };
    COMMISSIONS_COUNTRIES: { travel: LegEnd };
    /** With a search field for the places that the back end lists, else a place is typed. */
    COMMISSIONS_LOCATIONS: { data: CommissionCountry; showSearchBar: boolean; navigationData: LegEnd };
  }
}

const BLANK_LEG: CommissionTravel = {
  fecha_desde: null,
  fecha_hasta: null,
  id_pais_origen: null,
  id_pais_destino: null,
  id_localidad_origen: null,
  id_localidad_destino: null,
  localidad_origen: null,
  localidad_destino: null,
};

export const BLANK_TRIP: CommissionInput = {
  commissionId: undefined,
  summary: undefined,
  observations: undefined,
  type: modes.roundTrip,
  travels: [BLANK_LEG],
};

const legsFor = (type: ItineraryType, travels: CommissionTravel[]) =>
  type === modes.roundTrip ? travels.slice(0, 1) : travels;

/** Its times may name no zone, and are sent in UTC like those that one chooses: the back end compares them. */
export function commissionToEdit(saved: CommissionToEdit, zone: ZoneName): CommissionInput {
  const type = saved.travelType === modes.moreRoutes ? modes.moreRoutes : modes.roundTrip;
  const inUtc = (time: CommissionTravel['fecha_desde']) => toQumoUtc(time, zone) ?? time;
  const travels = (saved.travels ?? []).map((leg) => ({
    ...leg,
    fecha_desde: inUtc(leg.fecha_desde),
    fecha_hasta: inUtc(leg.fecha_hasta),
  }));
  return {
    commissionId: saved.commissionId,
    summary: saved.summary || undefined,
    observations: saved.observations || undefined,
    type,
    travels: travels.length > 0 ? legsFor(type, travels) : [BLANK_LEG],
  };
}

/** A trip there and back is its first leg. */
export const withMode = (commission: CommissionInput, type: ItineraryType): CommissionInput => ({
  ...commission,
  type,
  travels: legsFor(type, commission.travels),
});

export const withLeg = (commission: CommissionInput, position: number, changes: CommissionTravel): CommissionInput => ({
  ...commission,
  travels: commission.travels.map((leg, index) => (index === position ? { ...leg, ...changes } : leg)),
});

/** One more leg, which starts where the last one ends. */
export function withNewLeg(commission: CommissionInput): CommissionInput {
  const last = commission.travels.at(-1);
  const start = last?.id_pais_destino && {
    id_pais_origen: last.id_pais_destino,
    id_localidad_origen: last.id_localidad_destino || null,
    localidad_origen: last.localidad_destino || null,
    nombre_origen: last.nombre_destino,
  };
  return { ...commission, travels: [...commission.travels, { ...BLANK_LEG, ...start }] };
}

export const withoutLastLeg = (commission: CommissionInput): CommissionInput => ({
  ...commission,
  travels: commission.travels.slice(0, -1),
});

/** Like "Soria - Soria, Spain", or "Oporto, Portugal" for a place that the back end doesn't list. */
function nameOf({ id_loc, nombre_loc, nombre_prv, nombre }: Location): string {
  const place = [nombre_loc, id_loc && nombre_prv].filter(Boolean).join(' - ');
  return [place, nombre].filter(Boolean).join(', ');
}

export const proposedLocation = (place: ProposedLocality): Location => ({
  id_pais: place.id_pais ?? undefined,
  nombre: place.nombre_pais,
  id_loc: place.id_localidad ?? undefined,
  nombre_loc: place.nombre_localidad,
  nombre_prv: place.nombre_provincia,
});

/** Lays a place into one end of a leg. The name of a listed place is the back end's affair. */
export function withLocation(commission: CommissionInput, { location, navigationData }: ChosenLocation) {
  const { id_pais = null, id_loc, nombre_loc } = location;
  const id = id_loc || null;
  const typed = id ? null : nombre_loc;
  const name = nameOf(location);
  const ends: Record<LegEnd['type'], CommissionTravel> = {
    S: { id_pais_origen: id_pais, id_localidad_origen: id, localidad_origen: typed, nombre_origen: name },
    D: { id_pais_destino: id_pais, id_localidad_destino: id, localidad_destino: typed, nombre_destino: name },
  };
  return withLeg(commission, navigationData.number - 1, ends[navigationData.type]);
}

/** What a change sends of a leg: the places by their identifier or, where there is none, by the typed name. */
export const checkTravelEdit = (leg: CommissionTravel): CommissionTravel => ({
  fecha_desde: leg.fecha_desde,
  fecha_hasta: leg.fecha_hasta,
  id_pais_origen: leg.id_pais_origen,
  id_pais_destino: leg.id_pais_destino,
  ...(leg.id_localidad_origen && { id_localidad_origen: leg.id_localidad_origen }),
  ...(leg.id_localidad_destino && { id_localidad_destino: leg.id_localidad_destino }),
  localidad_origen: leg.id_localidad_origen ? null : leg.localidad_origen,
  localidad_destino: leg.id_localidad_destino ? null : leg.localidad_destino,
});
