/*
 * Answers four GET routes with pages of downloadable PDF entries, choosing each list by the person
 * or by the requested report type. The lists come from functions called within the handlers, so
 * the years in them are worked out anew for each request. Each entry is built by named, and every
 * route ends in pageOf, which cuts the list into pages. The two routes under /inv first pass their
 * entries through described, because they carry the extra text in another field.
 */
import type { DownloadItem } from '../../App/features/shared/downloads/DownloadsApi';
import type { Area } from '../area';
import { day, text } from '../content';
import type { Person } from '../people';
import { academicYear } from './academic';

/**
 * The full certificate list has eleven entries and the withholding list ten, so both run on to a
 * second page.
 */
const PAGE_SIZE = 8;

type Texts = Parameters<typeof text>;

const BIOLOGY = text('Grado en Biología', "Bachelor's Degree in Biology", 'Grau en Biologia');
/**
 * Counts back from the current year and gives a string: in 2025, year(0) is "2025" and year(2) is
 * "2023".
 */
const year = (back: number) => String(day(0).year() - back);
/**
 * Adds the period to each language separately, since it must happen before text joins the three
 * names into one value.
 */
const withPeriod = ([es, en, ca]: Texts, period: string): Texts => [
  `${es} ${period}`,
  `${en} ${period}`,
  `${ca} ${period}`,
];

/**
 * The joined name serves twice, as the label and as the informe parameter, so changing a name also
 * changes what is sent to request that document.
 */
const named = (names: Texts, detalle?: string): DownloadItem => {
  const nombre = text(...names);
  return { nombre, detalle, parametros: [{ informe: nombre }], content_type: 'application/pdf' };
};

const RECORD: Texts = ['Certificado académico personal', 'Academic record', 'Certificat acadèmic personal'];
const ENTRANCE: Texts = [
  'Certificado de la prueba de acceso',
  'Certificate of the entrance examination',
  "Certificat de la prova d'accés",
];

const certificates = () => [
  named(RECORD, BIOLOGY),
  named(['Certificado de matrícula', 'Certificate of enrolment', 'Certificat de matrícula'], BIOLOGY),
  named(
    ['Certificado de créditos superados', 'Certificate of credits passed', 'Certificat de crèdits superats'],
    BIOLOGY,
  ),
  named(
    [
      'Certificado de asignaturas con su programa',
      'Certificate of subjects with their syllabus',
      'Certificat d’assignatures amb el programa',
    ],
    text(
      'Todas las asignaturas cursadas hasta hoy, con sus horas y sus contenidos',
      'All subjects taken until today, with their hours and contents',
      'Totes les assignatures cursades fins avui, amb les hores i els continguts',
    ),
  ),
  named(
    ['Certificado de prácticas externas', 'Certificate of work placement', 'Certificat de pràctiques externes'],
    'Acuario de Puerto Azul',
  ),
  named(['Certificado de nivel de inglés', 'Certificate of English level', "Certificat de nivell d'anglès"], 'B2'),
  named(['Certificado de nivel de italiano', 'Certificate of Italian level', "Certificat de nivell d'italià"], 'A2'),
  named(ENTRANCE),
  named(
    [
      'Certificado de representación estudiantil',
      'Certificate of student representation',
      'Certificat de representació estudiantil',
    ],
    year(1),
  ),
  named(['Certificado de voluntariado', 'Certificate of volunteering', 'Certificat de voluntariat'], year(1)),
  named(
    ['Certificado de estancia en Málaga', 'Certificate of the stay in Málaga', "Certificat de l'estada a Màlaga"],
    year(2),
  ),
];

const graduates = () => [
  named(RECORD, BIOLOGY),
  named(
    ['Certificado sustitutorio del título', 'Certificate in lieu of the degree', 'Certificat substitutori del títol'],
    BIOLOGY,
  ),
];

/**
 * Goes from the current academic year back to two years before, newest first.
 */
const receipts = () =>
  [0, 1, 2].map((back) =>
    named(
      withPeriod(
        ['Justificante de matrícula', 'Receipt of registration', 'Justificant de matrícula'],
        academicYear(-back),
      ),
      BIOLOGY,
    ),
  );

/** What each of the staff's lists holds, by its report type. */
const staff = (): Record<string, DownloadItem[]> => ({
  CURRICULUM: [
    named(['Currículum completo', 'Complete curriculum', 'Currículum complet']),
    named(
      ['Currículum abreviado', 'Short curriculum', 'Currículum abreujat'],
      text('Dos páginas', 'Two pages', 'Dues pàgines'),
    ),
  ],
  HOJA_SERVICIOS: [
    named(['Hoja de servicios', 'Service sheet', 'Full de serveis'], text('Hasta hoy', 'Until today', 'Fins avui')),
  ],
  RETENCIONES: Array.from({ length: 10 }, (_none, back) =>
    named(
      withPeriod(['Certificado de retenciones', 'Withholding certificate', 'Certificat de retencions'], year(back + 1)),
    ),
  ),
});

/**
 * Moves detalle to descripcion and leaves no detalle behind; without a detail, descripcion is
 * undefined.
 */
const described = ({ detalle, ...item }: DownloadItem): DownloadItem => ({ ...item, descripcion: detalle });

/**
 * One username gets an empty list, which shows the route with no results; the others get reports
 * for the last three full years, not the current one.
 */
const memoirs = ({ username }: Person) =>
  username === 'hugo.leal'
    ? []
    : [0, 1, 2].map((back) =>
        named(
          withPeriod(['Memoria de investigación', 'Research report', 'Memòria de recerca'], year(back + 1)),
          text('Grupo de ecología del litoral', 'Coastal ecology group', "Grup d'ecologia del litoral"),
        ),
      );

/**
 * Pages count from 0, also when none is asked for. With eleven entries, page 0 holds entries 0 to
 * 7 and hasMore is true (11 > 8); page 1 starts at 8, holds three, and 11 > 16 ends the list.
 * Exactly eight entries give no second page.
 */
const pageOf = (list: DownloadItem[], page = '0') => {
  const from = Number(page) * PAGE_SIZE;
  return { items: list.slice(from, from + PAGE_SIZE), hasMore: list.length > from + PAGE_SIZE };
};

/** Whoever isn't enrolled yet has sat the entrance examination at most; the accounts that visitors share are nobody's. */
function studentReports({ idgriu, roles }: Person, type?: string, category?: string): DownloadItem[] {
  const isCandidate = roles.includes('CANDIDATE');
  // Comes before the category checks, so an account without idgriu gets neither receipts nor
  // certificates, whatever its roles.
  if (!idgriu) return [];
  if (category === 'AC_JUSTIFICANTES') return isCandidate ? [] : receipts();
  // Certificates need both the category and the type CER, whereas the receipts above ignore the
  // type.
  if (category !== 'AC_CERTIFICADOS' || type !== 'CER') return [];
  // Tested before GRADUATE, so someone with both roles is still treated as a candidate.
  if (isCandidate) return [named(ENTRANCE)];
  return roles.includes('GRADUATE') ? graduates() : certificates();
}

/** The documents that people find in lists of their own; the reports make them. */
export const documents: Area = ({ get }) => {
  get('/ac/reports/studentreports', ({ person, query }) =>
    pageOf(studentReports(person, query.report_type, query.cw_category), query.page),
  );
  // A missing report type falls back to an empty page instead of failing.
  get('/rrhh/reports/personreport', ({ query }) => pageOf(staff()[query.report_type ?? ''] ?? [], query.page));
  get('/inv/researchers/resumereports', ({ query }) =>
    pageOf(
      [named(['Currículum investigador', 'Research curriculum', 'Currículum de recerca'], year(0))].map(described),
      query.page,
    ),
  );
  get('/inv/utilities/publishedmemoirs', ({ person, query }) => pageOf(memoirs(person).map(described), query.page));
};
