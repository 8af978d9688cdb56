/*
 * Serves the sandbox map: markers for places, events, notices and Wi-Fi zones, and the details of
 * places and notices. The constant lists are built when the module loads, and notices take their
 * position from `PLACES`, to which they are tied by `nid`. Setting up the area adds the events and
 * a window of dates, then registers the routes. The map route joins the lists for one campus and
 * narrows them by kind and search text; the detail routes look up a single list by place or by
 * `nid`.
 */
import type { MapMarker, MarkerDetail, PublicServiceCategory } from '../../App/features/map/MapApi';
import type { Area } from '../area';
import { day, inLanguage, text } from '../content';
import { makeEvents } from './events';
import { besides, isAt, PLACES, type Spot, toPoint } from './places';

interface Notice extends MarkerDetail {
  nid: string;
  entity: string;
  /** The place that it is about. */
  relation_id: string;
}

type Row = [nid: string, about: string, es: string, en: string, ca: string, more?: Omit<MarkerDetail, keyof Notice>];

const placeOf = (nid: string) => PLACES.find((place) => place.nid === nid);

/**
 * The position is counted over the whole list, not per place. The first offset runs 38, 8, -22 and
 * then starts again, so the three notices of place 601 in the first list, at positions 1 to 3, get
 * 8, -22 and 38 and stay apart. `more` is spread last and wins over a field of the same name.
 */
const notices = (entity: string, title: string, rows: Row[]): Notice[] =>
  rows.map(([nid, about, es, en, ca, more], position) => {
    // Without a match the notice is still made, but it gets no position from a place.
    const place = placeOf(about);
    return {
      nid,
      entity,
      title,
      description: text(es, en, ca),
      // At one of the entrances.
      ...(place && besides(place, 38 - (position % 3) * 30, 26)),
      entity_relation: place?.entity,
      relation_id: about,
      ...more,
    };
  });

const ACCESSIBILITY = notices('accessibility', text('Accesibilidad', 'Accessibility', 'Accessibilitat'), [
  [
    '1001',
    '511',
    'La puerta norte tiene una rampa. El ascensor llega a todas las plantas menos a la terraza.',
    'The north door has a ramp. The lift goes to all floors but the terrace.',
    'La porta nord té una rampa. L’ascensor arriba a totes les plantes menys a la terrassa.',
  ],
  [
    '1002',
    '601',
    'El ascensor del ala este está en obras hasta final de mes.',
    'The lift of the east wing is being repaired until the end of the month.',
    'L’ascensor de l’ala est està en obres fins a final de mes.',
  ],
  [
    '1003',
    '601',
    'Hay plazas para sillas de ruedas en las aulas de la planta baja.',
    'The classrooms on the ground floor have places for wheelchairs.',
    'Hi ha places per a cadires de rodes a les aules de la planta baixa.',
  ],
  [
    '1004',
    '601',
    'El aula magna tiene bucle magnético.',
    'The main lecture room has a hearing loop.',
    'L’aula magna té bucle magnètic.',
  ],
]);

const TRANSPORT = notices('transportnotice', text('Aviso de transporte', 'Transport notice', 'Avís de transport'), [
  [
    '1101',
    '911',
    'Esta semana la parada se mueve cincuenta metros hacia la biblioteca.',
    'This week the stop moves fifty metres towards the library.',
    'Aquesta setmana la parada es mou cinquanta metres cap a la biblioteca.',
    { transport_id: '911' },
  ],
  [
    '1102',
    '911',
    'El último autobús sale a las 23:15 en época de exámenes.',
    'The last bus leaves at 23:15 during the exams.',
    'L’últim autobús surt a les 23:15 en època d’exàmens.',
    { transport_id: '911' },
  ],
  [
    '1103',
    '921',
    'El tranvía no para los domingos por la mañana.',
    'The tram does not stop on Sunday mornings.',
    'El tramvia no para els diumenges al matí.',
    { transport_id: '921' },
  ],
]);

const SUPPORT = notices('technologicalsupport', text('Punto de ayuda TIC', 'IT help point', 'Punt d’ajuda TIC'), [
  [
    '1201',
    '601',
    'Ayuda con la cuenta, la wifi y los ordenadores del aula.',
    'Help with your account, the Wi-Fi and the classroom computers.',
    'Ajuda amb el compte, la wifi i els ordinadors de l’aula.',
    {
      collective: text('estudiantes', 'students', 'estudiants'),
      room_type: text('aula de informática', 'computer room', 'aula d’informàtica'),
      phone: '000000000',
      schedule: text(
        'De lunes a viernes, de 9:00 a 14:00',
        'Monday to Friday, 9:00 to 14:00',
        'De dilluns a divendres, de 9:00 a 14:00',
      ),
    },
  ],
]);

/**
 * `campus_id` stays on the marker because a zone is tied to no place, and the map route filters it
 * by campus directly.
 */
const zone = (nid: string, campus_id: string, spot: Spot, radio?: string): MapMarker & { campus_id: string } => ({
  campus_id,
  nid,
  entity: 'wifi',
  title: `Wi-Fi ${nid}`,
  ...toPoint(spot),
  radio,
});

const WIFI = [
  zone('1301', '1', [470, 250], '120'),
  zone('1302', '1', [341, 290], '90'),
  zone('1303', '1', [541, 422], '60'),
  zone('1304', '2', [1130, 1040], '150'),
  zone('1305', '3', [1772, 1640], '110'),
  // Being installed.
  zone('1306', '1', [610, 530]),
];

const CATEGORIES: PublicServiceCategory[] = [
  { tid: 71, icon: 'health' },
  { tid: 72, icon: 'security' },
  { tid: 73, icon: 'firefighter' },
  { tid: 74, icon: 'mail' },
];

export const map: Area = ({ get }) => {
  const events = makeEvents();
  // Days 0 and 21 from now, fixed when the area is set up. Written year first, such dates sort as
  // text in order of time, which the event filter relies on.
  const [today = '', later = ''] = [0, 21].map((days) => day(days).format('YYYY-MM-DD'));

  get('/cms/map/:keys', ({ params, query, language }) => {
    const keys = (params.keys ?? '').split(',');
    // `search` is compared as it arrives, while titles are lowered and lose their accents, so it
    // has to come in small letters without accents. When absent it is empty and any title contains
    // it.
    const { campus_id, search = '' } = query;
    // A notice has no campus of its own: it stays when `relation_id` is the `nid` of a place that
    // passes the campus filter.
    const isNear = ({ relation_id }: Notice) => PLACES.filter(isAt(campus_id)).some(({ nid }) => nid === relation_id);
    // Events stay when they overlap the window: one that ends today is in, one that starts on day
    // 21 is out. A missing date becomes the text 'undefined', which sorts after digits, so an
    // event without an end passes and one without a start doesn't.
    const markers: MapMarker[] = [
      ...PLACES.filter(isAt(campus_id)),
      ...events
        .filter(
          ({ event, campus }) =>
            String(event.end_date) >= today &&
            String(event.start_date) < later &&
            (!campus_id || !campus || campus === campus_id),
        )
        .map(({ event }) => ({ ...event, entity: 'event' })),
      ...[...ACCESSIBILITY, ...TRANSPORT, ...SUPPORT].filter(isNear),
      ...WIFI.filter(isAt(campus_id)),
    ];
    // NFD splits an accent from its letter so that it can be dropped: 'Avís de transport' becomes
    // 'avis de transport'.
    return markers.filter(
      ({ entity, title }) =>
        keys.includes(entity ?? '') &&
        inLanguage(title ?? '', language)
          .toLowerCase()
          .normalize('NFD')
          .replace(/\p{M}/gu, '')
          .includes(search),
    );
  });

  // The set registers each kind once, however many places share it. The answer is a list, empty
  // when no place has both that kind and that number.
  for (const kind of new Set(PLACES.map(({ entity }) => entity))) {
    get(`/cms/${kind}/:nid{[0-9]+}`, ({ params }) =>
      PLACES.filter(({ entity, nid }) => entity === kind && nid === params.nid),
    );
  }

  for (const [kind, list, key] of [
    ['accessibility', ACCESSIBILITY, 'location_id'],
    ['transportnotice', TRANSPORT, 'transport_id'],
    ['technologicalsupport', SUPPORT, 'installation_id'],
  ] as const) {
    // `transport_id=911` gives notices 1101 and 1102; without the parameter nothing matches and
    // the list is empty.
    get(`/cms/${kind}`, ({ query }) => list.filter(({ relation_id }) => relation_id === query[key]));
    get(`/cms/${kind}/:nid{[0-9]+}`, ({ params }) => list.filter(({ nid }) => nid === params.nid));
  }

  get('/cms/publicservicecategory', () => CATEGORIES);
  get('/cms/wifi/info', () => [
    {
      body: text(
        '<p>La red <b>montealba</b> cubre los tres campus. Entra con tu cuenta de la universidad.</p><p>Para las visitas está la red <b>montealba-visitas</b>, que funciona durante un día.</p>',
        '<p>The network <b>montealba</b> covers the three campuses. Sign in with your university account.</p><p>Visitors have the network <b>montealba-visits</b>, which works for one day.</p>',
        '<p>La xarxa <b>montealba</b> cobreix els tres campus. Entra-hi amb el teu compte de la universitat.</p><p>Per a les visites hi ha la xarxa <b>montealba-visites</b>, que funciona durant un dia.</p>',
      ),
    },
  ]);
};
