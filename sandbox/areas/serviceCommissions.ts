/*
 * Keeps the work trips of two users in memory and answers requests to list, add, change and delete
 * them, with their documents and the statuses, countries and places to choose from. A save goes
 * through refusalOf, then legsOf and withNames, and ends up in the Map of trips by username.
 * Handlers change that stored data, so a later read sees the change. Lists get a trip cut down by
 * toItem, while asking for one by its id gives it whole. New trips and uploads take their ids from
 * one counter.
 */
import { fromZone } from '../../App/core/zoneDates';
import type {
  CommissionCountry,
  CommissionDocument,
  CommissionLocality,
  CommissionStatus,
  CommissionTravel,
  ProposedLocality,
  ServiceCommission,
} from '../../App/features/economic/serviceCommissions/ServiceCommissionsApi';
import { type Area, refuse } from '../area';
import { day, inLanguage, TIME_ZONE, text } from '../content';
import { pdf } from '../media';
import type { Person } from '../people';
import { isSought, lookup, pageOf } from '../requests';

type Names = Parameters<typeof text>;

/** A time on the university's clocks, which doesn't say so. */
const local = (fromToday: number, time: string) => day(fromToday, time).format('YYYY-MM-DDTHH:mm:ss');

/** The instant at which those clocks show a time. */
const at = (fromToday: number, time: string) => fromZone(local(fromToday, time), TIME_ZONE)?.toISOString();

const status = (codigo: string, ...names: Names): CommissionStatus => ({ codigo, nombre: text(...names) });
const DRAFT = status('001', 'BORRADOR', 'DRAFT', 'ESBORRANY');
const REQUESTED = status('002', 'SOLICITADA', 'REQUESTED', 'SOL·LICITADA');
const CANCELLED = status('003', 'ANULADA', 'CANCELLED', 'ANUL·LADA');
const AUTHORISED = status('004', 'AUTORIZADA', 'AUTHORISED', 'AUTORITZADA');
const TURNED_DOWN = status('005', 'DENEGADA', 'TURNED DOWN', 'DENEGADA');
const TO_JUSTIFY = status('006', 'PENDIENTE DE JUSTIFICAR', 'AWAITING RECEIPTS', 'PENDENT DE JUSTIFICAR');
const JUSTIFIED = status('007', 'JUSTIFICADA', 'RECEIPTS HANDED IN', 'JUSTIFICADA');
const SETTLED = status('008', 'LIQUIDADA', 'SETTLED', 'LIQUIDADA');
const UNDER_REVIEW = status('009', 'EN REVISIÓN', 'UNDER REVIEW', 'EN REVISIÓ');
const SENT_BACK = status('010', 'DEVUELTA', 'SENT BACK', 'RETORNADA');
const STATUSES = [
  ...[DRAFT, REQUESTED, CANCELLED, AUTHORISED, TURNED_DOWN],
  ...[TO_JUSTIFY, JUSTIFIED, SETTLED, UNDER_REVIEW, SENT_BACK],
];

/**
 * Both leg() and proposed() give this id to a place from LOCALITIES, and locationcommissions has
 * places for this country alone.
 */
const SPAIN = 253;
const PORTUGAL = 620;

const country = (id_pais: number, ...names: Names): CommissionCountry => ({ id_pais, nombre: text(...names) });
const COUNTRIES = [
  country(SPAIN, 'ESPAÑA', 'ESPAÑA', 'ESPAÑA'),
  country(PORTUGAL, 'PORTUGAL', 'PORTUGAL', 'PORTUGAL'),
  country(276, 'ALEMANIA', 'GERMANY', 'ALEMANYA'),
  country(40, 'AUSTRIA', 'AUSTRIA', 'ÀUSTRIA'),
  country(56, 'BÉLGICA', 'BELGIUM', 'BÈLGICA'),
  country(208, 'DINAMARCA', 'DENMARK', 'DINAMARCA'),
  country(250, 'FRANCIA', 'FRANCE', 'FRANÇA'),
  country(300, 'GRECIA', 'GREECE', 'GRÈCIA'),
  country(372, 'IRLANDA', 'IRELAND', 'IRLANDA'),
  country(380, 'ITALIA', 'ITALY', 'ITÀLIA'),
  country(528, 'PAÍSES BAJOS', 'NETHERLANDS', 'PAÏSOS BAIXOS'),
  country(752, 'SUECIA', 'SWEDEN', 'SUÈCIA'),
];

const locality = (id_loc: number, nombre_loc: string, nombre_prv: string) => ({ id_loc, nombre_loc, nombre_prv });
const MONTEALBA = locality(1, 'Montealba', 'Sierra Alba');
const PUERTO_CALMO = locality(2, 'Puerto Calmo', 'Costa Serena');
const SIETE_FUENTES = locality(3, 'Siete Fuentes', 'Sierra Alba');
const VALDECOBRE = locality(4, 'Valdecobre', 'Tierra Roja');
const ISLA_GAVIOTA = locality(5, 'Isla Gaviota', 'Costa Serena');
/** All in Spain; elsewhere a place is typed. */
const LOCALITIES: CommissionLocality[] = [
  ...[MONTEALBA, PUERTO_CALMO, SIETE_FUENTES, VALDECOBRE, ISLA_GAVIOTA],
  locality(6, 'Villanoria', 'Tierra Roja'),
  locality(7, 'Villanoria del Mar', 'Costa Serena'),
  locality(8, 'Torrelobo de la Sierra', 'Sierra Alba'),
  locality(9, 'Castro Nublado', 'Valle Hondo'),
];

/**
 * Renames the fields of a place to those of a suggestion and adds the country, which LOCALITIES
 * leaves out because it is the same for each of them.
 */
const proposed = ({ id_loc, nombre_loc, nombre_prv }: CommissionLocality): ProposedLocality => ({
  ...{ id_localidad: id_loc, nombre_localidad: nombre_loc, nombre_provincia: nombre_prv },
  ...{ id_pais: SPAIN, nombre_pais: 'ESPAÑA' },
});
/**
 * A typed place, so it has no id_localidad and no province.
 */
const ABROAD: ProposedLocality = { nombre_localidad: 'Ribeira Mansa', id_pais: PORTUGAL, nombre_pais: 'PORTUGAL' };

type Place = CommissionLocality | string;

/** The two ends of a leg, as the detail names them; a text is a place that was typed. */
const leg = (from: Place, to: Place, fecha_desde?: string, fecha_hasta?: string): CommissionTravel => {
  const idOf = (place: Place) => (typeof place === 'string' ? null : place.id_loc);
  const nameOf = (place: Place) => (typeof place === 'string' ? place : place.nombre_loc);
  // A typed place is taken to be in Portugal, which holds for the one used in trips(), Ribeira
  // Mansa.
  const countryOf = (place: Place) => (typeof place === 'string' ? PORTUGAL : SPAIN);
  return withNames({
    ...{ fecha_desde, fecha_hasta },
    ...{ id_pais_origen: countryOf(from), id_localidad_origen: idOf(from), localidad_origen: nameOf(from) },
    ...{ id_pais_destino: countryOf(to), id_localidad_destino: idOf(to), localidad_destino: nameOf(to) },
  });
};

/**
 * Ids are numbers in the stored data and text in a query, so 7101 and '7101' have to count as
 * equal.
 */
const isSame = (one: unknown, other: unknown) => String(one) === String(other);

/** What a saved leg leaves to the university: the names of its countries and of the places that it knows. */
function withNames(travel: CommissionTravel): CommissionTravel {
  const countryOf = (id: unknown) => COUNTRIES.find(({ id_pais }) => isSame(id_pais, id))?.nombre;
  const placeOf = (id: unknown) => LOCALITIES.find(({ id_loc }) => isSame(id_loc, id))?.nombre_loc;
  const { fecha_desde, fecha_hasta, id_pais_origen, id_pais_destino } = travel;
  // Built field by field, so anything else that a client sends in a leg is dropped. A known id
  // decides the name even when another was typed; a typed place keeps its text, as its id finds
  // nothing.
  return {
    ...{ fecha_desde, fecha_hasta, id_pais_origen, id_pais_destino },
    id_localidad_origen: travel.id_localidad_origen ?? null,
    id_localidad_destino: travel.id_localidad_destino ?? null,
    localidad_origen: placeOf(travel.id_localidad_origen) ?? travel.localidad_origen,
    localidad_destino: placeOf(travel.id_localidad_destino) ?? travel.localidad_destino,
    pais_origen: countryOf(id_pais_origen),
    pais_destino: countryOf(id_pais_destino),
  };
}

const paper = (id_archivo: number, nombre: string, descripcion: string, more?: CommissionDocument) => ({
  ...{ id_archivo, nombre, descripcion, fecha_insercion: at(-3, '23:40'), archivo_size: 84 },
  ...more,
});

/**
 * Makes both lists required, so that handlers can read the legs and push documents without
 * checking first.
 */
interface Trip extends ServiceCommission {
  viajes: CommissionTravel[];
  documentos_adjuntos: CommissionDocument[];
}

/**
 * What is in more comes after the defaults, so a trip can replace 'V' by 'M'. The attached
 * documents come last, because more may leave them out and an upload needs a list to push to.
 */
const trip = (
  id_comision: number,
  nombre_comision: string,
  { codigo, nombre }: CommissionStatus,
  viajes: CommissionTravel[],
  more?: Omit<ServiceCommission, 'viajes'>,
): Trip => ({
  ...{ id_comision, nombre_comision, codigo_estado: codigo, descrip_estado: nombre, viajes },
  codigo_comision: `CS-${id_comision}`,
  tipo_itinerario: 'V',
  ...more,
  documentos_adjuntos: more?.documentos_adjuntos ?? [],
});

/**
 * With 0 days the return is on the evening of the same day. Called with 24 and 2, it leaves in 24
 * days at 08:30 and starts back two days later at 18:00.
 */
const thereAndBack = (to: Place, fromToday: number, days = 0) => [
  leg(MONTEALBA, to, at(fromToday, '08:30'), at(fromToday, '11:15')),
  leg(to, MONTEALBA, at(fromToday + days, '18:00'), at(fromToday + days, '20:45')),
];

/** Its tickets have been paid for. */
const PAID = 7104;

/**
 * A function and not a constant, so that each user gets objects of their own: a save or an upload
 * changes them in place and would otherwise show up for the other user too. The legs of the draft
 * 7103 have local times without an offset, while the other legs have instants.
 */
const trips = () => [
  trip(
    7101,
    text('Feria del libro científico', 'Science book fair', 'Fira del llibre científic'),
    REQUESTED,
    thereAndBack(PUERTO_CALMO, 24, 2),
    {
      importe_comision: 412.5,
      observacion: text(
        'Llevo los catálogos en el coche de la universidad.',
        'I take the catalogues in the university car.',
        'Porto els catàlegs en el cotxe de la universitat.',
      ),
      gastos_previstos: [{ total: 412.5, dietas: 162.5, anticipo: 100, apuntes: 150 }],
      documentos_generados: [
        paper(8101, 'solicitud-7101.pdf', text('Solicitud', 'Request', 'Sol·licitud'), {
          content_type: 'application/pdf',
        }),
      ],
      documentos_adjuntos: [
        paper(8102, 'programa.pdf', text('Programa de la feria', 'Programme of the fair', 'Programa de la fira'), {
          motivo: text('Días y lugar', 'Days and place', 'Dies i lloc'),
          eliminar: '1',
        }),
        paper(8103, 'invitacion.jpg', text('Invitación', 'Invitation', 'Invitació'), {
          content_type: 'image/jpeg',
          eliminar: '0',
        }),
      ],
      proyecto: [
        {
          referencia_interna: 'MA-2040',
          proyecto_investigacion: text('Lectura en el aula', 'Reading in class', "Lectura a l'aula"),
          concepto_coste: ' ',
          investigador_principal: 'Núria Bosch Mir',
        },
      ],
    },
  ),
  trip(
    7102,
    text(
      'Visita a las bibliotecas de la red comarcal',
      'Visit to the libraries of the district network',
      'Visita a les biblioteques de la xarxa comarcal',
    ),
    AUTHORISED,
    [
      leg(MONTEALBA, SIETE_FUENTES, at(10, '08:00'), at(10, '09:10')),
      leg(SIETE_FUENTES, VALDECOBRE, at(10, '16:30'), at(10, '18:00')),
      leg(VALDECOBRE, PUERTO_CALMO, at(11, '09:00'), at(11, '12:20')),
      leg(PUERTO_CALMO, MONTEALBA, at(12, '17:00'), at(12, '19:45')),
    ],
    {
      tipo_itinerario: 'M',
      importe_comision: 1280,
      gastos_previstos: [{ total: 1280, dietas: 640, anticipo: 300, apuntes: 340 }],
    },
  ),
  trip(
    7103,
    text('Curso de restauración de mapas', 'Course on restoring maps', 'Curs de restauració de mapes'),
    DRAFT,
    [
      leg(MONTEALBA, PUERTO_CALMO, local(40, '07:45'), local(40, '10:30')),
      leg(PUERTO_CALMO, ISLA_GAVIOTA, local(40, '12:00'), local(40, '14:00')),
    ],
    { tipo_itinerario: 'M' },
  ),
  trip(
    PAID,
    text('Jornadas de archivos', 'Archive conference', "Jornades d'arxius"),
    AUTHORISED,
    thereAndBack('Ribeira Mansa', 16, 3),
    { importe_comision: 890.4 },
  ),
  trip(7105, text('Viaje sin itinerario', 'Trip without a route', 'Viatge sense itinerari'), SENT_BACK, []),
  trip(
    7106,
    text('Entrega de expedientes', 'Delivery of files', "Lliurament d'expedients"),
    SETTLED,
    thereAndBack(VALDECOBRE, -60),
    {
      ...{ editar: '0', eliminar: '0', visualizar_proyectos: '0', importe_comision: 64.2 },
      gastos_finales: [{ total: 64.2, dietas: 64.2, anticipo: 0 }],
    },
  ),
  trip(
    7107,
    text('Reunión de secretarías', 'Meeting of secretaries', 'Reunió de secretaries'),
    CANCELLED,
    thereAndBack(SIETE_FUENTES, -20),
    { editar: '0' },
  ),
  trip(
    7108,
    text('Encuentro de antiguos alumnos', 'Alumni meeting', "Trobada d'antics alumnes"),
    TURNED_DOWN,
    thereAndBack(ISLA_GAVIOTA, -25, 1),
    { editar: '0' },
  ),
  trip(
    7109,
    text('Compra de vitrinas', 'Purchase of display cases', 'Compra de vitrines'),
    TO_JUSTIFY,
    thereAndBack(PUERTO_CALMO, -9),
    {
      importe_comision: 95,
      gastos_previstos: [{ total: 95, dietas: 45, apuntes: 50 }],
      gastos_finales: [{ total: 88.15, dietas: 45, apuntes: 43.15 }],
    },
  ),
  trip(
    7110,
    text('Taller de encuadernación', 'Bookbinding workshop', "Taller d'enquadernació"),
    JUSTIFIED,
    thereAndBack(VALDECOBRE, -30, 1),
    { importe_comision: 210 },
  ),
  trip(
    7111,
    text('Inauguración del observatorio', 'Opening of the observatory', "Inauguració de l'observatori"),
    UNDER_REVIEW,
    thereAndBack(SIETE_FUENTES, 5),
    { importe_comision: 38 },
  ),
];

/** A trip as lists have it. */
const toItem = ({ viajes, ...one }: Trip) => ({
  comision: {
    id_comision: one.id_comision,
    codigo_comision: one.codigo_comision,
    nombre_comision: one.nombre_comision,
    codigo_estado: one.codigo_estado,
    descrip_estado: one.descrip_estado,
    tipo_itinerario: one.tipo_itinerario,
    importe_comision: one.importe_comision,
    viajes: viajes.map((travel) => ({
      loc_origen: travel.localidad_origen,
      loc_destino: travel.localidad_destino,
      fecha_inicio: travel.fecha_desde,
      fecha_fin: travel.fecha_hasta,
    })),
  },
});

interface SaveBody {
  id_comision: number;
  /**
   * Ends up as nombre_comision, the trip's name.
   */
  descripcion: string;
  observacion: string;
  /**
   * With 'V', a round trip, legsOf makes two legs out of one; other values keep the legs as they
   * were sent.
   */
  tipo_itinerario: string;
  viajes: CommissionTravel[];
}

/**
 * The first two go out with success false, the third inside a refusal with status 400, and the
 * last as a bare message.
 */
const REFUSALS = {
  summary: text('Falta el resumen del viaje', 'The trip needs a summary', 'Falta el resum del viatge'),
  legs: text(
    'Indica de dónde a dónde vas y cuándo',
    'Say where you travel from and to, and when',
    "Indica d'on a on vas i quan",
  ),
  times: text(
    'La llegada no puede ser anterior a la salida',
    'The arrival can’t be before the departure',
    "L'arribada no pot ser anterior a la sortida",
  ),
  paid: text(
    'Los billetes ya están pagados: habla con la agencia de viajes',
    'The tickets have been paid for: talk to the travel agency',
    "Els bitllets ja estan pagats: parla amb l'agència de viatges",
  ),
};

/**
 * A place needs an id or a typed name, not both, while the dates and countries have no substitute.
 */
const isComplete = (travel: CommissionTravel) =>
  [
    ...[travel.fecha_desde, travel.fecha_hasta, travel.id_pais_origen, travel.id_pais_destino],
    travel.id_localidad_origen || travel.localidad_origen,
    travel.id_localidad_destino || travel.localidad_destino,
  ].every(Boolean);

/** Why a trip can't be saved. */
function refusalOf({ descripcion, viajes = [] }: Partial<SaveBody>) {
  // Gives one reason at a time: summary, then legs, then times. The times are compared only once
  // each leg is known to have them.
  if (!descripcion) return { success: false, message: REFUSALS.summary };
  // The length is checked apart because every() is true for an empty list.
  if (viajes.length === 0 || !viajes.every(isComplete)) return { success: false, message: REFUSALS.legs };
  // Compares the times as text, which works while both have the same year-first form. Arriving at
  // the very moment of departure passes.
  const isBackwards = viajes.some(({ fecha_desde, fecha_hasta }) => String(fecha_hasta) < String(fecha_desde));
  return isBackwards ? refuse(400, { errors: [{ title: REFUSALS.times }] }) : undefined;
}

/** A round trip is saved as one leg, from the departure to the return. */
function legsOf({ tipo_itinerario, viajes = [] }: Partial<SaveBody>): CommissionTravel[] {
  const [only] = viajes;
  // Other itineraries keep their legs. For 'V' only the first leg counts, and an empty list has
  // none to turn round.
  if (tipo_itinerario !== 'V' || !only) return viajes.map(withNames);
  // The way back swaps the two ends. Only the moment of return is known, so it serves as both
  // departure and arrival.
  const back = {
    ...{ fecha_desde: only.fecha_hasta, fecha_hasta: only.fecha_hasta },
    ...{ id_pais_origen: only.id_pais_destino, id_pais_destino: only.id_pais_origen },
    ...{ id_localidad_origen: only.id_localidad_destino, id_localidad_destino: only.id_localidad_origen },
    ...{ localidad_origen: only.localidad_destino, localidad_destino: only.localidad_origen },
  };
  // Likewise the way out starts and ends at the departure. Montealba to Puerto Calmo from the 3rd
  // to the 5th becomes Montealba to Puerto Calmo on the 3rd and Puerto Calmo to Montealba on the
  // 5th.
  return [{ ...only, fecha_hasta: only.fecha_desde }, back].map(withNames);
}

/**
 * Dates are compared as text, year first, and a bound that isn't given doesn't limit. A missing
 * date is never within, so callers must skip this check when no bound was asked for.
 */
const isWithin = (value: string | null | undefined, from = '', to = '9999') => !!value && value >= from && value <= to;

export const serviceCommissions: Area = ({ get, post, put, del }) => {
  const all = new Map<Person['username'], Trip[]>([
    ['tomas.herrero', trips()],
    ['mantenimiento', trips()],
  ]);
  const tripsOf = ({ username }: Person) => all.get(username) ?? [];
  const find = (person: Person, id: unknown) => tripsOf(person).find((one) => isSame(one.id_comision, id));
  // Also the answer for a trip that is there but locked against the change, and for a document
  // that isn't found.
  const missing = () =>
    refuse(410, { message: text('El viaje ya no existe', 'The trip is gone', 'El viatge ja no hi és') });
  // Starts above the ids of the trips in trips() and goes up before each use, so a new trip and an
  // upload can't share a number.
  let lastId = 7200;
  /** What was uploaded, as base64 text; all other documents are made when they are asked for. */
  const uploads = new Map<string, string>();

  get('/ec/commissions/servicecommissions', ({ person, query, language }) => {
    // One trip is answered whole, with its documents, and an unknown id gives an empty list, not a
    // 410.
    if (query.commission_id) {
      const found = find(person, query.commission_id);
      return { items: found ? [{ comision: found }] : [] };
    }
    const [min, max] = [Number(query.amount_min ?? 0), Number(query.amount_max ?? Number.POSITIVE_INFINITY)];
    const found = tripsOf(person).filter(({ viajes, importe_comision, ...one }) => {
      // The trip as a whole runs from the first departure to the last arrival. Trip 7105 has no
      // legs and so neither date: it is listed until a date filter is set.
      const [departure, arrival] = [viajes[0]?.fecha_desde, viajes.at(-1)?.fecha_hasta];
      // A trip without an amount counts as 0, so asking for at least 50 leaves out 7103.
      const amount = importe_comision ?? 0;
      return (
        isSought(`${one.nombre_comision} ${one.codigo_comision}`, query.query_string, language) &&
        (!query.status_code || one.codigo_estado === query.status_code) &&
        (!(query.departure_date_start || query.departure_date_end) ||
          isWithin(departure, query.departure_date_start, query.departure_date_end)) &&
        (!(query.arrival_date_start || query.arrival_date_end) ||
          isWithin(arrival, query.arrival_date_start, query.arrival_date_end)) &&
        amount >= min &&
        amount <= max
      );
    });
    return pageOf(found.map(toItem), query.page);
  });
  // Takes the first four as they are stored, whatever their dates; an added trip is put in front,
  // so it comes first here.
  get('/ec/commissions/recentcommissions', ({ person }) => ({ items: tripsOf(person).slice(0, 4).map(toItem) }));

  post<SaveBody>('/ec/commissions/servicecommissions', ({ person, body }) => {
    const refusal = refusalOf(body);
    if (refusal) return refusal;
    // Counts up only after the checks, so a refused save uses no id.
    lastId += 1;
    const { tipo_itinerario, observacion } = body;
    const added = trip(lastId, body.descripcion ?? '', DRAFT, legsOf(body), { tipo_itinerario, observacion });
    all.set(person.username, [added, ...tripsOf(person)]);
    return {
      success: true,
      message: text('Hemos guardado tu viaje', 'We have saved your trip', 'Hem desat el teu viatge'),
    };
  });
  put<SaveBody>('/ec/commissions/servicecommissions', ({ person, body }) => {
    const changed = find(person, body.id_comision);
    // Just '0' locks a trip; one without editar can be changed. This comes before the checks of
    // the body, so a locked trip answers 410 whatever is sent.
    if (!changed || changed.editar === '0') return missing();
    const refusal = refusalOf(body);
    if (refusal) return refusal;
    const { descripcion: nombre_comision, tipo_itinerario, observacion } = body;
    // Changes the stored trip in place: it keeps its position, status, amount and documents.
    Object.assign(changed, { nombre_comision, tipo_itinerario, observacion, viajes: legsOf(body) });
    return {
      success: true,
      message: text('Hemos cambiado tu viaje', 'We have changed your trip', 'Hem canviat el teu viatge'),
    };
  });
  del('/ec/commissions/servicecommissions', ({ person, query }) => {
    const deleted = find(person, query.commission_id);
    if (!deleted || deleted.eliminar === '0') return missing();
    // The trip stays, and the answer has a message but no success field.
    if (deleted.id_comision === PAID) return { message: REFUSALS.paid };
    // Compares objects and not ids, which works because find returned the very one in the list.
    all.set(
      person.username,
      tripsOf(person).filter((one) => one !== deleted),
    );
    return new Response(null);
  });

  post<string>('/ec/commissions/documentcommissions', ({ person, query, body }) => {
    const documented = find(person, query.commission_id);
    const { attached_name: nombre, attached_desc: descripcion, mimetype: content_type = '' } = query;
    // Only documents and pictures are taken, and nobody is told why the others aren't.
    const isTaken = /^image\/|pdf|word|text/.test(content_type) && !!descripcion && !!nombre;
    if (!documented || !isTaken) return { success: false };
    lastId += 1;
    uploads.set(String(lastId), String(body));
    // Four characters of base64 hold three bytes, hence 0.75: 200,000 characters are 150,000
    // bytes, or about 146.5 KB, and round up to 147.
    documented.documentos_adjuntos.push({
      ...{ id_archivo: lastId, nombre, descripcion, content_type, eliminar: '1' },
      fecha_insercion: new Date().toISOString(),
      archivo_size: Math.ceil((String(body).length * 0.75) / 1024),
    });
    return {
      success: true,
      message: text('Hemos recibido el documento', 'We have received the document', 'Hem rebut el document'),
    };
  });
  del('/ec/commissions/documentcommissions', ({ person, query }) => {
    const documented = find(person, query.commission_id);
    // An unknown trip gives an empty list, so it ends in the same answer as an unknown document.
    const papers = documented?.documentos_adjuntos ?? [];
    const position = papers.findIndex(({ id_archivo }) => isSame(id_archivo, query.attached_id));
    // Without this check, splice would take -1 as the last document and remove that one.
    if (position < 0) return missing();
    papers.splice(position, 1);
    return new Response(null);
  });

  // Both paths work alike and differ in the list of the trip that they search.
  for (const [path, field] of [
    ['/ec/utilities/documentutility', 'documentos_generados'],
    ['/ec/utilities/attachmentutility', 'documentos_adjuntos'],
  ] as const) {
    get(path, ({ person, query: { file_id = '' }, language }) => {
      // The request is read for a file id alone, so the person's trips are searched one after
      // another. A trip may have no generated documents, hence the empty list.
      const found = tripsOf(person)
        .flatMap((one) => one[field] ?? [])
        .find(({ id_archivo }) => isSame(id_archivo, file_id));
      if (!found) return missing();
      // An upload goes back as it came. The documents in trips() have no content, so a PDF is made
      // from their description in the language of the request and sent as base64 too.
      return uploads.get(file_id) ?? pdf(inLanguage(found.descripcion ?? '', language)).toString('base64');
    });
  }

  get(
    '/ec/commissions/statuscommissions',
    lookup('', STATUSES, ({ nombre }) => nombre),
  );
  get(
    '/ec/commissions/countriescommissions',
    lookup('query_string', COUNTRIES, ({ nombre }) => nombre),
  );
  get('/ec/commissions/locationcommissions', (call) => {
    // Other countries give an empty list, since their places are typed. The lookup is made anew on
    // each call because its list depends on the country.
    const places = isSame(call.query.country_id, SPAIN) ? LOCALITIES : [];
    return lookup('query_string', places, ({ nombre_loc }) => nombre_loc)(call);
  });
  get('/ec/commissions/locationorigins', () => ({ items: [MONTEALBA, SIETE_FUENTES].map(proposed) }));
  get('/ec/commissions/locationdefault', () => ({ items: [proposed(MONTEALBA)] }));
  // ABROAD already has the fields of a suggestion, so it isn't passed through proposed.
  get('/ec/commissions/locationdestination', () => ({
    items: [...[PUERTO_CALMO, VALDECOBRE, ISLA_GAVIOTA].map(proposed), ABROAD],
  }));
};
