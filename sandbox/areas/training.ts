/*
 * Plays the training service in the sandbox: it lists courses, takes requests for them and shows
 * what somebody has requested or completed. Courses and requests are built when the area is set
 * up, and all their dates are offsets from the current day. The lists of courses, requests and
 * completed training go through one helper that searches titles and cuts pages. A posted request
 * is checked against the courses and then stored per username, so the next reading of the requests
 * shows it.
 */
import type { TrainingEdition, TrainingItem, TrainingRequest } from '../../App/features/training/TrainingApi';
import type { Area } from '../area';
import { day, inLanguage, type Language, text } from '../content';

/**
 * With the eight courses below, page 0 is full and says that there is more, and page 1 holds the
 * last three.
 */
const PAGE_SIZE = 5;

/**
 * Negative offsets lie in the past: at(-1, '14:00') is yesterday afternoon, which is how a
 * deadline that is over is made.
 */
const at = (fromToday: number, time = '09:00') => day(fromToday, time).format('YYYY-MM-DD HH:mm');

const STAFF = text('Personal de administración', 'Administrative staff', "Personal d'administració");
const EVERYONE = text('Todo el personal', 'All staff', 'Tot el personal');
const IN_PERSON = text('Presencial', 'In person', 'Presencial');
const ONLINE = text('En línea', 'Online', 'En línia');
const INTERNAL = text('Interno', 'Internal', 'Intern');
const EXTERNAL = text('Externo', 'External', 'Extern');
const OFFICIAL = text('Oficial', 'Official', 'Oficial');
const SKILLS = text('Competencias digitales', 'Digital skills', 'Competències digitals');
const SAFETY = text('Prevención de riesgos', 'Safety at work', 'Prevenció de riscos');

const SPREADSHEETS = text(
  'Hojas de cálculo para la gestión',
  'Spreadsheets for administration',
  'Fulls de càlcul per a la gestió',
);
const FIRST_AID = text('Primeros auxilios', 'First aid', 'Primers auxilis');
const WRITING = text('Lenguaje claro', 'Plain language', 'Llenguatge clar');

/**
 * Courses, editions and requests carry this same shape in programa_parametros, so one helper
 * serves them all.
 */
const programme = (name: string) => ({ informe: `${text('Programa', 'Programme', 'Programa')} ${name}` });

/**
 * An edition ends twelve days after its start: from 30 gives an end on day 42 at 14:00. The extra
 * fields are spread last, so they can replace any of the defaults.
 */
const edition = (code: string, place: string, from: number, more?: TrainingEdition): TrainingEdition => ({
  clave_edicion: code,
  nombre: place,
  fecha_inicio: at(from),
  fecha_fin: at(from + 12, '14:00'),
  ...more,
});
/**
 * The two helpers below differ in the label alone. The start depends on the offset that is passed,
 * and at() sets it to 09:00 for afternoon editions too.
 */
const inSpring = (code: string, from: number, more?: TrainingEdition) =>
  edition(code, text('Edición de la mañana', 'Morning edition', 'Edició del matí'), from, more);
const inAfternoons = (code: string, from: number, more?: TrainingEdition) =>
  edition(code, text('Edición de la tarde', 'Afternoon edition', 'Edició de la tarda'), from, more);

/** The courses that one can ask for. */
const COURSES = (): TrainingItem[] => [
  {
    clave_formacion: 'F101',
    titulo_formacion: SPREADSHEETS,
    observaciones: text(
      'Trae tu propio portátil: en el aula hay enchufes y red, pero no ordenadores para todos.',
      'Bring your own laptop: the room has sockets and a network, but no computers for everybody.',
      "Porta el teu propi portàtil: a l'aula hi ha endolls i xarxa, però no ordinadors per a tothom.",
    ),
    tipo_formacion: SKILLS,
    subplan_formacion: text('Plan general', 'General plan', 'Pla general'),
    destinatario: STAFF,
    limite_solicitud: at(14, '23:59'),
    numero_horas: 20,
    modalidad_formacion: IN_PERSON,
    externo: INTERNAL,
    oficial_sn: OFFICIAL,
    solicitable: 'S',
    programa_parametros: programme(SPREADSHEETS),
    ediciones: [
      inSpring('E1', 30, { programa_parametros: programme(SPREADSHEETS) }),
      inAfternoons('E2', 44, { programa_parametros: null }),
    ],
  },
  {
    clave_formacion: 'F102',
    titulo_formacion: FIRST_AID,
    tipo_formacion: SAFETY,
    subplan_formacion: text('Plan de prevención', 'Safety plan', 'Pla de prevenció'),
    destinatario: EVERYONE,
    limite_solicitud: at(5, '14:00'),
    numero_horas: 8,
    modalidad_formacion: IN_PERSON,
    externo: EXTERNAL,
    solicitable: 'S',
    ediciones: [inSpring('E1', 21)],
  },
  {
    clave_formacion: 'F103',
    titulo_formacion: text(
      'Atención a personas con discapacidad en los servicios universitarios: recursos, trato y normativa',
      'Serving people with disabilities at the university: resources, manners and rules',
      'Atenció a persones amb discapacitat en els serveis universitaris: recursos, tracte i normativa',
    ),
    tipo_formacion: text('Atención al público', 'Customer service', 'Atenció al públic'),
    destinatario: EVERYONE,
    limite_solicitud: at(-1, '14:00'),
    numero_horas: 12,
    modalidad_formacion: ONLINE,
    oficial_sn: OFFICIAL,
    // The deadline is over.
    solicitable: 'N',
    ediciones: [inAfternoons('E1', 9, { programa_parametros: programme(FIRST_AID) })],
  },
  { clave_formacion: 'F104', titulo_formacion: text('Archivo digital', 'Digital archives', 'Arxiu digital') },
  ...['A2', 'B1', 'B2', 'C1'].map(
    (level, position): TrainingItem => ({
      clave_formacion: `F11${position}`,
      titulo_formacion: text(`Inglés ${level}`, `English ${level}`, `Anglès ${level}`),
      tipo_formacion: text('Idiomas', 'Languages', 'Idiomes'),
      subplan_formacion: text('Plan de idiomas', 'Language plan', "Pla d'idiomes"),
      destinatario: EVERYONE,
      limite_solicitud: at(20 + position, '23:59'),
      numero_horas: 60,
      modalidad_formacion: ONLINE,
      externo: EXTERNAL,
      solicitable: 'S',
      ediciones: [inAfternoons('E1', 40)],
    }),
  ),
];

/** What somebody has asked for by now: accepted, refused and still on its way. */
const REQUESTS = (): TrainingItem[] => [
  {
    clave_solicitud: 'S201',
    titulo_formacion: WRITING,
    tipo_formacion: text('Comunicación', 'Communication', 'Comunicació'),
    subplan_formacion: text('Plan general', 'General plan', 'Pla general'),
    destinatario: STAFF,
    estado_solicitud: 'Aceptada',
    nombre_edicion: text('Edición de la mañana', 'Morning edition', 'Edició del matí'),
    fecha_inicio: at(8),
    fecha_fin: at(16, '14:00'),
    limite_solicitud: at(-10, '23:59'),
    numero_horas: 15,
    modalidad_formacion: IN_PERSON,
    prioridad: 4,
    programa_parametros: programme(WRITING),
    tramitadores: [
      {
        estado_tramitacion: text('Conforme', 'Approved', 'Conforme'),
        nombre_tramitador: 'Irene Campos Vega',
        observaciones: text(
          'Hay sustitución prevista para los dos lunes. Las horas de la mañana cuentan como jornada; las que pasen de las tres se compensan el mes siguiente.',
          'A stand-in is planned for both Mondays. The hours in the morning count as work; those after three are made up for in the following month.',
          'Hi ha substitució prevista per als dos dilluns. Les hores del matí compten com a jornada; les que passin de les tres es compensen el mes següent.',
        ),
      },
      {
        estado_tramitacion: text('Plaza asignada', 'Place given', 'Plaça assignada'),
        nombre_tramitador: text('Servicio de Formación', 'Training Service', 'Servei de Formació'),
      },
    ],
  },
  {
    clave_solicitud: 'S202',
    titulo_formacion: text('Fotografía de archivo', 'Archive photography', "Fotografia d'arxiu"),
    estado_solicitud: text('Rechazada', 'Refused', 'Rebutjada'),
    nombre_edicion: text('Edición única', 'Only edition', 'Edició única'),
    fecha_inicio: at(25),
    fecha_fin: at(26, '14:00'),
    numero_horas: 6,
    prioridad: 2,
  },
];

/**
 * The course ends five days after it began: 90 days ago gives a start on day -90 and an end on day
 * -85. Ten hours and an internal course are defaults that the extra fields may replace.
 */
const completed = (titulo_formacion: string, daysAgo: number, more?: TrainingItem): TrainingItem => ({
  titulo_formacion,
  fecha_inicio: at(-daysAgo),
  fecha_fin: at(5 - daysAgo, '14:00'),
  numero_horas: 10,
  externo: INTERNAL,
  ...more,
});

/**
 * The name appears twice: in the label of the certificate and in the parameters nested below it.
 */
const certificate = (name: string) => ({
  informe: text(`Certificado ${name}`, `Certificate ${name}`, `Certificat ${name}`),
  parametros: { informe: `${text('Certificado', 'Certificate', 'Certificat')} ${name}` },
});

/**
 * Read once at load, so the two keys of the completed courses stay the same while the sandbox
 * runs.
 */
const thisYear = day(0).year();
/**
 * The numeric keys become strings. Keys that look like integers are walked in ascending order, so
 * last year comes before this year in both handlers that read them.
 */
const COMPLETED: Record<string, TrainingItem[]> = {
  [thisYear - 1]: [
    completed(FIRST_AID, 500, { diploma_parametros: certificate(FIRST_AID), oficial_sn: OFFICIAL }),
    completed(text('Evacuación de edificios', 'Evacuating buildings', "Evacuació d'edificis"), 520),
  ],
  [thisYear]: [
    completed(text('Protección de datos', 'Data protection', 'Protecció de dades'), 90, {
      diploma_parametros: certificate(text('protección de datos', 'data protection', 'protecció de dades')),
    }),
  ],
};

export const training: Area = ({ get, post }) => {
  // Built here and not at load, so each set-up of the area starts with fresh dates and without
  // earlier requests.
  const courses = COURSES();
  // One username starts with two requests. Everybody else has no entry until the first successful
  // post.
  const requests = new Map([['tomas.herrero', REQUESTS()]]);
  // The empty list for an unknown username isn't stored; the post handler does that when it sets
  // the new list.
  const requestsOf = (username: string) => requests.get(username) ?? [];

  const page = (all: TrainingItem[], { search = '', page: number }: Record<string, string>, language: Language) => {
    // Splits accented letters into a letter and a mark, drops the marks and lowers the case, so
    // "ingles" finds "Inglés". It is applied to the title and to the search alike; doing it on one
    // side alone would lose matches.
    const plain = (words: string) => words.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();
    // An empty search is part of every title and so keeps the whole list. A course without a title
    // counts as an empty one and doesn't break the search.
    const found = all.filter(({ titulo_formacion }) =>
      plain(inLanguage(titulo_formacion ?? '', language)).includes(plain(search)),
    );
    // The page comes from the query as text and may be absent, whatever the type says; then the
    // first page is given. Pages count from zero, so page 1 starts at item 5.
    const from = Number(number ?? 0) * PAGE_SIZE;
    return { items: found.slice(from, from + PAGE_SIZE), hasMore: found.length > from + PAGE_SIZE };
  };

  get('/rrhh/courses/periodstraining', ({ person }) => ({
    items: person.username === 'tomas.herrero' ? Object.keys(COMPLETED).map((anios) => ({ anios })) : [],
  }));
  get('/rrhh/courses/availabletraining', ({ query, language }) => page(courses, query, language));
  // Answers with a list of one course, or an empty list for an unknown code, and never with an
  // error.
  get('/rrhh/courses/availabledetail', ({ query }) => ({
    items: courses.filter(({ clave_formacion }) => clave_formacion === query.training_code),
  }));
  // With a code, this gives the details of one request, without paging or hasMore. The search
  // covers the person's own requests, so another person's code gives an empty list.
  get('/rrhh/courses/requestedtraining', ({ person, query, language }) =>
    query.request_code
      ? { items: requestsOf(person.username).filter(({ clave_solicitud }) => clave_solicitud === query.request_code) }
      : page(requestsOf(person.username), query, language),
  );
  // Without a year, each year is compared with itself and all of them are kept. The comparison is
  // between strings, as the keys and the query are both text.
  get('/rrhh/courses/completedtraining', ({ person, query, language }) =>
    page(
      person.username === 'tomas.herrero'
        ? Object.entries(COMPLETED).flatMap(([year, all]) => (year === (query.year_name ?? year) ? all : []))
        : [],
      query,
      language,
    ),
  );

  post<TrainingRequest>('/rrhh/courses/requesttraining', ({ person, body }) => {
    // A missing priority becomes 0, which falls below the range of 1 to 5 and is refused further
    // down.
    const { clave_formacion, clave_edicion, motivo, prioridad = 0 } = body;
    const course = courses.find((candidate) => candidate.clave_formacion === clave_formacion);
    // An edition code such as E1 occurs in several courses, so it is looked up within the chosen
    // course. A course without editions, such as F104, can't be requested.
    const chosen = course?.ediciones?.find((candidate) => candidate.clave_edicion === clave_edicion);
    const own = requestsOf(person.username);
    // Nobody gets a place without a reason, and the university doesn't tell why.
    if (!course || !chosen || course.solicitable === 'N' || prioridad < 1 || prioridad > 5 || !motivo) {
      return { success: false };
    }
    // Runs after the checks above, so a repeated request that also lacks a reason gets no message.
    // The two initial requests have no clave_formacion and therefore block no course.
    if (own.some((request) => request.clave_formacion === clave_formacion)) {
      return {
        success: false,
        message: text(
          'Ya has solicitado este curso',
          'You have already requested this course',
          'Ja has sol·licitat aquest curs',
        ),
      };
    }
    // Copies the course first, which brings along the clave_formacion that the duplicate check
    // needs. The fields of the edition come later and win, even when empty: choosing E2 of F101
    // replaces the programme of the course with null. The code follows from the number of own
    // requests: two give S302, none gives S300.
    const request: TrainingItem = {
      ...course,
      clave_solicitud: `S${300 + own.length}`,
      estado_solicitud: text('Pendiente', 'Pending', 'Pendent'),
      nombre_edicion: chosen.nombre,
      fecha_inicio: chosen.fecha_inicio,
      fecha_fin: chosen.fecha_fin,
      programa_parametros: chosen.programa_parametros,
      prioridad,
    };
    // Puts the newest request first, in a new array that replaces the old one.
    requests.set(person.username, [request, ...own]);
    return {
      success: true,
      message: text(
        'Tu solicitud se ha enviado a tu responsable',
        'Your request was sent to your manager',
        "La teva sol·licitud s'ha enviat al teu responsable",
      ),
    };
  });
};
