/*
 * Serves the university's news and a magazine feed from fixed texts. When the area is set up, each
 * entry of PIECES becomes a short record for the lists and a longer detail for the article page,
 * both made from the same position in the array. That position also gives the id and the date, so
 * the order of PIECES is the order of the news. Category ids come from the order of the keys in
 * CATEGORIES. The handlers then only filter, slice and pick from what was built, except the feed,
 * which is put together on each request.
 */
import type { CmsNewsDetail, CmsNewsRecord, RssReply } from '../../App/features/news/NewsApi';
import type { CmsCategory } from '../../App/features/shared/CmsCategory';
import type { Area } from '../area';
import { day, type PictureKind, page, picture, text } from '../content';

/**
 * The 43 pieces fill pages 0 to 3 with ten each and leave three for page 4 when no filter applies.
 */
const PAGE_SIZE = 10;

/**
 * The order is a rule, not just a label: article reads the languages by index 0, 1 and 2, and the
 * tuples are spread into text in the same order.
 */
type Texts = [es: string, en: string, ca: string];

/** Each category with the paragraph that its articles begin with. */
const CATEGORIES: Record<string, [name: Texts, lead: Texts]> = {
  campus: [
    ['Campus', 'Campus', 'Campus'],
    [
      'La universidad sigue mejorando los espacios en los que estudiamos, trabajamos y nos encontramos cada día.',
      'The university keeps improving the spaces where we study, work and meet every day.',
      'La universitat continua millorant els espais on estudiem, treballem i ens trobem cada dia.',
    ],
  ],
  research: [
    ['Investigación', 'Research', 'Recerca'],
    [
      'El trabajo reúne a investigadores de tres facultades y se publicará en abierto para que cualquiera pueda usarlo.',
      'The work brings together researchers of three faculties and will be open for anyone to use.',
      'El treball reuneix investigadors de tres facultats i es publicarà en obert perquè tothom el pugui fer servir.',
    ],
  ],
  culture: [
    ['Cultura', 'Culture', 'Cultura'],
    [
      'El aula de cultura abre sus puertas a toda la comunidad universitaria y a los vecinos de la ciudad.',
      'The culture room opens its doors to the whole university community and to the neighbours of the town.',
      "L'aula de cultura obre les portes a tota la comunitat universitària i als veïns de la ciutat.",
    ],
  ],
  sports: [
    ['Deportes', 'Sports', 'Esports'],
    [
      'El servicio de deportes agradece el ánimo de quienes llenaron las gradas durante toda la temporada.',
      'The sports service thanks everyone who filled the stands during the whole season.',
      "El servei d'esports agraeix l'ànim de tothom que va omplir les grades durant tota la temporada.",
    ],
  ],
  grants: [
    ['Becas y ayudas', 'Grants', 'Beques i ajuts'],
    [
      'Las solicitudes se presentan en la sede electrónica y se resuelven por orden de puntuación.',
      'Applications are made at the electronic office and decided in order of points.',
      'Les sol·licituds es presenten a la seu electrònica i es resolen per ordre de puntuació.',
    ],
  ],
  world: [
    ['Internacional', 'International', 'Internacional'],
    [
      'Montealba colabora ya con más de cien universidades, y cada curso recibe a estudiantes de todo el mundo.',
      'Montealba already works with more than a hundred universities and welcomes students from all over the world.',
      "Montealba ja col·labora amb més de cent universitats i cada curs rep estudiants d'arreu del món.",
    ],
  ],
  green: [
    ['Sostenibilidad', 'Sustainability', 'Sostenibilitat'],
    [
      'La medida forma parte del plan para que los tres campus sean neutros en carbono dentro de diez años.',
      'The measure is part of the plan to make the three campuses carbon neutral within ten years.',
      "La mesura forma part del pla perquè els tres campus siguin neutres en carboni d'aquí a deu anys.",
    ],
  ],
};

/** Newest first; a piece of one campus names it. */
const PIECES: [categories: string, kind: PictureKind | '', ...title: Texts, campus?: string][] = [
  [
    'campus',
    'place',
    'La biblioteca de Cerro Alto abrirá de noche durante los exámenes',
    'The Cerro Alto library will open at night during the exams',
    'La biblioteca de Cerro Alto obrirà de nit durant els exàmens',
  ],
  [
    'research green',
    'scene',
    'Un sensor hecho en Montealba detecta la sed de los árboles urbanos',
    'A sensor made in Montealba detects when city trees are thirsty',
    'Un sensor fet a Montealba detecta la set dels arbres urbans',
  ],
  [
    'grants',
    'desk',
    'Abierto el plazo de las becas de colaboración con departamentos',
    'Collaboration grants with departments are now open',
    'Obert el termini de les beques de col·laboració amb departaments',
  ],
  [
    'culture',
    'people',
    'Vuelve el ciclo de cine al aire libre en el patio de Ribera',
    'Open-air cinema returns to the Ribera courtyard',
    "Torna el cicle de cinema a l'aire lliure al pati de Ribera",
  ],
  [
    'sports',
    'sea',
    'El equipo de remo gana la regata universitaria del estuario',
    'The rowing team wins the university regatta on the estuary',
    "L'equip de rem guanya la regata universitària de l'estuari",
  ],
  [
    'world',
    'sea',
    'Cincuenta plazas nuevas para estudiar un semestre en el extranjero',
    'Fifty new places to study a semester abroad',
    "Cinquanta places noves per estudiar un semestre a l'estranger",
  ],
  [
    'green campus',
    'place',
    'Los tejados del campus Puerto ya producen su propia electricidad',
    'The roofs of Campus Puerto now make their own electricity',
    'Les teulades del campus Port ja produeixen la seva electricitat',
  ],
  [
    'campus',
    'dish',
    'El comedor estrena un menú de temporada con productos de la comarca',
    'The canteen starts a seasonal menu with local produce',
    'El menjador estrena un menú de temporada amb productes de la comarca',
  ],
  [
    'research',
    'desk',
    'Inés Arlanza recibe el premio a la mejor tesis en lingüística',
    'Inés Arlanza receives the award for the best thesis in linguistics',
    'Inés Arlanza rep el premi a la millor tesi en lingüística',
  ],
  [
    'culture world',
    'people',
    'El coro universitario cantará en ocho lenguas en su concierto de invierno',
    'The university choir will sing in eight languages at its winter concert',
    "El cor universitari cantarà en vuit llengües al concert d'hivern",
  ],
  [
    'grants',
    '',
    'Ayudas de transporte para quienes viven a más de treinta kilómetros',
    'Travel aid for those who live more than thirty kilometres away',
    'Ajuts de transport per a qui viu a més de trenta quilòmetres',
  ],
  [
    'campus',
    'place',
    'El nuevo edificio de laboratorios abre con visitas guiadas',
    'The new laboratory building opens with guided tours',
    'El nou edifici de laboratoris obre amb visites guiades',
    '1',
  ],
  [
    'sports campus',
    'people',
    'Ya se puede reservar la pista de escalada desde la aplicación',
    'The climbing wall can now be booked from the app',
    "La paret d'escalada ja es pot reservar des de l'aplicació",
  ],
  [
    'research',
    'sea',
    'Cartografían por primera vez las praderas marinas de la bahía',
    'The seagrass meadows of the bay are mapped for the first time',
    'Cartografien per primer cop les praderies marines de la badia',
  ],
  [
    'green',
    'people',
    'Trescientos voluntarios plantan un bosque junto al campus Ribera',
    'Three hundred volunteers plant a forest next to Campus Ribera',
    'Tres-cents voluntaris planten un bosc al costat del campus Ribera',
    '2',
  ],
  [
    'culture',
    'desk',
    'Una exposición recupera las máquinas de calcular de los años sesenta',
    'An exhibition brings back the calculating machines of the sixties',
    'Una exposició recupera les màquines de calcular dels anys seixanta',
  ],
  [
    'world',
    'people',
    'Estudiantes de veinte países se presentan en la semana internacional',
    'Students from twenty countries introduce themselves in international week',
    'Estudiants de vint països es presenten a la setmana internacional',
  ],
  [
    'grants research',
    'desk',
    'Doce contratos para empezar el doctorado en enero',
    'Twelve contracts to begin a doctorate in January',
    'Dotze contractes per començar el doctorat al gener',
  ],
  [
    'campus',
    'place',
    'Las aulas de idiomas se trasladan al edificio Faro',
    'The language classrooms move to the Faro building',
    "Les aules d'idiomes es traslladen a l'edifici Far",
    '3',
  ],
  [
    'sports',
    'people',
    'Abierta la inscripción de la carrera popular de los tres campus',
    'Registration opens for the fun run of the three campuses',
    'Oberta la inscripció de la cursa popular dels tres campus',
  ],
  [
    'green',
    'dish',
    'El comedor reduce a la mitad la comida que se desperdicia',
    'The canteen halves the food that is thrown away',
    'El menjador redueix a la meitat el menjar que es llença',
  ],
  [
    'research',
    'desk',
    'Un archivo sonoro guarda los oficios que desaparecen',
    'A sound archive keeps the trades that are disappearing',
    'Un arxiu sonor guarda els oficis que desapareixen',
  ],
  [
    'culture',
    'desk',
    'La poeta Berta Solano abre el curso del taller de escritura',
    'The poet Berta Solano opens the writing workshop',
    "La poeta Berta Solano obre el curs del taller d'escriptura",
  ],
  [
    'world',
    'sea',
    'Montealba acogerá el encuentro europeo de universidades costeras',
    'Montealba will host the European meeting of coastal universities',
    'Montealba acollirà la trobada europea d’universitats costaneres',
  ],
  [
    'campus',
    'desk',
    'Más enchufes y mejor luz en las salas de estudio',
    'More sockets and better light in the study rooms',
    "Més endolls i millor llum a les sales d'estudi",
  ],
  [
    'grants',
    'dish',
    'Becas de comedor: cómo pedirlas en cinco minutos',
    'Canteen grants: how to apply in five minutes',
    'Beques de menjador: com demanar-les en cinc minuts',
  ],
  [
    'sports',
    'people',
    'El balonmano femenino asciende a la primera división universitaria',
    "The women's handball team moves up to the first university division",
    "L'handbol femení puja a la primera divisió universitària",
  ],
  [
    'research green',
    'sea',
    'Ladrillos de posidonia: una casa que se construye con lo que trae el mar',
    'Seagrass bricks: a house built with what the sea brings',
    'Maons de posidònia: una casa feta amb el que porta el mar',
  ],
  [
    'culture',
    'people',
    'Tres días de teatro universitario con entrada libre',
    'Three days of university theatre with free entry',
    'Tres dies de teatre universitari amb entrada lliure',
  ],
  [
    'campus',
    'place',
    'El bus del campus pasará cada diez minutos por la mañana',
    'The campus bus will run every ten minutes in the morning',
    'El bus del campus passarà cada deu minuts al matí',
  ],
  [
    'world',
    'people',
    'Parejas de conversación: practica un idioma tomando un café',
    'Conversation partners: practise a language over a coffee',
    'Parelles de conversa: practica un idioma fent un cafè',
  ],
  [
    'research',
    'people',
    'Una pulsera avisa de las migrañas antes de que empiecen',
    'A wristband warns of migraines before they begin',
    'Una polsera avisa de les migranyes abans que comencin',
  ],
  [
    'green',
    'place',
    'Los bidones de agua sustituyen a las botellas en todos los edificios',
    'Water fountains replace bottles in every building',
    "Les fonts d'aigua substitueixen les ampolles a tots els edificis",
  ],
  [
    'grants world',
    'people',
    'Resueltas las becas de cooperación para este verano',
    'The cooperation grants for this summer are decided',
    'Resoltes les beques de cooperació per a aquest estiu',
  ],
  [
    'culture campus',
    'place',
    'La torre del reloj vuelve a dar la hora después de cuarenta años',
    'The clock tower strikes the hour again after forty years',
    'La torre del rellotge torna a tocar les hores després de quaranta anys',
  ],
  [
    'sports',
    'people',
    'Yoga, natación y baile: los cursos que se llenan antes',
    'Yoga, swimming and dance: the courses that fill up first',
    "Ioga, natació i ball: els cursos que s'omplen abans",
  ],
  [
    'research',
    'scene',
    'Estudiantes de física siguen un meteorito con cámaras caseras',
    'Physics students follow a meteor with home-made cameras',
    'Estudiants de física segueixen un meteorit amb càmeres casolanes',
  ],
  [
    'campus',
    'people',
    'Nuevo punto de orientación para quienes empiezan este año',
    'A new guidance desk for those who begin this year',
    "Nou punt d'orientació per a qui comença aquest any",
  ],
  [
    'green',
    'scene',
    'El huerto universitario reparte su primera cosecha',
    'The university garden shares out its first harvest',
    "L'hort universitari reparteix la primera collita",
  ],
  [
    'culture',
    'desk',
    'Un club de lectura para leer en el tranvía',
    'A reading club for the tram',
    'Un club de lectura per llegir al tramvia',
  ],
  [
    'grants',
    'place',
    'Plazas de alojamiento a precio reducido en la residencia Ribera',
    'Rooms at a reduced price in the Ribera residence',
    "Places d'allotjament a preu reduït a la residència Ribera",
    '2',
  ],
  [
    'world',
    'sea',
    'Un convenio permite obtener el título en dos países a la vez',
    'An agreement lets you earn your degree in two countries at once',
    'Un conveni permet obtenir el títol en dos països alhora',
  ],
  [
    'campus',
    'people',
    'Así fue la semana de bienvenida en los tres campus',
    'This was welcome week on the three campuses',
    'Així va ser la setmana de benvinguda als tres campus',
  ],
];

/**
 * Newest first, like PIECES, because the position sets the date. The kind may not be empty here,
 * since the feed makes a picture for each item without checking.
 */
const FEED: [kind: PictureKind, ...title: Texts][] = [
  [
    'scene',
    'Un día con el equipo que cuida el jardín botánico',
    'A day with the team that cares for the botanical garden',
    "Un dia amb l'equip que cuida el jardí botànic",
  ],
  [
    'people',
    'Cinco preguntas a la nueva rectora',
    'Five questions to the new rector',
    'Cinc preguntes a la nova rectora',
  ],
  [
    'sea',
    'El faro que guarda los libros más antiguos',
    'The lighthouse that keeps the oldest books',
    'El far que guarda els llibres més antics',
  ],
  [
    'dish',
    'Las recetas del comedor, para hacer en casa',
    'Recipes of the canteen to make at home',
    'Les receptes del menjador, per fer a casa',
  ],
  [
    'scene',
    'Qué ver esta noche en el cielo de Montealba',
    'What to see tonight in the sky over Montealba',
    'Què veure aquesta nit al cel de Montealba',
  ],
];

/**
 * Holds the keys in the order they are written, which fixes the ids: campus is 1, research 2,
 * culture 3, sports 4, grants 5, world 6 and green 7. Adding a category at the end keeps these
 * numbers, while inserting one earlier shifts all that follow.
 */
const KEYS = Object.keys(CATEGORIES);
/**
 * Ids start at 1, so the index is raised by one. A name that is not a key has index -1 and becomes
 * 0, which belongs to no category; a misspelt category in PIECES would therefore not fail, but the
 * piece would be missing from that category.
 */
const tidOf = (category: string) => String(KEYS.indexOf(category) + 1);

/**
 * Builds the HTML body in three languages. Only the first paragraph changes from one category to
 * another; the list and the closing link are the same for each article. The leads go into the
 * markup as they are, so a lead has to be valid HTML text.
 */
const article = (lead: Texts) =>
  text(
    `<p>${lead[0]}</p><h2>Qué cambia</h2><ul><li>Empieza este mismo mes.</li><li>Es gratis para toda la comunidad universitaria.</li></ul><p>Hay más información en la <a href="${page('Montealba')}">web de la universidad</a>.</p>`,
    `<p>${lead[1]}</p><h2>What changes</h2><ul><li>It begins this very month.</li><li>It is free for the whole university community.</li></ul><p>There is more information on the <a href="${page('Montealba')}">university's website</a>.</p>`,
    `<p>${lead[2]}</p><h2>Què canvia</h2><ul><li>Comença aquest mateix mes.</li><li>És gratuït per a tota la comunitat universitària.</li></ul><p>Hi ha més informació al <a href="${page('Montealba')}">web de la universitat</a>.</p>`,
  );

/**
 * Everything above the first handler runs once per set-up, so the dates of the pieces stay fixed
 * afterwards. The handlers read these arrays without changing them, and filter and map return new
 * ones, so one request cannot affect the next.
 */
export const news: Area = ({ get }) => {
  // The position plus one has to agree with tidOf. It does because Object.values and Object.keys
  // walk CATEGORIES in the same order; sorting this list before numbering it would give pieces the
  // wrong category names. Only the name is taken from each pair, as the lead is needed just for
  // the article bodies.
  const categories: CmsCategory[] = Object.values(CATEGORIES).map(([name], position) => ({
    tid: String(position + 1),
    name: text(...name),
  }));

  // The campus is the optional last element of the tuple, so it is undefined for a piece that
  // concerns all campuses. Four pieces name one: the twelfth has 1, the fifteenth and the
  // forty-first have 2, and the nineteenth has 3.
  const records = PIECES.map(([categoryNames, kind, es, en, ca, campus], position) => {
    // The names are separated by one space, so 'research green' gives two keys. Their order
    // matters for the first one only, which chooses the opening paragraph of the article.
    const keys = categoryNames.split(' ');
    // For 'research green' this gives 2 and 7, as strings, so that they can be compared with the
    // ids taken from the path.
    const tids = keys.map(tidOf);
    // The ids run from 2001 to 2043. Each step back in time is 1.6 days rounded down in total, so
    // positions 0 to 4 lie 0, 1, 3, 4 and 6 days back. As the step is longer than a day, no two
    // pieces share a date and the order holds whatever the hour. The hour goes round from 09 to
    // 17: position 8 gets 17:30 and position 9 gets 09:30 again, padded to two digits. An empty
    // kind passes through as an empty image.
    const record: CmsNewsRecord = {
      nid: String(2001 + position),
      title: text(es, en, ca),
      image: kind && picture(kind, en),
      created: day(-Math.floor(position * 1.6), `${String(9 + (position % 9)).padStart(2, '0')}:30`).format(
        'YYYY-MM-DD HH:mm',
      ),
      categories: tids,
    };
    // Starts as a copy of the record and then replaces categories, which holds ids in the record
    // but joined names here, so the spread must come first. The names follow the order of the
    // category list, not that of the piece: 'green campus' shows Campus before Sustainability, yet
    // its lead is the one for green. The empty texts are used when the first key is unknown.
    // Pieces at odd positions have no photography, and those at even positions get three pictures
    // in one string separated by commas, so both cases occur.
    const detail: CmsNewsDetail = {
      ...record,
      categories: categories
        .filter(({ tid }) => tids.includes(String(tid)))
        .map(({ name }) => name)
        .join(', '),
      body: article(CATEGORIES[keys[0] ?? '']?.[1] ?? ['', '', '']),
      photography:
        position % 2
          ? ''
          : (['place', 'people', 'desk'] as const).map((more) => picture(more, `${en} ${more}`)).join(', '),
    };
    // campus and tids travel beside the record so that the list handler can filter on them. The
    // campus is not part of either reply.
    return { record, detail, campus, tids };
  });

  // Gives the whole list at once, without paging; the tid values are the ones that the category
  // path below accepts.
  get('/cms/newscategory', () => categories);

  // The pattern in braces also matches an empty string, so the path without ids is served here too
  // and means all categories.
  get('/cms/news/category/:ids{.*}', ({ params, query }) => {
    // Several ids are joined with a plus sign: '2+7' becomes 2 and 7. Splitting an empty string
    // gives one empty item, which the filter removes; otherwise the list would not count as empty
    // and no piece would match it.
    const ids = params.ids?.split('+').filter(Boolean) ?? [];
    // Pages count from 0, so page 2 starts at index 20. An empty page counts as 0, while one that
    // is not a number makes both ends of the slice NaN, and the reply is an empty list.
    const start = Number(query.page) * PAGE_SIZE;
    // Both filters run before the slice, otherwise pages would come out short. A piece without a
    // campus passes for everyone, and without a campus_id so does each piece. With campus_id 2 the
    // pieces of campuses 1 and 3 drop out, which leaves 41 and a single one on page 4. A piece
    // needs just one of the ids asked for, so 2 and 7 together give the pieces in research or
    // sustainability. A page past the end is empty.
    return records
      .filter(({ campus }) => !campus || !query.campus_id || campus === query.campus_id)
      .filter(({ tids }) => ids.length === 0 || tids.some((tid) => ids.includes(tid)))
      .map(({ record }) => record)
      .slice(start, start + PAGE_SIZE);
  });

  // Answers with an array even for one article: it holds one detail, or nothing when the id is
  // unknown, and that case is not an error. The ids are compared as strings.
  get('/cms/news/:id', ({ params }) =>
    records.filter(({ record }) => record.nid === params.id).map(({ detail }) => detail),
  );

  get(
    '/ac1/utilities/recentfeed',
    (): RssReply => ({
      rss: {
        channel: {
          link: page('Montealba al día'),
          item: FEED.map(([kind, es, en, ca], position) => ({
            title: text(es, en, ca),
            link: page(text(es, en, ca)),
            pubDate: day(-position * 2, '08:00')
              .toDate()
              .toUTCString(),
            description: text(
              '<p>Un reportaje de la revista de la universidad, con las voces de quienes lo hacen posible.</p>',
              "<p>A feature of the university's magazine, with the voices of those who make it possible.</p>",
              '<p>Un reportatge de la revista de la universitat, amb les veus de qui ho fa possible.</p>',
            ),
            'media:content': { '@url': picture(kind, en) },
            'content:encoded': `<p><img src="${picture(kind, en)}" alt="${text(es, en, ca)}"></p>`,
          })),
        },
      },
    }),
  );
};
