/*
 * Serves the fixed pages of the university in the sandbox, such as the calendar, the card and the
 * legal notice. Each page is an object with texts in three languages and HTML in the body, built
 * once at load. The handlers ignore the request and hand out these objects, each in a list of its
 * own. The calendar and the academic offer also have a second address for their files. The
 * academic year is worked out first, because the calendar and its files write it into their texts.
 */
import type { CmsPage } from '../../App/features/shared/pages/CmsPage';
import type { MyUniversityPage, PageFile, PageWithFiles } from '../../App/features/universityPages/UniversityPagesApi';
import type { Area } from '../area';
import { day, file, film, page, picture, text } from '../content';

/**
 * With months counted from zero, 7 is August, so the new academic year begins there. In March 2025
 * the first year is 2024, and in September 2025 it is 2025.
 */
const firstYear = day(0).month() < 7 ? day(0).year() - 1 : day(0).year();
/**
 * Joins both years, for example 2024-2025. It is computed at load and must stand above the
 * calendar, whose templates read it straight away.
 */
const COURSE = `${firstYear}-${firstYear + 1}`;

/**
 * The one page here with a picture and a film beside its body. The three bodies come in the order
 * Spanish, English and Catalan, as in every call of text, and tell the same things with the same
 * headings and lists, so a change to one belongs in all three.
 */
const myUniversity: MyUniversityPage = {
  image: picture('scene', 'Montealba'),
  corporate_video_link: film(
    text('Montealba en tres minutos', 'Montealba in three minutes', 'Montealba en tres minuts'),
  ),
  body: text(
    `<h2>Una universidad junto al río</h2><p>Montealba empezó en un molino con once estudiantes. Hoy somos doce mil, en tres
    campus y un puerto.</p><h2>Lo que nos une</h2><ul><li>Clases pequeñas y puertas abiertas.</li><li>Investigación que
    sale al monte y al mar.</li><li>Un huerto que alimenta los comedores.</li></ul>`,
    `<h2>A university by the river</h2><p>Montealba began in a mill, with eleven students. Today we are twelve thousand, on
    three campuses and a harbour.</p><h2>What brings us together</h2><ul><li>Small classes and open doors.</li><li>Research
    that goes out to the hills and the sea.</li><li>A garden that feeds the canteens.</li></ul>`,
    `<h2>Una universitat vora el riu</h2><p>Montealba va començar en un molí amb onze estudiants. Avui som dotze mil, en tres
    campus i un port.</p><h2>El que ens uneix</h2><ul><li>Classes petites i portes obertes.</li><li>Recerca que surt a la
    muntanya i al mar.</li><li>Un hort que alimenta els menjadors.</li></ul>`,
  ),
};

/**
 * The bodies are template strings, so apostrophes and the quotes of the links need no escaping.
 * Their line breaks become part of the HTML, where they fall between words or tags and read as
 * plain white space. A break inside a word would show up as a gap.
 */
const universityCard: CmsPage = {
  title: text('Tu tarjeta universitaria', 'Your university card', 'La teva targeta universitària'),
  body: text(
    `<p>Con ella abres las bibliotecas, sacas libros y pagas en los comedores.</p><h2>Cómo conseguirla</h2><ol><li>Sube una
    foto desde secretaría virtual.</li><li>Recógela en el Rectorado a partir del tercer día.</li></ol><h2>Si la pierdes</h2>
    <p>Escribe a <a href="mailto:tarjeta@montealba.example">tarjeta@montealba.example</a> y la bloqueamos.</p>`,
    `<p>It opens the libraries, borrows books and pays in the canteens.</p><h2>How to get it</h2><ol><li>Send us a photo
    through the online office.</li><li>Collect it at the Rector's office from the third day on.</li></ol><h2>If you lose
    it</h2><p>Write to <a href="mailto:tarjeta@montealba.example">tarjeta@montealba.example</a> and we will block it.</p>`,
    `<p>Amb ella obres les biblioteques, t'emportes llibres i pagues als menjadors.</p><h2>Com aconseguir-la</h2><ol><li>Puja una
    foto des de la secretaria virtual.</li><li>Recull-la al Rectorat a partir del tercer dia.</li></ol><h2>Si la perds</h2>
    <p>Escriu a <a href="mailto:tarjeta@montealba.example">tarjeta@montealba.example</a> i la bloquejarem.</p>`,
  ),
};

/**
 * Only the academic year is computed. The days in the lists are plain text, repeated in each
 * language, and don't move with the year, so a changed date has to be edited three times.
 */
const calendar: PageWithFiles = {
  title: text('Calendario', 'Calendar', 'Calendari'),
  body: text(
    `<p>Curso ${COURSE}</p><ul><li><b>8 de septiembre</b>: empiezan las clases</li><li><b>Del 22 de diciembre al 7 de
    enero</b>: vacaciones de invierno</li><li><b>Del 12 al 30 de enero</b>: exámenes del primer cuatrimestre</li>
    <li><b>Del 1 al 19 de junio</b>: exámenes del segundo</li></ul>`,
    `<p>Academic year ${COURSE}</p><ul><li><b>8 September</b>: classes begin</li><li><b>22 December to 7 January</b>: winter
    holidays</li><li><b>12 to 30 January</b>: exams of the first term</li><li><b>1 to 19 June</b>: exams of the
    second</li></ul>`,
    `<p>Curs ${COURSE}</p><ul><li><b>8 de setembre</b>: comencen les classes</li><li><b>Del 22 de desembre al 7 de
    gener</b>: vacances d'hivern</li><li><b>Del 12 al 30 de gener</b>: exàmens del primer quadrimestre</li><li><b>De l'1 al
    19 de juny</b>: exàmens del segon</li></ul>`,
  ),
  link: page(text('Calendario académico', 'Academic calendar', 'Calendari acadèmic')),
};

/**
 * Each title serves twice, as the name that is shown and as the argument for the file itself, so
 * the two can't drift apart. The files keep the order of the arguments.
 */
const toFiles = (...titles: string[]) => titles.map((name): PageFile => ({ name, file_pdf: file(name) }));

/**
 * Kept apart from the calendar page because the files are asked for at their own address. The
 * first title carries the academic year and so changes with it; the last is much longer than the
 * others.
 */
const calendarFiles = toFiles(
  text(`Calendario ${COURSE}`, `Calendar ${COURSE}`, `Calendari ${COURSE}`),
  text('Calendario de exámenes', 'Exam calendar', "Calendari d'exàmens"),
  text(
    'Calendario de doctorado y de formación permanente',
    'Calendar of the doctoral school and of lifelong learning',
    'Calendari de doctorat i de formació permanent',
  ),
);

/**
 * This page has a body and a link but no title, which the type PageWithFiles therefore has to
 * allow. Its list of files is empty, as the handler below shows.
 */
const academicOffer: PageWithFiles = {
  body: text(
    `<p>Cuarenta grados, treinta másteres y doce programas de doctorado.</p><h2>Novedades</h2><p>El Grado en Ciencias del
    Bosque se estudia por primera vez este curso.</p>`,
    `<p>Forty bachelor's degrees, thirty master's degrees and twelve doctoral programmes.</p><h2>What is new</h2><p>The Degree
    in Forest Sciences is taught for the first time this year.</p>`,
    `<p>Quaranta graus, trenta màsters i dotze programes de doctorat.</p><h2>Novetats</h2><p>El Grau en Ciències del Bosc
    s'estudia per primera vegada aquest curs.</p>`,
  ),
  link: page(text('Oferta académica', 'Academic offer', 'Oferta acadèmica')),
};

/**
 * A title and a body are all that this page has, like the card and the statement on accessibility.
 * The postal address stays the same in all three languages.
 */
const legalNotice: CmsPage = {
  title: text('Universidad de Montealba', 'University of Montealba', 'Universitat de Montealba'),
  body: text(
    `<p>Titular de esta aplicación: Universidad de Montealba, paseo del Molino 1, Montealba.</p><h2>Propiedad
    intelectual</h2><p>Los textos y las imágenes pueden usarse para estudiar y enseñar, citando de dónde vienen.</p>`,
    `<p>This app belongs to the University of Montealba, paseo del Molino 1, Montealba.</p><h2>Intellectual property</h2>
    <p>Texts and pictures may be used to study and to teach, as long as it is said where they come from.</p>`,
    `<p>Titular d'aquesta aplicació: Universitat de Montealba, paseo del Molino 1, Montealba.</p><h2>Propietat
    intel·lectual</h2><p>Els textos i les imatges es poden fer servir per estudiar i ensenyar, citant d'on vénen.</p>`,
  ),
};

/**
 * The mail address appears twice in each language, once in the link and once as its visible text,
 * so a new address means six changes.
 */
const accessibility: CmsPage = {
  title: text('Declaración', 'Statement', 'Declaració'),
  body: text(
    `<h2>Una aplicación para todo el mundo</h2><p>Funciona con lector de pantalla, con teclado y con letra grande.</p><h2>Lo
    que falta</h2><p>Algunos documentos antiguos son imágenes sin texto. Pídenoslos en
    <a href="mailto:accesibilidad@montealba.example">accesibilidad@montealba.example</a>.</p>`,
    `<h2>An app for everybody</h2><p>It works with a screen reader, with a keyboard and with large letters.</p><h2>What is
    missing</h2><p>Some old documents are pictures without text. Ask us for them at
    <a href="mailto:accesibilidad@montealba.example">accesibilidad@montealba.example</a>.</p>`,
    `<h2>Una aplicació per a tothom</h2><p>Funciona amb lector de pantalla, amb teclat i amb lletra grossa.</p><h2>El que
    falta</h2><p>Alguns documents antics són imatges sense text. Demana'ns-els a
    <a href="mailto:accesibilidad@montealba.example">accesibilidad@montealba.example</a>.</p>`,
  ),
};

/**
 * Nothing here depends on the person or the query, and no handler changes a page. The same objects
 * go out at each request.
 */
export const universityPages: Area = ({ get }) => {
  // A page is wrapped in a list even though there is just one. The other pages below do the same,
  // so whoever reads them has to take the first item.
  get('/cms/myuniversity', () => [myUniversity]);
  get('/cms/universitycard', () => [universityCard]);
  get('/cms/calendar', () => [calendar]);
  // The files are already a list and go out as they are; another pair of brackets would nest them.
  get('/cms/calendar/file', () => calendarFiles);
  get('/cms/academicoffer', () => [academicOffer]);
  // An empty list stands for a page without files, the counterpart to the three files of the
  // calendar.
  get('/cms/academicoffer/file', () => []);
  get('/cms/legal', () => [legalNotice]);
  get('/cms/accessibility/cms', () => [accessibility]);
};
