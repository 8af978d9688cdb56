/*
 * Serves the calls for research funding: a search that filters and pages them, and the detail of
 * one call by its code. Both read the same list, which is built when the module loads, so the days
 * counted from today stay as they were at that moment. A call in the search results is already the
 * complete object that the detail returns.
 */
import type { ResearchCall } from '../../App/features/research/calls/ResearchAnnouncementsApi';
import { type Area, refuse } from '../area';
import { page, text } from '../content';
import { isSought, pageOf } from '../requests';
import { CALL_STATUSES, CALL_TYPES, isWithin, researchDay } from '../research';

/**
 * The arguments of text as one tuple, so that a name in its three languages can be passed along
 * whole and spread where it is needed.
 */
type Names = Parameters<typeof text>;

/**
 * Each of these is an object that gets spread into a call and brings along the code that the
 * search compares.
 */
const { AID, CONTRACT, STAY, PRIZE } = CALL_TYPES;
const { OPEN, PUBLISHED, IN_REVIEW, CLOSED } = CALL_STATUSES;

const VICE_RECTOR = text('Vicerrectorado de Investigación', 'Office for Research', 'Vicerectorat de Recerca');
const SEA_FUND = text('Fondo Azul del Mar', 'Blue Sea Fund', 'Fons Blau del Mar');

/**
 * Days are offsets from today, and a call without a second number has a null end. Publication lies
 * seven days before the start, or before today if the start is still to come: a start at -25 gives
 * -32, a start at 10 gives -7. That date is written with a space for the T and without the Z,
 * unlike the other two. The title doubles as the description. Because more is spread last, it can
 * replace any default, even with null.
 */
const announced = (
  codigo_convocatoria: string,
  names: Names,
  [status, type]: [typeof OPEN, typeof AID],
  [from, to]: [from: number, to?: number],
  more?: ResearchCall,
) => ({
  codigo_convocatoria,
  titulo_convocatoria: text(...names),
  ...status,
  ...type,
  fechainicio_convocatoria: researchDay(from),
  fechafin_convocatoria: to === undefined ? null : researchDay(to),
  fechapublicacion_convocatoria: researchDay(Math.min(from, 0) - 7)
    ?.replace('T', ' ')
    .replace('Z', ''),
  organismoconvocante: VICE_RECTOR,
  blnconvplazoafinalizar: 'N',
  descripcion_convocatoria: text(...names),
  ...more,
});

/**
 * The codes must stay unique, since the detail returns the first match. Between them the entries
 * cover an absent amount, null requirements, no end and no announcing body. C01 alone is marked S
 * as close to its end, so that filter finds just this one.
 */
const CALLS = [
  announced(
    'C01',
    ['Ayudas para proyectos del mar', 'Grants for projects on the sea', 'Ajuts per a projectes del mar'],
    [OPEN, AID],
    [-25, 4],
    {
      organismoconvocante: SEA_FUND,
      numimpmaxayuda_convocatoria: 60000,
      blnconvplazoafinalizar: 'S',
      descripcion_convocatoria: text(
        'Financia durante tres años la investigación sobre las praderas marinas, la pesca sostenible y el ruido bajo el agua. Cada grupo puede presentar un solo proyecto.',
        'Funds three years of research on seagrass meadows, sustainable fishing and noise under water. Each group may hand in one project.',
        "Finança durant tres anys la recerca sobre les praderies marines, la pesca sostenible i el soroll sota l'aigua. Cada grup pot presentar un sol projecte.",
      ),
      requisito_convocatoria: text(
        'La persona responsable tiene el doctorado desde hace al menos cinco años.',
        'The person in charge has held a doctorate for five years or more.',
        'La persona responsable té el doctorat des de fa almenys cinc anys.',
      ),
      incompatibilidad_convocatoria: text(
        'No se puede combinar con otra ayuda del mismo fondo.',
        'It can’t be combined with another grant of the same fund.',
        'No es pot combinar amb un altre ajut del mateix fons.',
      ),
      referencia_web: page(text('Boletín del Valle', 'Valley Gazette', 'Butlletí de la Vall')),
      url_convocatoria: page(text('Convocatoria del Fondo Azul', 'Blue Fund call', 'Convocatòria del Fons Blau')),
    },
  ),
  announced(
    'C02',
    [
      'Contratos para personal investigador joven con experiencia en la conservación de colecciones de plantas',
      'Contracts for young researchers with experience in the conservation of plant collections',
      'Contractes per a personal investigador jove amb experiència en la conservació de col·leccions de plantes',
    ],
    [PUBLISHED, CONTRACT],
    [10, 50],
    // Published without its requirements.
    { numimpmaxayuda_convocatoria: 32500.5, incompatibilidad_convocatoria: null },
  ),
  announced(
    'C03',
    ['Estancias en laboratorios del norte', 'Stays at laboratories in the north', 'Estades en laboratoris del nord'],
    [OPEN, STAY],
    [-40, 80],
    {
      requisito_convocatoria: text(
        'Carta de invitación del laboratorio.',
        'Letter of invitation from the laboratory.',
        'Carta d’invitació del laboratori.',
      ),
    },
  ),
  announced(
    'C04',
    ['Premio a la mejor tesis', 'Award for the best thesis', 'Premi a la millor tesi'],
    [IN_REVIEW, PRIZE],
    [-90, -20],
    { numimpmaxayuda_convocatoria: 1500 },
  ),
  announced(
    'C05',
    ['Ayudas para congresos', 'Grants for conferences', 'Ajuts per a congressos'],
    [CLOSED, AID],
    [-200, -110],
  ),
  // Open until the money is spent.
  announced(
    'C06',
    ['Ayudas para publicar en abierto', 'Grants for open publishing', 'Ajuts per publicar en obert'],
    [OPEN, AID],
    [-300],
    { organismoconvocante: null },
  ),
  announced(
    'C07',
    ['Contratos de técnicos de campo', 'Contracts for field technicians', 'Contractes de tècnics de camp'],
    [CLOSED, CONTRACT],
    [-150, -60],
  ),
  announced('C08', ['Estancias de verano', 'Summer stays', "Estades d'estiu"], [PUBLISHED, STAY], [120, 180]),
];

export const researchCalls: Area = ({ get }) => {
  get('/inv/utilities/researchcalls', ({ query, language }) => {
    // A call has to pass all the conditions. Each pair holds the value asked for and the call's
    // own; an absent or empty value lets every call through, and otherwise the two must be
    // strictly equal. Another filter by code needs only another pair.
    const found = CALLS.filter(
      (call) =>
        isSought(call.titulo_convocatoria, query.query_string, language) &&
        [
          [query.call_status_code, call.codigo_estadoconv],
          [query.call_type_code, call.codigo_tipoconv],
          [query.close_to_completion, call.blnconvplazoafinalizar],
        ].every(([asked, code]) => !asked || asked === code) &&
        isWithin(call.fechainicio_convocatoria, query.start_date_from) &&
        isWithin(call.fechafin_convocatoria, undefined, query.end_date_from),
    );
    return pageOf(found, query.page);
  });
  // Looks up the id from the path among the codes, such as C03; an unknown one is refused with
  // 400.
  get(
    '/inv/utilities/researchcalls/:id',
    ({ params }) =>
      CALLS.find(({ codigo_convocatoria }) => codigo_convocatoria === params.id) ??
      refuse(400, { message: 'Unknown call' }),
  );
};
