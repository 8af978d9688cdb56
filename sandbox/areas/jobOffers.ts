/*
 * Plays the job board: a filtered list of offers, the detail of one, the lists behind the filters
 * and the request for a place. Small builders make the types of management, places and companies
 * once, and offer combines them into full records. When the area is set up it builds the offers
 * and one store of requests, which the handlers share. A request that is accepted goes into that
 * store, and the next list reads it from there to mark the offer as applied for.
 */
import type { Company, JobOfferDetail, ManagementType, PracticePlace } from '../../App/features/jobOffers/JobOffersApi';
import { type Area, refuse } from '../area';
import { day, text } from '../content';
import { createRequests, isSought, lookup, pageOf } from '../requests';

/**
 * Borrows the parameters of text, so the builders below take the same translations and follow it
 * if its signature changes.
 */
type Names = Parameters<typeof text>;

/**
 * The code stays a plain string, while the translations are joined by text into the one value that
 * the record holds.
 */
const managed = (codigo_tipo_gestion: string, ...names: Names): ManagementType => ({
  codigo_tipo_gestion,
  nombre_tipo_gestion: text(...names),
});
/**
 * These objects serve both the offers and the filter lists, which keeps the codes of the two
 * equal.
 */
const INTERNSHIP = managed('PRA', 'Prácticas', 'Internship', 'Pràctiques');
const JOB = managed('EMP', 'Empleo', 'Job', 'Feina');

const where = (codigo_lugar_practica: string, ...names: Names): PracticePlace => ({
  codigo_lugar_practica,
  nombre_lugar_practica: text(...names),
});
const OFFICE = where('L1', 'En la empresa', 'At the company', "A l'empresa");
const REMOTE = where('L2', 'A distancia', 'Remote', 'A distància');
const FIELD = where('L3', 'Trabajo de campo', 'Field work', 'Treball de camp');

/**
 * Unlike the other two builders it takes a single name, as a company is called the same in each
 * language.
 */
const company = (codigo_empresa: string, nombre_empresa: string): Company => ({ codigo_empresa, nombre_empresa });
const AQUARIUM = company('E1', 'Acuario de Montealba');
const BREWERY = company('E2', 'Cervezas El Farolillo');
const LABORATORY = company('E3', 'Laboratorios Rocaverde');
const PARK = company('E4', 'Parque Natural de las Siete Fuentes');
const PUBLISHER = company('E5', 'Editorial Papel Mojado');
const SOFTWARE = company('E6', 'Nubarrón Software');

/**
 * Gives the last minute of a day counted from today, so until(0) would still be open this evening.
 * The start and end dates of internships use it too, and therefore also carry 23:59.
 */
const until = (fromToday: number) => day(fromToday, '23:59').format('YYYY-MM-DD HH:mm');

/**
 * The list needs the codes and names of the filters next to the detail, so one record holds all
 * four shapes and serves both requests.
 */
type Offer = JobOfferDetail & ManagementType & PracticePlace & Company;

/**
 * Later spreads win, so more has to stay last: it replaces the default town and the closing date
 * in 20 days. A null counts as a value and also replaces them, which is how 8006 ends up with no
 * closing date and no town. The code of kind is written twice, as codigo_tipo_gestion for the
 * filter and as tipo_gestion for the check made when somebody applies.
 */
const offer = (
  codigo_oferta: string,
  nombre_oferta: string,
  [kind, employer, place]: [ManagementType, Company, PracticePlace],
  more: JobOfferDetail,
): Offer => ({
  ...{ codigo_oferta, nombre_oferta, ...kind, ...employer, ...place },
  tipo_gestion: kind.codigo_tipo_gestion,
  nombre_municipio_empresa: 'Montealba',
  fecha_cierre_oferta: until(20),
  ...more,
});

/** Its seats went to others a moment ago. */
const TAKEN = '8003';

/**
 * A function, not a constant, so the dates are worked out when the area is set up and not when the
 * module loads. Codes must be unique, because the detail and the request look offers up by code.
 * Optional fields are left out of some offers on purpose of variety: 8002 has no hours a day, 8005
 * no description. Where both seat counts are given, their difference is what is left: 8001 has 2 -
 * 1 = 1.
 */
const offers = () => [
  offer(
    '8001',
    text('Cuidado de tortugas marinas', 'Care of sea turtles', 'Cura de tortugues marines'),
    [INTERNSHIP, AQUARIUM, OFFICE],
    {
      horas_dia_oferta: 5,
      horas_duracion_oferta: 300,
      plazas_ofertas: 2,
      plazas_cubiertas: 1,
      fecha_inicio_practica: until(30),
      fecha_fin_practica: until(120),
      observacion_oferta: text(
        'Darás de comer a las tortugas, anotarás su peso y ayudarás al equipo veterinario en las curas. Los fines de semana se trabaja por turnos.',
        'You will feed the turtles, note down their weight and help the veterinary team with the treatments. Weekends are worked in shifts.',
        "Donaràs menjar a les tortugues, n'anotaràs el pes i ajudaràs l'equip veterinari en les cures. Els caps de setmana es treballa per torns.",
      ),
      requisitos_obligatorios: text(
        'Haber aprobado 120 créditos. Saber nadar.',
        '120 credits passed. Being able to swim.',
        'Haver aprovat 120 crèdits. Saber nedar.',
      ),
    },
  ),
  offer(
    '8002',
    text('Análisis de muestras de agua', 'Analysis of water samples', "Anàlisi de mostres d'aigua"),
    [JOB, LABORATORY, OFFICE],
    {
      nombre_delegacion_oferta: text('Delegación del puerto', 'Harbour branch', 'Delegació del port'),
      nombre_municipio_empresa: 'Puerto Calmo',
      horas_duracion_oferta: 1600,
      plazas_ofertas: 1,
      observacion_oferta: text(
        'Contrato de un año en el laboratorio de control de calidad.',
        'A one-year contract in the quality-control laboratory.',
        'Contracte d’un any al laboratori de control de qualitat.',
      ),
    },
  ),
  offer(
    TAKEN,
    text('Catas y control de fermentación', 'Tasting and fermentation control', 'Tastos i control de fermentació'),
    [INTERNSHIP, BREWERY, OFFICE],
    { horas_dia_oferta: 4, horas_duracion_oferta: 200, plazas_ofertas: 1, plazas_cubiertas: 1 },
  ),
  offer(
    '8004',
    text(
      'Censo de aves y mantenimiento de los observatorios en la zona de máxima protección del parque',
      'Bird census and upkeep of the hides in the most protected area of the park',
      'Cens d’ocells i manteniment dels observatoris a la zona de màxima protecció del parc',
    ),
    [INTERNSHIP, PARK, FIELD],
    {
      nombre_municipio_empresa: 'Siete Fuentes',
      horas_dia_oferta: 6,
      horas_duracion_oferta: 240,
      plazas_ofertas: 4,
      fecha_inicio_practica: until(45),
      fecha_fin_practica: until(90),
    },
  ),
  offer(
    '8005',
    text('Corrección de libros de ciencia', 'Proofreading of science books', 'Correcció de llibres de ciència'),
    [JOB, PUBLISHER, REMOTE],
    { horas_duracion_oferta: 400, plazas_ofertas: 1 },
  ),
  // Open until somebody is found.
  offer(
    '8006',
    text('Programación de sensores', 'Programming of sensors', 'Programació de sensors'),
    [JOB, SOFTWARE, REMOTE],
    { fecha_cierre_oferta: null, nombre_municipio_empresa: null, plazas_ofertas: 3 },
  ),
  offer('8007', text('Guía del acuario', 'Aquarium guide', "Guia de l'aquari"), [JOB, AQUARIUM, OFFICE], {
    horas_duracion_oferta: 120,
    plazas_ofertas: 5,
    plazas_cubiertas: 2,
  }),
  offer('8008', text('Cultivo de levaduras', 'Yeast cultivation', 'Cultiu de llevats'), [INTERNSHIP, BREWERY, OFFICE], {
    horas_dia_oferta: 4,
    horas_duracion_oferta: 160,
    plazas_ofertas: 1,
  }),
  offer(
    '8009',
    text('Visualización de datos del clima', 'Visualisation of climate data', 'Visualització de dades del clima'),
    [INTERNSHIP, SOFTWARE, REMOTE],
    { horas_dia_oferta: 5, horas_duracion_oferta: 300, plazas_ofertas: 2 },
  ),
  offer(
    '8020',
    text('Vivero de plantas autóctonas', 'Nursery of native plants', 'Viver de plantes autòctones'),
    [INTERNSHIP, PARK, FIELD],
    { horas_dia_oferta: 5, horas_duracion_oferta: 150, plazas_ofertas: 3, plazas_cubiertas: 2 },
  ),
];

export const jobOffers: Area = ({ get, post }) => {
  // Built once for each set-up; the handlers below read this same array and never change it.
  const all = offers();
  // Kept outside the handlers so that requests last from one call to the next. The list and the
  // post must use this same store, or an accepted request would not show up.
  const requests = createRequests(['8020']);

  get('/ac/employment/employmentoffers', ({ person, query, language }) => {
    // The mark is added to a copy, because it depends on who asks while the offers are shared by
    // everybody. It has to come before the filter, which reads it.
    const found = all
      .map((one) => ({ ...one, inscrito: requests.has(person, one.codigo_oferta) ? 'S' : 'N' }))
      .filter(
        (one) =>
          one.inscrito === query.enroll &&
          isSought(one.nombre_oferta, query.offer_name, language) &&
          [
            [query.management_type, one.codigo_tipo_gestion],
            [query.practice_place, one.codigo_lugar_practica],
            [query.company_code, one.codigo_empresa],
          ].every(([asked, code]) => !asked || asked === code),
      );
    // Paging comes after the filters, so the pages are counted over the matching offers only.
    return pageOf(found, query.page);
  });
  // An unknown code gives an empty list of items, not an error. The detail doesn't carry the
  // inscrito mark of the list.
  get('/ac/employment/employmentdetail', ({ query }) => ({
    items: all.filter(({ codigo_oferta }) => codigo_oferta === query.offer_code),
    hasMore: false,
  }));

  // The three lists offer the same codes that the list of offers compares with management_type,
  // practice_place and company_code. A new company or place has to be added here too, or nobody
  // could filter by it.
  get(
    '/ac/employment/managementtypes',
    lookup('', [INTERNSHIP, JOB], (one) => one.nombre_tipo_gestion),
  );
  get(
    '/ac/employment/employmentpractices',
    lookup('practice_place_name', [OFFICE, REMOTE, FIELD], (one) => one.nombre_lugar_practica),
  );
  get(
    '/ac/employment/employmentcompanies',
    lookup('company_name', [AQUARIUM, BREWERY, LABORATORY, PARK, PUBLISHER, SOFTWARE], (one) => one.nombre_empresa),
  );

  post<Record<'persona' | 'codigo_oferta' | 'tipo_gestion', string>>(
    '/ac/employment/employmentrequest',
    ({ person, body }) => {
      // Looked up first, because the expected tipo_gestion is that of the offer: a request for
      // 8002 must say 'EMP', one for 8001 'PRA'.
      const wanted = all.find(({ codigo_oferta }) => codigo_oferta === body.codigo_oferta);
      // An unknown offer, an empty persona or the wrong type counts as a malformed request and is
      // answered before asking whether the offer is still open.
      if (!wanted || !body.persona || body.tipo_gestion !== wanted.tipo_gestion) {
        return refuse(400, { errors: [{ title: 'Incomplete request' }] });
      }
      // The offer is refused by its code, not by counting seats, and a second request by the same
      // person gets the same answer. Accepted requests don't change plazas_cubiertas.
      if (body.codigo_oferta === TAKEN || requests.has(person, body.codigo_oferta)) {
        const title = text(
          'Esta oferta ya no admite solicitudes',
          'This offer takes no more requests',
          'Aquesta oferta ja no admet sol·licituds',
        );
        return refuse(409, { errors: [{ title }] });
      }
      // Reached only after both refusals, so a rejected request leaves no trace. It is stored
      // under the person making the call; persona in the body is only checked for being filled in.
      requests.add(person, body.codigo_oferta);
      return {};
    },
  );
};
