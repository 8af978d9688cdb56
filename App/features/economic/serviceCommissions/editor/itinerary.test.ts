/*
 * Checks the functions that build and change a trip, each of which takes a trip and returns a new
 * one, so that results can be chained and compared with the trip before. The tests lay places into
 * one end of a leg, follow a trip while legs are added and dropped, and take a saved trip from
 * opening to what a change sends.
 */
import {
  BLANK_TRIP,
  checkTravelEdit,
  commissionToEdit,
  modes,
  proposedLocation,
  withLeg,
  withLocation,
  withMode,
  withNewLeg,
  withoutLastLeg,
} from './itinerary';

const harbour = proposedLocation({
  ...{ id_localidad: 2, nombre_localidad: 'Puerto Calmo', nombre_provincia: 'Costa Serena' },
  ...{ id_pais: 253, nombre_pais: 'ESPAÑA' },
});
/**
 * Has no id_loc, so its name is stored as text instead of an identifier.
 */
const typed = { id_pais: 620, nombre: 'PORTUGAL', nombre_loc: 'Ribeira Mansa' };

// The expected values are the country's identifier, the locality's identifier, the typed name and
// the name shown. A place has either the second or the third, and the other is null.
test.each([
  ['listed', harbour, [253, 2, null, 'Puerto Calmo - Costa Serena, ESPAÑA']],
  ['listed without a province', { ...harbour, nombre_prv: null }, [253, 2, null, 'Puerto Calmo, ESPAÑA']],
  ['typed', typed, [620, null, 'Ribeira Mansa', 'Ribeira Mansa, PORTUGAL']],
  ['typed without a country name', { ...typed, nombre: undefined }, [620, null, 'Ribeira Mansa', 'Ribeira Mansa']],
])('a %s place takes the place of the former one, at its end of its leg only', (_kind, location, expected) => {
  // Each place is laid over both kinds, so that leftovers would show: the typed one has to clear
  // identifier 2, and the listed one the typed name.
  for (const former of [harbour, typed]) {
    const begun = withLocation(withNewLeg(BLANK_TRIP), {
      location: former,
      navigationData: { number: 2, type: 'D' },
    });
    const { travels } = withLocation(begun, { location, navigationData: { number: 2, type: 'D' } });
    const [first, second = {}] = travels;
    const { id_pais_destino, id_localidad_destino, localidad_destino, nombre_destino, id_pais_origen } = second;
    expect([id_pais_destino, id_localidad_destino, localidad_destino, nombre_destino]).toEqual(expected);
    // The second leg was added while the first had no destination, so its origin is still null.
    expect([id_pais_origen, first]).toEqual([null, begun.travels[0]]);
  }
  // A blank trip has one leg, so number 3 means index 2, which matches none, and the trip keeps
  // its content.
  expect(withLocation(BLANK_TRIP, { location, navigationData: { number: 3, type: 'S' } })).toEqual(BLANK_TRIP);
});

test('a leg starts where the one before ends, without its times; one way and back leaves the first leg', () => {
  let trip = withMode({ ...BLANK_TRIP, summary: 'Book fair' }, modes.moreRoutes);
  trip = withLeg(trip, 0, { fecha_hasta: '2025-03-07T08:30:00Z' });
  // The first leg has an arrival time but no country of destination, and without that country
  // nothing is carried over.
  expect(withNewLeg(trip).travels[1]).toMatchObject({ id_pais_origen: null, fecha_desde: null });

  trip = withNewLeg(withLocation(trip, { location: harbour, navigationData: { number: 1, type: 'D' } }));
  trip = withNewLeg(withLocation(trip, { location: typed, navigationData: { number: 2, type: 'D' } }));
  // The first name is undefined rather than null, since a blank leg has no nombre_origen at all.
  expect(trip.travels.map((leg) => leg.nombre_origen)).toEqual([
    undefined,
    'Puerto Calmo - Costa Serena, ESPAÑA',
    'Ribeira Mansa, PORTUGAL',
  ]);
  expect(trip.travels[1]).toMatchObject({ id_localidad_origen: 2, localidad_origen: null, fecha_desde: null });
  expect(trip.travels[2]).toMatchObject({ id_localidad_origen: null, localidad_origen: 'Ribeira Mansa' });

  expect(withoutLastLeg(trip).travels).toEqual(trip.travels.slice(0, 2));
  expect(withMode(trip, modes.roundTrip).travels).toEqual(trip.travels.slice(0, 1));
  // Dropping legs and changing the mode above returned copies, so trip itself still has several
  // routes.
  expect(trip).toMatchObject({ summary: 'Book fair', type: 'M' });
});

test('a saved trip is changed as it was handed over, and sends times in UTC and places by identifier or name', () => {
  const leg = {
    ...{ fecha_desde: '2025-03-07T07:30:00Z', fecha_hasta: '2025-03-09T19:45:00Z' },
    ...{ id_pais_origen: 253, id_localidad_origen: 1, localidad_origen: 'Montealba', pais_origen: 'ESPAÑA' },
    ...{ id_pais_destino: 620, id_localidad_destino: null, localidad_destino: 'Ribeira Mansa' },
    ...{ nombre_origen: 'Montealba, ESPAÑA', nombre_destino: 'Ribeira Mansa, PORTUGAL' },
  };
  // Names no zone, so it is read as Madrid time: 08:30 there is 07:30 in UTC on that day.
  const onTheClock = { ...leg, fecha_desde: '2025-03-07T08:30:00' };
  const handedOver = { commissionId: 7104, summary: 'Archives', observations: null, travels: [onTheClock, leg] };
  expect(commissionToEdit({ ...handedOver, travelType: 'M' }, 'Europe/Madrid')).toMatchObject({
    type: 'M',
    travels: [leg, leg],
  });
  // Without a travelType the trip counts as one there and back, and the second leg falls away. The
  // null observations become undefined, which toEqual treats like a missing property.
  const trip = commissionToEdit(handedOver, 'Europe/Madrid');
  expect(trip).toEqual({ commissionId: 7104, summary: 'Archives', type: 'V', travels: [leg] });
  // The origin has identifier 1, so its name is sent as null. The destination has none, so its
  // name is sent and the identifier is left out altogether. The names for display aren't sent.
  expect(trip.travels.map(checkTravelEdit)).toEqual([
    {
      ...{ fecha_desde: '2025-03-07T07:30:00Z', fecha_hasta: '2025-03-09T19:45:00Z' },
      ...{ id_pais_origen: 253, id_localidad_origen: 1, localidad_origen: null },
      ...{ id_pais_destino: 620, localidad_destino: 'Ribeira Mansa' },
    },
  ]);
  // An empty list of legs is replaced by one blank leg, so the form has a card to show.
  expect(commissionToEdit({ commissionId: 7105, travels: [] }, null).travels).toEqual(BLANK_TRIP.travels);
});
