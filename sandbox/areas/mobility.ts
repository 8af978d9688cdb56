/*
 * Answers the requests under /ac/mobility from data held in memory. Small builders pair codes with
 * names for types, countries, durations and universities, and place flattens one of each into a
 * single grant. The area builds the list of places once, when it is set up, and its handlers share
 * that list and one store of requests. A request accepted by the POST handler goes into the store,
 * which the listing handler reads on each call to mark a place S or N. The lookup lists use the
 * same constants as the places, so a code picked from a lookup can be found on a grant.
 */
import type {
  Country,
  Duration,
  HostUniversity,
  MobilityGrant,
  MobilityType,
} from '../../App/features/mobility/MobilityGrantsApi';
import { type Area, refuse } from '../area';
import { day, text } from '../content';
import { createRequests, isSought, lookup, pageOf } from '../requests';
import { BIOLOGY, languageNamed, plansOf } from './academic';

/**
 * Tied to the parameters of text, so if text comes to require another language, the builders'
 * calls stop compiling until they supply it.
 */
type Names = Parameters<typeof text>;

const type = (codigo_tipo_movilidad: string, ...names: Names): MobilityType => ({
  codigo_tipo_movilidad,
  nombre_tipo_movilidad: text(...names),
});
const SWALLOW = type('GOL', 'Programa Golondrina', 'Swallow Programme', 'Programa Oreneta');
/** Within the country, and only for students of Biology. */
const LIGHTHOUSE = type('FAR', 'Programa Faro', 'Lighthouse Programme', 'Programa Far');
/** None of the students' plans takes part. */
const AGREEMENT = type('CON', 'Convenio entre universidades', 'University agreement', 'Conveni entre universitats');

const country = (codigo_pais: string, ...names: Names): Country => ({ codigo_pais, nombre_pais: text(...names) });
/**
 * The values also serve as the list behind the country lookup, in the order written here.
 */
const COUNTRIES = {
  germany: country('DE', 'Alemania', 'Germany', 'Alemanya'),
  spain: country('ES', 'España', 'Spain', 'Espanya'),
  france: country('FR', 'Francia', 'France', 'França'),
  italy: country('IT', 'Italia', 'Italy', 'Itàlia'),
  netherlands: country('NL', 'Países Bajos', 'Netherlands', 'Països Baixos'),
  portugal: country('PT', 'Portugal', 'Portugal', 'Portugal'),
  sweden: country('SE', 'Suecia', 'Sweden', 'Suècia'),
};

const duration = (codigo_duracion: string, ...names: Names): Duration => ({
  codigo_duracion,
  nombre_duracion: text(...names),
});
/**
 * Spread into a place as it stands, so codigo_duracion on a grant is the same value that the
 * duration lookup gives out.
 */
const FIRST_HALF = duration('S1', 'Primer semestre', 'First semester', 'Primer semestre');
const SECOND_HALF = duration('S2', 'Segundo semestre', 'Second semester', 'Segon semestre');
const YEAR = duration('A', 'Curso completo', 'Full year', 'Curs complet');

const university = (codigo_universidad: string, nombre_universidad: string): HostUniversity => ({
  codigo_universidad,
  nombre_universidad,
});
const UNIVERSITIES = {
  bjorkvik: university('U1', 'Björkvik universitet'),
  claireRive: university('U2', 'Université de Claire-Rive'),
  falkenried: university('U3', 'Universität Falkenried'),
  pietraluna: university('U4', 'Università di Pietraluna'),
  puntabrisa: university('U5', 'Universidad de Puntabrisa'),
  valeSereno: university('U6', 'Universidade de Vale Sereno'),
  zilvermeer: university('U7', 'Universiteit Zilvermeer'),
};

/**
 * Flattens its parts into one object; host, country and duration can be spread side by side
 * because each has its own pair of keys. The type is copied by hand, since a grant calls the code
 * tipo_movilidad. Spreading an undefined duration adds nothing, so that place has no
 * codigo_duracion. more comes last and would win over an earlier key of the same name.
 */
const place = (
  codigo_detalle_plaza: string,
  nombre_plaza: string,
  [kind, host, where, language, length]: [MobilityType, HostUniversity, Country, string, Duration | undefined],
  more: MobilityGrant,
) => ({
  codigo_detalle_plaza,
  nombre_plaza,
  ...{ ...host, ...where, ...languageNamed(language), ...length },
  tipo_movilidad: kind.codigo_tipo_movilidad,
  nombre_tipo_movilidad: kind.nombre_tipo_movilidad,
  ...more,
});

const until = (fromToday: number) => ({ fecha_fin_convocatoria: day(fromToday, '23:59').format('YYYY-MM-DD HH:mm') });
/**
 * Vacant places first, then covered ones. They are separate counts, not a total and a part:
 * seats(0, 4) means that none is left.
 */
const seats = (plazas_vacantes: number, plazas_cubiertas: number) => ({ plazas_vacantes, plazas_cubiertas });

const { germany, spain, france, italy, netherlands, portugal, sweden } = COUNTRIES;
const { bjorkvik, claireRive, falkenried, pietraluna, puntabrisa, valeSereno, zilvermeer } = UNIVERSITIES;

/**
 * Must stay the code of the entry with no vacant places: the POST handler compares this code and
 * does not read the counts.
 */
const FULL = '7004';

/**
 * A function rather than a constant, so the deadlines are worked out when the area is set up and
 * not when the module loads.
 */
const places = () => [
  place(
    '7001',
    text('Biología marina en el Atlántico', 'Marine biology on the Atlantic', "Biologia marina a l'Atlàntic"),
    [SWALLOW, valeSereno, portugal, 'Portuguese', FIRST_HALF],
    { ...until(12), ...seats(3, 1) },
  ),
  place(
    '7002',
    text('Botánica alpina', 'Alpine botany', 'Botànica alpina'),
    [SWALLOW, pietraluna, italy, 'Italian', YEAR],
    {
      ...until(12),
      ...seats(2, 2),
    },
  ),
  place(
    '7003',
    text(
      'Ecología de humedales y gestión de espacios naturales protegidos del norte de Europa',
      'Ecology of wetlands and management of protected natural areas in Northern Europe',
      "Ecologia d'aiguamolls i gestió d'espais naturals protegits del nord d'Europa",
    ),
    [SWALLOW, zilvermeer, netherlands, 'English', SECOND_HALF],
    { ...until(20), ...seats(1, 6) },
  ),
  place(
    FULL,
    text('Genética molecular', 'Molecular genetics', 'Genètica molecular'),
    [SWALLOW, falkenried, germany, 'German', YEAR],
    { ...until(20), ...seats(0, 4) },
  ),
  place(
    '7005',
    text('Aves migratorias', 'Migratory birds', 'Ocells migratoris'),
    [LIGHTHOUSE, puntabrisa, spain, 'Spanish', SECOND_HALF],
    { ...until(30), ...seats(5, 0) },
  ),
  // Little is known of it yet.
  place(
    '7006',
    text('Estancia de investigación', 'Research stay', 'Estada de recerca'),
    [AGREEMENT, bjorkvik, sweden, 'English', undefined],
    {},
  ),
  place(
    '7007',
    text('Oceanografía', 'Oceanography', 'Oceanografia'),
    [SWALLOW, claireRive, france, 'French', FIRST_HALF],
    { ...until(30), ...seats(2, 0) },
  ),
  place(
    '7008',
    text('Bioestadística', 'Biostatistics', 'Bioestadística'),
    [SWALLOW, bjorkvik, sweden, 'English', YEAR],
    {
      ...until(41),
      ...seats(2, 1),
    },
  ),
  place(
    '7009',
    text('Fisiología vegetal', 'Plant physiology', 'Fisiologia vegetal'),
    [SWALLOW, pietraluna, italy, 'Italian', SECOND_HALF],
    { ...until(41), ...seats(4, 2) },
  ),
  place(
    '7010',
    text('Insectos y cultivos', 'Insects and crops', 'Insectes i conreus'),
    [LIGHTHOUSE, puntabrisa, spain, 'Spanish', FIRST_HALF],
    { ...until(41), ...seats(3, 3) },
  ),
  place(
    '7020',
    text('Zoología de campo', 'Field zoology', 'Zoologia de camp'),
    [LIGHTHOUSE, puntabrisa, spain, 'Spanish', FIRST_HALF],
    { ...until(-5), ...seats(1, 7) },
  ),
];

export const mobility: Area = ({ get, post }) => {
  const all = places();
  const requests = createRequests(['7020']);

  get('/ac/mobility/placesstudentoffered', ({ person, query, language }) => {
    // The mark differs from person to person, so it goes on a copy, and before the filter that
    // compares it with query.enroll. enroll must be exactly S or N or nothing matches. The five
    // codes are optional: an empty or missing one lets every place through. Asking for duration A
    // leaves 7002, 7004 and 7008, and drops 7006, which has no duration.
    const found = all
      .map((grant) => ({ ...grant, inscrito: requests.has(person, grant.codigo_detalle_plaza) ? 'S' : 'N' }))
      .filter(
        (grant) =>
          grant.inscrito === query.enroll &&
          isSought(grant.nombre_plaza, query.square_name, language) &&
          [
            [query.mobility_type, grant.tipo_movilidad],
            [query.target_language, grant.codigo_idioma],
            [query.target_country, grant.codigo_pais],
            [query.target_university, grant.codigo_universidad],
            [query.duration_mobility, grant.codigo_duracion],
          ].every(([asked, code]) => !asked || asked === code),
      );
    // Paging comes after the filter, so pages are cut from the matches and not from the whole
    // list.
    return pageOf(found, query.page);
  });

  get(
    '/ac/mobility/mobilitytypes',
    lookup('name_mobility_type', [SWALLOW, LIGHTHOUSE, AGREEMENT], (one) => one.nombre_tipo_movilidad),
  );
  get(
    '/ac/mobility/countriesstudentoffered',
    lookup('country_name', Object.values(COUNTRIES), (one) => one.nombre_pais),
  );
  get(
    '/ac/mobility/universitiesstudentoffered',
    lookup('university_name', Object.values(UNIVERSITIES), (one) => one.nombre_universidad),
  );
  get(
    '/ac/mobility/durationoffered',
    lookup('duration_name', [FIRST_HALF, SECOND_HALF, YEAR], (one) => one.nombre_duracion),
  );

  get('/ac/mobility/studentplans', ({ person, query }) => {
    const plans = plansOf(person);
    const { codigo_tipo_movilidad: within } = LIGHTHOUSE;
    // For FAR only the plan identical to BIOLOGY stays, so a person without it gets an empty list.
    // Without a type, all the person's plans stay.
    const ofType = query.mobility_type === within ? plans.filter((plan) => plan === BIOLOGY) : plans;
    return { items: query.mobility_type === AGREEMENT.codigo_tipo_movilidad ? [] : ofType, hasMore: false };
  });

  post<Record<'persona' | 'codigo_detalle_plaza' | 'codigo_programa' | 'compartir_datos', string>>(
    '/ac/mobility/studentrequest',
    ({ person, body }) => {
      // An unknown code leaves grant undefined, which the next check turns into a 400.
      const grant = all.find(({ codigo_detalle_plaza }) => codigo_detalle_plaza === body.codigo_detalle_plaza);
      // compartir_datos must be exactly S or N; a missing one becomes an empty string, which the
      // pattern rejects.
      const isComplete = grant && body.persona && body.codigo_programa && /^[SN]$/.test(body.compartir_datos ?? '');
      if (!isComplete) return refuse(400, { errors: [{ title: 'Incomplete request' }] });
      // Checked after completeness, so an incomplete request for 7004 gets 400 and only a complete
      // one gets 409.
      if (body.codigo_detalle_plaza === FULL) {
        const title = text(
          'Ya no quedan plazas en este destino',
          'There are no places left at this destination',
          'Ja no queden places en aquesta destinació',
        );
        return refuse(409, { errors: [{ title }] });
      }
      // Stored under the person of the request context; body.persona is only checked for being
      // present. The listing handler looks up the same pair of person and code.
      requests.add(person, body.codigo_detalle_plaza);
      return new Response('');
    },
  );
};
