/*
 * Answers the calls about wellbeing: contacts, multimedia files, voluntary associations with their
 * links, and two single pages. The contacts go through the directory's own search, while files and
 * associations share a search by title and page within this area. The data holds each text in
 * three languages, so the search needs the language of the call before it can compare. The single
 * pages are still sent as lists of one.
 */
import type { CmsPage } from '../../App/features/shared/pages/CmsPage';
import type { SocialAccountRecord, SocialNetworkLink } from '../../App/features/shared/social/socialAccounts';
import type { MultimediaFile } from '../../App/features/wellness/WellnessApi';
import type { Area } from '../area';
import { file, film, inLanguage, type Language, page, text } from '../content';
import { plain } from '../requests';
import { findContacts, toContacts } from './directory';

const PAGE_SIZE = 10;

/**
 * An entry has either a file or a link to a film, and the last one goes without a description, so
 * a reader of this list has to cope with each of them missing.
 */
const FILES: MultimediaFile[] = [
  {
    title: text('Dormir bien', 'Sleeping well', 'Dormir bé'),
    description: text('Guía de ocho páginas', 'A guide of eight pages', 'Guia de vuit pàgines'),
    file: file(text('Dormir bien', 'Sleeping well', 'Dormir bé')),
  },
  {
    title: text('Respirar antes de un examen', 'Breathing before an exam', "Respirar abans d'un examen"),
    description: text('Vídeo', 'Video', 'Vídeo'),
    link: film('Respirar'),
  },
  {
    title: text('Comer en época de exámenes', 'Eating during the exams', "Menjar en època d'exàmens"),
    file: file(text('Comer en época de exámenes', 'Eating during the exams', "Menjar en època d'exàmens")),
  },
];

/**
 * The nid ties an association to its entry in LINKS. The last one has no entry there and no
 * description either.
 */
const ASSOCIATIONS: SocialAccountRecord[] = [
  {
    nid: '5301',
    name: text('Manos a la huerta', 'Hands in the garden', "Mans a l'hort"),
    description: text(
      'Cultivamos para el comedor social.',
      'We grow food for the soup kitchen.',
      'Conreem per al menjador social.',
    ),
    main: '1',
  },
  {
    nid: '5302',
    name: text('Deberes acompañados', 'Homework together', 'Deures acompanyats'),
    description: text(
      'Dos tardes a la semana con niños del barrio.',
      'Two afternoons a week with children of the quarter.',
      'Dues tardes a la setmana amb infants del barri.',
    ),
    main: '0',
  },
  { nid: '5303', name: text('Playas limpias', 'Clean beaches', 'Platges netes'), main: '0' },
];

/**
 * The icon follows from the name: "Instagram" gives "instagram".
 */
const link = (nid: string, name: string, address: string): SocialNetworkLink => ({
  nid,
  name,
  icon: name.toLowerCase(),
  link_social_network: address,
});

/**
 * The keys are written as numbers, but JavaScript keeps them as text, so they match the nid that
 * comes in the path.
 */
const LINKS: Record<string, SocialNetworkLink[]> = {
  5301: [link('1', 'Instagram', page('Huerta')), link('2', 'Email', 'huerta@montealba.example')],
  5302: [link('3', 'Web', page('Deberes')), link('4', 'Email', 'deberes@montealba.example')],
};

/**
 * The body is one text with three complete HTML versions, so a change to the list of measures has
 * to be made three times.
 */
const SUSTAINABILITY: CmsPage = {
  title: text('Un campus que cuida', 'A campus that cares', 'Un campus que cuida'),
  body: text(
    '<p>La universidad será neutra en carbono dentro de diez años. Estas son las medidas de este curso:</p><ul><li>Paneles solares en todos los tejados.</li><li>Agua de lluvia para los jardines.</li><li>Un menú vegetariano cada día.</li></ul><h3>Cómo participar</h3><p>La asamblea se reúne el primer martes de cada mes.</p>',
    '<p>The university will be carbon neutral in ten years. These are the measures of this year:</p><ul><li>Solar panels on every roof.</li><li>Rainwater for the gardens.</li><li>A vegetarian menu every day.</li></ul><h3>How to take part</h3><p>The assembly meets on the first Tuesday of each month.</p>',
    "<p>La universitat serà neutra en carboni d'aquí a deu anys. Aquestes són les mesures d'aquest curs:</p><ul><li>Plaques solars a totes les teulades.</li><li>Aigua de pluja per als jardins.</li><li>Un menú vegetarià cada dia.</li></ul><h3>Com participar-hi</h3><p>L'assemblea es reuneix el primer dimarts de cada mes.</p>",
  ),
};

export const wellness: Area = ({ get }) => {
  // Made once, when the area is set up, and then used by every call for contacts.
  const contacts = toContacts(
    [
      ['211', 'Atención psicológica', 'Counselling', 'Atenció psicològica', { main: '1' }],
      ['604', 'Servicio a la diversidad', 'Disability service', 'Servei a la diversitat'],
      ['', 'Unidad de igualdad', 'Equality office', "Unitat d'igualtat"],
      ['412', 'Actividad física y salud', 'Exercise and health', 'Activitat física i salut'],
      [
        '',
        'Ayuda para dejar de fumar',
        'Help to stop smoking',
        'Ajuda per deixar de fumar',
        { email: null, phone: null },
      ],
    ],
    5201,
  );
  // Serves both kinds of item: files carry a title, associations a name. The language is picked
  // before comparing, or a Catalan word would also find its entry in an English call. Only the
  // title goes through plain, so the search has to arrive in the form that plain gives. An empty
  // search keeps every item. The page is cut after the filter and counts from 0, so three matches
  // fill page 0 partly and leave page 1 empty.
  const named = <Item extends { title?: string | null; name?: string }>(
    items: Item[],
    { search = '', page: number = '0' }: Record<string, string>,
    language: Language,
  ) =>
    items
      .filter(({ title, name }) => plain(inLanguage(title ?? name ?? '', language)).includes(search))
      .slice(Number(number) * PAGE_SIZE, (Number(number) + 1) * PAGE_SIZE);

  get('/cms/wellness', ({ query, language }) => findContacts(contacts, query, language));
  get('/cms/multimediafile', ({ query, language }) => named(FILES, query, language));
  get('/cms/voluntaryassociations', ({ query, language }) => named(ASSOCIATIONS, query, language));
  // An association without links gets an empty list, not a refusal: 5303 is such a case.
  get('/cms/voluntaryassociations/links/:nid', ({ params }) => LINKS[params.nid ?? ''] ?? []);
  get('/cms/sustainability', () => [SUSTAINABILITY]);
  // Announced, but not written yet.
  get('/cms/bullying', (): CmsPage[] => [
    { title: text('Contra el acoso', 'Against bullying', "Contra l'assetjament"), body: '' },
  ]);
};
