/*
 * Keeps topic subscriptions and answers with a person's messages. These come from two sources:
 * pushes, which is handed in from outside and read on each request, and a fixed list whose entries
 * may be limited to a role. Both are brought to the same shape, with times in seconds.
 */
import type { ReceivedNotification } from '../../App/core/notifications/notificationsSlice';
import type { Area } from '../area';
import { text } from '../content';

/**
 * In seconds, the unit of datestamp.
 */
const MINUTE = 60;
const DAY = 24 * 60 * MINUTE;

type Message = Omit<ReceivedNotification, 'messageId'> & {
  /** Only people with this role receive it. */
  role?: string;
};

export const notifications: Area = ({ get, post }, { pushes }) => {
  // Topics by person id, kept as long as this area lives.
  const topics = new Map<string, Set<string>>();
  // Date.now counts milliseconds, hence the division. It runs at set-up, so the fixed messages
  // grow older as time passes.
  const ago = (seconds: number) => Math.floor(Date.now() / 1000) - seconds;
  const messages: Message[] = [
    {
      title: text('Nueva nota publicada', 'New grade published', 'Nova nota publicada'),
      body: text(
        'Ya puedes consultar la nota de Botánica urbana.',
        'You can now see your grade in Urban botany.',
        'Ja pots consultar la nota de Botànica urbana.',
      ),
      control: { path: 'MARKS' },
      datestamp: ago(25 * MINUTE),
      role: 'STUDENT',
    },
    {
      title: text('Nueva nómina', 'New payslip', 'Nova nòmina'),
      body: text(
        'Ya puedes descargar la nómina de este mes.',
        "You can now download this month's payslip.",
        "Ja pots baixar la nòmina d'aquest mes.",
      ),
      control: { path: 'REMUNERATIONS' },
      datestamp: ago(40 * MINUTE),
      role: 'EMPL_PAY',
    },
    {
      title: text('La biblioteca amplía su horario', 'The library opens longer', "La biblioteca amplia l'horari"),
      body: text(
        'Abierta hasta medianoche durante los exámenes.',
        'Open until midnight during the exams.',
        'Oberta fins a mitjanit durant els exàmens.',
      ),
      control: { path: 'LIBRARIES' },
      datestamp: ago(DAY + 90 * MINUTE),
    },
    {
      title: text('Bienvenida a Montealba', 'Welcome to Montealba', 'Benvinguda a Montealba'),
      body: text(
        'Elige tu campus para recibir sus avisos.',
        'Choose your campus to receive its notices.',
        "Tria el teu campus per rebre'n els avisos.",
      ),
      control: { path: 'CAMPUS_CONFIG' },
      datestamp: ago(9 * DAY),
    },
  ];

  post('/notif/topics/subscribetopic', () => ({ message: 'Device registered' }));
  post('/notif/topics/createtopic', ({ person, query }) => {
    // A set, so subscribing twice to one topic does not raise the count in the reply. A missing
    // topic name is stored as an empty one.
    const own = topics.get(person.id) ?? new Set();
    topics.set(person.id, own.add(query.topic_name ?? ''));
    return { message: `Subscribed to ${own.size} topics` };
  });
  get('/notif/messages/getmessages', ({ person }) => {
    const own = pushes.filter((push) => push.person === person.id);
    // sentAt is in milliseconds and is rounded down to whole seconds.
    const received = own.map(({ title, body, url, sentAt }) => ({
      ...{ title, body, control: { url } },
      datestamp: Math.floor(sentAt / 1000),
    }));
    // A message without a role goes to everyone.
    const sent = messages.filter(({ role }) => !role || person.roles.includes(role));
    // Pushes come first and nothing is sorted by time. The role is taken off because it only
    // serves to choose the receivers.
    return { Items: [...received, ...sent.map(({ role, ...message }) => message)] };
  });
};
