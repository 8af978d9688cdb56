/*
 * Serves three fixed notices, each with a period of validity, from one list built when the area is
 * set up.
 */
import type { Notice } from '../../App/core/user/userSlice';
import type { Area } from '../area';
import { day, text } from '../content';

/**
 * Carries no time zone, so the reader has to know which one is meant.
 */
const format = 'YYYY-MM-DDTHH:mm:ss';

export const notices: Area = ({ get }) => {
  // The periods cover different cases: 101 and 102 are current, while 103 ended 15 days back.
  // before_login is a string, not a boolean, and 101 leaves it out.
  const published: Notice[] = [
    {
      nid: '101',
      title: text('Semana de bienvenida', 'Welcome week', 'Setmana de benvinguda'),
      description: text(
        'Visitas guiadas, talleres y música en los tres campus.',
        'Guided tours, workshops and music on the three campuses.',
        'Visites guiades, tallers i música als tres campus.',
      ),
      text: text('Entendido', 'Got it', 'Entesos'),
      start_date: day(-2).format(format),
      end_date: day(5).format(format),
    },
    {
      nid: '102',
      title: text('Elige tus favoritos', 'Choose your favourites', 'Tria els teus preferits'),
      description: text(
        'Ten siempre a mano los servicios que más usas.',
        'Keep the services that you use most at hand.',
        'Tingues sempre a mà els serveis que més fas servir.',
      ),
      text: text('Elegir', 'Choose', 'Tria'),
      text_clave: 'FAV_CONFIG',
      before_login: 'false',
      start_date: day(-1).format(format),
      end_date: day(14).format(format),
    },
    {
      nid: '103',
      title: text('Mantenimiento terminado', 'Maintenance finished', 'Manteniment acabat'),
      text: text('Entendido', 'Got it', 'Entesos'),
      before_login: 'false',
      start_date: day(-20).format(format),
      end_date: day(-15).format(format),
    },
  ];

  // Returns the whole list, ended notices included, so choosing by date or before_login is up to
  // the caller.
  get('/cms/noticeenteringapp', () => published, 'anyone');
};
