/*
 * Serves the topics somebody can write about and checks the messages sent. Visitors get one topic
 * of their own and everybody else the general ones; topicsFor makes that choice for both requests,
 * so that a message is accepted only on a topic its sender may use. Messages are checked for
 * filled fields, topic and day, and then answered without being kept.
 */
import type { MailboxReleaseForm, MailboxTopicRecord } from '../../App/features/mailbox/CommunicationMailboxApi';
import { type Area, refuse } from '../area';
import { day, text } from '../content';
import { VISITORS } from '../people';
import { records } from './menu';

/**
 * The tid counts from 1 and the weight from 0: of two names, the second gets tid '2' and weight 1.
 * Both follow from the position, so reordering the names renumbers them.
 */
const categories = (...names: string[]) =>
  records(...names.map((name, position) => ({ tid: String(position + 1), name, weight: position })));

const FOR_VISITORS: MailboxTopicRecord = {
  id: '80',
  name: text('Atención al público', 'Public enquiries', 'Atenció al públic'),
  description: text('Escríbenos antes de venir', 'Write to us before you come', 'Escriu-nos abans de venir'),
  icon: 'communication',
  colour: '#8a4fbf',
  mailbox_categories: categories(text('Visitas', 'Visits', 'Visites'), text('Admisión', 'Admission', 'Admissió')),
  confirmation_message: text(
    'Hemos recibido tu mensaje. Respondemos en dos días.',
    'We have your message. You will hear from us within two days.',
    'Hem rebut el teu missatge. Responem en dos dies.',
  ),
};

/**
 * The topics differ in what they lack, and a reader of them has to cope with it: 83 has no
 * description and no confirmation, 84 holds categories that break off in the middle of the JSON,
 * and 85 has null for them and no colour. The ids must be unique and differ from that of the
 * visitors' topic, since a message names its topic by id alone.
 */
const TOPICS: MailboxTopicRecord[] = [
  {
    id: '81',
    name: text('Edificios y jardines', 'Buildings and gardens', 'Edificis i jardins'),
    description: text(
      'Algo está roto, falta o podría estar mejor, dentro o fuera de las aulas',
      'Something is broken, missing or could be better, inside or outside the lecture rooms',
      'Alguna cosa està trencada, falta o podria estar millor, dins o fora de les aules',
    ),
    icon: 'buildingInstitution',
    colour: '#1f8a5b',
    mailbox_categories: categories(
      text('Luz y calefacción', 'Light and heating', 'Llum i calefacció'),
      text('Limpieza', 'Cleaning', 'Neteja'),
      text('Mobiliario', 'Furniture', 'Mobiliari'),
      text('Jardines', 'Gardens', 'Jardins'),
    ),
    confirmation_message: text(
      'Gracias. El equipo de mantenimiento ya tiene tu aviso.',
      'Thank you. The maintenance team has your message.',
      "Gràcies. L'equip de manteniment ja té el teu avís.",
    ),
  },
  {
    id: '82',
    name: text('Estudios', 'Studies', 'Estudis'),
    description: text('Clases, exámenes y trámites', 'Classes, exams and paperwork', 'Classes, exàmens i tràmits'),
    icon: 'book',
    colour: '#c2571a',
    // The last one has lost its name.
    mailbox_categories: categories(
      text('Clases', 'Classes', 'Classes'),
      text('Exámenes', 'Exams', 'Exàmens'),
      text('Trámites', 'Paperwork', 'Tràmits'),
      '',
    ),
    confirmation_message: text('Tu mensaje ha llegado.', 'Your message has arrived.', 'El teu missatge ha arribat.'),
  },
  {
    id: '83',
    name: text('Ideas', 'Ideas', 'Idees'),
    icon: 'star',
    colour: '#d9a400',
    mailbox_categories: '',
  },
  {
    id: '84',
    name: text('Accesibilidad', 'Accessibility', 'Accessibilitat'),
    description: text('Barreras en el campus', 'Barriers on the campus', 'Barreres al campus'),
    icon: 'accessibility',
    colour: '#1f6f8b',
    mailbox_categories: '{"tid": "1", "name": ',
    confirmation_message: text('Lo miramos enseguida.', 'We will look into it at once.', 'Ho mirem de seguida.'),
  },
  {
    id: '85',
    name: text('Objetos perdidos', 'Lost property', 'Objectes perduts'),
    description: text('Paraguas, llaves y bicicletas', 'Umbrellas, keys and bicycles', 'Paraigües, claus i bicicletes'),
    icon: 'umbrella_of_the_old_app',
    mailbox_categories: null,
    confirmation_message: text(
      'Te avisaremos si aparece.',
      'We will tell you if it turns up.',
      "T'avisarem si apareix.",
    ),
  },
];

export const mailbox: Area = ({ get, post }) => {
  // One visitor role is enough to get only the visitors' topic, even next to other roles. No roles
  // at all gives the general topics.
  const topicsFor = (roles: readonly string[]) =>
    roles.some((role) => Object.values(VISITORS).includes(role)) ? [FOR_VISITORS] : TOPICS;

  // The roles arrive as one string, separated by a comma and a space: 'a, b' becomes two roles.
  // Without the parameter the list is empty, which leads to the general topics.
  get('/cms1/mailboxsubject', ({ query }) => topicsFor(query.roles_text?.split(', ') ?? []));
  post<MailboxReleaseForm & { fecha: string }>('/cms1/mailboxcreatereleases', ({ person, body }) => {
    // An empty string fails just like a missing field, so each of the four has to hold something.
    const isComplete = [body.nombre, body.email, body.telefono, body.comentario].every(Boolean);
    // Here the roles are those of the person, not the ones in a query, so a visitor who sends
    // topic '81' is refused although that topic exists.
    const isKnown = topicsFor(person.roles).some(({ id }) => id === body.tema);
    // The day of whoever writes, which may be another one than here.
    const hasDay = Math.abs(day(0).diff(body.fecha, 'day')) <= 1;
    // All three checks must hold. The status is a string inside the body.
    if (isComplete && isKnown && hasDay) return { status: '200' };
    // The same message answers each failed check, so it doesn't tell whether a field, the topic or
    // the day was the cause.
    return refuse(400, {
      message: text('Faltan datos en el mensaje', 'The message lacks some data', 'Falten dades al missatge'),
    });
  });
};
