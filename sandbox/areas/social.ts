/*
 * Serves fixed social content: a paged list of accounts, the links of one account and a handful of
 * recent tweets. The account table is turned into records once, on load, with ids that follow from
 * each row's position. A request for links goes the other way, from an id to a position and back
 * to the row, so the records and the table must keep the same order. Tweets are built again for
 * each request, which keeps their dates relative to the current day.
 */
import type { SocialAccountRecord, SocialNetworkLink } from '../../App/features/shared/social/socialAccounts';
import type { TweetsReply } from '../../App/features/social/TwitterApi';
import type { Area } from '../area';
import { day, picture, text } from '../content';

/**
 * With twelve accounts, page 0 holds ten and page 1 the last two, so the list has a second page to
 * load.
 */
const PAGE_SIZE = 10;

/**
 * The order matters: the tuples are spread straight into text(), which takes Spanish, English and
 * Catalan by position.
 */
type Texts = [es: string, en: string, ca: string];

/** The university's own account comes first, and the menu shows its links. */
const ACCOUNTS: [handle: string, networks: string, name: Texts, description?: Texts][] = [
  [
    'montealba',
    'Facebook Twitter Instagram YouTube LinkedIn TikTok Web',
    ['Universidad de Montealba', 'University of Montealba', 'Universitat de Montealba'],
    [
      'Las noticias y la agenda de toda la universidad.',
      'News and events of the whole university.',
      "Les notícies i l'agenda de tota la universitat.",
    ],
  ],
  [
    'biblioteca',
    'Instagram Twitter Email',
    ['Biblioteca', 'Library', 'Biblioteca'],
    [
      'Novedades, horarios y una recomendación cada viernes.',
      'New books, opening hours and a recommendation every Friday.',
      'Novetats, horaris i una recomanació cada divendres.',
    ],
  ],
  ['deportes', 'Instagram TikTok Web', ['Servicio de Deportes', 'Sports service', "Servei d'Esports"]],
  ['cultura', 'Facebook Vimeo Flickr Email', ['Aula de Cultura', 'Culture room', 'Aula de Cultura']],
  [
    'internacional',
    'Instagram LinkedIn Email',
    ['Oficina Internacional', 'International office', 'Oficina Internacional'],
    [
      'Intercambios, idiomas y quien viene de fuera.',
      'Exchanges, languages and those who come from abroad.',
      'Intercanvis, idiomes i qui ve de fora.',
    ],
  ],
  ['ciencias', 'Twitter YouTube', ['Facultad de Ciencias', 'Faculty of Science', 'Facultat de Ciències']],
  ['letras', 'Twitter Instagram', ['Facultad de Letras', 'Faculty of Arts', 'Facultat de Lletres']],
  ['ingenieria', 'LinkedIn YouTube', ['Escuela de Ingeniería', 'School of Engineering', "Escola d'Enginyeria"]],
  ['empleo', 'LinkedIn Email Web', ['Prácticas y empleo', 'Internships and jobs', 'Pràctiques i ocupació']],
  ['radio', 'Twitter Podcast Web', ['Radio Montealba', 'Radio Montealba', 'Ràdio Montealba']],
  ['coro', 'Facebook YouTube', ['Coro universitario', 'University choir', 'Cor universitari']],
  ['huerto', 'Instagram Email', ['Huerto universitario', 'University garden', 'Hort universitari']],
];

/**
 * Ids run from 3001 to 3012 in table order, so a row put in the middle shifts the ids of those
 * after it. Only the first row gets main '1'. A row without a description keeps it undefined
 * instead of passing nothing to text().
 */
const accounts = ACCOUNTS.map(
  ([, , name, description], position): SocialAccountRecord => ({
    nid: String(3001 + position),
    name: text(...name),
    description: description && text(...description),
    main: position === 0 ? '1' : '0',
  }),
);

/**
 * Finds the row by the position of its record: '3002' is at index 1, which gives the handle
 * 'biblioteca' and three links, the first with nid '3002-Instagram' and icon 'instagram'. Email
 * becomes a mail address made from the handle, the other networks a web address. An unknown or
 * absent id gives index -1, no row, and so an empty list.
 */
const linksOf = (nid?: string): SocialNetworkLink[] => {
  const [handle, networks] = ACCOUNTS[accounts.findIndex((account) => account.nid === nid)] ?? [];
  return (networks?.split(' ') ?? []).map((name) => ({
    nid: `${nid}-${name}`,
    name,
    icon: name.toLowerCase(),
    link_social_network:
      name === 'Email' ? `${handle}@montealba.example` : `https://${name.toLowerCase()}.example/${handle}`,
  }));
};

/**
 * The zeros and the bracketed Z are printed as they stand: formatting converts nothing to UTC, and
 * the hour shown is the one that day() returns.
 */
const postedOn = (fromToday: number, time: string) => day(fromToday, time).format('YYYY-MM-DDTHH:mm:ss.000[Z]');

/**
 * The entries refer to each other by id, as in the Twitter API: media_keys must exist in
 * includes.media and referenced tweets in includes.tweets. Tweet 902 has only 'RT' as its own
 * text, and the words come from tweet 800. The video offers a preview image where the photos have
 * a url.
 */
const tweets = (): TweetsReply => ({
  data: [
    {
      id: '901',
      text: text(
        'Abrimos la inscripción a los talleres de este mes: cerámica, teatro y huerto urbano.',
        "Sign up for this month's workshops: pottery, theatre and city gardening.",
        "Obrim la inscripció als tallers d'aquest mes: ceràmica, teatre i hort urbà.",
      ),
      created_at: postedOn(-1, '10:00'),
      attachments: { media_keys: ['photo-1', 'photo-2'] },
    },
    {
      id: '902',
      text: 'RT',
      created_at: postedOn(-2, '18:00'),
      referenced_tweets: [{ id: '800' }],
    },
    {
      id: '903',
      text: text(
        'Así suena el coro de la universidad en su ensayo general.',
        'This is how the university choir sounds in its dress rehearsal.',
        'Així sona el cor de la universitat al seu assaig general.',
      ),
      created_at: postedOn(-4, '09:00'),
      attachments: { media_keys: ['video-1'] },
    },
    {
      id: '904',
      text: text(
        '¿Primera semana en Montealba? Pregúntanos lo que quieras: respondemos hasta las ocho de la tarde.',
        'First week at Montealba? Ask us anything: we answer until eight in the evening.',
        "Primera setmana a Montealba? Pregunta'ns el que vulguis: responem fins a les vuit del vespre.",
      ),
      created_at: postedOn(-6, '12:30'),
    },
  ],
  includes: {
    users: [{ name: 'Montealba', username: 'montealba_example' }],
    tweets: [
      {
        id: '800',
        text: text(
          'La biblioteca abre hasta medianoche durante los exámenes. ¡Ánimo!',
          'The library stays open until midnight during the exams. Good luck!',
          'La biblioteca obre fins a mitjanit durant els exàmens. Ànims!',
        ),
      },
    ],
    media: [
      { media_key: 'photo-1', type: 'photo', url: picture('scene', 'workshops') },
      { media_key: 'photo-2', type: 'photo', url: picture('people', 'workshops') },
      { media_key: 'video-1', type: 'video', preview_image_url: picture('people', 'choir') },
    ],
  },
});

export const social: Area = ({ get }) => {
  // Any non-empty menu value gives just the main account and ignores the page.
  get('/cms/socialnetworks', ({ query }) => {
    // Pages count from 0. Without menu the page must be given, since a missing one becomes NaN and
    // slice then returns an empty list.
    const start = Number(query.page) * PAGE_SIZE;
    return query.menu ? accounts.slice(0, 1) : accounts.slice(start, start + PAGE_SIZE);
  });

  get('/cms/socialnetworks/links/:nid', ({ params }) => linksOf(params.nid));

  // Passed as a function and not as a result, so that postedOn runs on every request.
  get('/ac1/utilities/recenttweets', tweets);
};
